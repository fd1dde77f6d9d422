import type { Arrival } from './arrivals';
import { Exchange } from './transactions/exchange';
import { holdingsOf } from './people/holdingsOf';
import type { Holdings } from './holdings';
import { PARTICIPANTS } from './participants';
import type { Identity, Participant } from './participants';
import { Scripts } from './scripts';
import { Tokens } from './tokens';

export type LoggedRequest = {
  readonly method: string;
  /** Without base URL and query. */
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  /** The root field of a GraphQL query. */
  readonly field?: string;
  readonly headers: Readonly<Record<string, string | readonly string[] | undefined>>;
  readonly body: unknown;
  /** Absent until it is answered, and for good when it never is. */
  status?: number;
};

/** One account as it stands now; what the participant does replaces its holdings. */
export type Account = {
  readonly identity: Identity;
  dialect: string;
  /** Absent: amounts are told in the currency of the company's share. */
  displayCurrency: string | undefined;
  /** The Android edition knows no accounts at the Zalbrook firm, so its totals go without them. */
  seesRetailAccounts: boolean;
  holdings: Holdings;
};

/** One set of participants and all that they did. Each base URL has its own. */
export class World {
  readonly tokens = new Tokens();
  readonly scripts = new Scripts();
  readonly exchange = new Exchange();
  readonly log: LoggedRequest[] = [];
  readonly arrivals: Arrival[] = [];
  readonly #accounts = new Map<string, Account>();

  account(employeePK: string): Account | undefined {
    const known = this.#accounts.get(employeePK);
    if (known) {
      return known;
    }
    for (const { accounts, dialect } of PARTICIPANTS) {
      const identity = accounts.find(one => one.employeePK === employeePK);
      if (identity) {
        const { displayCurrency } = identity;
        const account: Account = {
          identity,
          dialect,
          displayCurrency,
          seesRetailAccounts: true,
          holdings: holdingsOf(employeePK),
        };
        this.#accounts.set(employeePK, account);
        return account;
      }
    }
    return undefined;
  }

  /** From now on in the dialect, and as the edition shows it, with which they signed in. */
  speakTo({ accounts, dialect }: Participant, seesRetailAccounts: boolean): void {
    for (const { employeePK } of accounts) {
      const account = this.account(employeePK);
      if (account) {
        account.dialect = dialect;
        account.seesRetailAccounts = seesRetailAccounts;
      }
    }
  }
}

/** What a feature keeps of each account: made on first use, and gone with the account's world. */
export const keptForAccount = <Kept>(create: (account: Account) => Kept) => {
  const kept = new WeakMap<Account, { readonly value: Kept }>();
  return (account: Account): Kept => {
    const entry = kept.get(account) ?? { value: create(account) };
    kept.set(account, entry);
    return entry.value;
  };
};
