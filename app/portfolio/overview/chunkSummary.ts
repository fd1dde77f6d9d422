/*
 * Works out the labels and amounts that the overview shows for a holding. getSummarySections picks
 * a helper by the type of the chunk, and each helper builds sections from valueRow and
 * quantityRow. These two return a list of one row or none, so that callers can spread them and
 * missing amounts vanish without further checks. The retail account summary builds its rows with
 * the same two functions.
 */
import { asLabel } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonMoney, formatJsonNumber } from '../../core/values/formatNumbers';
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { isStringPresent } from '../../core/values/valueTests';
import type { DisplayType } from '../displayType';
import { findListedFund } from '../listedFunds';
import type {
  AwardTypeChunk,
  PortfolioChunk,
  SavingsPlanFundChunk,
  SecuritiesChunk,
} from '../portfolioRecords';

export interface AmountRow {
  /**
   * Also used as the React key when the rows are drawn, so it must be unique within a section.
   */
  readonly label: string;
  readonly amount: string;
}

/** A block of amounts in a row of the overview. */
interface ChunkSummarySection {
  /** Named above the amounts when there are several. */
  readonly fund?: SimpleFundInfo;
  /**
   * May be empty, in which case the section draws no amounts.
   */
  readonly rows: readonly AmountRow[];
}

/**
 * A missing label is allowed: asLabel turns it into an empty text, so the amount stands alone.
 */
const amountRow = (label: string | undefined, amount: string): AmountRow => ({
  label: asLabel(label),
  amount,
});

/** None for an amount that the service left out. */
export const valueRow = (
  label: string | undefined,
  value: JsonMoney | undefined,
): readonly AmountRow[] => (value ? [amountRow(label, formatJsonMoney(value))] : []);

/**
 * Tests for a present text and not for a truthy number: "0" gives a row with 0, while undefined or
 * a blank text gives none.
 */
export const quantityRow = (
  label: string | undefined,
  quantity: JsonNumber | undefined,
): readonly AmountRow[] =>
  isStringPresent(quantity) ? [amountRow(label, formatJsonNumber(quantity))] : [];

/**
 * By value there is always one section for the whole award, even if it has no rows. By quantity
 * there is one for each fund, named only if there are several; an unlisted fund keeps its
 * quantities but has no name. The defaults cover a missing award type or fund list, which then
 * gives no sections by quantity.
 */
const awardTypeSections = (
  { totalValue, availableValue, awardType: { awardTypeFunds = [] } = {} }: AwardTypeChunk,
  displayType: DisplayType,
  simpleFundInfos: readonly SimpleFundInfo[],
): readonly ChunkSummarySection[] =>
  displayType === 'VALUE'
    ? [
        {
          rows: [
            ...valueRow(strings.portfolio_totalValue, totalValue),
            ...valueRow(strings.portfolio_availableValue, availableValue),
          ],
        },
      ]
    : awardTypeFunds.map(({ fundPK, totalQuantity, availableQuantity }) => ({
        fund: awardTypeFunds.length > 1 ? findListedFund(simpleFundInfos, fundPK) : undefined,
        rows: [
          ...quantityRow(strings.portfolio_totalQuantity, totalQuantity),
          ...quantityRow(strings.portfolio_availableQuantity, availableQuantity),
        ],
      }));

/**
 * Total and available are decided separately. For cash by quantity with a total value of $300 and
 * no available value, the rows are "Total Value: $300.00" and "Available Shares: 20", if 20 shares
 * are available.
 */
const savingsPlanFundSection = (
  { fundPK, totalValue, availableValue, savingsPlanFund = {} }: SavingsPlanFundChunk,
  displayType: DisplayType,
  simpleFundInfos: readonly SimpleFundInfo[],
): ChunkSummarySection => {
  const { totalIncludingCai, availableIncludingCai } = savingsPlanFund;
  // Undefined for a fund that is not listed, which is then treated as not being cash and counted
  // in shares.
  const isCash = findListedFund(simpleFundInfos, fundPK)?.cash;
  // Cash is worth more to know than to count, if its value may be seen.
  const showsAsMoney = (value: JsonMoney | undefined) =>
    displayType === 'VALUE' || (isCash && value);
  return {
    rows: [
      ...(showsAsMoney(totalValue)
        ? valueRow(strings.portfolio_totalValue, totalValue)
        : quantityRow(strings.portfolio_totalShares, totalIncludingCai?.quantity)),
      ...(showsAsMoney(availableValue)
        ? valueRow(strings.portfolio_availableValue, availableValue)
        : quantityRow(strings.portfolio_availableShares, availableIncludingCai?.quantity)),
    ],
  };
};

/**
 * Each subtotal becomes its own section. Those without an amount for the chosen display are
 * filtered out, so a subtotal with a value but no issued quantity disappears by quantity.
 */
const securitiesSections = (
  { securities: { subtotals = [] } = {} }: SecuritiesChunk,
  displayType: DisplayType,
): readonly ChunkSummarySection[] =>
  subtotals
    .map(({ label, currentValue, issuedQuantity }) => ({
      rows:
        displayType === 'VALUE'
          ? valueRow(label, currentValue)
          : quantityRow(label, issuedQuantity),
    }))
    .filter(({ rows }) => rows.length > 0);

/** What a row of the overview tells of a holding, as money or as numbers of shares. */
export const getSummarySections = (
  chunk: PortfolioChunk,
  displayType: DisplayType,
  simpleFundInfos: readonly SimpleFundInfo[],
): readonly ChunkSummarySection[] => {
  switch (chunk.chunkType) {
    case 'AWARD_TYPE':
      return awardTypeSections(chunk, displayType, simpleFundInfos);
    // Wrapped in a list because this kind always has exactly one section.
    case 'SAVINGS_PLAN_FUND':
      return [savingsPlanFundSection(chunk, displayType, simpleFundInfos)];
    case 'SECURITIES':
      return securitiesSections(chunk, displayType);
    default:
      // A kind of holding that this version of the app does not know.
      return [];
  }
};
