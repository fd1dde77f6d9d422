import { strings } from '../../core/i18n/strings';
import {
  formatExactNumber,
  formatJsonMoneyAsPerShareAmount,
} from '../../core/values/formatNumbers';
import {
  areStringifiedNumbersEqual,
  isJsonMoneyEqual,
  type JsonNumber,
} from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { formatGoodTillDate, type OrderAttributes } from '../orders/orderAttributes';
import { getOrderSubTypeName } from '../orders/orderSubTypeChoices';

interface Order {
  readonly orderQuantity: Maybe<JsonNumber>;
  readonly orderAttributes: Maybe<OrderAttributes>;
}

export interface OrderChangeRow {
  readonly label: string;
  readonly from: string;
  readonly to: string;
  readonly isChanged: boolean;
}

const typeOf = ({ orderAttributes }: Order): string =>
  orderAttributes ? getOrderSubTypeName(orderAttributes.orderSubType) : '';

const goodTillOf = ({ orderAttributes }: Order): string =>
  orderAttributes
    ? formatGoodTillDate(orderAttributes.orderSubType, orderAttributes.goodTillDate)
    : '';

/** What an order is, and what is to become of it. */
export const getOrderChangeRows = (before: Order, after: Order): readonly OrderChangeRow[] => {
  const { orderSubType: oldType, limitPrice: oldPrice } = before.orderAttributes ?? {};
  const { orderSubType: newType, limitPrice: newPrice } = after.orderAttributes ?? {};
  const hasLimit = oldType !== 'MARKET' || newType !== 'MARKET';
  return [
    {
      label: strings.order_orderQuantity,
      from: formatExactNumber(before.orderQuantity),
      to: formatExactNumber(after.orderQuantity),
      isChanged: !areStringifiedNumbersEqual(before.orderQuantity, after.orderQuantity),
    },
    {
      label: strings.order_orderSubType,
      from: typeOf(before),
      to: typeOf(after),
      isChanged: oldType !== newType,
    },
    ...(hasLimit
      ? [
          {
            label: strings.order_limitPrice,
            from: formatJsonMoneyAsPerShareAmount(oldPrice),
            to: formatJsonMoneyAsPerShareAmount(newPrice),
            isChanged: !isJsonMoneyEqual(oldPrice, newPrice),
          },
          {
            label: strings.order_goodTillDate,
            from: goodTillOf(before),
            to: goodTillOf(after),
            isChanged: goodTillOf(before) !== goodTillOf(after),
          },
        ]
      : []),
  ];
};
