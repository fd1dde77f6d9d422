import { getContributionDescription } from './contributionTexts';
import type { SavingsPlan, SavingsPlanContribution } from '../savingsPlanRecords';

const money: SavingsPlanContribution = {
  contributionType: 'CURRENCY',
  contributionAmount: '100.00 USD',
  keepAtMaximum: false,
};
const percent: SavingsPlanContribution = {
  contributionType: 'PERCENT',
  contributionAmount: 5,
  keepAtMaximum: false,
};
const [START, END] = ['2021-07-01', '2021-12-31'];

type Case = [
  text: string,
  planType: string,
  isNext: boolean,
  start: string | undefined,
  contribution: SavingsPlanContribution | undefined,
  status?: SavingsPlan['enrollmentStatus'],
  end?: string,
];

test.each<Case>([
  [
    'You are contributing USD$100.00 per pay period until December 31, 2021.',
    'US_423',
    false,
    START,
    money,
  ],
  [
    'You are contributing USD$100.00 per pay period, effective from July 1, 2021 to December 31, 2021.',
    'NQ_OFRN',
    true,
    START,
    money,
  ],
  ['You are contributing USD$100.00 until December 31, 2021.', 'PTPM', false, START, money],
  ['', 'PTPM', false, START, { ...percent, contributionAmount: undefined }],
  [
    'You are contributing 5% of your eligible pay until December 31, 2021.',
    'US_423',
    false,
    START,
    percent,
  ],
  ['Your contributions are USD$100.00 per pay period.', 'US_423', false, undefined, money],
  ['Your contributions are 5% of your eligible pay.', 'US_423', false, '', percent],
  ['Your contributions are currently paused.', 'PTPM', false, START, money, 'SUSPENDED'],
  ['', 'US_423', false, START, undefined],
  ['You are contributing 5% of your eligible pay', 'US_423', false, START, percent, 'ENROLLED', ''],
])('%s', (text, planType, isNext, start, contribution, status = 'ENROLLED', end = END) => {
  expect(getContributionDescription(isNext, start, end, contribution, planType, status)).toBe(text);
});
