/*
 * Turns the firm's account list into the texts of its rows, in two steps. zbRetailAccountsOf drops
 * some accounts and settles title, subtitle and balance, with a fallback for what is empty.
 * zbAccountTexts then takes its result and decides which of those texts are shown, depending on
 * the account's name and state.
 */
import { strings } from '../../core/i18n/strings';
import { formatQuarrowMoney } from '../../core/values/formatNumbers';
import type { QuarrowMoney } from '../../core/values/money';
import { isStringPresent } from '../../core/values/valueTests';
import type { RetailAccount } from '../portfolioQueries';
import { accountTypeAndNumber, VENTREL } from './retailAccounts';

/** An account as the firm itself lists it: with a balance, but without its shares. */
export interface ZBApiRetailAccount extends Pick<
  RetailAccount,
  'accountState' | 'accountType' | 'category' | 'holdingsType'
> {
  /**
   * Null and undefined differ: an account with null is listed, one without the field is left out.
   */
  readonly accountNumber?: string | null;
  readonly accountLabel?: string;
  readonly balance?: QuarrowMoney;
}

export interface ZBRetailAccountsAnswer {
  readonly data: { readonly accounts: readonly ZBApiRetailAccount[] };
}

/** An account in the words of its row. */
export interface ZBRetailAccount extends Pick<
  ZBApiRetailAccount,
  'accountState' | 'accountLabel' | 'holdingsType'
> {
  readonly accountTitle: string;
  readonly accountNumberSubtitle: string;
  readonly balance: string;
}

const transformToZBApiExternalAccount = (account: ZBApiRetailAccount): ZBRetailAccount => {
  const { accountState, category, balance, holdingsType, accountLabel } = account;
  // A pending account gets fixed texts instead of its number and balance, even if the firm sent
  // both.
  const isPending = accountState === 'PENDING';
  // The fallbacks use || so that an empty string counts as missing too: category '' gives the
  // general header, balance '' gives the text for an unavailable balance.
  return {
    accountTitle: category || strings.zb_wealth_management_accounts_header,
    accountNumberSubtitle: isPending
      ? strings.zb_wealth_management_accounts_pending_account
      : accountTypeAndNumber(account),
    balance: isPending
      ? strings.zb_wealth_management_accounts_pending
      : formatQuarrowMoney(balance) || strings.zb_wealth_management_balance_unavailable,
    accountState,
    holdingsType,
    accountLabel,
  };
};

export const zbRetailAccountsOf = ({ data }: ZBRetailAccountsAnswer): readonly ZBRetailAccount[] =>
  data.accounts
    .filter(({ accountNumber }) => accountNumber !== undefined)
    .map(transformToZBApiExternalAccount);

export interface ZBAccountTexts {
  /**
   * Absent when a single label stands for the whole account.
   */
  readonly title?: string;
  readonly accountNumberSubtitle: string;
  readonly accountBalance: string;
}

/** An account that the participant named is shown by that name alone, unless it is still pending. */
export const zbAccountTexts = (account: ZBRetailAccount): ZBAccountTexts => {
  const { accountLabel, accountTitle, accountNumberSubtitle, accountState, balance } = account;
  // A pending account other than a VENTREL one gets the pending text as its label, which hides its
  // own name: "Rainy day" becomes "Pending Account". A VENTREL account keeps "Rainy day".
  const label =
    accountState === 'PENDING' && account.holdingsType !== VENTREL
      ? strings.zb_wealth_management_accounts_pending_account
      : accountLabel;
  // A blank name such as ' ' does not count, so the account falls back to title and subtitle.
  return isStringPresent(label)
    ? { accountNumberSubtitle: label, accountBalance: balance }
    : { title: accountTitle, accountNumberSubtitle, accountBalance: balance };
};
