import { accountDocumentRoutes } from './accountDocumentRoutes';
import { awardChoiceRoutes } from './awardChoiceRoutes';
import { bankAccountFormRoutes } from './bankAccountFormRoutes';
import { bankAccountRoutes } from './bankAccountRoutes';
import { displayCurrencyRoutes } from './displayCurrencyRoutes';
import { enrolmentRoutes } from './enrolmentRoutes';
import { eventQueries } from './eventQueries';
import { exerciseRoutes } from './exerciseRoutes';
import { grantAgreementRoutes } from './grantAgreementRoutes';
import { graphqlRoute } from './graphql';
import { historyRoutes } from './historyRoutes';
import { messageRoutes } from './messageRoutes';
import { noticeRoutes } from './noticeRoutes';
import { orderChangeRoutes } from './orderChangeRoutes';
import { portfolioQueries } from './portfolioQueries';
import { portfolioRoutes } from './portfolioRoutes';
import { pushRoutes } from './pushRoutes';
import { quoteRoutes } from './quoteRoutes';
import { releaseElectionRoutes } from './releaseElectionRoutes';
import { deviceRegistrationRoutes } from './deviceRegistrationRoutes';
import { passwordRoutes } from './passwordRoutes';
import { pinRoutes } from './pinRoutes';
import type { Route } from './routes';
import { savingsContractApplicationRoutes } from './savingsContractApplicationRoutes';
import { savingsContractClosingRoutes } from './savingsContractClosingRoutes';
import { savingsContractRoutes } from './savingsContractRoutes';
import { savingsPlanRoutes } from './savingsPlanRoutes';
import { sessionRoutes } from './sessionRoutes';
import { taxCertificationRoutes } from './taxCertificationRoutes';
import { trancheElectionRoutes } from './trancheElectionRoutes';
import { withdrawalRoutes } from './withdrawalRoutes';
import { settingsRoutes } from './settingsRoutes';
import { verificationRoutes } from './verificationRoutes';

/** Each feature brings its own. */
export const ROUTES: readonly Route[] = [
  ...sessionRoutes,
  ...verificationRoutes,
  ...deviceRegistrationRoutes,
  ...pinRoutes,
  ...passwordRoutes,
  ...noticeRoutes,
  ...messageRoutes,
  ...pushRoutes,
  ...portfolioRoutes,
  ...historyRoutes,
  ...orderChangeRoutes,
  ...quoteRoutes,
  ...savingsPlanRoutes,
  ...enrolmentRoutes,
  ...savingsContractRoutes,
  ...savingsContractApplicationRoutes,
  ...savingsContractClosingRoutes,
  ...settingsRoutes,
  ...taxCertificationRoutes,
  ...displayCurrencyRoutes,
  ...releaseElectionRoutes,
  ...exerciseRoutes,
  ...trancheElectionRoutes,
  ...withdrawalRoutes,
  ...accountDocumentRoutes,
  ...grantAgreementRoutes,
  ...awardChoiceRoutes,
  ...bankAccountRoutes,
  ...bankAccountFormRoutes,
  graphqlRoute([eventQueries, portfolioQueries]),
];
