import type { RpcDataMap } from '../../core/store/rpcData';

export interface SayeContractApplicationState {
  readonly sayeContractApplicationRpcDatas: RpcDataMap;
  readonly sayeContractInvitationRpcDatas: RpcDataMap;
  readonly eligibleSayeContractsRpcDatas: RpcDataMap;
}

export const initialSayeContractApplicationState: SayeContractApplicationState = {
  sayeContractApplicationRpcDatas: {},
  sayeContractInvitationRpcDatas: {},
  eligibleSayeContractsRpcDatas: {},
};

export const sayeContractApplicationReducer = (state = initialSayeContractApplicationState) =>
  state;
