/*
 * Checks how the grants being exercised narrow the orders on offer, and what is then validated and
 * sent. Most cases start from one fixture of two grants and change the quantities, the dates or
 * the order parameters. The quantities matter most: a grant without one plays no part in the
 * limits, messages or price checks. The last two tests cover which grant price a limit is held
 * against and how many shares are sold.
 */
import { UnparsedNumber } from '../../core/values/unparsed';
import {
  adjustOrderParams,
  getGrantPriceChoice,
  getOrderQuantity,
  getOrderToSend,
  validateOrderEntry,
} from './exerciseOrder';
import type { IsotEmployeeGrant, IsotOrderParams } from './isotCreateRecords';
import { getKnownSteps } from './isotCreateRules';
import { answered, limitOrder, testExercise, testGrant, testLimits, usd } from './testExercise';

/**
 * The lunch break counts as closed, since any state but OPEN does. The cases about a grant that is
 * almost underwater depend on it.
 */
const orderParams: IsotOrderParams = {
  allowedOrderSubTypes: ['MARKET', 'LIMIT', 'LIMIT_ONE_DAY'],
  limitOrderSelectionData: testLimits,
  exchangeOpeningInfo: { exchangeOpeningState: 'LUNCH_BREAK' },
};

/** Two grants, of which only the first is exercised unless there is a quantity for both. */
const exercise = (
  first: Partial<IsotEmployeeGrant>,
  quantities: Readonly<Record<string, string>> = { '1': '10' },
  more: IsotOrderParams = {},
) =>
  testExercise({
    grants: [
      testGrant('1', first),
      testGrant('2', { underwater: true, expireCancelDate: '2030-02-01', grantPrice: usd('12') }),
    ],
    offer: { defaultSellToCoverDiscountFactor: '0.05' },
    orderParams: { ...orderParams, ...more },
    quantities,
  });

/**
 * A quantity for the second grant brings in its price of 12, its end on February 1 and its being
 * underwater, all at once.
 */
const both = { '1': '10', '2': '1' };

// After the data come the number of order types left, the last day, and the two messages. Of three
// types, an underwater grant removes MARKET and leaves 2; an end that comes too soon removes both
// limit types and leaves 1. Without limits those two are gone from the start, so the early end is
// not looked at and no message appears. The 5% is the discount factor of 0.05.
test.each([
  ['one grant', exercise({}), 3, testLimits.maxGoodTillDate, undefined, undefined],
  [
    'one that ends early',
    exercise({ expireCancelDate: '2030-03-29' }),
    3,
    '2030-03-29',
    'The good till date must be on or before Mar 29, 2030 because the grant which you have selected will expire on that date',
    undefined,
  ],
  [
    'another one that is underwater and ends earlier',
    exercise({ expireCancelDate: '2030-03-29' }, both),
    2,
    '2030-02-01',
    'The good till date must be on or before Feb 1, 2030 because one or more selected grants will expire on that date',
    'Only limit orders are available at this time, because one or more selected grants is not currently in the money',
  ],
  [
    'one that is almost underwater, at lunch',
    exercise({ almostUnderwater: true }),
    2,
    testLimits.maxGoodTillDate,
    undefined,
    'Only limit orders are available at this time, because the current market price is within 5% of the grant price',
  ],
  [
    'the same while the exchange is open',
    exercise({ almostUnderwater: true }, undefined, {
      exchangeOpeningInfo: { exchangeOpeningState: 'OPEN' },
    }),
    3,
    testLimits.maxGoodTillDate,
    undefined,
    undefined,
  ],
  [
    'one that ends before a limit order could',
    exercise({ expireCancelDate: '2030-01-01' }),
    1,
    '2030-01-01',
    'The good till date must be on or before Jan 1, 2030 because the grant which you have selected will expire on that date',
    'Only market orders are available at this time, because one or more selected grants will expire on Jan 1, 2030',
  ],
  [
    'limit orders without their limits',
    exercise({ expireCancelDate: '2030-03-29' }, undefined, { limitOrderSelectionData: null }),
    1,
    undefined,
    undefined,
    undefined,
  ],
])('%s', (_, rawData, types, lastDay, goodTillDateMessage, infoMessage) => {
  const adjusted = adjustOrderParams(rawData);
  expect(adjusted.allowedOrderSubTypes).toHaveLength(types);
  expect(adjusted.limitOrderSelectionData?.maxGoodTillDate).toBe(lastDay);
  // An expected undefined is checked as well: the case fails if a message turns up where none
  // belongs.
  expect(adjusted).toMatchObject({ goodTillDateMessage, infoMessage });
});

// The boundary between days: a grant that ends on January 2 still leaves room for a limit order,
// one that ends on January 1 does not. Market orders have no such day to meet.
test.each([
  [
    '2030-01-01',
    'LIMIT',
    'Unable to proceed because one or more selected grants will expire on Jan 1, 2030',
  ],
  ['2030-01-02', 'LIMIT', undefined],
  ['2030-01-01', 'MARKET', undefined],
] as const)(
  'a grant that ends on %s, with nothing but %s orders',
  (expireCancelDate, only, told) => {
    // With one type on offer, losing it leaves no order at all, which gives an obstacle instead of
    // the message that only market orders remain.
    const rawData = exercise({ expireCancelDate }, undefined, { allowedOrderSubTypes: [only] });
    expect(adjustOrderParams(rawData).obstacle).toBe(told);
    // The order page belongs to the known steps exactly when there is no obstacle.
    expect(getKnownSteps(rawData).includes('STEP_ORDER_ENTRY')).toBe(!told);
  },
);

