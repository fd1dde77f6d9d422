/*
 * Makes the slices of the summary chart, from the quantities of shares or else from the ratios of
 * the proceeds. Either source is mapped to values with label and amount, then passes through
 * `coloredSlices`, which gives out colours or rejects the chart as a whole. An empty list means
 * that there is nothing to draw.
 */
import type { ColorText } from '../../../packages/utility/colors';
import { strings } from '../../core/i18n/strings';
import { formatExactNumber, formatJsonMoney } from '../../core/values/formatNumbers';
import type { Maybe } from '../../core/values/valueTests';
import { CHART_COLORS, Colors } from '../../ui/theme/colors';
import type { TxFillAmount, TxSummary, TxSummarySold } from './breakdownRecords';

export interface PieChartSlice {
  readonly value: number;
  readonly label: string;
  readonly subLabel: string;
  readonly fillColor: ColorText;
}

/** One slice that can be seen is enough to draw the ring with all of them. */
const SMALLEST_VISIBLE_RATIO = 0.004;

const coloredSlices = (
  slices: readonly Omit<PieChartSlice, 'fillColor'>[],
): readonly PieChartSlice[] => {
  // If all values are 0, this is 0 as well, and 0 / 0 is NaN, which fails the comparison below, so
  // the list comes out empty. With 0.999 and 0.001 the first passes and both are kept.
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  // Colours go by position; slices beyond the palette share one grey.
  return slices.some(({ value }) => value / total >= SMALLEST_VISIBLE_RATIO)
    ? slices.map((slice, index) => ({
        ...slice,
        fillColor: CHART_COLORS[index] ?? Colors.bodyTextDarkGray,
      }))
    : [];
};

/**
 * Two codes share the name for sold shares but stay separate slices. An unknown code is shown as
 * it came.
 */
const fillTypeLabel = (fillType: string): string => {
  switch (fillType) {
    case 'SOLD':
    case 'PAYROLL':
      return strings.tx_summary_fill_type_sold;
    case 'HELD':
      return strings.tx_summary_fill_type_held;
    case 'STOCK_SWAP':
      return strings.tx_summary_fill_type_stock_swap;
    case 'NET_WITHHELD':
      return strings.tx_summary_fill_type_net_withheld;
    case 'HELD_UNVESTED':
      return strings.tx_summary_fill_type_held_unvested;
    default:
      return fillType;
  }
};

/**
 * A quantity that is no number counts as 0, yet `subLabel` formats the original. `map` has made a
 * new array, so sorting in place leaves the record alone.
 */
const fillAmountSlices = (fillAmounts: Maybe<readonly TxFillAmount[]>): readonly PieChartSlice[] =>
  coloredSlices(
    (fillAmounts ?? [])
      .map(({ fillType, quantity }) => ({
        value: Number(quantity) || 0,
        label: fillTypeLabel(fillType),
        subLabel: formatExactNumber(quantity),
      }))
      .sort((a, b) => a.value - b.value),
  );

/**
 * Zeros go before the colours are given out, so no colour is skipped. The order is fixed, not by
 * size.
 */
const soldSlices = (sold: TxSummarySold): readonly PieChartSlice[] =>
  coloredSlices(
    [
      {
        value: sold.netProceedsRatio ?? 0,
        label: strings.tx_summary_soldSummary_net_proceeds,
        subLabel: formatJsonMoney(sold.netProceeds),
      },
      {
        value: sold.companyProceedsRatio ?? 0,
        label: strings.tx_summary_soldSummary_cost_from_grant_price,
        subLabel: formatJsonMoney(sold.companyProceeds),
      },
      {
        value: sold.taxesRatio ?? 0,
        label: strings.tx_summary_soldSummary_taxes,
        subLabel: formatJsonMoney(sold.taxes),
      },
      {
        value: sold.feesRatio ?? 0,
        label: strings.tx_summary_soldSummary_fees,
        subLabel: formatJsonMoney(sold.fees),
      },
    ].filter(({ value }) => value !== 0),
  );

export interface SummaryChoice {
  readonly showFillAmounts: boolean;
  readonly showSummarySold: boolean;
}

/** Where the shares went, or else where the proceeds did. */
export const summarySlices = (
  summary: Maybe<TxSummary>,
  { showFillAmounts, showSummarySold }: SummaryChoice,
): readonly PieChartSlice[] => {
  const fillSlices = showFillAmounts ? fillAmountSlices(summary?.fillAmounts) : [];
  // Proceeds also step in when the shares are wanted but yield no visible slice, as with
  // quantities 0 and 0.
  return fillSlices.length === 0 && showSummarySold
    ? soldSlices(summary?.summarySold ?? {})
    : fillSlices;
};
