import type { Session } from './tokens';
import { keptForAccount } from './world';
import type { Account } from './world';

/** What the company of an account asks by now, and what its participant has done meanwhile. */
const requirementsOf = keptForAccount(() => ({
  asked: [] as readonly string[],
  met: new Set<string>(),
}));

/** A company changes what it asks; the app learns it when the account is chosen. */
export const askFrom = (account: Account, codes: readonly string[]): void => {
  requirementsOf(account).asked = codes;
};

export const askedOf = (session: Session, account: Account): readonly string[] => [
  ...new Set([...session.loginRequirements, ...requirementsOf(account).asked]),
];

export const meet = (account: Account, code: string): void => {
  requirementsOf(account).met.add(code);
};

/** What is still asked after the participant's decisions. */
export const leftOf = ({ loginRequirements }: Session, account: Account): readonly string[] =>
  loginRequirements.filter(code => !requirementsOf(account).met.has(code));
