import { emptyRequest, loadRequest } from '../core/store/loadRequest';
import { rpcGenericActionCreator } from '../core/store/rpcData';
import type { AppThunk } from '../core/store/types';
import { markMessageAsRead, messageDetail, messageList } from './messagesApi';
import {
  selectDeletion,
  messageKey,
  messagesRequest,
  RPC_MESSAGE_DETAIL,
  RPC_MESSAGE_MARK_AS_READ,
} from './messagesSlice';
import { getNotificationsFrom } from './notificationsActions';

/** The list in view stays as it is, without a sign of the load, until the new one takes its place. */
export const getMessages =
  (employeePK: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(
      loadRequest(
        messagesRequest,
        async launchData => {
          const before = getState();
          const answer = await messageList(launchData, employeePK);
          // What was deleted meanwhile is still there; a group that is there again has a new message.
          const messages = answer.messages?.filter(({ messageGroupPK }) => {
            const deletion = selectDeletion(getState(), messageGroupPK);
            const isUnchanged =
              deletion === selectDeletion(before, messageGroupPK) && !deletion?.isLoading;
            return isUnchanged || deletion?.isError;
          });
          return { ...answer, messages };
        },
        'silently',
      ),
    );
  };

export const clearAllMessages = () => emptyRequest(messagesRequest);

/** Loads all that the messages screen lists; the messages always, the notices when forced or missing. */
export const getNotificationsFromMessagesModal =
  (isForced: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { employeePK } = getState().ptp;
    await dispatch(getNotificationsFrom(isForced));
    await dispatch(getMessages(employeePK));
  };

export const rpcMessageDetail = (
  employeePK: string,
  messageGroupPK: string,
  isRefreshing = false,
): AppThunk<Promise<void>> =>
  rpcGenericActionCreator(
    RPC_MESSAGE_DETAIL,
    messageKey(employeePK, messageGroupPK),
    isRefreshing,
    messageDetail,
    employeePK,
    messageGroupPK,
  );

/**
 * Deletes the message that was opened last. It leaves the list at once; should the service not hear
 * of it, it comes back with the next load.
 */
export const markCurrentMessageAsRead =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const { messages, ptp } = getState();
    const { currentMessageGroupPK } = messages.details;
    if (currentMessageGroupPK === undefined) {
      return;
    }
    // A list that is missing stays so: an empty one would hide the other messages.
    if (messages.list.data) {
      const others = (messages.list.data.messages ?? []).filter(
        ({ messageGroupPK }) => messageGroupPK !== currentMessageGroupPK,
      );
      dispatch(messagesRequest.responseAction({ messages: others, totalMessages: others.length }));
    }
    await dispatch(
      rpcGenericActionCreator(
        RPC_MESSAGE_MARK_AS_READ,
        messageKey(ptp.employeePK, currentMessageGroupPK),
        false,
        markMessageAsRead,
        ptp.employeePK,
        currentMessageGroupPK,
      ),
    );
  };
