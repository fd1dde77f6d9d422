/*
 * Checks which messages an entered order gets, first for whole orders in US dollars, then for
 * single prices in currencies with different precision and price steps. The tables compare
 * complete message lists, so a surplus message or a changed order of messages fails too.
 */
import { UnparsedMoney } from '../../core/values/unparsed';
import { getLimitPriceError, getOrderErrors } from './orderErrors';
import type { LimitOrderSelectionData, OrderRawData } from './orderRawData';

/**
 * January 4, 2027 is a Monday and the 29th a Friday, so both bounds are trading days. The 18th is
 * a Monday that is closed only because it is listed as a holiday.
 */
const limits: LimitOrderSelectionData = {
  limitPriceIncrement: { amount: '0.05', currency: 'USD' },
  minGoodTillDate: '2027-01-04',
  maxGoodTillDate: '2027-01-29',
  goodTillDateEditable: true,
  holidays: ['2027-01-18'],
  defaultGoodTillDate: '2027-01-05',
};

/**
 * The default day is the earliest one allowed, so rows without a day test the price alone. An
 * explicit null is kept, as defaults replace only undefined.
 */
const order = (
  orderSubType: OrderRawData['orderSubType'],
  price: string,
  goodTillDate: string | null = '2027-01-04',
): OrderRawData => ({ orderSubType, limitPrice: new UnparsedMoney('USD', price), goodTillDate });

const positive = 'Enter a positive number';
const tradingDay = 'Enter a date that is a trading day';

// The 9th is a Saturday: it adds a second message to a LIMIT order, but none to a one-day order,
// whose day is not checked.
test.each([
  [order(null, ''), ['Select an order type to continue.']],
  [order('MARKET', '', null), []],
  [order('LIMIT', '', '2027-01-09'), [positive, tradingDay]],
  [order('LIMIT', '-5'), [positive]],
  [order('LIMIT', '1.2.3'), [positive]],
  [order('LIMIT', '10.03'), ['The limit price must be a multiple of $0.05']],
  [order('LIMIT', '10.05', '2027-01-29'), []],
  [order('LIMIT', '10', '2027-01-18'), [tradingDay]],
  [order('LIMIT', '10', null), ['You must enter a good till date']],
  [order('LIMIT', '10', '2027-01-01'), ['The good till date cannot be prior to Jan 4, 2027']],
  [order('LIMIT', '10', '2027-02-01'), ['The good till date cannot be after Jan 29, 2027']],
  [order('LIMIT_GOOD_TILL_CANCEL', '10', null), []],
  [order('LIMIT_ONE_DAY', '0', '2027-01-09'), [positive]],
])('%j', (entered, messages) => {
  expect(getOrderErrors(entered, limits).map(({ errorMessage }) => errorMessage)).toEqual(messages);
});

// A step of 0 turns the check for multiples off, which leaves the decimal places to decide. With a
// step of 100, 95550 leaves a remainder of 50.
test.each([
  ['USD', '0', '10.000001', ''],
  ['USD', '0', '10.0000001', 'Enter a value with 6 decimal places, or fewer'],
  ['JPY', '0', '950.1234', ''],
  ['JPY', '0', '950.12345', 'Enter a value with 4 decimal places, or fewer'],
  ['KRW', '100', '95600', ''],
  ['KRW', '100', '95550', 'The limit price must be a multiple of ₩100'],
])('in %s with steps of %s, %s', (currency, amount, price, message) => {
  const typed = new UnparsedMoney(currency, price);
  expect(getLimitPriceError(typed, { limitPriceIncrement: { amount, currency } })).toBe(message);
});
