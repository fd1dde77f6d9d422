/*
 * Fits the shared `ZalbrookAppCell` to each of the firm's apps, in two forms. The exported app
 * cells show the name on its own below a details text, while the two private ones format the name
 * into a single body text. `RetailAccountAppCell` chooses a cell by holdings type.
 */
import { isScreenWideEnoughForString } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import type { RetailAccount } from '../portfolioQueries';
import { VENTREL, ZBWC } from './retailAccounts';
import { ventrelApp, wealthManagementApp, zirudeRovuvoApp } from './zalbrookApps';
import { ZalbrookAppCell } from './ZalbrookAppCell';

const WIDTH_FOR_ONE_LINE = 390;

/**
 * The separator is left to the caller: the cell with a separate name uses a space on wide screens,
 * the one with a body text uses a line break at any width.
 */
const zirudeRovuvoName = (separator: string): string =>
  [strings.zb_zirude_rovuvo_app_name_1, strings.zb_zirude_rovuvo_app_name_2].join(separator);

export const VentrelAppCell = () => (
  <ZalbrookAppCell
    app={ventrelApp}
    name={strings.ventrel_app_name}
    text={strings.zb_wealth_management_full_details}
  />
);

export const ZBWealthManagementAppCell = () => (
  <ZalbrookAppCell
    app={wealthManagementApp}
    name={strings.zb_wealth_management_app_name}
    text={strings.zb_wealth_management_full_details}
  />
);

export const ZBZirudeRovuvoAppCell = () => (
  <ZalbrookAppCell
    app={zirudeRovuvoApp}
    name={zirudeRovuvoName(isScreenWideEnoughForString(WIDTH_FOR_ONE_LINE) ? ' ' : '\n')}
    text={strings.zb_wealth_management_full_details}
  />
);

const ZBPortwayAppCell = () => (
  <ZalbrookAppCell
    app={wealthManagementApp}
    text={formatString(strings.zbpw_app_cell_body_text, strings.zb_wealth_management_app_name)}
  />
);

const ZBPortwayCanadaAppCell = () => (
  <ZalbrookAppCell
    app={zirudeRovuvoApp}
    text={formatString(strings.zbpw_app_cell_body_text, zirudeRovuvoName('\n'))}
  />
);

/** Leads to the app in which an account can be worked with. */
export const RetailAccountAppCell = ({ holdingsType }: Pick<RetailAccount, 'holdingsType'>) => {
  switch (holdingsType) {
    case ZBWC:
      return <ZBPortwayCanadaAppCell />;
    case VENTREL:
      return <VentrelAppCell />;
    // `ZBPW` has no case of its own and arrives here, as does any type not named above.
    default:
      return <ZBPortwayAppCell />;
  }
};
