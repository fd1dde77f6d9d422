/*
 * Values the retail accounts of a participant, whose deposits are the stored ones plus the shares
 * that completed transactions sent there. retailAccountsOf merges the two afresh on each call and
 * leaves the holdings as they are. On top of it, partsInView adds the deposits to the rest of the
 * portfolio, while the other exports describe each account with its shares and events or with a
 * balance alone. Worth is price times quantity, converted afterwards where another currency is
 * wanted.
 */
import Big from 'big.js';
import { shownCurrency } from '../accountCurrency';
import { today } from '../dates';
import { convert } from '../exchangeRates';
import { EXCHANGE, priceOf, tickerOf } from '../funds';
import { groupBy } from '../groupBy';
import { ZB_ACCOUNT } from '../transactions/destinations';
import type { Holdings, RetailAccount } from '../holdings';
import { sharesDelivered } from '../transactions/outcomes';
import type { Transaction } from '../transactions';
import { jsonMoney, money, moneyText, sum, times } from '../money';
import { portfolioParts } from './portfolioParts';
import type { Part } from './portfolioParts';
import { wordsIn, writeNumber } from '../words';
import type { Account } from '../world';

/**
 * The account number is compared as branch, hyphen, account: branch 123 with account 456 matches
 * only a retail account stored as 123-456.
 */
const goesTo = ({ delivery }: Transaction, { accountNumber }: RetailAccount): boolean =>
  delivery?.shareDeliveryMethod === 'SHARES_ZB_BROKERAGE_ACNT' &&
  accountNumber === `${ZB_ACCOUNT.branchNumber}-${ZB_ACCOUNT.accountNumber}`;

/** With all that was sent to the account from awards and plans. */
const retailAccountsOf = ({ retailAccounts, transactions }: Holdings): readonly RetailAccount[] =>
  retailAccounts.map(retailAccount => ({
    ...retailAccount,
    deposits: [
      ...retailAccount.deposits,
      ...transactions.flatMap(transaction => {
        const shares = sharesDelivered(transaction);
        // flatMap drops the empty array, so a transaction that is unfinished, has no shares to
        // deliver or goes elsewhere adds no deposit.
        return transaction.state === 'COMPLETE' && shares && goesTo(transaction, retailAccount)
          ? { date: transaction.date, fund: transaction.fund, quantity: shares.toNumber() }
          : [];
      }),
    ],
  }));

/** All that the participant sees of their portfolio, with the shares in such accounts. */
export const partsInView = ({ holdings, seesRetailAccounts }: Account): readonly Part[] => {
  // An account that does not see retail accounts gets an empty list here, and so just the parts of
  // portfolioParts. Otherwise only accounts in state OPENED count, and each deposit becomes a part
  // of its own.
  const accounts = seesRetailAccounts ? retailAccountsOf(holdings) : [];
  return [
    ...portfolioParts(holdings),
    ...accounts
      .filter(({ accountState }) => accountState === 'OPENED')
      .flatMap(({ accountType, deposits }) =>
        deposits.map(({ fund, quantity }): Part => ({
          category: 'SECURITY',
          typeName: accountType,
          fund,
          state: 'AVAILABLE',
          availableFrom: today(),
          quantity: Big(quantity),
          worth: times(priceOf(fund), Big(quantity)),
        })),
      ),
  ];
};

/** Without a currency to convert to, each in that of its shares. */
const shareHoldings = ({ deposits }: RetailAccount, currency?: string) =>
  [...groupBy(deposits, ({ fund }) => fund)].map(([fund, ofFund]) => {
    // Deposits of one fund are added up before pricing, so 10 and 15 shares become one holding of
    // 25.
    const quantity = sum(ofFund.map(deposit => Big(deposit.quantity)));
    const worth = times(priceOf(fund), quantity);
    // Without a currency the target is the worth's own, so the amount stays in the money of the
    // price.
    const marketValue = convert(worth, currency ?? worth.currency);
    return { fund, quantity, marketValue };
  });

/**
 * The currency is required here, unlike in shareHoldings, because amounts of different funds can
 * be added only once they are all in the same one.
 */
const totalValue = (retailAccount: RetailAccount, currency: string) =>
  money(
    sum(shareHoldings(retailAccount, currency).map(({ marketValue }) => marketValue.amount)),
    currency,
  );

/**
 * Fields are picked by name, as spreading the whole account would carry its raw deposits into the
 * answers.
 */
const commonFields = (retailAccount: RetailAccount) => {
  const { holdingsType, accountNumber, accountType, accountState, category } = retailAccount;
  return { holdingsType, accountNumber, accountType, accountState, category };
};

/**
 * Newest first. toSorted works on a copy, so the deposits keep their order for other readers, and
 * those of the same date stay as they were, stored ones before delivered ones.
 */
const depositEvents = ({ deposits, accountType }: RetailAccount, dialect: string) =>
  deposits
    .toSorted((a, b) => b.date.localeCompare(a.date))
    .map(({ date, fund, quantity }) => ({
      __typename: 'HoldingPortfolioEvent',
      title: wordsIn(dialect).deposit,
      subtitle: accountType,
      description: `${writeNumber(dialect, Big(quantity))} ${tickerOf(fund)}`,
      date,
      type: 'DEPOSIT',
      category: 'RETAIL_ACCOUNT',
    }));

/** The accounts with their shares, as the portfolio shows them. */
export const retailAccountsWithShares = (account: Account) => {
  // Used for the total alone. The holdings get account.displayCurrency, which may be missing, so
  // they can stay in their funds' currencies. Accounts are listed whatever their state, unlike in
  // partsInView.
  const currency = shownCurrency(account);
  return retailAccountsOf(account.holdings).map(retailAccount => ({
    ...commonFields(retailAccount),
    relayState: '',
    shareHoldings: shareHoldings(retailAccount, account.displayCurrency).map(holding => ({
      symbol: tickerOf(holding.fund),
      exchange: EXCHANGE,
      quantity: holding.quantity.toFixed(),
      marketValue: jsonMoney(holding.marketValue),
    })),
    totalMarketValue: jsonMoney(totalValue(retailAccount, currency)),
    pastEvents: depositEvents(retailAccount, account.dialect),
  }));
};

/** The firm's own list, which tells only a balance, in whole cents. */
export const retailAccountBalances = (account: Account) =>
  retailAccountsOf(account.holdings).map(retailAccount => {
    // The sum is rounded, not its terms: 1.004 and 1.004 give 2.01, where rounding each first
    // would give 2.00.
    const { amount, currency } = totalValue(retailAccount, shownCurrency(account));
    return {
      ...commonFields(retailAccount),
      accountLabel: retailAccount.accountLabel,
      balance: moneyText(money(amount.round(2), currency)),
    };
  });
