/*
 * Offers `wealthManagementApp` in a single text that has the app's name formatted into it, so no
 * separate `name` is passed.
 */
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { wealthManagementApp } from './zalbrookApps';
import { ZalbrookAppCell } from './ZalbrookAppCell';

export const ZBPortwayAppCell = () => (
  <ZalbrookAppCell
    app={wealthManagementApp}
    text={formatString(strings.zbpw_app_cell_body_text, strings.zb_wealth_management_app_name)}
  />
);
