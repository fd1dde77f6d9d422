/*
 * Turns a token, even an ended one, into a new one, and tells what a participant's linked accounts
 * are worth. The body of a token request decides the way: an otp clears a code requirement, a
 * declined device prompt clears the device requirement, and anything else renews the session or
 * switches its account. What is still required travels inside the session, so a token from an
 * earlier step still carries the earlier list.
 */
import { shownCurrency } from '../accountCurrency';
import { jsonMoney } from '../money';
import { findParticipant } from '../participants';
import { inState, worthOf } from '../portfolio/portfolioParts';
import { areValuationsVisible } from '../portfolio/portfolioSummary';
import { partsInView } from '../portfolio/retailAccounts';
import { fieldOf, numberOf, textOf } from '../record';
import { askedOf } from './requirements';
import { json, refusal } from '../routes';
import type { Answer, Route } from '../routes';
import { sessionFacts } from '../startProperties';
import type { Session } from '../tokens';
import { verificationOf } from './verification';
import type { Account, World } from '../world';

const linkedValues = (account: Account) => {
  // The empty object adds no value fields to the account's entry, so hidden valuations are absent
  // and not zero.
  if (!areValuationsVisible(account.holdings)) {
    return {};
  }
  const parts = partsInView(account);
  const currency = shownCurrency(account);
  return {
    totalValue: jsonMoney(worthOf(parts, currency)),
    availableValue: jsonMoney(worthOf(inState(parts, 'AVAILABLE'), currency)),
  };
};

const CODE_REQUIREMENTS = ['ZALBROOK_TWO_FACTOR_AUTHENTICATION', 'TOTP_TWO_FACTOR_LOGIN'];

/** A new token for a session that has met a requirement, and what is left of them. */
const requirementMet = (world: World, session: Session, met: string | undefined): Answer => {
  // With met undefined nothing is filtered out, and the new token carries the same list.
  const loginRequirements = session.loginRequirements.filter(code => code !== met);
  return json({
    ...world.tokens.issue({ ...session, loginRequirements }),
    loginRequirements: loginRequirements.map(code => ({ loginRequirement: code })),
  });
};

const tokenForAccount = (world: World, session: Session, body: unknown): Answer => {
  const employeePK = String(numberOf(body, 'employeeId') ?? session.employeePK);
  // Only the participant's own accounts are searched, so a foreign id leaves identity undefined
  // and is refused below like a locked account.
  const identity = findParticipant(session.participantId)?.accounts.find(
    account => account.employeePK === employeePK,
  );
  switch (identity?.access) {
    case 'OPEN': {
      const account = world.account(employeePK);
      // Without mfaOptions the spread session keeps its requirements as they were; with them, they
      // are worked out anew for the chosen account.
      if (!account || !fieldOf(body, 'mfaOptions')) {
        return json(world.tokens.issue({ ...session, employeePK }));
      }
      const loginRequirements = askedOf(session, account);
      return json({
        ...world.tokens.issue({ ...session, employeePK, loginRequirements }),
        ...sessionFacts(session.participantId, loginRequirements),
      });
    }
    case 'BROWSER_ONLY':
      return refusal(403, 'MOBILE_APP_DISABLED_BY_COMPANY');
    case 'LOCKED':
    case 'NOT_MIGRATED':
    case undefined:
      return refusal(403, 'ACCOUNT_NOT_AVAILABLE');
  }
};

export const sessionRoutes: readonly Route[] = [
  {
    // Every way to a new token comes here: a code, a registered phone, another account, a renewal.
    method: 'POST',
    path: 'rest/participant/v4/auth/tokens',
    open: true,
    answer: ({ world, body }) => {
      const session = world.tokens.renewable(textOf(body, 'accessToken') ?? '');
      if (!session) {
        return refusal(401, 'UNKNOWN_TOKEN');
      }
      // An otp goes first: a body that also names an employeeId switches no account.
      if (textOf(body, 'otp') !== undefined) {
        const code = verificationOf(world, session.participantId)?.refusalOf(body);
        // One code clears one requirement, the first found; a session with both needs a second
        // code.
        const met = session.loginRequirements.find(one => CODE_REQUIREMENTS.includes(one));
        return code ? refusal(403, code) : requirementMet(world, session, met);
      }
      // Only an explicit false declines the device; a missing field leads on to the account.
      return fieldOf(body, 'canPromptUserToRegisterDevice') === false
        ? requirementMet(world, session, 'DEVICE_REGISTRATION')
        : tokenForAccount(world, session, body);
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
            // An identity without an account in this world becomes an empty list, which flatMap
            // drops.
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
