import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import {
  formatJsonMoneyAsPerShareAmount,
  formatJsonPercentage,
} from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { isJsonNumberZero, type JsonMoney, type JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { getDecimalPlacesError } from '../framework/decimalPlaces';
import type { OrderAttributes, OrderSubType } from '../orders/orderAttributes';
import { getOrderErrors, toTradingDay } from '../orders/orderErrors';
import {
  getOrderAttributes,
  getOrderOnOffer,
  type LimitOrderSelectionData,
  type OrderRawData,
} from '../orders/orderRawData';
import { getGrantQuantities, getMethodOption, getSelectedGrants } from './exerciseQuantities';
import { getExercisedFund, type IsotCreateRawData } from './isotCreateRawData';
import type { IsotEmployeeGrant } from './isotCreateRecords';

const canNameAPrice = (subTypes: readonly OrderSubType[]): boolean =>
  subTypes.includes('LIMIT') || subTypes.includes('LIMIT_GOOD_TILL_CANCEL');

export const shouldPromptForSellToCoverOrderDetail = (rawData: IsotCreateRawData): boolean => {
  const orderParams = rawData.rpcOrderParams.payload;
  return (
    getMethodOption(rawData)?.methodStyle === 'SELL_TO_COVER_STYLE' &&
    canNameAPrice(orderParams?.allowedOrderSubTypes ?? []) &&
    !isJsonNumberZero(orderParams?.numSharesSold)
  );
};

export const shouldPromptForSellToCoverOrderQuantity = (rawData: IsotCreateRawData): boolean => {
  const offer = rawData.rpcPostGrantSelectionData.payload;
  const option = getMethodOption(rawData);
  const isReckonedRoughly =
    !!(option?.hasNetWithheldPortion || option?.hasStockSwapPortion) &&
    !!offer?.netWithheldStockSettledSarWithheldPricingIsEstimate;
  return (
    option?.methodStyle === 'SELL_TO_COVER_STYLE' &&
    !!offer?.allowSellToCoverOrderSizeIncrease &&
    !isReckonedRoughly
  );
};

/** Rights may be exercised once their price has reached a threshold. */
export const shouldPromptForCashSarThresholdPricing = (rawData: IsotCreateRawData): boolean =>
  getMethodOption(rawData)?.methodStyle === 'CASH_SETTLED_SAR_STYLE' &&
  !!rawData.rpcPostGrantSelectionData.payload?.allowCashSarThresholdExercises;

interface AdjustedOrderParams {
  readonly allowedOrderSubTypes: readonly OrderSubType[];
  readonly limitOrderSelectionData: Maybe<LimitOrderSelectionData>;
  /** Why an order cannot run as long as usual. */
  readonly goodTillDateMessage: string | undefined;
  /** Why there are only limit orders, or only orders at the market. */
  readonly infoMessage: string | undefined;
  /** Why there is no order at all. */
  readonly obstacle: string | undefined;
}

const earlierOf = (date: string, other: Maybe<string>): string =>
  other && other < date ? other : date;

/** When the first of the grants ends, if a limit order could last longer. */
const findEarlyEnd = (
  grants: readonly IsotEmployeeGrant[],
  limits: Maybe<LimitOrderSelectionData>,
) => {
  if (!limits?.maxGoodTillDate) {
    return undefined;
  }
  const { minGoodTillDate, maxGoodTillDate, defaultGoodTillDate, holidays } = limits;
  const lastDay = grants.reduce(
    (day, { expireCancelDate }) => earlierOf(day, expireCancelDate),
    maxGoodTillDate,
  );
  const lastTradingDay = toTradingDay(lastDay, holidays);
  return lastDay === maxGoodTillDate
    ? undefined
    : {
        dayText: formatJsonLocalDate(lastDay),
        /** No limit order can be over by then. */
        isTooSoon: lastTradingDay < minGoodTillDate,
        limits: {
          ...limits,
          maxGoodTillDate: lastDay,
          defaultGoodTillDate: earlierOf(defaultGoodTillDate, lastTradingDay),
        },
      };
};

/** The orders that the service takes, as far as the grants exercised permit. */
export const adjustOrderParams = (rawData: IsotCreateRawData): AdjustedOrderParams => {
  const {
    allowedOrderSubTypes,
    limitOrderSelectionData: limits,
    exchangeOpeningInfo,
  } = rawData.rpcOrderParams.payload ?? {};
  const grants = getGrantQuantities(rawData).map(({ grant }) => grant);
  const isOne = grants.length === 1;
  const earlyEnd = findEarlyEnd(grants, limits);

  // A limit order cannot be entered without its limits, nor without a day that would do.
  const offered = (allowedOrderSubTypes ?? []).filter(subType => subType === 'MARKET' || limits);
  const allowed = offered.filter(subType => subType === 'MARKET' || !earlyEnd?.isTooSoon);
  const hasLostLimitOrders = allowed.length < offered.length;

  const hasUnderwaterGrants = grants.some(({ underwater }) => underwater);
  const isCloseWhileClosed =
    !hasUnderwaterGrants &&
    grants.some(({ almostUnderwater }) => almostUnderwater) &&
    !!exchangeOpeningInfo &&
    exchangeOpeningInfo.exchangeOpeningState !== 'OPEN' &&
    canNameAPrice(allowed);
  const subTypes =
    hasUnderwaterGrants || isCloseWhileClosed
      ? allowed.filter(subType => subType !== 'MARKET')
      : allowed;

  const expiryMessage = isOne
    ? strings.isotCreate_upcomingExpireCancelDate_singleGrant
    : strings.isotCreate_upcomingExpireCancelDate_multipleGrants;

  const findInfoMessage = () => {
    if (hasUnderwaterGrants) {
      return isOne
        ? strings.isotCreate_onlyLimitOrderAllowed_underwater_singleGrant
        : strings.isotCreate_onlyLimitOrderAllowed_underwater_multipleGrants;
    }
    if (isCloseWhileClosed) {
      const discount = rawData.rpcPostGrantSelectionData.payload?.defaultSellToCoverDiscountFactor;
      return formatString(
        isOne
          ? strings.isotCreate_onlyLimitOrderAllowed_almostUnderwater_singleGrant
          : strings.isotCreate_onlyLimitOrderAllowed_almostUnderwater_multipleGrants,
        formatJsonPercentage(discount),
      );
    }
    return hasLostLimitOrders
      ? formatString(strings.isotCreate_upcomingExpireCancelDate_onlyMarketOrder, earlyEnd?.dayText)
      : undefined;
  };

  const findObstacle = () => {
    if (subTypes.length > 0) {
      return undefined;
    }
    if (hasLostLimitOrders) {
      return formatString(strings.isotCreate_upcomingExpireCancelDate_noOrder, earlyEnd?.dayText);
    }
    return hasUnderwaterGrants ? strings.isotCreate_underwaterAndNoLimitOrdersAllowed : undefined;
  };

  return {
    allowedOrderSubTypes: subTypes,
    limitOrderSelectionData: earlyEnd?.limits ?? limits,
    goodTillDateMessage: earlyEnd && formatString(expiryMessage, earlyEnd.dayText),
    infoMessage: findInfoMessage(),
    obstacle: findObstacle(),
  };
};

/** The order that was entered, as far as it can still be had. */
export const getEnteredOrder = (rawData: IsotCreateRawData): OrderRawData | null => {
  const { orderData } = rawData;
  const { allowedOrderSubTypes, limitOrderSelectionData } = adjustOrderParams(rawData);
  return orderData && getOrderOnOffer(orderData, allowedOrderSubTypes, limitOrderSelectionData);
};

/** What the price of an order is in. Of a fund that does not say it, that of its options. */
export const getOrderCurrency = (rawData: IsotCreateRawData): string =>
  getExercisedFund(rawData)?.currency ??
  getSelectedGrants(rawData).find(({ grantPrice }) => grantPrice)?.grantPrice?.currency ??
  'USD';

const MARKET_ORDER: OrderAttributes = {
  orderSubType: 'MARKET',
  limitPrice: null,
  goodTillDate: null,
  stopPrice: null,
};

/** The order as it is sent: at the market, unless the participant is asked for one. */
export const getOrderToSend = (rawData: IsotCreateRawData): OrderAttributes | null => {
  const entered = () => getOrderAttributes(getEnteredOrder(rawData));
  const style = getMethodOption(rawData)?.methodStyle ?? '';
  switch (style) {
    case 'SELL_STYLE':
      return entered();
    case 'SELL_TO_COVER_STYLE':
      return shouldPromptForSellToCoverOrderDetail(rawData) ? entered() : MARKET_ORDER;
    case 'CASH_SETTLED_SAR_STYLE':
      return shouldPromptForCashSarThresholdPricing(rawData) ? entered() : MARKET_ORDER;
    default:
      return null;
  }
};

/** Null while no more shares are to be sold than the service reckons. */
export const getIncreasedQuantityToSend = (rawData: IsotCreateRawData): JsonNumber | null =>
  shouldPromptForSellToCoverOrderQuantity(rawData)
    ? (rawData.increasedSellToCoverOrderQuantity?.value ?? null)
    : null;

/**
 * How many shares the order sells. What the order page was told may still hold an increase that the
 * participant has taken back since.
 */
export const getOrderQuantity = (rawData: IsotCreateRawData): Maybe<JsonNumber> => {
  const { rpcOrderParams, rpcSellToCoverStyleQuantityParams: quantityParams } = rawData;
  const base =
    shouldPromptForSellToCoverOrderQuantity(rawData) &&
    quantityParams.payload?.baseSellToCoverQuantity;
  return getIncreasedQuantityToSend(rawData) ?? (base || rpcOrderParams.payload?.numSharesSold);
};

/** Null until one of the two prices is chosen, where the service allows both. */
export const getGrantPriceChoice = ({
  rpcPostGrantSelectionData,
  useAdjustedGrantPrice,
}: IsotCreateRawData): boolean | null => {
  const { adjustedGrantPriceAllowed, adjustedGrantPriceForced } =
    rpcPostGrantSelectionData.payload ?? {};
  if (adjustedGrantPriceForced) {
    return true;
  }
  return adjustedGrantPriceAllowed ? useAdjustedGrantPrice : false;
};

const higher = (a: JsonMoney, b: JsonMoney): JsonMoney => (new Big(b.amount).gt(a.amount) ? b : a);

/** A sale below the price of the options would bring nothing. */
const getGrantPriceError = (
  rawData: IsotCreateRawData,
  { orderSubType, limitPrice }: OrderRawData,
): readonly string[] => {
  const limit = limitPrice.value;
  if (!limit || (orderSubType !== 'LIMIT' && orderSubType !== 'LIMIT_GOOD_TILL_CANCEL')) {
    return [];
  }
  const isAdjusted = getGrantPriceChoice(rawData);
  const priceOf = ({ grantPrice, adjustedGrantPrice }: IsotEmployeeGrant) =>
    (isAdjusted && adjustedGrantPrice) || grantPrice;
  const conflicts = getGrantQuantities(rawData).flatMap(({ grant }) => {
    const price = priceOf(grant);
    return price?.amount &&
      price.currency === limit.currency &&
      new Big(limit.amount).lte(price.amount)
      ? price
      : [];
  });
  const [first, ...others] = conflicts;
  return first
    ? [
        formatString(
          strings.isotCreate_limitPriceMustBeGreaterThanGrantPrice,
          formatJsonMoneyAsPerShareAmount(others.reduce(higher, first)),
        ),
      ]
    : [];
};

export const validateOrderEntry = (rawData: IsotCreateRawData): readonly string[] => {
  const order = getEnteredOrder(rawData);
  if (!order) {
    return [strings.order_errorMessage_orderSubType_missing];
  }
  const { limitOrderSelectionData } = adjustOrderParams(rawData);
  return [
    ...getOrderErrors(order, limitOrderSelectionData).map(({ errorMessage }) => errorMessage),
    ...getGrantPriceError(rawData, order),
  ];
};

/** Whoever wants to sell more has to say how much. */
export const validateSellToCoverOrderQuantity = ({
  increasedSellToCoverOrderQuantity: increased,
}: IsotCreateRawData): readonly string[] => {
  if (!increased) {
    return [];
  }
  if (!increased.isValid) {
    return [strings.txWorkflow_errorMessage_invalidQuantity];
  }
  if (!increased.value || isJsonNumberZero(increased.value)) {
    return [strings.txWorkflow_errorMessage_missingQuantity];
  }
  const error = getDecimalPlacesError(increased.value);
  return error ? [error] : [];
};
