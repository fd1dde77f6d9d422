import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import type { RpcDataMap } from '../core/store/rpcData';

export interface MessagesState {
  readonly details: {
    readonly currentMessageGroupPK: string | undefined;
    readonly messageDetailRpcDatas: RpcDataMap;
  };
  readonly list: RequestReducerState<unknown>;
}

export const messagesListReducer = new RequestReducer('MESSAGES');

const initialDetails: MessagesState['details'] = {
  currentMessageGroupPK: undefined,
  messageDetailRpcDatas: {},
};

export const messagesReducer = combineSlices<MessagesState>({
  details: (state = initialDetails) => state,
  list: messagesListReducer.getReducer(),
});
