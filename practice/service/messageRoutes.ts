/*
 * Serves an account's messages: a list without bodies, the body of one, and a call that marks one
 * as read. The three routes work on the Map from messagesOf, and marking as read deletes from it.
 * This relies on keptForAccount handing back the same Map for the same account.
 */
import { inHours } from './dates';
import { json, notFound } from './routes';
import type { Route } from './routes';
import { keptForAccount } from './world';

type Message = {
  readonly messageGroupPK: string;
  readonly subject: string;
  readonly messageInstant: string;
  readonly messageBodyHtml: string;
  readonly legalDisclaimer?: string;
};

/**
 * The text goes in as HTML, which lets the first message carry a link; a literal ampersand or
 * angle bracket must be written as an entity.
 */
const page = (text: string) => `<html><body><p>${text}</p></body></html>`;

/** Whoever holds nothing has no messages either. */
const messagesOf = keptForAccount(({ identity, holdings }): Map<string, Message> => {
  const key = (index: number) => `${identity.employeePK}${index}`;
  // Award types and savings contracts alone decide whether there are messages.
  const hasNothing = holdings.awardTypes.length + holdings.savingsContracts.length === 0;
  const messages: readonly Message[] = hasNothing
    ? []
    : [
        {
          messageGroupPK: key(1),
          subject: `Annual statement of ${identity.companyName}`,
          messageInstant: inHours(-20),
          messageBodyHtml: page(
            'Your annual statement is ready. <a href="https://example.com/statement">Read it on the web</a>.',
          ),
          legalDisclaimer: 'This message is for information only and is no investment advice.',
        },
        {
          messageGroupPK: key(2),
          subject: 'Shareholder meeting',
          messageInstant: inHours(-24 * 9),
          messageBodyHtml: page(
            'The shareholder meeting takes place next month. You may vote online.',
          ),
        },
        {
          messageGroupPK: key(3),
          subject: 'Welcome to your plan',
          messageInstant: inHours(-24 * 60),
          messageBodyHtml: page('Good to have you with us.'),
        },
      ];
  // A Map keeps the order of insertion, so the list goes out newest first: 20 hours, 9 days and 60
  // days old.
  return new Map(messages.map(message => [message.messageGroupPK, message]));
});

const MESSAGES = 'ov-ptpapi/v1/participants/:employeePK/messages';

export const messageRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: MESSAGES,
    answer: ({ account }) => {
      // Counts what is left: after one of three is marked as read, totalMessages is 2.
      const messages = [...messagesOf(account).values()];
      return json({
        messages: messages.map(({ messageGroupPK, subject, messageInstant }) => ({
          messageGroupPK,
          subject,
          messageInstant,
        })),
        totalMessages: messages.length,
      });
    },
  },
  {
    method: 'GET',
    path: `${MESSAGES}/:messageGroupPK`,
    answer: ({ account, params }) => {
      // Fetching a body does not remove the message; only markAsRead does. A key already removed
      // is answered like an unknown one.
      const message = messagesOf(account).get(params.messageGroupPK ?? '');
      return message
        ? json({
            messageBodyHtml: message.messageBodyHtml,
            legalDisclaimer: message.legalDisclaimer,
          })
        : notFound();
    },
  },
  {
    // A message that was read is not sent again.
    method: 'POST',
    path: `${MESSAGES}/:messageGroupPK/markAsRead`,
    // Map.delete returns true only if the key was there, so marking the same message twice gives
    // not found the second time.
    answer: ({ account, params }) =>
      messagesOf(account).delete(params.messageGroupPK ?? '') ? json({}) : notFound(),
  },
];
