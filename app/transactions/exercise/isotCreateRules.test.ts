import { UnparsedNumber } from '../../core/values/unparsed';
import { getInitialRpcState } from '../framework/txRpcState';
import type { IsotCreateRawData } from './isotCreateRawData';
import { getIsotCreateApiVal, getKnownSteps, validateStep } from './isotCreateRules';
import { isotCreateSlice } from './isotCreateSlice';
import { limitOrder, SALE, testExercise, testGrant, testLimits } from './testExercise';

const BOTH = { allowedOrderSubTypes: ['MARKET', 'LIMIT'], numSharesSold: '8' } as const;
const orderParams = { ...BOTH, limitOrderSelectionData: testLimits };
const toCover = { method: 'SELL_TO_COVER', methodStyle: 'SELL_TO_COVER_STYLE' };
const inCash = { method: 'CASH_SETTLED_SAR', methodStyle: 'CASH_SETTLED_SAR_STYLE' };
const rights = testGrant('1', { cashSarPrimary: true, cashSarAvailableQuantity: '50' });
const underwater = testGrant('1', { underwater: true });

const upTo = (last: string, rawData: IsotCreateRawData): string => {
  const steps = getKnownSteps(rawData).map(step => step.replace(/^STEP_/, ''));
  const end = steps.findIndex(step => step === last);
  return steps.slice(0, end < 0 ? undefined : end).join(' ');
};

const DELIVERY = 'RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA';
const START = 'RPC_LAUNCH RPC_POST_GRANT_SELECTION_DATA METHOD_CHOOSE';

test.each<[string, IsotCreateRawData, string, string]>([
  ['a sale', testExercise(), DELIVERY, `${START} QUANTITY_ENTRY RPC_ORDER_PARAMS ORDER_ENTRY`],
  [
    'a savings contract',
    testExercise({ offer: { saye: true } }),
    DELIVERY,
    `${START} RPC_ORDER_PARAMS ORDER_ENTRY`,
  ],
  [
    'grants that cannot be exercised together, none chosen',
    testExercise(
      {
        grants: [testGrant('1'), testGrant('2', { multiSelectKey: 'other' })],
        launch: { minimalPreclearanceDisclaimerHtml: ' ' },
      },
      { selectedEmployeeGrantPKs: [] },
    ),
    '',
    'RPC_LAUNCH EMPLOYEE_GRANT_CHOOSE',
  ],
  ['a method that is no longer offered', testExercise({}, { method: 'HOLD' }), '', START],
  [
    'a method with nothing to exercise',
    testExercise({ grants: [testGrant('1', { availableQuantityVested: '0' })] }),
    '',
    START,
  ],
  [
    'an underwater grant without limit orders',
    testExercise({ grants: [underwater], orderParams: { allowedOrderSubTypes: ['MARKET'] } }),
    '',
    `${START} QUANTITY_ENTRY RPC_ORDER_PARAMS ORDER_ENTRY_IMPOSSIBLE_BECAUSE_UNDERWATER`,
  ],
  [
    'a sale to cover, with orders and more shares',
    testExercise({
      method: toCover,
      orderParams,
      offer: { allowSellToCoverOrderSizeIncrease: true },
    }),
    'RPC_VERIFY',
    `${START} QUANTITY_ENTRY ${DELIVERY} RPC_ORDER_PARAMS ORDER_ENTRY RPC_SELL_TO_COVER_STYLE_QUANTITY_PARAMS SELL_TO_COVER_ORDER_QUANTITY_ENTRY`,
  ],
  [
    'a sale to cover of nothing',
    testExercise({ method: toCover, orderParams: { ...orderParams, numSharesSold: '0' } }),
    'RPC_VERIFY',
    `${START} QUANTITY_ENTRY ${DELIVERY} RPC_ORDER_PARAMS`,
  ],
  [
    'rights at the price of the day',
    testExercise({ grants: [rights], method: inCash }),
    'RPC_VERIFY',
    `${START} QUANTITY_ENTRY ${DELIVERY}`,
  ],
  [
    'a direction form that failed',
    testExercise(
      { method: { method: 'HOLD', methodStyle: 'HOLD_STYLE', directionFormEnabled: true } },
      { rpcDirectionForm: { ...getInitialRpcState(), isError: true } },
    ),
    '',
    `${START} QUANTITY_ENTRY ${DELIVERY} RPC_DIRECTION_FORM RPC_DIRECTION_FORM_ERROR`,
  ],
])('steps: %s', (_, rawData, last, steps) => {
  expect(upTo(last, rawData)).toBe(steps);
});

