/*
 * Fetches the message list and single message bodies of a participant and reports a message as
 * read. The calls build on one base path per employee; the group key is added below it, and both
 * keys go through pathSegment first.
 */
import { ovPostFormRequest, pathSegment } from '../core/net/participantApi';
import { getRecord, requireSuccess } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';

export interface MessageListItem {
  readonly messageGroupPK: string;
  readonly subject: string;
  readonly messageInstant: string;
}

export interface MessageListAnswer {
  readonly messages?: readonly MessageListItem[];
  /**
   * Passed on as the service sent it: if one of 3 messages has no key, messageList returns 2
   * messages, yet this number is unchanged.
   */
  readonly totalMessages: number;
}

export interface MessageDetailAnswer {
  readonly messageBodyHtml: string;
  readonly legalDisclaimer?: string;
}

const messagesPath = (employeePK: string) =>
  `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/messages`;

export const messageList = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<MessageListAnswer> => {
  const answer = await getRecord<MessageListAnswer>(launchData, messagesPath(employeePK));
  // Without its key a message can neither be opened nor deleted.
  return {
    ...answer,
    messages: answer.messages?.filter(({ messageGroupPK }) => messageGroupPK),
  };
};

export const messageDetail = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  messageGroupPK: string,
): Promise<MessageDetailAnswer> =>
  getRecord(launchData, `${messagesPath(employeePK)}/${pathSegment(messageGroupPK)}`);

/** A message that was read is not sent again. */
export const markMessageAsRead = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  messageGroupPK: string,
): Promise<true> => {
  const path = `${messagesPath(employeePK)}/${pathSegment(messageGroupPK)}/markAsRead`;
  // The answer itself is dropped. The function resolves to a plain true, which is what the store
  // files as the record of the deletion.
  requireSuccess(await ovPostFormRequest(launchData, path));
  return true;
};
