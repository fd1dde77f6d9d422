/*
 * Checks the text for a requested change or cancellation, in its short and its full form.
 */
import { getOrderChangeRequestDescription, type OrderChangeRequest } from './orderChangeRequest';

/**
 * Without an order the full text is the heading alone, still ending in its colon.
 */
const change = (order?: OrderChangeRequest['orderAttributes']): OrderChangeRequest => ({
  type: 'CHANGE_ORDER',
  status: 'APPROVED',
  orderQuantity: '1200',
  orderAttributes: order,
});
const limitPrice = { amount: '20.5', currency: 'USD' };
const ACCEPTED = 'The following change has been accepted:';

// Each row holds the request, whether the full detail is wanted, and the text. The last two differ
// in how long the order stands: the first is told in words, the second by its date.
test.each<[OrderChangeRequest | undefined, boolean, string]>([
  [undefined, true, ''],
  [{ type: 'CANCEL_ORDER', status: 'PENDING' }, true, 'Cancellation has been requested'],
  [{ type: 'CANCEL_ORDER', status: 'REJECTED' }, false, 'Cancellation has been rejected'],
  [change({ orderSubType: 'MARKET' }), false, 'Change has been accepted'],
  [change(), true, ACCEPTED],
  [change({ orderSubType: 'MARKET' }), true, `${ACCEPTED}\nSell 1,200 shares @ market`],
  [
    change({ orderSubType: 'LIMIT_GOOD_TILL_CANCEL', limitPrice }),
    true,
    `${ACCEPTED}\nSell 1,200 shares @ $20.50, Good Till Cancel`,
  ],
  [
    change({ orderSubType: 'LIMIT_ONE_DAY', limitPrice, goodTillDate: '2024-01-05' }),
    true,
    `${ACCEPTED}\nSell 1,200 shares @ $20.50, Good Till Jan 5, 2024`,
  ],
])('%j, in full: %s', (request, fullDetail, text) => {
  expect(getOrderChangeRequestDescription(request, fullDetail)).toBe(text);
});