const MARKET = { orderSubType: 'MARKET', limitPrice: null, goodTillDate: null, stopPrice: null };
const increased = new UnparsedNumber('300');
const orderData = limitOrder('75');

test.each<[string, IsotCreateRawData, object]>([
  [
    'a limit for a sale, and more shares for a sale to cover, when all is sold',
    testExercise({ orderParams }, { orderData, increasedSellToCoverOrderQuantity: increased }),
    {
      orderAttributes: { orderSubType: 'LIMIT', goodTillDate: '2030-01-03' },
      increasedSellToCoverOrderQuantity: null,
    },
  ],
  [
    'the same for a sale to cover at the market only',
    testExercise(
      {
        method: toCover,
        orderParams: { allowedOrderSubTypes: ['MARKET'], numSharesSold: '8' },
        offer: { allowSellToCoverOrderSizeIncrease: true },
      },
      { orderData, increasedSellToCoverOrderQuantity: increased },
    ),
    { orderAttributes: MARKET, increasedSellToCoverOrderQuantity: '300' },
  ],
  [
    'an order at the market for a grant that is underwater',
    testExercise(
      { grants: [underwater], orderParams },
      { orderData: { ...orderData, orderSubType: 'MARKET' } },
    ),
    { orderAttributes: null },
  ],
  [
    'an adjusted price that is not offered for these grants',
    testExercise({ grants: [rights], method: inCash }, { useAdjustedGrantPrice: true }),
    { useAdjustedGrantPrice: false, orderAttributes: MARKET },
  ],
  [
    'the original price where the company forces the other',
    testExercise({ offer: { adjustedGrantPriceForced: true } }, { useAdjustedGrantPrice: false }),
    { useAdjustedGrantPrice: true, orderAttributes: null },
  ],
  [
    'no quantity, of a savings contract',
    testExercise({ offer: { saye: true }, quantities: {} }),
    { employeeGrants: [{ employeeGrantPK: '1', quantity: '100' }] },
  ],
])('chosen: %s', (_, rawData, sent) => {
  expect(getIsotCreateApiVal(rawData)).toMatchObject(sent);
});

describe('options that wait for tax-advantaged ones', () => {
  const linked = (typed: string, more: Parameters<typeof testGrant>[1] = {}) =>
    testExercise(
      {
        grants: [
          testGrant('nq', { restrictedByCsoEeGrantPk: 'cso' }),
          testGrant('cso', more),
          testGrant('free'),
        ],
        quantities: { cso: typed, nq: '5', free: '0', gone: '3' },
      },
      { selectedEmployeeGrantPKs: ['free', 'cso', 'gone'], currentStep: 'STEP_QUANTITY_ENTRY' },
    );
  const sentOf = (rawData: IsotCreateRawData) =>
    getIsotCreateApiVal(rawData).employeeGrants.map(
      ({ employeeGrantPK, quantity }) => `${quantity} ${employeeGrantPK}`,
    );

  test.each([
    ['1..2', ['Invalid Quantity']],
    ['101', ['Quantity greater than available']],
    ['', []],
  ])('%j of them', (typed, messages) => {
    const rawData = linked('100');
    const employeeGrantMap = { ...rawData.employeeGrantMap, nq: new UnparsedNumber(typed) };
    expect(validateStep('STEP_NQ_QUANTITY_ENTRY', { ...rawData, employeeGrantMap })).toEqual(
      messages,
    );
  });

  test.each<[string, IsotCreateRawData, readonly string[], string]>([
    ['all of these', linked('100'), ['5 nq', '100 cso'], '5'],
    ['fewer of these', linked('99'), ['99 cso'], '0'],
    ['all, written otherwise', linked('100.0'), ['100.0 cso'], '0'],
    ['some of these pending', linked('100', { pendingQuantity: '10' }), ['100 cso'], '5'],
    ['none to go with these', linked('100', { multiSelectKey: 'x' }), ['100 cso'], '5'],
  ])('%s', (_, rawData, sent, kept) => {
    expect(sentOf(rawData)).toEqual(sent);
    expect(getKnownSteps(rawData).includes('STEP_NQ_QUANTITY_ENTRY')).toBe(sent.length > 1);
    const left = isotCreateSlice.reducer(
      { rawData, inFlight: true },
      isotCreateSlice.leavePage(),
    ).rawData;
    expect(left?.employeeGrantMap.nq?.rawText).toBe(kept);
    expect(left && sentOf(left)).toEqual(sent);
  });
});

