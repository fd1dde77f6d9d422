import { PARTICIPANTS } from '../participants';
import type { Session } from '../tokens';
import { keptForAccount } from '../world';
import type { Account } from '../world';

/** All else is asked of the person. */
const FOR_EACH_ACCOUNT = 'DEFAULT_US_CERTIFICATION';

/** What the company of an account asks by now, and what its participant has done meanwhile. */
const requirementsOf = keptForAccount(({ identity: { employeePK } }) => ({
  asked: PARTICIPANTS.some(
    ({ accounts, loginRequirements }) =>
      loginRequirements.includes(FOR_EACH_ACCOUNT) &&
      accounts.some(account => account.employeePK === employeePK),
  )
    ? [FOR_EACH_ACCOUNT]
    : ([] as readonly string[]),
  met: new Set<string>(),
}));

/** A company changes what it asks; the app learns it when the account is chosen. */
export const askFrom = (account: Account, codes: readonly string[]): void => {
  requirementsOf(account).asked = codes;
  codes.forEach(code => requirementsOf(account).met.delete(code));
};

const notMet = (account: Account, codes: readonly string[]): readonly string[] =>
  codes.filter(code => !requirementsOf(account).met.has(code));

export const askedOf = (session: Session, account: Account): readonly string[] =>
  notMet(account, [...new Set([...session.loginRequirements, ...requirementsOf(account).asked])]);

export const meet = (account: Account, code: string): void => {
  requirementsOf(account).met.add(code);
};

/** What is still asked after the participant's decisions. */
export const leftOf = ({ loginRequirements }: Session, account: Account): readonly string[] =>
  notMet(account, loginRequirements);
