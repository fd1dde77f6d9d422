/*
 * Builds the heading, the details title and the rows of amounts for a retail account. An account
 * with exactly one holding is treated specially throughout: its symbol appears in the texts, and
 * its section needs no name. The display type decides whether the rows carry values or quantities.
 */
import { strings } from '../core/i18n/strings';
import { formatString } from '../core/values/formatString';
import { quantityRow, valueRow, type AmountRow } from './chunkSummary';
import type { DisplayType } from './displayType';
import type { RetailAccount } from './portfolioQueries';

/**
 * The element type of the optional shareHoldings list.
 */
type ShareHolding = NonNullable<RetailAccount['shareHoldings']>[number];

/** "ACME", or "Company" for an account that does not hold exactly one kind of share. */
const holdingText = ({ shareHoldings = [] }: RetailAccount): string =>
  (shareHoldings.length === 1 && shareHoldings[0]?.symbol) ||
  strings.portfolio_retailAccount_company;

export const getFormattedHeaderText = (account: RetailAccount): string =>
  formatString(
    strings.portfolio_retailAccount_header,
    holdingText(account),
    account.accountType,
    account.accountNumber,
  );

export const getDetailsTitle = (account: RetailAccount): string =>
  formatString(strings.portfolio_retailAccount_details_shares, holdingText(account));

/**
 * Returns a list rather than a single row, so that callers can spread it together with others.
 */
export const getTotalRow = (
  { marketValue, quantity }: ShareHolding,
  displayType: DisplayType,
): readonly AmountRow[] =>
  displayType === 'VALUE'
    ? valueRow(strings.portfolio_totalValue, marketValue)
    : quantityRow(strings.portfolio_totalQuantity, quantity.trim());

/** Of the shares in an account everything is available. */
const getAvailableRow = (
  { marketValue, quantity }: ShareHolding,
  displayType: DisplayType,
): readonly AmountRow[] =>
  displayType === 'VALUE'
    ? valueRow(strings.portfolio_availableValue, marketValue)
    : quantityRow(strings.portfolio_availableQuantity, quantity.trim());

export interface HoldingSection {
  /** Names the share where there are several. */
  readonly holding?: ShareHolding;
  readonly rows: readonly AmountRow[];
}

/**
 * No holdings give no sections. One holding gives a single unnamed section with its total and
 * available rows. Two holdings give two named sections with a total row each and no available row.
 */
export const getRetailAccountSections = (
  { shareHoldings = [] }: RetailAccount,
  displayType: DisplayType,
): readonly HoldingSection[] => {
  const [first, ...others] = shareHoldings;
  return first && others.length === 0
    ? [{ rows: [...getTotalRow(first, displayType), ...getAvailableRow(first, displayType)] }]
    : shareHoldings.map(holding => ({ holding, rows: getTotalRow(holding, displayType) }));
};
