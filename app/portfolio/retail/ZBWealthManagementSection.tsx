/*
 * Lists the accounts of holdings type `ZBPW` by handing `ZBAccountsSection` their header, their
 * error message and the cell for the wealth management app.
 */
import { strings } from '../../core/i18n/strings';
import { ZBPW } from './retailAccounts';
import { ZBAccountsSection } from './ZBAccountsSection';
import { ZBWealthManagementAppCell } from './ZBWealthManagementAppCell';

export const ZBWealthManagementSection = () => (
  <ZBAccountsSection
    appCell={<ZBWealthManagementAppCell />}
    errorMessage={strings.zb_wealth_management_loading_accountError}
    headerText={strings.zb_wealth_management_accounts_header}
    holdingsType={ZBPW}
  />
);
