import { accountDocumentRoutes } from './settings/accountDocumentRoutes';
import { awardChoiceRoutes } from './enrolment/awardChoiceRoutes';
import { bankAccountFormRoutes } from './settings/bankAccountFormRoutes';
import { bankAccountRoutes } from './settings/bankAccountRoutes';
import { displayCurrencyRoutes } from './settings/displayCurrencyRoutes';
import { enrolmentRoutes } from './enrolment/enrolmentRoutes';
import { eventQueries } from './portfolio/eventQueries';
import { exerciseRoutes } from './transactions/exerciseRoutes';
import { grantAgreementRoutes } from './enrolment/grantAgreementRoutes';
import { graphqlRoute } from './graphql';
import { historyRoutes } from './transactions/historyRoutes';
import { messageRoutes } from './home/messageRoutes';
import { noticeRoutes } from './home/noticeRoutes';
import { orderChangeRoutes } from './transactions/orderChangeRoutes';
import { portfolioQueries } from './portfolio/portfolioQueries';
import { portfolioRoutes } from './portfolio/portfolioRoutes';
import { pushRoutes } from './home/pushRoutes';
import { quoteRoutes } from './transactions/quoteRoutes';
import { releaseElectionRoutes } from './transactions/releaseElectionRoutes';
import { deviceRegistrationRoutes } from './security/deviceRegistrationRoutes';
import { passwordRoutes } from './security/passwordRoutes';
import { pinRoutes } from './security/pinRoutes';
import type { Route } from './routes';
import { savingsContractApplicationRoutes } from './savings-contracts/savingsContractApplicationRoutes';
import { savingsContractClosingRoutes } from './savings-contracts/savingsContractClosingRoutes';
import { savingsContractRoutes } from './savings-contracts/savingsContractRoutes';
import { savingsPlanRoutes } from './portfolio/savingsPlanRoutes';
import { sessionRoutes } from './security/sessionRoutes';
import { taxCertificationRoutes } from './tax/taxCertificationRoutes';
import { trancheElectionRoutes } from './transactions/trancheElectionRoutes';
import { withdrawalRoutes } from './transactions/withdrawalRoutes';
import { settingsRoutes } from './settings/settingsRoutes';
import { verificationRoutes } from './security/verificationRoutes';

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
