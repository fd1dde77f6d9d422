/*
 * Turns the sell order of a past transaction into texts: its instruction, how long it holds, and
 * the time, quantity and price of a fill. The functions are pure and share only the record. Each
 * field is optional, and absent values go to the formatters as they are. fillTime needs the order
 * beside the fill, because the order decides whether the date is repeated and holds the name of
 * the time zone.
 */
import { strings } from '../../core/i18n/strings';
import {
  formatJsonLocalDate,
  formatJsonLocalDateTime,
  formatJsonLocalDateTimeAsTimeOnly,
} from '../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount, formatJsonNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import { formatOrder } from './orderAttributes';

interface OrderFill {
  readonly fillDateTime?: string;
  readonly fillQuantity?: JsonNumber;
  readonly fillPrice?: JsonMoney;
  readonly exchangeRate?: JsonNumber;
}

/** The sell order of a transaction of the history, with what became of it. */
export interface PastOrder {
  readonly orderQuantity?: JsonNumber;
  readonly limitOrder?: boolean;
  readonly limitPrice?: JsonMoney;
  readonly goodTillCancel?: boolean;
  readonly goodTillDate?: string;
  readonly formattedSymbolAndExchange?: string;
  readonly orderDate?: string;
  readonly orderStatusDescription?: string;
  readonly totalFillQuantity?: JsonNumber;
  readonly weightedAverageFillPrice?: JsonMoney;
  /** When all fills have the same. */
  readonly uniqueFillDate?: string;
  /**
   * Follows the time of a fill; when absent, fillTime filters it out, so that no blank is left at
   * the end.
   */
  readonly exchangeFriendlyTzShortName?: string;
  readonly fillsIfNotTooMany?: readonly OrderFill[];
}

/**
 * A missing limitOrder counts as false; limitPrice is handed on in either case.
 */
export const pastOrderInstruction = ({
  orderQuantity,
  limitOrder,
  limitPrice,
}: PastOrder): string => formatOrder(orderQuantity, !!limitOrder, limitPrice);

/**
 * goodTillCancel goes first: where it is set, a goodTillDate beside it is not shown.
 */
export const pastOrderGoodTill = ({ goodTillCancel, goodTillDate }: PastOrder): string =>
  goodTillCancel ? strings.txHistoryDetailOrder_goodTillCancel : formatJsonLocalDate(goodTillDate);

/** With the date, unless it is told once for all fills. */
export const fillTime = (order: PastOrder, { fillDateTime }: OrderFill): string =>
  [
    order.uniqueFillDate
      ? formatJsonLocalDateTimeAsTimeOnly(fillDateTime)
      : formatJsonLocalDateTime(fillDateTime),
    order.exchangeFriendlyTzShortName,
  ]
    .filter(Boolean)
    .join(' ');

export const fillText = ({ fillQuantity, fillPrice }: OrderFill): string =>
  formatString(
    strings.txHistoryDetailOrder_fillDetail,
    formatJsonNumber(fillQuantity),
    formatJsonMoneyAsPerShareAmount(fillPrice),
  );
