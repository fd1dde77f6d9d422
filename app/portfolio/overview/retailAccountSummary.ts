/*
 * Words the heading, the details title and the amounts of a retail account. All three depend on
 * whether the account holds exactly one kind of share: then the heading names it and the amounts
 * need no name, otherwise the heading says "Company" and each section carries its holding.
 */
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { quantityRow, valueRow, type AmountRow } from './chunkSummary';
import type { DisplayType } from '../displayType';
import type { RetailAccount } from '../portfolioQueries';

type ShareHolding = NonNullable<RetailAccount['shareHoldings']>[number];

/** "ACME", or "Company" for an account that does not hold exactly one kind of share. */
const holdingText = ({ shareHoldings }: RetailAccount): string =>
  (shareHoldings?.length === 1 && shareHoldings[0]?.symbol) ||
  strings.portfolio_retailAccount_company;

/**
 * For a Brokerage account 771 holding only AAA this gives "AAA shares in Brokerage - #771".
 */
export const getFormattedHeaderText = (account: RetailAccount): string =>
  formatString(
    strings.portfolio_retailAccount_header,
    holdingText(account),
    account.accountType,
    account.accountNumber,
  );

export const getDetailsTitle = (account: RetailAccount): string =>
  formatString(strings.portfolio_retailAccount_details_shares, holdingText(account));

interface HoldingSection {
  /** Names the share where there are several. */
  readonly holding?: ShareHolding;
  readonly rows: readonly AmountRow[];
}

/**
 * Holdings that are null or empty give no sections.
 */
export const getRetailAccountSections = (
  { shareHoldings }: RetailAccount,
  displayType: DisplayType,
): readonly HoldingSection[] => {
  // Takes both labels and uses the one that fits the display type, so the same function can write
  // the total and the available row.
  const amountRow = (
    { marketValue, quantity }: ShareHolding,
    valueLabel: string,
    quantityLabel: string,
  ) =>
    displayType === 'VALUE'
      ? valueRow(valueLabel, marketValue)
      : quantityRow(quantityLabel, quantity);
  const sections = (shareHoldings ?? []).map(holding => ({
    holding,
    rows: amountRow(holding, strings.portfolio_totalValue, strings.portfolio_totalQuantity),
  }));
  // `only` is undefined for an empty list, so both checks are needed to recognise exactly one
  // holding.
  const [only, ...others] = sections;
  // The single section is rebuilt without its holding, which keeps the name out of the row. A
  // market value of $50 appears as total and again as available. Several holdings show their
  // totals only.
  return only && others.length === 0
    ? [
        {
          rows: [
            ...only.rows,
            // Of the shares in an account everything is available.
            ...amountRow(
              only.holding,
              strings.portfolio_availableValue,
              strings.portfolio_availableQuantity,
            ),
          ],
        },
      ]
    : sections;
};
