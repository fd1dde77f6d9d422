import { json, settle, signIn, startTestService } from '../../core/net/testService';
import { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';
import { createTestStore } from '../../start/testStore';
import type { OrderAttributes } from '../orders/orderAttributes';
import type { OrderRawData } from '../orders/orderRawData';
import {
  getKnownSteps,
  getOpenOrder,
  getOrderChangeRequestApiVal,
  type OrderChangeSelectionData,
  type TxOrderChangeRecord,
  validateStep,
} from './orderChangeRules';
import { getOrderChangeRows } from './orderChangeRows';
import { txOrderChange } from './txOrderChange';
import { txOrderChangeSlice } from './txOrderChangeSlice';

const limitPrice = { amount: '20.50', currency: 'USD' };
const LIMIT: OrderAttributes = { orderSubType: 'LIMIT', limitPrice, goodTillDate: '2030-01-04' };
const MARKET: OrderAttributes = { orderSubType: 'MARKET', limitPrice: null, goodTillDate: null };
const ONE_DAY: OrderAttributes = { ...LIMIT, orderSubType: 'LIMIT_ONE_DAY' };
const TILL_CANCEL: OrderAttributes = { orderSubType: 'LIMIT_GOOD_TILL_CANCEL', limitPrice };

/** Of 100 shares 40 are sold already. */
const offer = (existingOrderAttributes: OrderAttributes): OrderChangeSelectionData => ({
  existingOrderQuantity: '100',
  existingOrderAttributes,
  alreadyFilledOrderQuantity: '40',
  limitOrderSelectionData: {
    limitPriceIncrement: { amount: '0.01', currency: 'USD' },
    minGoodTillDate: '2030-01-02',
    maxGoodTillDate: '2030-03-01',
    defaultGoodTillDate: '2030-02-01',
    goodTillDateEditable: true,
  },
  allowedOrderSubTypes: ['MARKET', 'LIMIT', 'LIMIT_GOOD_TILL_CANCEL'],
  simpleFundInfo: { fundPK: '1', shortName: '', longName: '', cash: false, unitBased: false },
});

const wish = (
  open: OrderAttributes,
  edits: Partial<OrderRawData> = {},
  more: Partial<TxOrderChangeRecord> = {},
): TxOrderChangeRecord => {
  const txListItem = { txApiType: 'ISOT' } as const;
  const { reducer, begin } = txOrderChangeSlice;
  const { rawData } = reducer(undefined, begin({ txListItem }, '1'));
  if (!rawData) {
    throw new Error('Not begun');
  }
  const payload = offer(open);
  return {
    ...rawData,
    changeType: 'CHANGE_ORDER',
    changeOrderData: { ...getOpenOrder(txListItem, payload), ...edits },
    rpcOrderChangeSelectionData: { ...rawData.rpcOrderChangeSelectionData, payload },
    ...more,
  };
};

const quantity = (text: string) => ({ orderQuantity: new UnparsedNumber(text) });
const price = (text: string) => ({ limitPrice: new UnparsedMoney('USD', text) });

const NOTHING_CHANGED = ['You must change at least one field'];
const INVALID = ['The order quantity you have entered is invalid'];

test.each<[string, TxOrderChangeRecord, readonly string[]]>([
  ['an untouched limit order', wish(LIMIT), NOTHING_CHANGED],
  ['an untouched market order', wish(MARKET), NOTHING_CHANGED],
  ['an untouched order without an end', wish(TILL_CANCEL), NOTHING_CHANGED],
  ['a price typed alike', wish(LIMIT, price('20.5')), NOTHING_CHANGED],
  ['a lower price', wish(LIMIT, price('20')), []],
  ['an untouched order for a day', wish(ONE_DAY), NOTHING_CHANGED],
  [
    'an untouched order for a day that is over, and for the next one now',
    wish({ ...ONE_DAY, goodTillDate: '2030-01-01' }),
    [],
  ],
  ['another day', wish(LIMIT, { goodTillDate: '2030-01-07' }), []],
  ['no end any more', wish(LIMIT, { orderSubType: 'LIMIT_GOOD_TILL_CANCEL' }), []],
  ['a fraction', wish(LIMIT, quantity('60.5')), ['Quantity must be a whole number']],
  ['no quantity', wish(LIMIT, quantity('')), ['You must enter an order quantity']],
  ['zero', wish(LIMIT, quantity('0')), INVALID],
  ['a negative quantity', wish(LIMIT, quantity('-5')), INVALID],
  ['letters', wish(LIMIT, quantity('ten')), INVALID],
  ['more than before', wish(LIMIT, quantity('120')), ['The order quantity may not be increased']],
  [
    'less than was sold',
    wish(LIMIT, quantity('30')),
    ['The order quantity may not be decreased lower to what has already been filled (40 shares)'],
  ],
  [
    'a Saturday, and a price between two steps',
    wish(LIMIT, { ...price('20.505'), goodTillDate: '2030-01-05' }),
    ['The limit price must be a multiple of $0.01', 'Enter a date that is a trading day'],
  ],
])('%s', (_, rawData, errors) => {
  expect(validateStep('STEP_ORDER_CHANGE_PARAMS', rawData)).toEqual(errors);
});

test('a wish to cancel carries nothing of an order edited before', () => {
  expect(getOrderChangeRequestApiVal(wish(LIMIT, {}, { changeType: 'CANCEL_ORDER' }))).toEqual({
    type: 'CANCEL_ORDER',
    contactInfo: '',
    orderQuantity: null,
    orderAttributes: null,
  });
});

test('whose phone numbers are refused can go on, and whose call failed cannot', () => {
  const { rpcPhoneNumbers } = wish(LIMIT);
  const steps = (more: Partial<typeof rpcPhoneNumbers>) =>
    getKnownSteps(wish(LIMIT, {}, { rpcPhoneNumbers: { ...rpcPhoneNumbers, ...more } }));
  expect(steps({ status: 422 })).toContain('STEP_ORDER_CHANGE_PARAMS');
  expect(steps({ isError: true }).at(-1)).toBe('RPC_PHONE_NUMBERS_ERROR');
});

test.each([
  [null, '555 0100'],
  ['555 0199', '555 0199'],
])('once the service tells its phone number, %s becomes %s', (phoneNumber, expected) => {
  const call = { type: 'TX_ORDER_CHANGE_RPC_PHONE_NUMBERS', callId: 1 };
  const payload = { phoneNumbers: [{ phoneNumber: '555 0100' }] };
  const { rawData } = [
    { ...call, rpcActionType: 'REQUEST' },
    { ...call, rpcActionType: 'SUCCESS', status: 200, payload },
  ].reduce(txOrderChangeSlice.reducer, {
    rawData: wish(LIMIT, {}, { phoneNumber }),
    inFlight: true,
  });
  expect(rawData?.phoneNumber).toBe(expected);
});

test.each<[string, OrderAttributes, Partial<OrderRawData>, readonly string[]]>([
  [
    'a limit order to the market',
    LIMIT,
    { orderSubType: 'MARKET' },
    [
      'Order Quantity: 100 > 100',
      'Order Type: Limit Order > Market Order *',
      'Limit Price: $20.50 >  *',
      'Good Till Date: Jan 4, 2030 >  *',
    ],
  ],
  [
    'a limit order to one without an end',
    LIMIT,
    { orderSubType: 'LIMIT_GOOD_TILL_CANCEL' },
    [
      'Order Quantity: 100 > 100',
      'Order Type: Limit Order > Limit order good till cancel *',
      'Limit Price: $20.50 > $20.50',
      'Good Till Date: Jan 4, 2030 > Good Till Cancel *',
    ],
  ],
  [
    'a market order to one for a day',
    MARKET,
    { orderSubType: 'LIMIT_ONE_DAY', ...price('20'), goodTillDate: '2030-02-01' },
    [
      'Order Quantity: 100 > 100',
      'Order Type: Market Order > One Day Limit Order *',
      'Limit Price:  > $20.00 *',
      'Good Till Date:  > Feb 1, 2030 *',
    ],
  ],
  [
    'fewer shares at the market',
    MARKET,
    quantity('60'),
    ['Order Quantity: 100 > 60 *', 'Order Type: Market Order > Market Order'],
  ],
  [
    'another price of an order without an end',
    TILL_CANCEL,
    price('20'),
    [
      'Order Quantity: 100 > 100',
      'Order Type: Limit order good till cancel > Limit order good till cancel',
      'Limit Price: $20.50 > $20.00 *',
      'Good Till Date: Good Till Cancel > Good Till Cancel',
    ],
  ],
])('the review of %s', (_, open, edits, rows) => {
  const before = { orderQuantity: '100', orderAttributes: open };
  expect(
    getOrderChangeRows(before, getOrderChangeRequestApiVal(wish(open, edits))).map(
      ({ label, from, to, isChanged }) => `${label}: ${from} > ${to}${isChanged ? ' *' : ''}`,
    ),
  ).toEqual(rows);
});

test('an order that was edited stays so, whatever else the service tells by now', async () => {
  signIn();
  const store = createTestStore();
  let filled = 40;
  startTestService(({ path }) => {
    filled += 1;
    return json(
      200,
      path.endsWith('data') ? { ...offer(LIMIT), alreadyFilledOrderQuantity: filled } : {},
    );
  });
  const record = () => txOrderChange.selectRawData(store.getState())!;
  await store.dispatch(
    txOrderChange.start({ txListItem: { txApiType: 'ISOT', isotGroupPK: '1' } }),
  );
  store.dispatch(txOrderChangeSlice.set('SET_CHANGE_TYPE', 'CHANGE_ORDER'));
  await store.dispatch(txOrderChange.runCall('RPC_ORDER_CHANGE_SELECTION_DATA'));
  const edited = { ...record().changeOrderData!, ...quantity('60') };
  store.dispatch(txOrderChangeSlice.set('SET_CHANGE_ORDER_DATA', edited));
  for (const page of ['STEP_ORDER_CHANGE_PARAMS', 'STEP_ORDER_CHANGE_VERIFY']) {
    expect(record().currentStep).toBe(page);
    void store.dispatch(txOrderChange.lookAgain());
    await settle();
    expect(record().changeOrderData).toBe(edited);
    store.dispatch(txOrderChange.moveToNextStep());
  }
});
