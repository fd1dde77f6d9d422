import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { RootState } from '../../core/store/types';
import type { SayeContractApplication } from './sayeContractApplicationApi';

export interface SayeContractApplicationState {
  /** By application key. */
  readonly sayeContractApplicationRpcDatas: RpcDataMap<SayeContractApplication>;
  readonly sayeContractInvitationRpcDatas: RpcDataMap;
  readonly eligibleSayeContractsRpcDatas: RpcDataMap;
}

export const initialSayeContractApplicationState: SayeContractApplicationState = {
  sayeContractApplicationRpcDatas: {},
  sayeContractInvitationRpcDatas: {},
  eligibleSayeContractsRpcDatas: {},
};

export const RPC_SAYE_CONTRACT_APPLICATION = 'RPC_SAYE_CONTRACT_APPLICATION';

declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_SAYE_CONTRACT_APPLICATION]: SayeContractApplication;
  }
}

export const sayeContractApplicationReducer = (
  state: SayeContractApplicationState = initialSayeContractApplicationState,
  action: RpcAction<typeof RPC_SAYE_CONTRACT_APPLICATION>,
): SayeContractApplicationState => {
  switch (action.type) {
    case RPC_SAYE_CONTRACT_APPLICATION:
      return reducerForCachedRpcGet(state, 'sayeContractApplicationRpcDatas', action);
    default:
      return state;
  }
};

export const selectSayeContractApplication = (state: RootState, contractApplicationPK: string) =>
  state.sayeContractApplication.sayeContractApplicationRpcDatas[contractApplicationPK];
