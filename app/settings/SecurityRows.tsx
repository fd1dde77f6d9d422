import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import {
  SCREEN_CHANGE_OWN_PASSWORD,
  SCREEN_CHANGE_OWN_TX_PASSWORD,
} from '../core/navigation/routeNames';
import { FingerprintAuthRowComponent } from '../security/biometrics/FingerprintAuthRowComponent';
import { OvDisclosureRow } from '../ui/rows/OvDisclosureRow';
import { tID } from '../ui/theme/testIds';
import type { AuthenticationRow } from './authenticationRows';

type SecurityRowsProps = {
  readonly rows: readonly AuthenticationRow[];
  readonly biometricsTestID: string;
};

/** What the participant can change about how they sign in and confirm. */
export const SecurityRows = ({ rows, biometricsTestID }: SecurityRowsProps) =>
  rows.map(row => {
    switch (row) {
      case 'BIOMETRICS':
        return <FingerprintAuthRowComponent key={row} testID={biometricsTestID} />;
      case 'ACCOUNT_PASSWORD':
        return (
          <OvDisclosureRow
            key={row}
            leftText={strings.changeOwnPassword_title_account}
            onPress={() => pushScreen(SCREEN_CHANGE_OWN_PASSWORD, {})}
            testID={tID('changeOwnPassword')}
          />
        );
      case 'TRANSACTION_PASSWORD':
        return (
          <OvDisclosureRow
            key={row}
            leftText={strings.changeOwnPassword_title_transaction}
            onPress={() => pushScreen(SCREEN_CHANGE_OWN_TX_PASSWORD, {})}
          />
        );
    }
  });
