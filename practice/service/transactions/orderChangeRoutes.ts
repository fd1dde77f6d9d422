/*
 * Lets a participant ask for a change to an open order of an exercise or a sale. The same pair of
 * routes is built for both paths: GET describes the order and what may be chosen, and POST checks
 * the request and stores it on the order as a pending change. Both go through openOrderOf, so the
 * same rule decides in each whether an order is still open.
 */
import { refusedFor } from './confirmations';
import { orderOffer, problemsOfOrder } from './exchange';
import { fundCurrency, isOnExchange, simpleFundInfo } from '../funds';
import { apiTypeOf, orderAttributes } from './historyItems';
import { soldQuantity } from './outcomes';
import { fieldOf, textOf } from '../record';
import { json } from '../routes';
import type { Route, SignedInCall } from '../routes';
import { amend, quantityOfAll } from '../transactions';
import type { Order } from '../transactions';
import { wordsIn } from '../words';

/**
 * The keys are results of apiTypeOf, which openOrderOf compares with to tie a transaction to its
 * path.
 */
const PLACES = {
  ISOT: 'ov-ptpapi/v1/isots',
  WITHDRAWAL_REALTIME_TRANSACTION: 'ov-ptpapi/v1/withdrawals/realtime-transactions',
} as const;

type Place = keyof typeof PLACES;

/**
 * An unknown key, a transaction of the other path, one without an order and one no longer pending
 * all give undefined. The order is returned separately so that callers need not test for it again.
 */
const openOrderOf = (place: Place, { account, params }: SignedInCall) => {
  const transaction = account.holdings.transactions.find(
    one => one.key === params.key && apiTypeOf(one) === place,
  );
  return transaction?.order && transaction.state === 'PENDING'
    ? { transaction, order: transaction.order }
    : undefined;
};

const ORDER_TYPES = ['MARKET', 'LIMIT', 'LIMIT_ONE_DAY', 'LIMIT_GOOD_TILL_CANCEL'] as const;

const requestedOrder = (body: unknown): NonNullable<Order['change']>['order'] => {
  const attributes = fieldOf(body, 'orderAttributes');
  // Looking the text up in the list gives it the literal type. An unknown or missing type leaves
  // the whole result undefined, which means that the request changes no attributes.
  const type = ORDER_TYPES.find(one => one === textOf(attributes, 'orderSubType'));
  const limitPrice = textOf(fieldOf(attributes, 'limitPrice'), 'amount');
  return (
    type && {
      type,
      limitPrice: limitPrice === undefined ? undefined : Number(limitPrice),
      goodTillDate: textOf(attributes, 'goodTillDate'),
    }
  );
};

const routesOf = (place: Place): readonly Route[] => [
  {
    method: 'GET',
    path: `${PLACES[place]}/:key/order-change-selection-data`,
    answer: call => {
      const open = openOrderOf(place, call);
      if (!open) {
        return refusedFor(wordsIn(call.account.dialect).orderClosed);
      }
      const { transaction, order } = open;
      const { fund } = transaction;
      // The quantity to be sold includes what is already filled, so a client needs both figures to
      // tell what remains.
      return json({
        existingOrderQuantity: soldQuantity(transaction).toFixed(),
        existingOrderAttributes: orderAttributes(order, fundCurrency(fund)),
        alreadyFilledOrderQuantity: quantityOfAll(order.fills).toFixed(),
        ...orderOffer(call.world.exchange, fund),
        quantityChangeable: true,
        fmvDisplayed: isOnExchange(fund),
        simpleFundInfo: simpleFundInfo(fund),
      });
    },
  },
  {
    // The participant only asks: the order stays as it is until the firm agrees.
    method: 'POST',
    path: `${PLACES[place]}/:key/order-change-request`,
    answer: call => {
      const open = openOrderOf(place, call);
      const { account, body, params } = call;
      const type = (['CHANGE_ORDER', 'CANCEL_ORDER'] as const).find(
        one => one === textOf(body, 'type'),
      );
      // An unknown type of change gets the same refusal as an order that is closed.
      if (!open || !type) {
        return refusedFor(wordsIn(account.dialect).orderClosed);
      }
      const order = requestedOrder(body);
      const { fund } = open.transaction;
      // A request without order attributes, as a cancellation can be, has nothing to check.
      // Otherwise the attributes are first put in the form that orderAttributes gives, with the
      // currency of the fund.
      const problems = order
        ? problemsOfOrder(
            fund,
            orderAttributes(order, fundCurrency(fund)),
            wordsIn(account.dialect),
          )
        : [];
      if (problems.length > 0) {
        return refusedFor(...problems);
      }
      const quantity = textOf(body, 'orderQuantity');
      // An order has room for one change, so a new request takes the place of an earlier one,
      // decided or not. A missing quantity stays undefined, which on approval means the present
      // quantity.
      const change = {
        type,
        status: 'PENDING',
        quantity: quantity === undefined ? undefined : Number(quantity),
        order,
      } as const;
      // The old order is spread first because its fills and present terms must survive the
      // request.
      amend(account, params.key ?? '', { order: { ...open.order, change } });
      return json({});
    },
  },
];

export const orderChangeRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/phone-numbers',
    answer: () => json({ phoneNumbers: [{ phoneNumber: '+1 207 555 0123' }] }),
  },
  ...routesOf('ISOT'),
  ...routesOf('WITHDRAWAL_REALTIME_TRANSACTION'),
];
