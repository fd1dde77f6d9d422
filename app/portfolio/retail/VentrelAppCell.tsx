/*
 * Offers `ventrelApp` in the shared app cell, with the app's name below the details text.
 */
import { strings } from '../../core/i18n/strings';
import { ventrelApp } from './zalbrookApps';
import { ZalbrookAppCell } from './ZalbrookAppCell';

export const VentrelAppCell = () => (
  <ZalbrookAppCell
    app={ventrelApp}
    name={strings.ventrel_app_name}
    text={strings.zb_wealth_management_full_details}
  />
);
