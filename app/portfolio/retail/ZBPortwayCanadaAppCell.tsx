/*
 * Offers `zirudeRovuvoApp` in a single text, into which the two parts of its name are formatted
 * with a line break between them.
 */
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { zirudeRovuvoApp } from './zalbrookApps';
import { ZalbrookAppCell } from './ZalbrookAppCell';

export const ZBPortwayCanadaAppCell = () => (
  <ZalbrookAppCell
    app={zirudeRovuvoApp}
    text={formatString(
      strings.zbpw_app_cell_body_text,
      `${strings.zb_zirude_rovuvo_app_name_1}\n${strings.zb_zirude_rovuvo_app_name_2}`,
    )}
  />
);
