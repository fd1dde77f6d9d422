/*
 * Reshapes the record of an offering's release for display: rows for shares, fees and delivery, a
 * summary for the chart, and an order in the shape of past orders. The functions keep no state and
 * can be called in any order, each with the part of the record it needs. Texts of money go through
 * moneyOrText, quantities of orders and fills through numberToJsonNumber.
 */
import { strings } from '../../../core/i18n/strings';
import { formatJsonMoney } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { mapStringToJsonMoney, numberToJsonNumber } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import type { TxSummary } from '../../breakdown/breakdownRecords';
import type { PastOrder } from '../../orders/pastOrder';
import type { TxListItem } from '../list-item/txListItem';
import type {
  OfferingRelease,
  OfferingReleaseOrderInfo,
  OfferingReleaseSummary,
  OfferingReleaseTaxSummary,
} from './offeringReleaseRecords';

/**
 * Both texts are required, so a missing value has to become an empty text before it gets here.
 */
export interface ReleaseRow {
  readonly leftText: string;
  readonly rightText: string;
  readonly rightTextBolded?: boolean;
  /** A small line below. */
  readonly note?: string;
  readonly hasLineAbove?: boolean;
}

/**
 * Text that can be read as money is formatted, '12.5 USD' as $12.50. Any other text, such as
 * 'n/a', is kept, and a missing one becomes empty.
 */
const moneyOrText = (text: Maybe<string>): string => {
  const money = mapStringToJsonMoney(text);
  return money ? formatJsonMoney(money) : (text ?? '');
};

/**
 * The first row needs both symbol and exchange: LARK and NYSE give LARK:NYSE. With 120 released,
 * 40 sold and 80 held, the quantities read 120, -40 and 80; without sharedSold they end at 120,
 * even if sharesHeld is given. The tests are for undefined, not for falsy values, so a quantity of
 * 0 keeps its row.
 */
export const releasedSharesRows = (
  { releasePrice, totalReleased = '', sharedSold, sharesHeld }: OfferingReleaseTaxSummary,
  { symbol, exchange }: Partial<TxListItem>,
): readonly ReleaseRow[] => [
  ...(symbol && exchange
    ? [{ leftText: strings.txHistoryDetail_stockSymbol, rightText: `${symbol}:${exchange}` }]
    : []),
  { leftText: strings.txHistoryDetail_stockPrice, rightText: moneyOrText(releasePrice) },
  {
    leftText: strings.txHistoryDetail_totalReleased,
    rightText: String(totalReleased),
    rightTextBolded: true,
    hasLineAbove: true,
  },
  ...(sharedSold === undefined
    ? []
    : [{ leftText: strings.txHistoryDetail_sharesSold, rightText: `-${sharedSold}` }]),
  ...(sharedSold === undefined || sharesHeld === undefined
    ? []
    : [
        {
          leftText: strings.txHistoryDetail_sharesHeld,
          rightText: String(sharesHeld),
          rightTextBolded: true,
          hasLineAbove: true,
        },
      ]),
];

/** The fees and taxes with their total; without one of them nothing. */
export const releaseFeeRows = ({
  breakdownFeeDatas = [],
  totalTax,
}: OfferingReleaseTaxSummary): readonly ReleaseRow[] =>
  breakdownFeeDatas.length === 0 || !totalTax
    ? []
    : [
        ...breakdownFeeDatas.map(({ feeName = '', amountPaid, amountDue }) => ({
          leftText: feeName,
          rightText: moneyOrText(amountPaid),
          note:
            amountDue && amountDue !== amountPaid
              ? formatString(strings.txBreakdownComponent_due, moneyOrText(amountDue))
              : undefined,
        })),
        { leftText: strings.txHistoryDetail_totalValue, rightText: moneyOrText(totalTax) },
      ];

/**
 * No row is left out here: a missing value leaves its label with an empty text.
 */
export const releaseDeliveryRows = (summary: OfferingReleaseSummary): readonly ReleaseRow[] => [
  {
    leftText: strings.txHistoryDetail_proceedsCurrency,
    rightText: summary.proceedsCurrency ?? '',
  },
  {
    leftText: strings.txHistoryDetail_shareDeliveryMethodDescription,
    rightText: summary.shareDeliveryMethodDescription ?? '',
  },
  {
    leftText: strings.txHistoryDetail_destinationPlanName,
    rightText: summary.destinationPlanName ?? '',
  },
];

/**
 * Without releaseFills the summary gets an empty list of amounts, not a missing one. The order of
 * the fills is kept.
 */
export const releaseChart = ({ releaseFills = [] }: OfferingRelease): TxSummary => ({
  fillAmounts: releaseFills.map(({ fillType, fillQuantity }) => ({
    fillType,
    quantity: numberToJsonNumber(fillQuantity),
  })),
});

/**
 * A missing quantity stays undefined, so it is not mistaken for 0; 2.5 becomes '2.5'. releaseOrder
 * uses this for the order's two quantities and for each fill, and leaves a missing list of fills
 * missing too.
 */
const decimalText = (value: number | undefined) =>
  value === undefined ? undefined : numberToJsonNumber(value);

/** The order as the page of orders shows it. */
export const releaseOrder = ({
  orderQuantity,
  orderDate,
  formattedSymbolAndExchange,
  exchangeFriendlyTzShortName,
  limitOrder,
  totalFillQuantity,
  weightedAverageFillPrice,
  fillsIfNotTooMany,
}: OfferingReleaseOrderInfo): PastOrder => ({
  orderQuantity: decimalText(orderQuantity),
  orderDate,
  formattedSymbolAndExchange,
  exchangeFriendlyTzShortName,
  limitOrder,
  totalFillQuantity: decimalText(totalFillQuantity),
  weightedAverageFillPrice,
  fillsIfNotTooMany: fillsIfNotTooMany?.map(fill => ({
    ...fill,
    fillQuantity: decimalText(fill.fillQuantity),
  })),
});
