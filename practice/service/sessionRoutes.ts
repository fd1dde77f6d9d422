/*
 * Answers two requests about a participant's accounts: one trades a token for a new one, the other
 * lists what each selectable account is worth. Both find the participant through the
 * `participantId` of a session. The first takes that session from `world.tokens`, the second is
 * handed it with the request. `linkedValues` works out the money for the second and gives nothing
 * when the valuations are not to be seen.
 */
import { shownCurrency } from './accountCurrency';
import { jsonMoney } from './money';
import { findParticipant } from './participants';
import { inState, portfolioParts, worthOf } from './portfolioParts';
import { areValuationsVisible } from './portfolioSummary';
import { numberOf, textOf } from './record';
import { json, refusal } from './routes';
import type { Route } from './routes';
import { sessionFacts } from './startProperties';
import type { Account } from './world';

/**
 * The result is spread into the answer, so an empty object leaves both keys out instead of sending
 * zeros.
 */
const linkedValues = (account: Account) => {
  if (!areValuationsVisible(account.holdings)) {
    return {};
  }
  const parts = portfolioParts(account.holdings);
  const currency = shownCurrency(account);
  return {
    totalValue: jsonMoney(worthOf(parts, currency)),
    availableValue: jsonMoney(worthOf(inState(parts, 'AVAILABLE'), currency)),
  };
};

/**
 * Every way to get a new token comes to one path; the fields of the body tell them apart.
 * An account is switched with `mfaOptions`, anything else renews.
 */
export const sessionRoutes: readonly Route[] = [
  {
    method: 'POST',
    path: 'rest/participant/v4/auth/tokens',
    open: true,
    answer: ({ world, body }) => {
      const session = world.tokens.renewable(textOf(body, 'accessToken') ?? '');
      const participant = session && findParticipant(session.participantId);
      if (!session || !participant) {
        return refusal(401, 'UNKNOWN_TOKEN');
      }
      // The body's `employeeId` wins over the account of the old session. It is read as a number
      // and made text, as `employeePK` is compared with `===`: 42 becomes '42'.
      const employeePK = String(numberOf(body, 'employeeId') ?? session.employeePK);
      // The search stays within the participant's own accounts, so a key of somebody else's ends
      // in the 403 below.
      const account = participant.accounts.find(one => one.employeePK === employeePK);
      if (!account || account.access === 'LOCKED' || account.access === 'NOT_MIGRATED') {
        return refusal(403, 'ACCOUNT_NOT_AVAILABLE');
      }
      if (account.access === 'BROWSER_ONLY') {
        return refusal(403, 'MOBILE_APP_DISABLED_BY_COMPANY');
      }
      const token = world.tokens.issue({ ...session, employeePK });
      return json(textOf(body, 'uuid') ? { ...token, ...sessionFacts(participant) } : token);
    },
  },
  {
    // What the accounts are worth that may be chosen; the locked and not migrated ones are left out.
    method: 'GET',
    path: 'ov-ptpapi/v1/linkedAccount/portfolio',
    answer: ({ world, session }) => {
      const identities = findParticipant(session.participantId)?.accounts ?? [];
      return json({
        accounts: identities
          .filter(({ access }) => access === 'OPEN' || access === 'BROWSER_ONLY')
          .flatMap(({ employeePK, access }) => {
            // An account the world does not hold gives an empty array, which `flatMap` drops.
            const account = world.account(employeePK);
            return account
              ? {
                  employeePK,
                  ...linkedValues(account),
                  isMobileAppAccessAvailable: access === 'OPEN',
                }
              : [];
          }),
      });
    },
  },
];
