/*
 * Checks what validateStep tells on the pages of a withdrawal, with records built by the slice's
 * own setters, so that the setters are exercised along with the rules. The helpers begin a
 * withdrawal with a single fund, set its mode, and flatten the errors into one string that the
 * tables can compare. The tables go from simple quantities through cash and acquisitions to
 * incentive plans. The last two tests cover the amounts shown for an incentive plan and the
 * pre-clearance box.
 */
import { UnparsedNumber } from '../../core/values/unparsed';
import type { WithdrawalPreMode } from './withdrawalRecord';
import { getChosenFund } from './chosenFund';
import { getSipChoices } from './sipAllocation';
import { getSipAmounts } from './sipAmounts';
import { after, fundWith, launchOf, quantities, sourceWith, withdrawalOf } from './testWithdrawal';
import type { LaunchSavingsPlanFund, WithdrawalMode } from './withdrawalAnswers';
import { withTrancheQuantity } from './withdrawalQuantities';
import { withdrawalSlice } from './withdrawalSlice';
import { validateStep } from './withdrawalValidation';

const { set } = withdrawalSlice;

/**
 * Real-time and bulk sales are not told apart at the start: both begin as SELL_SHARES, and the
 * mode is set later.
 */
const preModeOf = (mode: WithdrawalMode): WithdrawalPreMode =>
  mode === 'TRANSFER_SHARES' || mode === 'TRANSFER_CASH' ? mode : 'SELL_SHARES';

/**
 * The mode is set after the launch answer is in place, because taking over the offer decides on a
 * mode of its own, which would otherwise replace the one under test.
 */
const beginWith = (mode: WithdrawalMode, fund: LaunchSavingsPlanFund) =>
  after(withdrawalOf(preModeOf(mode), launchOf([fund])), set('SET_WITHDRAWAL_MODE', mode));

/** What the page tells: at a field as "A: …", in the alert as it is. */
const told = (...page: Parameters<typeof validateStep>): string =>
  validateStep(...page)
    .map(error =>
      typeof error === 'string' ? error : `${error.field?.split('|')[0] ?? '!'}: ${error.message}`,
    )
    .join('; ');

const wholeShares = fundWith('1');
/**
 * The company allows two decimals here, where wholeShares allows no fractions at all.
 */
const fractions = fundWith('1', { fractionalAllowed: true, companyDecimalPrecision: 2 });
/**
 * Holds seven decimals, more than the company's two and more than the general six, to show that
 * selling everything is exempt from both limits.
 */
const fine = { ...fractions, moneySources: [sourceWith('A', '12.1234567')] };
const twoSources = fundWith('1', { moneySources: [sourceWith('A', '10'), sourceWith('B', '5')] });

test.each<[WithdrawalMode, string, string, LaunchSavingsPlanFund?]>([
  // All that there is may be sold, even with its fraction.
  ['SELL_SHARES_REALTIME', '10.7', ''],
  ['SELL_SHARES_REALTIME', '3', ''],
  ['SELL_SHARES_REALTIME', '10.4', 'A: Enter a whole number, or select everything'],
  ['SELL_SHARES_REALTIME', '10.8', 'A: Enter 10.7 or fewer'],
  ['SELL_SHARES_REALTIME', '1.25', '', fractions],
  ['SELL_SHARES_BULK', '1.234', 'A: Enter a value with 2 decimal places, or fewer', fractions],
  ['SELL_SHARES_BULK', '1.1234567', 'A: Enter a value with 6 decimal places, or fewer'],
  ['SELL_SHARES_BULK', '12.1234567', '', fine],
  ['SELL_SHARES_REALTIME', '12.1234567', '', fine],
  ['TRANSFER_SHARES', '12.1234567', 'A: Enter a whole number', fine],
  ['TRANSFER_SHARES', '10.7', 'A: Enter a whole number'],
  ['TRANSFER_SHARES', '11', 'A: Enter 10 or fewer'],
  ['TRANSFER_SHARES', '10', ''],
  ['SELL_SHARES_BULK', '-1', 'A: Enter a positive number'],
  ['SELL_SHARES_BULK', '1x', 'A: Enter a positive number'],
  ['SELL_SHARES_BULK', '0', 'Enter a quantity ; A: Enter a quantity '],
  ['SELL_SHARES_BULK', '', 'Enter a quantity ', twoSources],
])('%s of "%s" tells "%s"', (mode, typed, expected, fund = wholeShares) => {
  // The text goes in as typed, under money source A of the fund with the key 1; the step carries
  // the same key behind its bar.
  const rawData = after(
    beginWith(mode, fund),
    set('SET_QUANTITY_DATA', '1', quantities({ A: typed })),
  );
  expect(told('STEP_SPF_QUANTITY_ENTRY_SIMPLE|1', rawData)).toBe(expected);
});

