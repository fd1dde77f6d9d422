/*
 * Keeps the state of the messages in two branches. The list branch belongs to messagesRequest; the
 * details branch holds the message opened last and, per message, the records of loading its body
 * and of deleting it. Actions for those records go to reducerForCachedRpcGet together with the
 * name of the field they belong in. Writers and selectors must both form the record key with
 * messageKey, or a record that exists is not found.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../core/store/requestReducer';
import { reducerForCachedRpcGet, type RpcAction, type RpcData } from '../core/store/rpcData';
import type { RootState } from '../core/store/types';
import type { MessageDetailAnswer, MessageListAnswer } from './messagesApi';

export const RPC_MESSAGE_DETAIL = 'RPC_MESSAGE_DETAIL';
export const RPC_MESSAGE_MARK_AS_READ = 'RPC_MESSAGE_MARK_AS_READ';

/**
 * Declaration merging adds the two names to the interface of the store module, so each RPC name is
 * tied to the type of its record.
 */
declare module '../core/store/rpcData' {
  interface CachedRecords {
    [RPC_MESSAGE_DETAIL]: MessageDetailAnswer;
    [RPC_MESSAGE_MARK_AS_READ]: true;
  }
}

export interface MessageDetailsState {
  /** The message that was opened last; Delete acts on it. */
  readonly currentMessageGroupPK: string | undefined;
  readonly messageDetailRpcDatas: Readonly<Record<string, RpcData<MessageDetailAnswer>>>;
  /** Of the messages that were deleted. */
  readonly messageMarkAsReadRpcDatas: Readonly<Record<string, RpcData<true>>>;
}

export const messagesRequest = new RequestReducer<MessageListAnswer>('MESSAGES');

export const setCurrentMessageGroupPK = (messageGroupPK: string) =>
  ({ type: 'SET_CURRENT_MESSAGE_GROUP_PK', messageGroupPK }) as const;

type MessageDetailsAction =
  | ReturnType<typeof setCurrentMessageGroupPK>
  | RpcAction<typeof RPC_MESSAGE_DETAIL>
  | RpcAction<typeof RPC_MESSAGE_MARK_AS_READ>;

export const initialMessageState: MessageDetailsState = {
  currentMessageGroupPK: undefined,
  messageDetailRpcDatas: {},
  messageMarkAsReadRpcDatas: {},
};

export const reducer = (
  state = initialMessageState,
  action: MessageDetailsAction,
): MessageDetailsState => {
  switch (action.type) {
    case 'SET_CURRENT_MESSAGE_GROUP_PK':
      return { ...state, currentMessageGroupPK: action.messageGroupPK };
    case RPC_MESSAGE_DETAIL:
      return reducerForCachedRpcGet(state, 'messageDetailRpcDatas', action);
    case RPC_MESSAGE_MARK_AS_READ:
      return reducerForCachedRpcGet(state, 'messageMarkAsReadRpcDatas', action);
    // Handing back the same object tells combineReducers that nothing changed in this branch.
    default:
      return state;
  }
};

export const messagesReducer = combineReducers({
  details: reducer,
  list: messagesRequest.getReducer(),
});

/**
 * Employee 7 and group 42 give "7_42". The employee is part of the key so that records of one
 * account are not found under another.
 */
export const messageKey = (employeePK: string, messageGroupPK: string) =>
  `${employeePK}_${messageGroupPK}`;

export const selectMessageList = (state: RootState) => state.messages.list;

/** Absent for a message that nobody has deleted. */
export const selectDeletion = (
  { messages, ptp }: RootState,
  messageGroupPK: string,
): RpcData<true> | undefined =>
  messages.details.messageMarkAsReadRpcDatas[messageKey(ptp.employeePK, messageGroupPK)];

/** Absent until it is asked for. */
export const selectMessageDetail = (
  { messages, ptp }: RootState,
  messageGroupPK: string,
): RpcData<MessageDetailAnswer> | undefined =>
  messages.details.messageDetailRpcDatas[messageKey(ptp.employeePK, messageGroupPK)];
