/*
 * Holds the settings overviews and exchange agreements that were fetched, each kind in a map of
 * its own. The reducer only picks the map by action type and leaves the update to
 * `reducerForCachedRpcGet`. Overviews are found by account, agreements by account and code, so
 * records of several accounts can lie side by side.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../core/store/rpcData';
import type { RootState } from '../core/store/types';

export const RPC_SETTINGS_OVERVIEW = 'RPC_SETTINGS_OVERVIEW';
export const RPC_EXCHANGE_AGREEMENT = 'RPC_EXCHANGE_AGREEMENT';

/** What the company lets its participants see and change. */
export interface SettingsOverview {
  readonly showBankAccounts?: boolean;
  readonly showChangeTransactionPassword?: boolean;
  readonly hasExchangeAgreementNyse?: boolean;
  readonly hasExchangeAgreementNasdaq?: boolean;
  readonly hasExchangeAgreementCeg?: boolean;
  readonly ptpHelpPhoneCode?: string;
}

export interface ExchangeAgreement {
  readonly contentHtml: string;
}

/**
 * Merges into the interface of the store module and ties each RPC name to the type of its record.
 * It exists for the compiler alone; a new RPC name needs its entry here as well as a case in the
 * reducer.
 */
declare module '../core/store/rpcData' {
  interface CachedRecords {
    [RPC_SETTINGS_OVERVIEW]: SettingsOverview;
    [RPC_EXCHANGE_AGREEMENT]: ExchangeAgreement;
  }
}

export interface SettingsState {
  /** By `employeePK`. */
  readonly settingsOverviewRpcDatas: RpcDataMap<SettingsOverview>;
  /** By `exchangeAgreementKey`. */
  readonly exchangeAgreementRpcDatas: RpcDataMap<ExchangeAgreement>;
}

export const initialSettingsState: SettingsState = {
  settingsOverviewRpcDatas: {},
  exchangeAgreementRpcDatas: {},
};

type SettingsAction =
  | RpcAction<typeof RPC_SETTINGS_OVERVIEW>
  | RpcAction<typeof RPC_EXCHANGE_AGREEMENT>;

export const settingsReducer = (
  state: SettingsState = initialSettingsState,
  action: SettingsAction,
): SettingsState => {
  switch (action.type) {
    case RPC_SETTINGS_OVERVIEW:
      return reducerForCachedRpcGet(state, 'settingsOverviewRpcDatas', action);
    case RPC_EXCHANGE_AGREEMENT:
      return reducerForCachedRpcGet(state, 'exchangeAgreementRpcDatas', action);
    default:
      return state;
  }
};

export type ExchangeAgreementCode = 'EXCHANGE_NYSE' | 'EXCHANGE_NASDAQ' | 'EXCHANGE_CEG';

/**
 * Account "42" with `EXCHANGE_NYSE` gives "42_EXCHANGE_NYSE". Loading and reading must both build
 * the key here, or the record is not found.
 */
export const exchangeAgreementKey = (employeePK: string, agreementCode: ExchangeAgreementCode) =>
  `${employeePK}_${agreementCode}`;

export const selectSettingsOverviews = (state: RootState) =>
  state.settings.settingsOverviewRpcDatas;

/** Of the account in view. */
export const selectSettingsOverview = (state: RootState): SettingsOverview | undefined =>
  selectSettingsOverviews(state)[state.ptp.employeePK]?.payload ?? undefined;
