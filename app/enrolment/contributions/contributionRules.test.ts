import { setFormatDialect } from '../../core/values/formatDialect';
import { typedForm } from '../../core/values/formatNumbers';
import type { SavingsPlanContribution } from '../savingsPlanRecords';
import {
  canKeepAmount,
  contributionToSend,
  currentAmount,
  errorOfContribution,
  isCashBasedPlan,
  isContributionAmountDifferent,
  isMaximumInQuestion,
  isPercentBasedPlan,
  type ContributionConstraints,
  type ContributionType,
} from './contributionRules';

afterEach(() => setFormatDialect('en'));

const money: ContributionConstraints = {
  contributionCurrency: 'USD',
  minimumEmployeeContribution: '10.00 USD',
  maximumEmployeeContribution: '500.00 USD',
  fractionalContributionAllowed: true,
};
const whole = { fractionalContributionAllowed: false };
const mostMoney = { ...money, minimumEmployeeContribution: undefined };
const percent: ContributionConstraints = {
  contributionCurrency: 'USD',
  minimumEmployeeContributionPercentage: 0.01,
  maximumEmployeeContributionPercentage: 0.075,
  fractionalContributionAllowed: true,
};

const inForce = (
  contributionAmount: SavingsPlanContribution['contributionAmount'],
): SavingsPlanContribution => ({
  contributionType: typeof contributionAmount === 'number' ? 'PERCENT' : 'CURRENCY',
  contributionAmount,
  keepAtMaximum: false,
});

const following = (amount: string) => ({ ...inForce(amount), keepAtMaximum: true });

const OUTSIDE = 'Enter a value between USD$10.00 and USD$500.00';
const TOO_MANY_DECIMALS = 'Use 2 decimal places or fewer';
const NO_MORE = { contributionLevelRestrictions: 'CANNOT_INCREASE' };

type Case = [
  text: string,
  limits: ContributionConstraints,
  error: string | undefined,
  current?: SavingsPlanContribution,
];

test.each<Case>([
  [' ', money, OUTSIDE],
  ['9.99', money, OUTSIDE],
  ['10', money, undefined],
  ['10.100', money, undefined],
  ['10.001', money, TOO_MANY_DECIMALS],
  ['12,5', money, 'Enter a positive number'],
  ['many', { ...money, ...whole }, 'Enter a positive number'],
  ['10.5', { ...money, ...whole }, 'Enter a whole number'],
  ['10.0', { ...money, ...whole }, undefined],
  [
    '100.5',
    {
      ...money,
      contributionCurrency: 'JPY',
      minimumEmployeeContribution: '10 JPY',
      maximumEmployeeContribution: '5000 JPY',
    },
    'Enter a whole number',
  ],
  [
    '200',
    { ...money, ...NO_MORE },
    'You are not allowed to increase your contributions. Please enter a contribution less than $150.00',
    inForce('150.00 USD'),
  ],
  ['150', { ...money, ...NO_MORE }, undefined, inForce('150.00 USD')],
  ['200', { ...money, ...NO_MORE }, undefined, inForce(5)],
  ['7.5', percent, undefined],
  ['8', percent, 'Enter a value between 1% and 7.5%'],
  ['5.12345', percent, 'Use 4 decimal places or fewer'],
  ['500.01', mostMoney, 'At most USD$500.00'],
  ['0', mostMoney, 'Enter a positive number'],
  ['9', { ...money, maximumEmployeeContribution: undefined }, 'At least USD$10.00'],
  ['8', { ...percent, minimumEmployeeContributionPercentage: undefined }, 'At most 7.5%'],
  [
    '100.5',
    { ...percent, maximumEmployeeContributionPercentage: undefined },
    'Enter a value between 1% and 100%',
  ],
  [
    '2',
    { ...percent, contributionLevelRestrictions: 'CANNOT_DECREASE' },
    'You are not allowed to decrease your contributions. Please enter a contribution greater than 5%',
    inForce(5),
  ],
])('%p within its limits', (text, limits, error, ...[current]) => {
  const type: ContributionType = isCashBasedPlan(limits) ? 'CURRENCY' : 'PERCENT';
  expect(isPercentBasedPlan(limits)).toBe(type === 'PERCENT');
  expect(errorOfContribution(text, type, limits, current)).toBe(error);
});

