/*
 * Defines the shape of an order as it is exchanged with the service, and turns its parts into text
 * for display. The test for limit types decides elsewhere whether a price belongs to an order,
 * while the formatters build the instruction and the phrase about its last day. A good-till-cancel
 * order is worded without a date, whatever date is passed along.
 */
import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import {
  formatExactNumber,
  formatJsonMoneyAsPerShareAmount,
} from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';

export type OrderSubType = 'MARKET' | 'LIMIT' | 'LIMIT_GOOD_TILL_CANCEL' | 'LIMIT_ONE_DAY';

/** A sell order, as it travels to the service and back. */
export interface OrderAttributes {
  /**
   * Unlike in an order that is still being edited, the type is required here.
   */
  readonly orderSubType: OrderSubType;
  readonly limitPrice?: JsonMoney | null;
  readonly goodTillDate?: string | null;
  /**
   * The type admits no value but null, so no stop price can be expressed.
   */
  readonly stopPrice?: null;
}

/**
 * Takes any text, or none. Null, undefined, "MARKET" and unknown types all give false, so a new
 * limit type has to be added here as well as to the union.
 */
export const isLimitOrder = (orderSubType: Maybe<string>): boolean =>
  orderSubType === 'LIMIT' ||
  orderSubType === 'LIMIT_GOOD_TILL_CANCEL' ||
  orderSubType === 'LIMIT_ONE_DAY';

/** "Sell 100 shares @ $20.00" */
export const formatOrder = (
  orderQuantity: Maybe<JsonNumber>,
  isLimit: boolean,
  limitPrice: Maybe<JsonMoney>,
): string =>
  isLimit
    ? formatString(
        strings.txHistoryDetailOrder_instructionLimit,
        formatExactNumber(orderQuantity),
        formatJsonMoneyAsPerShareAmount(limitPrice),
      )
    : formatString(
        strings.txHistoryDetailOrder_instructionMarket,
        formatExactNumber(orderQuantity),
      );

/** "Good Till Cancel", or until which day. */
export const formatGoodTill = (orderSubType: OrderSubType, goodTillDate: Maybe<string>): string =>
  joinPhrases(
    strings.txHistoryDetailOrder_goodTill,
    orderSubType === 'LIMIT_GOOD_TILL_CANCEL'
      ? strings.txHistoryDetailOrder_goodTillCancel
      : formatJsonLocalDate(goodTillDate),
  );

/** The same beside a label that says already what it is: "Good Till Cancel", or the day alone. */
export const formatGoodTillDate = (
  orderSubType: OrderSubType,
  goodTillDate: Maybe<string>,
): string =>
  orderSubType === 'LIMIT_GOOD_TILL_CANCEL'
    ? formatGoodTill(orderSubType, null)
    : formatJsonLocalDate(goodTillDate);