// A limit equal to the grant price is refused too. Against prices of 10 and 12, a limit of 9
// conflicts with both and the message names the higher. A price in another currency is not
// compared, and neither is the limit of a one-day order. A type no longer on offer yields only the
// request to select one, as the other checks need an order.
test.each([
  ['a good price', exercise({}), limitOrder('11'), []],
  [
    'the price of a grant',
    exercise({}),
    limitOrder('10.00'),
    ['The limit price must be greater than the grant price of $10.00'],
  ],
  [
    'less than the highest price',
    exercise({}, both),
    limitOrder('9'),
    ['The limit price must be greater than the grant price of $12.00'],
  ],
  [
    'another currency',
    exercise({ grantPrice: { amount: '99', currency: 'EUR' } }),
    limitOrder('9'),
    [],
  ],
  ['one day', exercise({}), limitOrder('9', '2030-01-03', 'LIMIT_ONE_DAY'), []],
  [
    'after the end of a grant',
    exercise({}, both),
    limitOrder('13', '2030-02-04'),
    ['The good till date cannot be after Feb 1, 2030'],
  ],
  [
    'a holiday',
    exercise({}),
    limitOrder('13', '2030-01-21'),
    ['Enter a date that is a trading day'],
  ],
  [
    'a type that is not to be had',
    exercise({}),
    limitOrder('13', '', 'LIMIT_GOOD_TILL_CANCEL'),
    ['Select an order type to continue.'],
  ],
])('an order with %s', (_, rawData, orderData, messages) => {
  expect(validateOrderEntry({ ...rawData, orderData })).toEqual(messages);
});

/**
 * The parameters are merged one level deep, so the other limits have to be spread in again or they
 * would be lost.
 */
const fixedOn = (defaultGoodTillDate: string) => ({
  limitOrderSelectionData: { ...testLimits, goodTillDateEditable: false, defaultGoodTillDate },
});

// Where the day cannot be edited, the default replaces the one entered. In the last case the
// options end on Sunday, March 31; the trading day before it is March 29, which is earlier than
// the default of June 28 and so becomes the day sent.
test.each([
  ['the day that was chosen', exercise({}), 'LIMIT', '2030-01-03'],
  [
    'the next one, once that of an order for one day is over',
    exercise({}),
    'LIMIT_ONE_DAY',
    '2030-01-02',
  ],
  [
    'the same where no other can be chosen',
    exercise({}, undefined, fixedOn('2030-01-04')),
    'LIMIT',
    '2030-01-04',
  ],
  [
    'the last on which the exchange is open, of options that end on a Sunday',
    exercise({ expireCancelDate: '2030-03-31' }, undefined, fixedOn('2030-06-28')),
    'LIMIT',
    '2030-03-29',
  ],
] as const)('an order is good till %s', (_, rawData, orderSubType, day) => {
  // January 3 is entered in every case, so any other day in the result comes from the order type
  // or the limits.
  const entered = { ...rawData, orderData: limitOrder('13', '2030-01-03', orderSubType) };
  expect(validateOrderEntry(entered)).toEqual([]);
  expect(getOrderToSend(entered)?.goodTillDate).toBe(day);
});

test('a limit has to exceed the price that is used', () => {
  const rawData = exercise({ grantPrice: usd('10'), adjustedGrantPrice: usd('8') });
  // The service neither allows nor forces the adjusted price here, so the stored choice of true
  // has no effect.
  expect(getGrantPriceChoice({ ...rawData, useAdjustedGrantPrice: true })).toBe(false);
  const { payload } = rawData.rpcPostGrantSelectionData;
  // Copies each level down to the flag that allows the adjusted price, leaving the shared fixture
  // unchanged.
  const adjusted = {
    ...rawData,
    useAdjustedGrantPrice: true,
    orderData: limitOrder('9'),
    rpcPostGrantSelectionData: {
      ...rawData.rpcPostGrantSelectionData,
      payload: { ...payload, adjustedGrantPriceAllowed: true },
    },
  };
  // A limit of 9 exceeds the adjusted price of 8 but not the original 10, so the same order passes
  // with one choice and gets one message with the other.
  expect(validateOrderEntry(adjusted)).toEqual([]);
  expect(validateOrderEntry({ ...adjusted, useAdjustedGrantPrice: false })).toHaveLength(1);
});

// An increase of 90 wins where it is offered. Once it is taken back, the base of 78 counts and not
// the 100 that the order parameters still hold. Where no increase is offered, both the 90 and the
// 78 are passed over and the 100 stands.
test.each([
  ['more than needed', true, '90', '90'],
  ['no more than needed, after all', true, null, '78'],
  ['more than needed, where that is not offered', false, '90', '100'],
])('sold to cover the costs: %s', (_, isOffered, increased, sold) => {
  const rawData = testExercise(
    {
      method: { methodStyle: 'SELL_TO_COVER_STYLE' },
      offer: { allowSellToCoverOrderSizeIncrease: isOffered },
      // Asked for while there was an increase.
      orderParams: { numSharesSold: '100' },
    },
    {
      increasedSellToCoverOrderQuantity: increased ? new UnparsedNumber(increased) : null,
      rpcSellToCoverStyleQuantityParams: answered({ baseSellToCoverQuantity: '78' }),
    },
  );
  expect(getOrderQuantity(rawData)).toBe(sold);
});
