import { isPlatformIOS } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_SAYE_CONTRACT_APPLICATION,
  SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
  SCREEN_SAYE_CONTRACT_EVENTS,
  SCREEN_TX_HISTORY_DETAIL_SOT,
} from '../../core/navigation/routeNames';
import type { SayeContract } from './sayeContractRecords';

interface Link {
  readonly label: string;
  readonly open: () => void;
}

/** What belongs to a contract and has a screen of its own. */
export const sayeContractLinks = (sayeContract: SayeContract): readonly Link[] => {
  const { summary, events = [], hasOptionCertificate, hasMaturityStatement } = sayeContract;
  const { contractPK: sayeContractPK, contractApplicationPK } = summary;
  const links: Link[] = [];
  const add = (label: string, open: (title: string) => void) =>
    links.push({ label, open: () => open(label) });

  if (events.length > 0) {
    add(strings.sayeContract_label_viewAllEvents, title =>
      pushScreen(SCREEN_SAYE_CONTRACT_EVENTS, { sayeContract }, title),
    );
  }
  if (contractApplicationPK) {
    add(strings.sayeContract_label_viewApplicationForm, title =>
      pushScreen(SCREEN_SAYE_CONTRACT_APPLICATION, { contractApplicationPK }, title),
    );
  }
  const { isotGroupPK, bsotPK } = events.find(({ eventType }) => eventType === 'EXERCISE') ?? {};
  if (isotGroupPK || bsotPK) {
    add(strings.sayeContract_label_viewExercise, title =>
      pushScreen(
        SCREEN_TX_HISTORY_DETAIL_SOT,
        { isotGroupPK, bsotPK, allowNavToStockCertificate: false, txListItem: null },
        title,
      ),
    );
  }
  // The documents need a web view that can show PDF, and Android's cannot.
  if (isPlatformIOS() && hasOptionCertificate) {
    add(strings.sayeContract_label_viewOptionCertificate, title =>
      pushScreen(
        SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
        { sayeContractPK, fileType: 'OPTION_CERTIFICATE' },
        title,
      ),
    );
  }
  if (isPlatformIOS() && hasMaturityStatement) {
    add(strings.sayeContract_label_viewMaturityStatement, title =>
      pushScreen(
        SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE,
        { sayeContractPK, fileType: 'MATURITY_STATEMENT' },
        title,
      ),
    );
  }
  return links;
};
