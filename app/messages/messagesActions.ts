import { log } from '../core/net/requests';
import { requireLaunchData } from '../core/session/launchSlice';
import { emptyRequest, loadRequest } from '../core/store/loadRequest';
import { rpcGenericActionCreator } from '../core/store/rpcData';
import type { AppThunk } from '../core/store/types';
import { markMessageAsRead, messageDetail, messageList } from './messagesApi';
import { messageKey, messagesDataReducer, RPC_MESSAGE_DETAIL } from './messagesSlice';
import { getNotificationsFrom } from './notificationsActions';

/** The list in view stays as it is, without a sign of the load, until the new one takes its place. */
export const getMessages = (employeePK: string) =>
  loadRequest(messagesDataReducer, launchData => messageList(launchData, employeePK), 'silently');

export const clearAllMessages = () => emptyRequest(messagesDataReducer);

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
    const state = getState();
    const { messages, ptp } = state;
    const { currentMessageGroupPK } = messages.details;
    if (currentMessageGroupPK === undefined) {
      return;
    }
    // A list that is missing stays so: an empty one would hide the other messages.
    if (messages.list.data) {
      const others = (messages.list.data.messages ?? []).filter(
        ({ messageGroupPK }) => messageGroupPK !== currentMessageGroupPK,
      );
      dispatch(
        messagesDataReducer.responseAction({ messages: others, totalMessages: others.length }),
      );
    }
    try {
      await markMessageAsRead(requireLaunchData(state), ptp.employeePK, currentMessageGroupPK);
    } catch (failure) {
      log('The message is not marked as read', failure);
    }
  };
