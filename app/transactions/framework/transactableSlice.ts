import type { RpcDataMap } from '../../core/store/rpcData';

export interface TransactableState {
  readonly transactableSummaryRpcDatas: RpcDataMap;
  readonly isIsotCreateCalled: boolean;
}

export const initialTransactableState: TransactableState = {
  transactableSummaryRpcDatas: {},
  isIsotCreateCalled: false,
};

export const transactableReducer = (state = initialTransactableState) => state;
