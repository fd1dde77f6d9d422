/*
 * Lists the accounts of holdings type `ZBWC` by handing `ZBAccountsSection` their header, error
 * message and matching app cell.
 */
import { strings } from '../../core/i18n/strings';
import { ZBWC } from './retailAccounts';
import { ZBAccountsSection } from './ZBAccountsSection';
import { ZBZirudeRovuvoAppCell } from './ZBZirudeRovuvoAppCell';

export const ZBZirudeRovuvoSection = () => (
  <ZBAccountsSection
    appCell={<ZBZirudeRovuvoAppCell />}
    errorMessage={strings.zb_zirude_rovuvo_loading_accountError}
    headerText={strings.zb_zirude_rovuvo_accounts_header}
    holdingsType={ZBWC}
  />
);