test.each([
  ['USD', '10.005', 'A: Enter a value with 2 decimal places, or fewer'],
  ['USD', '10.01', ''],
  ['JPY', '10.5', 'A: Enter a whole number'],
  ['EUR', '80.2', ''],
  ['EUR', '80.205', 'A: Enter a value with 2 decimal places, or fewer'],
  ['EUR', '80.21', 'A: Enter 80.2 or fewer'],
])('the smallest amount of %s decides about %s', (currency, typed, expected) => {
  // The currency doubles as the key of the fund, so it returns in the setter and in the step. Of
  // 80.205 EUR only 80.2 can be paid out: 80.2 passes and 80.21 is too much, while 80.205 itself
  // already fails for its third decimal.
  const fund = fundWith(currency, { moneySources: [sourceWith('A', '80.205')] });
  const rawData = after(
    beginWith('TRANSFER_CASH', fund),
    set('SET_QUANTITY_DATA', currency, quantities({ A: typed })),
  );
  expect(told(`STEP_SPF_QUANTITY_ENTRY_CASH|${currency}`, rawData)).toBe(expected);
});

// Both are alike in all but their money source.
const acquired = { acquisitionDate: '2024-01-05', quantity: '8' };
/**
 * Together with the 8 of the earlier acquisition this makes up the 12.5 of money source A.
 */
const later = { acquisitionDate: '2025-01-05', quantity: '4.5' };
/**
 * The same acquisition lies in A and in B, so a quantity can be assigned correctly only by money
 * source and acquisition together.
 */
const acquisitions = fundWith('1', {
  trancheType: 'TRANCHE_BASED_PLAN',
  fractionalAllowed: true,
  companyDecimalPrecision: 1,
  moneySources: [sourceWith('A', '12.5', [acquired, later]), sourceWith('B', '8', [acquired])],
});

// Whole shares are demanded of the sum, not of each part: 2.5 alone fails, 2.5 and 0.5 make 3 and
// pass. That error belongs to no field, hence the "!". In the case of too much, 1 and 9 make a
// whole 10, so that nothing but the limit of 8 in B is hit. Without a company precision, six
// decimals are the limit.
test.each<
  [string, readonly (readonly [string, typeof acquired, string])[], string, LaunchSavingsPlanFund?]
>([
  ['nothing', [['A', acquired, '0']], 'Enter a quantity '],
  ['a total that is not whole', [['A', later, '2.5']], '!: Enter a whole number'],
  [
    'fractions that make up a whole share',
    [
      ['A', later, '2.5'],
      ['A', acquired, '0.5'],
    ],
    '',
  ],
  [
    'too much of one',
    [
      ['A', acquired, '1'],
      ['B', acquired, '9'],
    ],
    'B: Enter 8 or fewer',
  ],
  [
    'too fine a part',
    [['B', acquired, '1.25']],
    'B: Enter a value with 1 decimal places, or fewer',
  ],
  [
    'a part finer than is shown',
    [['A', acquired, '1.0000001']],
    'A: Enter a value with 6 decimal places, or fewer',
    { ...acquisitions, companyDecimalPrecision: undefined },
  ],
])('of acquisitions, %s', (_name, typed, expected, fund = acquisitions) => {
  // The selection mode has to come first, since changing it drops the quantities entered so far.
  // Each round then reads the entry from the record of the round before; starting from the first
  // record would lose the earlier acquisitions, as SET_QUANTITY_DATA replaces the whole entry.
  const rawData = typed.reduce(
    (record, [source, tranche, text]) =>
      after(
        record,
        set(
          'SET_QUANTITY_DATA',
          '1',
          withTrancheQuantity(
            getChosenFund(record, '1').quantityRawData,
            source,
            tranche,
            new UnparsedNumber(text),
          ),
        ),
      ),
    after(beginWith('TRANSFER_SHARES', fund), set('SET_TRANCHE_SELECTION_MODE', '1', 'SPECIFIED')),
  );
  expect(told('STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION|1', rawData)).toBe(expected);
});

