import { fundCurrency } from './funds';
import type { Account } from './world';

/** That of the company's share; amounts are told in it when no other is asked for. */
export const homeCurrency = ({ identity }: Account): string => fundCurrency(identity.company);

export const shownCurrency = (account: Account): string =>
  account.displayCurrency ?? homeCurrency(account);
