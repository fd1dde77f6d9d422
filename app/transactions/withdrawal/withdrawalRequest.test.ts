/*
 * Drives the withdrawal slice with actions and checks what follows from them: the list of steps,
 * the chosen funds, the validation and the request that is sent. A test builds a launch answer
 * with launchOf and fundWith, begins a withdrawal with withdrawalOf and lets after apply actions
 * to it in turn. offeredAnew plays a further launch answer on top, which shows what survives when
 * funds, sources or acquisitions have changed in between.
 */
import type { AppAction } from '../../core/store/types';
import { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';
import { testLimits } from '../exercise/testExercise';
import { REQUEST, SUCCESS, type TxRpcAction, type TxRpcState } from '../framework/txRpcState';
import { getChosenFund } from './chosenFund';
import { after, fundWith, launchOf, quantities, sourceWith, withdrawalOf } from './testWithdrawal';
import type { LaunchSavingsPlanFund, LaunchTranche } from './withdrawalAnswers';
import { totalQuantity, withTrancheQuantity } from './withdrawalQuantities';
import type { WithdrawalRecord } from './withdrawalRecord';
import { getWithdrawalCreateApiVal } from './withdrawalRequest';
import { withdrawalSlice } from './withdrawalSlice';
import { getKnownSteps, getProgressPercentage } from './withdrawalSteps';
import { validateStep } from './withdrawalValidation';

const { set } = withdrawalSlice;

/**
 * The state of a call that ended well, for tests that put an answer straight into the record
 * instead of dispatching actions for it.
 */
const answered = <Payload>(payload: Payload): TxRpcState<Payload> => ({
  isLoading: false,
  isError: false,
  errorText: '',
  status: 200,
  payload,
  unprocessablePayload: null,
});

/**
 * Joined into one string, so that toContain checks that steps follow each other directly, not
 * merely that they occur.
 */
const steps = (rawData: WithdrawalRecord): string => getKnownSteps(rawData).join(' ');

const DELIVERY = 'RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA';

/**
 * The quantity stands in an allocation block, since a plan of this type is sold from its blocks.
 */
const incentivePlanWith = (quantity: string) =>
  fundWith('1', {
    savingsPlanType: 'UK_SIP',
    fractionalAllowed: true,
    sipAllocationBlocks: [{ moneySource: 'A', quantity }],
  });

test('asks first what to sell, and then each fund in its turn', () => {
  const launch = launchOf(
    [incentivePlanWith('10.7'), fundWith('2', { trancheType: 'TRANCHE_BASED_PLAN' })],
    { minimalPreclearanceDisclaimerHtml: '<p>Cleared</p>' },
  );
  // Both funds are chosen from the outset, without an action that selects them.
  const both = withdrawalOf('SELL_SHARES', launch);
  // With no fund chosen the list ends at the choice, because the later steps depend on it.
  expect(steps(after(both, set('SET_SELECTED_SPFS', [])))).toBe(
    'RPC_LAUNCH STEP_MINIMAL_PRE_CLEARANCE STEP_SPF_CHOOSE',
  );
  // The steps of fund 1 are finished before those of fund 2 begin. Fund 2 has no quantity step
  // yet, as no one has asked to name acquisitions.
  const ofFunds = [
    'STEP_SPF_QUANTITY_ENTRY_SIP|1 STEP_SPF_ORDER_ENTRY|1',
    'STEP_SPF_TRANCHE_SELECTION_MODE|2 STEP_SPF_ORDER_ENTRY|2',
  ].join(' ');
  expect(steps(both)).toContain(`STEP_SPF_CHOOSE ${ofFunds} ${DELIVERY}`);
  // Naming acquisitions puts their quantity page right behind the choice of mode, and for fund 2
  // alone.
  expect(steps(after(both, set('SET_TRANCHE_SELECTION_MODE', '2', 'SPECIFIED')))).toContain(
    'STEP_SPF_TRANCHE_SELECTION_MODE|2 STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION|2',
  );
  // A transfer is neither cleared nor ordered.
  expect(steps(withdrawalOf('TRANSFER_SHARES', launch))).toContain(
    'RPC_LAUNCH STEP_SPF_CHOOSE STEP_SPF_QUANTITY_ENTRY_SIP|1 STEP_SPF_TRANCHE_SELECTION_MODE|2',
  );
});

test('goes on by what the service has answered', () => {
  const launch = launchOf([fundWith('USD')], { directionFormEnabled: true });
  const cash = withdrawalOf('TRANSFER_CASH', launch);
  // The delivery answer is placed in the record by hand; the steps after it depend on what it
  // says.
  const toCompany = {
    ...cash,
    rpcDeliveryInstructionsSelectionData: answered({ cashToCompany: true }),
  };
  // An exact comparison, so it also proves what is absent: there is no direction form, although
  // the launch enables it, and no choice among funds when there is a single one.
  expect(steps(toCompany)).toBe(
    `RPC_LAUNCH STEP_SPF_QUANTITY_ENTRY_CASH|USD ${DELIVERY} RPC_VERIFY STEP_VERIFY RPC_SUBMIT`,
  );
  // Progress is already full at the verify page, although the submit call still follows it.
  expect(getProgressPercentage(getKnownSteps(toCompany), 'STEP_VERIFY')).toBe(1);
  // Both added steps come from the verify answer: the warning of a fund puts a page before
  // STEP_VERIFY, and the disclaimer text puts one after it.
  expect(
    steps({
      ...toCompany,
      rpcVerify: answered({
        savingsPlanFunds: [{ savingsPlanFundPK: 'USD', warningMessages: ['Taxes'] }],
        transactionDisclaimerHtml: '<p>I know</p>',
      }),
    }),
  ).toContain('RPC_VERIFY STEP_VERIFY_WARNINGS_MESSAGES STEP_VERIFY STEP_DISCLAIMER RPC_SUBMIT');
  // A launch refused with status 422 leaves no payload, and the validation error takes the place
  // of whatever would have followed.
  expect(steps({ ...cash, rpcLaunch: { ...cash.rpcLaunch, payload: null, status: 422 } })).toBe(
    'RPC_LAUNCH RPC_LAUNCH_VALIDATION_ERROR',
  );
});

// The columns are whether the fund can be sold at once, whether in bulk, the mode to begin with,
// and whether to ask. One possibility settles the matter; with both or neither, bulk is preset and
// the participant is asked.
test.each([
  [true, false, 'SELL_SHARES_REALTIME', false],
  [false, true, 'SELL_SHARES_BULK', false],
  [true, true, 'SELL_SHARES_BULK', true],
  [false, false, 'SELL_SHARES_BULK', true],
])('sold at once %s, in bulk %s', (isRealtime, isBulk, withdrawalMode, needToPromptForSaleType) => {
  const fund = fundWith('1', {
    eligibleToSellSharesRealtime: isRealtime,
    eligibleToSellSharesBulk: isBulk,
  });
  const rawData = withdrawalOf('SELL_SHARES', launchOf([fund]));
  expect(rawData).toMatchObject({ withdrawalMode, needToPromptForSaleType });
  // Choosing funds again, even the same, decides anew.
  const chosenAgain = after(
    rawData,
    set('SET_WITHDRAWAL_MODE', 'SELL_SHARES_REALTIME'),
    set('SET_SELECTED_SPFS', ['1']),
  );
  // The three rows that expect a bulk sale carry the proof, since there the mode had been switched
  // to SELL_SHARES_REALTIME just before.
  expect(chosenAgain.withdrawalMode).toBe(withdrawalMode);
});

test('keeps what was entered for a fund, but not quantities of another way to choose shares', () => {
  const launch = launchOf([fundWith('1', { trancheType: 'TRANCHE_BASED_PLAN' }), fundWith('2')]);
  // The 5 is typed for source A as a whole, without naming an acquisition.
  const entered = after(
    withdrawalOf('SELL_SHARES', launch),
    set('SET_QUANTITY_DATA', '1', quantities({ A: '5' })),
  );
  const quantityIn = (rawData: WithdrawalRecord) =>
    getChosenFund(rawData, '1').quantityRawData.moneySources.map(({ quantity }) => quantity.value);
  // Fund 1 is deselected and then chosen again; its 5 comes back because deselecting does not
  // erase it.
  expect(
    quantityIn(
      after(entered, set('SET_SELECTED_SPFS', ['2']), set('SET_SELECTED_SPFS', ['1', '2'])),
    ),
  ).toEqual(['5']);
  // Choosing EARLIEST_FIRST does not contradict a quantity typed for the whole source, so the 5
  // stays.
  expect(
    quantityIn(after(entered, set('SET_TRANCHE_SELECTION_MODE', '1', 'EARLIEST_FIRST'))),
  ).toEqual(['5']);
  // The 5 names no acquisition, so it cannot stand once they are to be specified.
  expect(quantityIn(after(entered, set('SET_TRANCHE_SELECTION_MODE', '1', 'SPECIFIED')))).toEqual(
    [],
  );
});

/** The same withdrawal, once the service was asked again what there is. */
const offeredAnew = (rawData: WithdrawalRecord, funds: readonly LaunchSavingsPlanFund[]) => {
  const call = { type: withdrawalSlice.callActionType('RPC_LAUNCH'), callId: 1 };
  // Request and answer carry the same callId, and the request comes first, as in a real call.
  const calls: readonly TxRpcAction[] = [
    { ...call, rpcActionType: REQUEST },
    { ...call, rpcActionType: SUCCESS, status: 200, payload: launchOf(funds) },
  ];
  return after(rawData, ...calls);
};

// A goes because the new offer lacks it, while B and C stay chosen without being selected again.
test('a fund that was sold meanwhile is chosen no more once the offer was asked for anew', () => {
  const begun = withdrawalOf('SELL_SHARES', launchOf(['A', 'B', 'C'].map(key => fundWith(key))));
  const { selectedSavingsPlanFundPKs } = offeredAnew(begun, [fundWith('B'), fundWith('C')]);
  expect(selectedSavingsPlanFundPKs).toEqual(['B', 'C']);
});

// A transfer of 1.7 leaves two funds to choose from. With 0.7, less than one whole share, the
// transfer offers fund 2 alone and goes straight to its quantity. A sale still offers the 0.7.
test.each([
  ['TRANSFER_SHARES', '1.7', 'RPC_LAUNCH STEP_SPF_CHOOSE'],
  ['TRANSFER_SHARES', '0.7', 'RPC_LAUNCH STEP_SPF_QUANTITY_ENTRY_SIMPLE|2'],
  ['SELL_SHARES', '0.7', 'RPC_LAUNCH STEP_SPF_CHOOSE'],
] as const)('%s offers %s shares of an incentive plan, or not', (mode, held, expected) => {
  const begun = withdrawalOf(mode, launchOf([]));
  expect(steps(offeredAnew(begun, [incentivePlanWith(held), fundWith('2')]))).toContain(expected);
});

/**
 * The two quantities add up to 20.6234567, the total that purchases gives its money source.
 */
const firstPurchase = { lot: '1', quantity: '12.1234567', openTaxLotUnitTotal: '12.1234567' };
const secondPurchase = { lot: '2', quantity: '8.5', openTaxLotUnitTotal: '8.5' };
const purchases = (...tranches: readonly LaunchTranche[]) =>
  fundWith('1', {
    trancheType: 'TRANCHE_BASED_PLAN',
    moneySources: [sourceWith('Employee', '20.6234567', tranches)],
  });
/**
 * The partnership quantity goes into both the money source and its block, so the two descriptions
 * of the plan agree.
 */
const incentivePlan = (partnership: string) =>
  fundWith('1', {
    savingsPlanType: 'UK_SIP',
    moneySources: [sourceWith('Partnership', partnership), sourceWith('Matching', '155')],
    sipAllocationBlocks: [
      { moneySource: 'Partnership', quantity: partnership },
      { moneySource: 'Matching', quantity: '155' },
    ],
  });

test.each<[string, LaunchSavingsPlanFund, readonly AppAction[], LaunchSavingsPlanFund, object]>([
  [
    'a money source',
    fundWith('1', { moneySources: [sourceWith('Bonus', '40'), sourceWith('Dividends', '10.7')] }),
    [set('SET_QUANTITY_DATA', '1', quantities({ Bonus: '5', Dividends: '10.7' }))],
    fundWith('1', { moneySources: [sourceWith('Bonus', '35')] }),
    { total: '5', sent: [{ moneySource: 'Bonus', quantity: '5' }] },
  ],
  [
    'some shares of an incentive plan',
    incentivePlan('310'),
    [
      set('SET_SIP_QUANTITY_DATA', '1', {
        sipSubType: 'SPECIFIED_QUANTITY',
        sipSpecifiedQuantity: new UnparsedNumber('200'),
      }),
    ],
    incentivePlan('110'),
    {
      total: '200',
      sent: [
        { moneySource: 'Partnership', quantity: '110' },
        { moneySource: 'Matching', quantity: '90' },
      ],
    },
  ],
  [
    'an acquisition, and a part of another',
    purchases(firstPurchase, secondPurchase),
    [
      set('SET_TRANCHE_SELECTION_MODE', '1', 'SPECIFIED'),
      set('SET_TRANCHE_QUANTITY', '1', 'Employee', firstPurchase, new UnparsedNumber('12.1234567')),
      set('SET_TRANCHE_QUANTITY', '1', 'Employee', secondPurchase, new UnparsedNumber('6.5')),
    ],
    purchases({ ...secondPurchase, quantity: '6.5', openTaxLotUnitTotal: '6.5' }),
    {
      total: '6.5',
      sent: [
        {
          quantity: '6.5',
          specifiedTranches: [{ lot: '2', quantity: '6.5', openTaxLotUnitTotal: '6.5' }],
        },
      ],
    },
  ],
])('once %s is gone, what is left is shown and sent', (_, fund, entries, fundNow, expected) => {
  // The entries are made against the old offer, before the new one arrives. The other order would
  // not test what is carried over.
  const entered = after(withdrawalOf('SELL_SHARES', launchOf([fund])), ...entries);
  const rawData = offeredAnew(entered, [fundNow]);
  // The total that is shown and the quantities that are sent are compared together, so they cannot
  // come apart unnoticed. toMatchObject ignores fields that are not named, but an array must have
  // the expected length, which catches a source too many.
  expect({
    total: totalQuantity(getChosenFund(rawData, '1').quantityRawData),
    sent: getWithdrawalCreateApiVal(rawData).savingsPlanFunds[0]?.moneySources,
  }).toMatchObject(expected);
});

test('the kind of sale and its order stay, as far as they are still to be had', () => {
  // With a date that is not editable, the good-till date has to follow the offer rather than what
  // the record holds.
  const limits = { ...testLimits, goodTillDateEditable: false };
  const fund = fundWith('1', {
    eligibleToSellSharesBulk: true,
    limitOrderSelectionData: limits,
  });
  const limitPrice = new UnparsedMoney('USD', '80');
  const entered = after(
    withdrawalOf('SELL_SHARES', launchOf([fund])),
    set('SET_WITHDRAWAL_MODE', 'SELL_SHARES_REALTIME'),
    set('SET_ORDER_DATA', '1', { orderSubType: 'LIMIT', limitPrice, goodTillDate: '2030-01-02' }),
  );
  const tomorrow = { ...limits, defaultGoodTillDate: '2030-01-03' };
  // The order was entered with 2030-01-02. The new offer defaults to 2030-01-03, and that is what
  // must be sent, while the LIMIT choice stays.
  const rawData = offeredAnew(entered, [{ ...fund, limitOrderSelectionData: tomorrow }]);
  expect(getWithdrawalCreateApiVal(rawData)).toMatchObject({
    withdrawalMethod: 'REALTIME_SALE',
    savingsPlanFunds: [{ orderAttributes: { orderSubType: 'LIMIT', goodTillDate: '2030-01-03' } }],
  });
  // Once the fund can no longer be sold at once, the chosen mode gives way to the bulk sale that
  // is still possible.
  const onlyInBulk = offeredAnew(entered, [{ ...fund, eligibleToSellSharesRealtime: false }]);
  expect(getWithdrawalCreateApiVal(onlyInBulk).withdrawalMethod).toBe('BULK_SALE');
});

test('sends the order only with a sale on the exchange, and only one that the quantity allows', () => {
  // Below one share the fund takes market orders; above one it takes limit orders as well. The
  // quantities 2.5 and 0.5 below fall on either side.
  const fund = fundWith('1', {
    fractionalOrdersAllowed: true,
    allowedOrderSubTypesFractionalLessThanOne: ['MARKET'],
    allowedOrderSubTypesFractionalGreaterThanOne: ['MARKET', 'LIMIT'],
  });
  const limitPrice = new UnparsedMoney('USD', '80');
  // B is entered as 0 so that the request can be seen to leave it out.
  const withOrder = (quantity: string) =>
    after(
      withdrawalOf('SELL_SHARES', launchOf([fund])),
      set('SET_QUANTITY_DATA', '1', quantities({ A: quantity, B: '0' })),
      set('SET_ORDER_DATA', '1', { orderSubType: 'LIMIT', limitPrice, goodTillDate: '2024-02-01' }),
    );
  const sent = (rawData: WithdrawalRecord) => {
    const { withdrawalMethod, savingsPlanFunds } = getWithdrawalCreateApiVal(rawData);
    return { withdrawalMethod, ...savingsPlanFunds[0] };
  };
  expect(sent(withOrder('2.5'))).toMatchObject({
    withdrawalMethod: 'REALTIME_SALE',
    moneySources: [{ moneySource: 'A', quantity: '2.5', specifiedTranches: [] }],
    orderAttributes: { orderSubType: 'LIMIT', limitPrice: { amount: '80', currency: 'USD' } },
  });
  // A limit order is not allowed for half a share, so none is sent, although the record still
  // holds it.
  expect(sent(withOrder('0.5')).orderAttributes).toBeNull();
  // A bulk sale sends no order even where the quantity would allow one.
  expect(
    sent(after(withOrder('2.5'), set('SET_WITHDRAWAL_MODE', 'SELL_SHARES_BULK'))),
  ).toMatchObject({ withdrawalMethod: 'BULK_SALE', orderAttributes: null });
});

test('a fund that does not name its currency is sold in that of its price steps', () => {
  const limitPriceIncrement = { amount: '0.01', currency: 'GBP' };
  const launch = launchOf([
    fundWith('1', { limitOrderSelectionData: { ...testLimits, limitPriceIncrement } }),
  ]);
  // JSON.parse returns any, which lets a null currency past the type that does not admit it.
  const unnamed = JSON.parse('{ "currency": null }');
  // The null is spread last, so it overrides the currency that the test data supplies.
  const simpleFundInfos = launch.simpleFundInfos?.map(info => ({ ...info, ...unnamed }));
  const rawData = withdrawalOf('SELL_SHARES', { ...launch, simpleFundInfos });
  expect(getChosenFund(rawData, '1').simpleFundInfo.currency).toBe('GBP');
});

test('sells an acquisition as a whole, however fine it is', () => {
  const whole = { lot: '1', quantity: '12.12345678' };
  const part = { lot: '2', quantity: '8.5' };
  const fund = fundWith('1', {
    trancheType: 'TRANCHE_BASED_PLAN',
    fractionalAllowed: true,
    companyDecimalPrecision: 8,
    moneySources: [sourceWith('A', '20.62345678', [whole, part])],
  });
  // The first acquisition is sold to its last decimal, the second in part, so both cases go
  // through validation and into one sum.
  const rawData = after(
    withdrawalOf('SELL_SHARES', launchOf([fund])),
    set('SET_WITHDRAWAL_MODE', 'SELL_SHARES_BULK'),
    set('SET_TRANCHE_SELECTION_MODE', '1', 'SPECIFIED'),
    set('SET_TRANCHE_QUANTITY', '1', 'A', whole, new UnparsedNumber(whole.quantity)),
    set('SET_TRANCHE_QUANTITY', '1', 'A', part, new UnparsedNumber('1.5')),
  );
  expect(validateStep('STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION|1', rawData)).toEqual([]);
  // 12.12345678 and 1.5 make 13.62345678, with no digit lost to floating point, and the
  // acquisitions keep the order in which they were entered.
  expect(getWithdrawalCreateApiVal(rawData).savingsPlanFunds[0]?.moneySources[0]).toMatchObject({
    quantity: '13.62345678',
    specifiedTranches: [{ quantity: '12.12345678' }, { quantity: '1.5' }],
  });
});

// 5 of 8 shares is 0.625, and 0.625 of 1234.56 is 771.6, written with six decimals. 1 of 3 shares
// at a cost of 2 gives 0.666667, which shows the rounding.
test.each([
  ['8', '1234.56', '5', '771.600000'],
  ['3', '2', '1', '0.666667'],
])('of %s shares that cost %s, %s cost %s', (held, amount, quantity, expected) => {
  // The date is the one identifying field here, which is enough to find the acquisition and its
  // cost again.
  const tranche: LaunchTranche = {
    acquisitionDate: '2024-01-05',
    quantity: held,
    costBasis: { amount, currency: 'USD' },
  };
  const fund = fundWith('1', {
    trancheType: 'TRANCHE_BASED_PLAN',
    moneySources: [sourceWith('A', held, [tranche])],
  });
  // The mode is set before the quantities, because switching to SPECIFIED clears what was entered
  // earlier.
  const rawData = after(
    withdrawalOf('TRANSFER_SHARES', launchOf([fund])),
    set('SET_TRANCHE_SELECTION_MODE', '1', 'SPECIFIED'),
    set(
      'SET_QUANTITY_DATA',
      '1',
      withTrancheQuantity({ moneySources: [] }, 'A', tranche, new UnparsedNumber(quantity)),
    ),
  );
  const [sent] = getWithdrawalCreateApiVal(rawData).savingsPlanFunds;
  expect(sent?.moneySources[0]).toMatchObject({
    quantity,
    specifiedTranches: [
      { acquisitionDate: '2024-01-05', quantity, costBasis: { amount: expected, currency: 'USD' } },
    ],
  });
});
