import { findParticipant } from './participants';
import { numberOf, textOf } from './record';
import { json, refusal } from './routes';
import type { Route } from './routes';
import { sessionFacts } from './startProperties';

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
      const employeePK = String(numberOf(body, 'employeeId') ?? session.employeePK);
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
];