/**
 * The blocks add up to 25.5, the most that can be taken. C is empty and has no block.
 */
const incentivePlan = fundWith('1', {
  savingsPlanType: 'UK_SIP',
  moneySources: [sourceWith('A', '5'), sourceWith('B', '20.5'), sourceWith('C', '0')],
  sipAllocationBlocks: [
    { moneySource: 'A', quantity: '5' },
    { moneySource: 'B', quantity: '20.5' },
  ],
});

test.each<[WithdrawalMode, string, string, ofB?: string, ofA?: string]>([
  ['SELL_SHARES_BULK', '', 'Missing Quantity'],
  ['SELL_SHARES_BULK', 'x', 'Invalid Quantity'],
  ['SELL_SHARES_BULK', '-1', 'Negative Quantity'],
  ['SELL_SHARES_BULK', '25.6', 'Quantity greater than available'],
  ['TRANSFER_SHARES', '1.5', 'Quantity must be a whole number'],
  ['SELL_SHARES_REALTIME', '0.0000005', 'Quantity must be divisible by 0.000001'],
  ['SELL_SHARES_BULK', '25.5', ''],
  ['SELL_SHARES_BULK', '12.1234567', '', '7.1234567'],
  // Without a whole share there is no such choice.
  ['TRANSFER_SHARES', '907', 'Missing Quantity', '0.4', '0'],
])(
  '%s of "%s" out of an incentive plan tells "%s"',
  (mode, typed, expected, ofB = '20.5', ofA = '5') => {
    // Just the blocks vary between the rows; the money sources keep their 5 and 20.5.
    const sipAllocationBlocks = [
      { moneySource: 'A', quantity: ofA },
      { moneySource: 'B', quantity: ofB },
    ];
    const rawData = after(
      beginWith(mode, { ...incentivePlan, sipAllocationBlocks }),
      set('SET_SIP_QUANTITY_DATA', '1', {
        sipSubType: 'SPECIFIED_QUANTITY',
        sipSpecifiedQuantity: new UnparsedNumber(typed),
      }),
    );
    expect(told('STEP_SPF_QUANTITY_ENTRY_SIP|1', rawData)).toBe(expected);
  },
);

test('the choice made of an incentive plan tells its money sources, the others their total', () => {
  const rawData = after(
    beginWith('SELL_SHARES_BULK', incentivePlan),
    set('SET_SIP_QUANTITY_DATA', '1', {
      sipSubType: 'SPECIFIED_QUANTITY',
      sipSpecifiedQuantity: new UnparsedNumber('10'),
    }),
  );
  const chosen = getChosenFund(rawData, '1');
  const amounts = getSipChoices('SELL_SHARES_BULK', chosen.launch, chosen.fund).map(choice =>
    getSipAmounts(choice, chosen),
  );
  // The 10 is taken from A first, which gives all of its 5, and the other 5 come from the 20.5 of
  // B. The choice of everything has no rows, just its total.
  expect(amounts).toEqual([
    { text: '25.5 shares' },
    {
      rows: [
        { label: 'A:', allocated: '5.0', link: 'of', maximum: '5.0' },
        { label: 'B:', allocated: '5.0', link: 'of', maximum: '20.5' },
      ],
      total: { label: '', allocated: '10.0', link: 'of', maximum: '25.5' },
    },
  ]);
});

test('clearance is asked for where its box is shown', () => {
  const launch = launchOf([incentivePlan], { minimalPreclearanceDisclaimerHtml: '<p>Cleared</p>' });
  // Choosing everything leaves no quantity error on the incentive plan page. Otherwise that error
  // would be told in place of the missing clearance.
  const rawData = after(
    withdrawalOf('SELL_SHARES', launch),
    set('SET_SIP_QUANTITY_DATA', '1', { sipSubType: 'ALL', sipSpecifiedQuantity: null }),
  );
  const missing = 'To proceed, you must certify the Pre-Clearance statement by checking the box.';
  expect(told('STEP_MINIMAL_PRE_CLEARANCE', rawData)).toBe(missing);
  expect(told('STEP_SPF_QUANTITY_ENTRY_SIP|1', rawData)).toBe(missing);
  // The box is still unchecked, but this page does not show it and so does not ask for it.
  expect(told('STEP_VERIFY', rawData)).toBe('');
});
