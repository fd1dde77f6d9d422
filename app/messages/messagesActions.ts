import { strings } from '../core/i18n/strings';
import { readRecord } from '../core/net/requests';
import { selectLaunchData } from '../core/session/launchSlice';
import { rpcGenericActionCreator } from '../core/store/rpcData';
import type { AppThunk } from '../core/store/types';
import {
  markMessageAsRead,
  messageDetail,
  messageList,
  type MessageListAnswer,
} from './messagesApi';
import { messageKey, messagesDataReducer, RPC_MESSAGE_DETAIL } from './messagesSlice';
import { getNotificationsFrom } from './notificationsActions';

/** The list in view stays as it is, without a sign of the load, until the new one takes its place. */
export const getMessages =
  (employeePK: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    try {
      if (!launchData) {
        throw new Error('Nobody is signed in.');
      }
      const response = await messageList(launchData, employeePK);
      const answer = await readRecord<MessageListAnswer>(response);
      dispatch(messagesDataReducer.responseAction(answer));
    } catch {
      dispatch(messagesDataReducer.errorAction(strings.error_generic));
    }
  };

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
      dispatch(
        messagesDataReducer.responseAction({ messages: others, totalMessages: others.length }),
      );
    }
    await dispatch(
      rpcGenericActionCreator(
        'RPC_MESSAGE_MARK_AS_READ',
        messageKey(ptp.employeePK, currentMessageGroupPK),
        false,
        markMessageAsRead,
        ptp.employeePK,
        currentMessageGroupPK,
      ),
    );
  };