test.each([
  ['en', '100.00 USD', '100', false],
  ['en', '100.00 USD', '100.5', true],
  ['en', '100.00 USD', '', true],
  ['de', '125.00 EUR', '125,0', false],
  // These are refused, and the participant is told why.
  ['en', '100.00 USD', 'many', true],
  ['de', '125.00 EUR', '12.5', true],
  ['cs', '125.00 EUR', '2.5', true],
] as const)('in %s, with %p in force, %p is another: %p', (dialect, amount, text, isDifferent) => {
  setFormatDialect(dialect);
  const current = currentAmount(inForce(amount), 'CURRENCY');
  expect(isContributionAmountDifferent(text, current)).toBe(isDifferent);
  expect(isContributionAmountDifferent(typedForm(current), current)).toBe(false);
});

test('an amount of money is another contribution than a share of the pay', () => {
  expect(isContributionAmountDifferent('5', currentAmount(inForce(5), 'CURRENCY'))).toBe(true);
});

test.each([
  ['money at the maximum', 'OFFERING', { amount: '500', currency: 'USD' }, true],
  ['less money', 'OFFERING', { amount: '499.99', currency: 'USD' }, undefined],
  ['a share of the pay', 'OFFERING', 500, undefined],
  ['money at the maximum', 'SAVINGS_PLAN', { amount: '500', currency: 'USD' }, undefined],
] as const)(
  '%s follows the maximum in a plan joined by %s',
  (_, planEnrollmentLevel, contributionAmount, follows) => {
    const contributionType = typeof contributionAmount === 'number' ? 'PERCENT' : 'CURRENCY';
    expect(
      contributionToSend(
        { planEnrollmentLevel, offeringSubscription: { evergreen: true } },
        money,
        {
          contributionType,
          contributionAmount,
          keepAtMaximum: true,
        },
      ),
    ).toEqual({ contributionType, contributionAmount, keepAtMaximum: follows });
  },
);

test.each([
  ['goes on following it, and contributes it', '400', true, ['500.00', true]],
  ['stays at their amount', '400', false, ['400', false]],
  ['chooses another amount', '300', undefined, ['300', undefined]],
] as const)(
  'who has followed the maximum until it rose %s',
  (_, amount, keepAtMaximum, [sentAmount, sentAnswer]) => {
    const periods = {
      planEnrollmentLevel: 'OFFERING',
      offeringSubscription: { evergreen: true },
      currentContribution: following('400.00 USD'),
    } as const;
    const contributionAmount = { amount, currency: 'USD' };
    const choice = { contributionType: 'CURRENCY', contributionAmount, keepAtMaximum } as const;
    expect(isMaximumInQuestion(periods, money, choice)).toBe(keepAtMaximum !== undefined);
    expect(contributionToSend(periods, money, choice)).toEqual({
      contributionType: 'CURRENCY',
      contributionAmount: { amount: sentAmount, currency: 'USD' },
      keepAtMaximum: sentAnswer,
    });
  },
);

test.each([
  ['money at the maximum', 'OFFERING', inForce('500.00 USD'), true],
  ['money that followed the maximum until it rose', 'OFFERING', following('400.00 USD'), true],
  // They can stop following it.
  ['money that may only fall', 'OFFERING', following('400.00 USD'), true, NO_MORE],
  ['less money', 'OFFERING', inForce('400.00 USD'), false],
  ['a share of the pay', 'OFFERING', inForce(7.5), false],
  ['money at the maximum', 'SAVINGS_PLAN', inForce('500.00 USD'), false],
  ['nothing that has to change', 'SAVINGS_PLAN', undefined, true],
] as const)('%s in a plan joined by %s, %j: can stay as much: %p', (...row) => {
  const [, level, current, canStay, restriction] = row;
  const periods = {
    planEnrollmentLevel: level,
    offeringSubscription: { evergreen: true },
    currentContribution: current,
  };
  expect(canKeepAmount(periods, { ...money, ...restriction }, current)).toBe(canStay);
});
