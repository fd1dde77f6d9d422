/*
 * Offers `zirudeRovuvoApp` in the shared app cell, fitting its two-part name to the screen.
 */
import { isScreenWideEnoughForString } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { zirudeRovuvoApp } from './zalbrookApps';
import { ZalbrookAppCell } from './ZalbrookAppCell';

/**
 * Screens too narrow by this measure get the name's parts on two lines.
 */
const WIDTH_FOR_ONE_LINE = 390;

export const ZBZirudeRovuvoAppCell = () => (
  <ZalbrookAppCell
    app={zirudeRovuvoApp}
    name={[strings.zb_zirude_rovuvo_app_name_1, strings.zb_zirude_rovuvo_app_name_2].join(
      isScreenWideEnoughForString(WIDTH_FOR_ONE_LINE) ? ' ' : '\n',
    )}
    text={strings.zb_wealth_management_full_details}
  />
);