test.each([
  ['none is offered', '100', { methods: [] }, true],
  ['nothing is left to exercise by it', '0', { methods: [SALE] }, true],
  [
    'a blackout allows none, which its page tells',
    '100',
    { anyMethodsDisallowedByBlackout: true },
    false,
  ],
])('an exercise has no method: %s', (_, availableQuantityVested, payload, isError) => {
  const call = { type: 'ISOT_CREATE_RPC_POST_GRANT_SELECTION_DATA', callId: 1 };
  const grants = [testGrant('1', { availableQuantityVested })];
  const { rawData } = [
    { ...call, rpcActionType: 'REQUEST' },
    { ...call, rpcActionType: 'SUCCESS', status: 200, payload },
  ].reduce(isotCreateSlice.reducer, { rawData: testExercise({ grants }), inFlight: true });
  expect(rawData?.rpcPostGrantSelectionData.isError).toBe(isError);
});

test('a grant that was exercised meanwhile is chosen no more', () => {
  const grants = ['1', '2', '3'].map(key => testGrant(key, { multiSelectKey: key }));
  const call = { type: 'ISOT_CREATE_RPC_LAUNCH', callId: 1 };
  const { rawData } = [
    { ...call, rpcActionType: 'REQUEST' },
    {
      ...call,
      rpcActionType: 'SUCCESS',
      status: 200,
      payload: { employeeGrants: grants.slice(1) },
    },
  ].reduce(isotCreateSlice.reducer, {
    rawData: testExercise({ grants }, { selectedEmployeeGrantPKs: ['1'] }),
    inFlight: true,
  });
  expect(rawData?.selectedEmployeeGrantPKs).toEqual([]);
});

test('an order that was entered stays when the service is asked again', () => {
  const asked = (rawData: IsotCreateRawData) => {
    const call = { type: 'ISOT_CREATE_RPC_ORDER_PARAMS', callId: 1 };
    return [
      { ...call, rpcActionType: 'REQUEST' },
      { ...call, rpcActionType: 'SUCCESS', status: 200, payload: orderParams },
    ].reduce(isotCreateSlice.reducer, { rawData, inFlight: true }).rawData?.orderData;
  };
  expect(asked(testExercise({}, { orderData }))).toBe(orderData);
  // Not with the price of shares that are traded in another currency.
  const fund = { fundPK: 'f', shortName: 'F', longName: 'F', cash: false, unitBased: false };
  const inPounds = { ...fund, currency: 'GBP' };
  const ofAnotherFund = { launch: { simpleFundInfos: [inPounds] }, offer: { fundPK: 'f' } };
  expect(asked(testExercise(ofAnotherFund, { orderData }))?.limitPrice.rawText).toBe('');
  expect(asked(testExercise())).toMatchObject({ orderSubType: null, goodTillDate: '2030-01-02' });
  // A fund that does not name its currency is sold in that of its options.
  const grants = [testGrant('1', { grantPrice: { amount: '10', currency: 'GBP' } })];
  expect(asked(testExercise({ grants }, { orderData }))?.limitPrice.rawText).toBe('');
});

test.each<[...Parameters<typeof validateStep>, string]>([
  ['STEP_METHOD_CHOOSE', testExercise({}, { method: 'HOLD' }), 'You must select a method'],
  [
    'STEP_ADJUSTED_GRANT_PRICE_CHOOSE',
    testExercise({ offer: { adjustedGrantPriceAllowed: true } }),
    'You must select a grant price',
  ],
  [
    'STEP_SELL_TO_COVER_ORDER_QUANTITY_ENTRY',
    testExercise({}, { increasedSellToCoverOrderQuantity: new UnparsedNumber('') }),
    'Missing Quantity',
  ],
  [
    'STEP_SELL_TO_COVER_ORDER_QUANTITY_ENTRY',
    testExercise({}, { increasedSellToCoverOrderQuantity: new UnparsedNumber('1..2') }),
    'Invalid Quantity',
  ],
  [
    'STEP_SELL_TO_COVER_ORDER_QUANTITY_ENTRY',
    testExercise({}, { increasedSellToCoverOrderQuantity: new UnparsedNumber('250.0000001') }),
    'Enter a value with 6 decimal places, or fewer',
  ],
])('%s', (step, rawData, message) => {
  expect(validateStep(step, rawData)).toEqual([message]);
  expect(validateStep('STEP_VERIFY', rawData)).toEqual([]);
});
