import type { RpcDataMap } from '../core/store/rpcData';

export interface SettingsState {
  readonly settingsOverviewRpcDatas: RpcDataMap;
  readonly exchangeAgreementRpcDatas: RpcDataMap;
}

export const initialSettingsState: SettingsState = {
  settingsOverviewRpcDatas: {},
  exchangeAgreementRpcDatas: {},
};

export const settingsReducer = (state = initialSettingsState) => state;
