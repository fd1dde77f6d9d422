/*
 * Follows an order both ways between its editable form and the form that is sent, and on to the
 * text of the review page. The tests also pin down which orders count as incomplete, and that the
 * labels of the order types stay distinct. Expected amounts are strings, so a lost digit or a
 * dropped trailing zero would show.
 */
import { render, screen } from '@testing-library/react-native';

import { UnparsedMoney } from '../../core/values/unparsed';
import type { OrderSubType } from './orderAttributes';
import { getOrderAttributes, getOrderRawData, type OrderRawData } from './orderRawData';
import { getOrderSubTypeChoices } from './orderSubTypeChoices';
import { OrderVerifyComponent } from './OrderVerifyComponent';

const usd = (amount: string) => ({ amount, currency: 'USD' });

/**
 * The price is given as typed, with a comma for thousands, so the tests cover its parsing as well:
 * "1,009.5" is sent as "1009.5".
 */
const order = (orderSubType: OrderSubType | null, price = '1,009.5'): OrderRawData => ({
  orderSubType,
  limitPrice: new UnparsedMoney('USD', price),
  goodTillDate: '2024-01-05',
});

// The market row has an unreadable price on purpose: it must neither block the order nor be sent.
// The good-till-cancel row starts with a day and must lose it.
test.each([
  ['MARKET', '9..5', { limitPrice: null, goodTillDate: null }],
  ['LIMIT', '1,009.5', { limitPrice: usd('1009.5'), goodTillDate: '2024-01-05' }],
  ['LIMIT_ONE_DAY', '9', { limitPrice: usd('9'), goodTillDate: '2024-01-05' }],
  ['LIMIT_GOOD_TILL_CANCEL', '9', { limitPrice: usd('9'), goodTillDate: null }],
] as const)('a %s order at "%s" is sent', (orderSubType, price, sent) => {
  expect(getOrderAttributes(order(orderSubType, price))).toEqual({
    orderSubType,
    stopPrice: null,
    ...sent,
  });
});

test('an incomplete order is not sent', () => {
  // One order lacks a type, one has an empty price and one a price that cannot be read.
  expect([order(null), order('LIMIT', ''), order('LIMIT', '9..5')].map(getOrderAttributes)).toEqual(
    [null, null, null],
  );
});

test('an order that stands is edited as it would be typed', () => {
  const limits = {
    minGoodTillDate: '2024-01-02',
    maxGoodTillDate: '2024-02-02',
    goodTillDateEditable: true,
    defaultGoodTillDate: '2024-01-09',
  };
  const standing = {
    orderSubType: 'LIMIT_GOOD_TILL_CANCEL',
    limitPrice: usd('1009.50'),
    goodTillDate: null,
  } as const;

  // The currency passed in wins over that of the standing price, hence pounds here. The order has
  // no day of its own and gets the default, ready in case the participant switches to a type that
  // needs one.
  expect(getOrderRawData('1200', standing, limits, 'GBP')).toMatchObject({
    orderQuantity: { rawText: '1200' },
    orderSubType: 'LIMIT_GOOD_TILL_CANCEL',
    limitPrice: { value: { amount: '1009.50', currency: 'GBP' } },
    goodTillDate: '2024-01-09',
  });
  // Nothing is cut off, and no day stays that is over.
  const open = { orderSubType: 'LIMIT_ONE_DAY', limitPrice: usd('9.1234567') } as const;
  // The first allowed day is January 2. The day before it is replaced by the default of January 9,
  // while January 2 itself stays.
  const days = ['2024-01-01', '2024-01-02'].map(goodTillDate =>
    getOrderRawData('12.12345678', { ...open, goodTillDate }, limits, 'USD'),
  );
  expect(days).toMatchObject([{ goodTillDate: '2024-01-09' }, { goodTillDate: '2024-01-02' }]);
  expect(days[0]).toMatchObject({
    orderQuantity: { value: '12.12345678' },
    limitPrice: { value: usd('9.1234567') },
  });
  // With no standing order the fields hold empty text, not null, so they can be typed into at
  // once.
  expect(getOrderRawData(undefined, undefined, limits, 'USD')).toMatchObject({
    orderQuantity: { rawText: '' },
    orderSubType: null,
    limitPrice: { rawText: '' },
  });
});

// An underscore stands for a space at which the line cannot break, and a plain space for one where
// it can. The three spaces between instruction and day are thus the preferred place for a break.
test.each<[OrderSubType, string, quantity?: string | null]>([
  ['MARKET', 'Sell_100_shares_@_market'],
  ['MARKET', 'Market_Order', null],
  ['LIMIT', 'Limit_Price:_$1,009.50   Good_Till_Jan_5,_2024', null],
  ['LIMIT', 'Sell_100_shares_@_$1,009.50   Good_Till_Jan_5,_2024'],
  ['LIMIT_GOOD_TILL_CANCEL', 'Sell_100_shares_@_$1,009.50   Good_Till_Cancel'],
  // In one piece it would be broken within the price.
  [
    'LIMIT_GOOD_TILL_CANCEL',
    'Sell 1,234,567,890,123,456 shares @ $1,009.50   Good_Till_Cancel',
    '1234567890123456',
  ],
])('the review of a %s order', (orderSubType, text, quantity: string | null = '100') => {
  // A quantity left out of a row becomes 100, while null stays null and stands for an unknown
  // number of shares.
  const orderAttributes = getOrderAttributes(order(orderSubType));
  render(<OrderVerifyComponent orderAttributes={orderAttributes} orderQuantity={quantity} />);
  expect(screen.getByTestId('orderVerifyText').props.children.replaceAll('\u00a0', '_')).toBe(text);
});

test.each([true, false])('no two kinds of order read alike, as a picker %s', isPicker => {
  const all = ['MARKET', 'LIMIT', 'LIMIT_GOOD_TILL_CANCEL', 'LIMIT_ONE_DAY'] as const;
  const labels = getOrderSubTypeChoices(all, isPicker).map(({ label }) => label);
  // A set drops duplicates, so two equal labels would make it smaller than the list of types.
  expect(new Set(labels).size).toBe(all.length);
});
