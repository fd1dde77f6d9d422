/*
 * Lists the accounts of holdings type `VENTREL` by handing `ZBAccountsSection` their header, error
 * message and app cell.
 */
import { strings } from '../../core/i18n/strings';
import { VENTREL } from './retailAccounts';
import { VentrelAppCell } from './VentrelAppCell';
import { ZBAccountsSection } from './ZBAccountsSection';

export const VentrelSection = () => (
  <ZBAccountsSection
    appCell={<VentrelAppCell />}
    errorMessage={strings.ventrel_loading_accountError}
    headerText={strings.ventrel_accounts_header}
    holdingsType={VENTREL}
  />
);
