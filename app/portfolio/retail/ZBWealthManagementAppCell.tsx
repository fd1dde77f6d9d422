/*
 * Offers `wealthManagementApp` in the shared app cell, with its name below the details text.
 */
import { strings } from '../../core/i18n/strings';
import { wealthManagementApp } from './zalbrookApps';
import { ZalbrookAppCell } from './ZalbrookAppCell';

export const ZBWealthManagementAppCell = () => (
  <ZalbrookAppCell
    app={wealthManagementApp}
    name={strings.zb_wealth_management_app_name}
    text={strings.zb_wealth_management_full_details}
  />
);
