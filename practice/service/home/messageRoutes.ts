/*
 * Gives an account its inbox: a list of subjects, a single body by its key, and a way to mark a
 * message as read. All three routes work on the Map that `messagesOf` gives for the account, and
 * marking deletes from it. They depend on getting the same Map at each call; a fresh one would
 * bring read messages back.
 */
import { inHours } from '../dates';
import { json, notFound } from '../routes';
import type { Route } from '../routes';
import { keptForAccount } from '../world';

type Message = {
  readonly subject: string;
  readonly messageInstant: string;
  readonly messageBodyHtml: string;
  readonly legalDisclaimer?: string;
};

/**
 * The text goes in as it stands, markup included, which lets the annual statement carry its link.
 */
const page = (text: string) => `<html><body><p>${text}</p></body></html>`;

/**
 * A function and not a constant, so that the instants are worked out when an account's messages
 * are made and not when the module loads.
 */
const englishMessages = (): readonly Message[] => [
  {
    subject: 'Your annual statement',
    messageInstant: inHours(-20),
    messageBodyHtml: page(
      'Your annual statement is ready. <a href="https://example.com/statement">Read it on the web</a>.',
    ),
    legalDisclaimer: 'This message is for information only and is no investment advice.',
  },
  {
    subject: 'Shareholder meeting',
    messageInstant: inHours(-24 * 9),
    messageBodyHtml: page('The shareholder meeting takes place next month. You may vote online.'),
  },
  {
    subject: 'Welcome to your plan',
    messageInstant: inHours(-24 * 60),
    messageBodyHtml: page('Good to have you with us.'),
  },
];

const germanMessages = (): readonly Message[] => [
  {
    subject: 'Hauptversammlung',
    messageInstant: inHours(-30),
    messageBodyHtml: page('Die Hauptversammlung findet im nächsten Monat statt.'),
  },
];

/** By their keys. Whoever holds nothing has no messages either. */
const messagesOf = keptForAccount(({ identity, dialect, holdings }): Map<string, Message> => {
  // Only award types and savings contracts count; an account with nothing but purchase plans gets
  // an empty Map.
  const hasNothing = holdings.awardTypes.length + holdings.savingsContracts.length === 0;
  const messages = dialect === 'de' ? germanMessages() : englishMessages();
  // Keys are the employee key followed by the position from 1: for employee 1001 they are 10011,
  // 10012 and so on. A Map keeps the order of insertion, so the list goes out in the order written
  // above.
  return new Map(
    hasNothing
      ? []
      : messages.map((message, index) => [`${identity.employeePK}${index + 1}`, message]),
  );
});

const MESSAGES = 'ov-ptpapi/v1/participants/:employeePK/messages';

export const messageRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: MESSAGES,
    answer: ({ account }) => {
      const messages = [...messagesOf(account)];
      return json({
        messages: messages.map(([messageGroupPK, { subject, messageInstant }]) => ({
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
      // Opening a message only looks it up; it stays in the list until it is marked as read.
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
    // `delete` tells whether the key was there, so marking the same message a second time gives
    // not found.
    answer: ({ account, params }) =>
      messagesOf(account).delete(params.messageGroupPK ?? '') ? json({}) : notFound(),
  },
];
