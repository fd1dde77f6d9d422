import { typedForm } from '../../core/values/formatNumbers';
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';
import type { Maybe } from '../../core/values/valueTests';
import { isLimitOrder, type OrderAttributes, type OrderSubType } from './orderAttributes';

/** A sell order while the participant shapes it. Every edit gives a new one. */
export interface OrderRawData {
  /** Only where the order itself says how much to sell. */
  readonly orderQuantity?: UnparsedNumber;
  /** Null until one is chosen. */
  readonly orderSubType: OrderSubType | null;
  readonly limitPrice: UnparsedMoney;
  readonly goodTillDate?: string | null;
}

/** What the service allows in limit orders for one fund. */
export interface LimitOrderSelectionData {
  readonly limitPriceIncrement?: JsonMoney | null;
  readonly minGoodTillDate: string;
  readonly maxGoodTillDate: string;
  /** In calendar days; without one an order is good for a day alone. */
  readonly maxGoodTillDateOffset?: number | null;
  readonly goodTillDateEditable: boolean;
  readonly holidays?: readonly string[] | null;
  readonly defaultGoodTillDate: string;
}

/** The order to send; null while it is incomplete. */
export const getOrderAttributes = (order: Maybe<OrderRawData>): OrderAttributes | null => {
  if (!order?.orderSubType) {
    return null;
  }
  const { orderSubType, goodTillDate } = order;
  const limitPrice = isLimitOrder(orderSubType) ? order.limitPrice.value : null;
  if (isLimitOrder(orderSubType) && !limitPrice) {
    return null;
  }
  const endsOnDate = orderSubType === 'LIMIT' || orderSubType === 'LIMIT_ONE_DAY';
  return {
    orderSubType,
    limitPrice,
    goodTillDate: (endsOnDate && goodTillDate) || null,
    stopPrice: null,
  };
};

/**
 * An order that was entered, as it can be had now: without a type that is no longer offered. Where its day
 * is not the participant's to choose, it is the one that the service names.
 */
export const getOrderOnOffer = (
  order: OrderRawData,
  offeredSubTypes: readonly OrderSubType[],
  limits: Maybe<LimitOrderSelectionData>,
): OrderRawData => {
  const { orderSubType, goodTillDate } = order;
  const isDayChosen = !limits || (limits.goodTillDateEditable && orderSubType !== 'LIMIT_ONE_DAY');
  return {
    ...order,
    orderSubType: orderSubType && offeredSubTypes.includes(orderSubType) ? orderSubType : null,
    goodTillDate: isDayChosen ? goodTillDate : limits.defaultGoodTillDate,
  };
};

/** No order is good till a day that is over: the service names another one. */
export const getDayNotOver = (
  goodTillDate: Maybe<string>,
  { minGoodTillDate, defaultGoodTillDate }: LimitOrderSelectionData,
): string => (goodTillDate && goodTillDate >= minGoodTillDate ? goodTillDate : defaultGoodTillDate);

/** An order to be edited: the one that stands, or a new one. */
export const getOrderRawData = (
  orderQuantity: Maybe<JsonNumber>,
  orderAttributes: Maybe<OrderAttributes>,
  limits: LimitOrderSelectionData,
  currency: string,
): OrderRawData => ({
  orderQuantity: new UnparsedNumber(typedForm(orderQuantity)),
  orderSubType: orderAttributes?.orderSubType ?? null,
  limitPrice: new UnparsedMoney(currency, typedForm(orderAttributes?.limitPrice?.amount)),
  goodTillDate: getDayNotOver(orderAttributes?.goodTillDate, limits),
});
