/*
 * Works out which order types a fund can be sold with and fits the entered order to them. The
 * quantity picks the list of types, the fund gives the limits, and getOrderOnOffer then receives
 * the order together with both.
 */
import Big from 'big.js';

import { UnparsedMoney } from '../../core/values/unparsed';
import type { Maybe } from '../../core/values/valueTests';
import type { OrderSubType } from '../orders/orderAttributes';
import {
  getOrderOnOffer,
  type LimitOrderSelectionData,
  type OrderRawData,
} from '../orders/orderRawData';
import type { LaunchSavingsPlanFund } from './withdrawalAnswers';
import { type QuantityRawData, totalQuantity } from './withdrawalQuantities';

/** What the exchange takes depends on whether there is a fraction of a share to sell. */
const getOrderSubTypes = (
  fund: LaunchSavingsPlanFund,
  quantities: QuantityRawData,
): readonly OrderSubType[] => {
  // With fractional orders allowed, a total of 3 leaves no remainder and takes the general list,
  // 0.4 takes the list for less than one, and 2.5 the list for greater than one. A total of 0
  // counts as whole.
  const total = new Big(totalQuantity(quantities));
  if (!fund.fractionalOrdersAllowed || total.mod(1).eq(0)) {
    return fund.allowedOrderSubTypes ?? [];
  }
  return (
    (total.lt(1)
      ? fund.allowedOrderSubTypesFractionalLessThanOne
      : fund.allowedOrderSubTypesFractionalGreaterThanOne) ?? []
  );
};

/** Only market orders are offered without limits. */
const NO_LIMITS: LimitOrderSelectionData = {
  minGoodTillDate: '',
  maxGoodTillDate: '',
  defaultGoodTillDate: '',
  goodTillDateEditable: false,
};

/** How a fund is sold at the exchange: what was entered, and what can be. */
export interface FundOrder {
  readonly orderRawData: OrderRawData;
  readonly orderSubTypes: readonly OrderSubType[];
  readonly orderLimits: LimitOrderSelectionData;
}

export const getFundOrder = (
  fund: LaunchSavingsPlanFund,
  quantities: QuantityRawData,
  held: Maybe<OrderRawData>,
  currency = 'USD',
): FundOrder => {
  const { allowedOrderSubTypes } = fund;
  const orderLimits = fund.limitOrderSelectionData ?? NO_LIMITS;
  const orderSubTypes = getOrderSubTypes(fund, quantities);
  // Preselects a type if the general list has exactly one, whatever list the quantity led to.
  const onlyOne = allowedOrderSubTypes?.length === 1 ? allowedOrderSubTypes[0] : null;
  // An order already held replaces these defaults as a whole, its currency included.
  const order = held ?? {
    orderSubType: onlyOne ?? null,
    limitPrice: new UnparsedMoney(currency),
    goodTillDate: orderLimits.defaultGoodTillDate,
  };
  return {
    orderRawData: getOrderOnOffer(order, orderSubTypes, orderLimits),
    orderSubTypes,
    orderLimits,
  };
};
