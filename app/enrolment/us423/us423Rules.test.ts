import { formatString } from '../../core/values/formatString';
import { possibleChanges } from './possibleChanges';
import { firstChoices } from './us423Flows';
import type { Us423EnrolmentOverview } from './us423Overview';
import { us423ReviewItems } from './us423ReviewItems';
import type { Us423Flow, Us423WorkflowState } from './us423Slice';
import { getUs423Steps } from './us423Steps';
import {
  describeEnrolment,
  endOfContributionQuestion,
  getPeriodicRestrictionMessage,
} from './us423Texts';

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 5, 10, 12) }));
afterAll(() => jest.useRealTimers());

const link = (rel: string) => ({ rel, type: 'POST', uri: '/plan' });

/** Under way since April, and closed to others. */
const dates = {
  offeringStart: '2024-04-01',
  offeringEnd: '2024-09-30',
  enrollmentWindowStart: '2024-03-01',
  enrollmentWindowEnd: '2024-03-31',
};

const limited = (remainingChanges: number) => ({
  periodicRestrictions: [
    { type: 'SUSPENSION_LIMIT', remainingChanges, restrictionEndDate: '2024-12-31' },
    { type: 'CONTRIBUTION_CHANGE_LIMIT', remainingChanges, restrictionEndDate: '2024-12-31' },
  ] as const,
});

/** Joined as a whole; what is changed can wait for the next offering. */
const plan: Us423EnrolmentOverview = {
  planName: 'Share Plan',
  planEnrollmentLevel: 'SAVINGS_PLAN',
  enrollmentStatus: 'ENROLLED',
  ...dates,
  contributionCurrency: 'USD',
  minimumEmployeeContribution: '10.00 USD',
  maximumEmployeeContribution: '500.00 USD',
  currentContribution: {
    contributionType: 'PERCENT',
    contributionAmount: 5,
    keepAtMaximum: false,
  },
  immediateChange: { startTime: 'IMMEDIATE' },
  nextOfferingChange: { changeEffectiveDate: '2024-10-01' },
  immediateSuspension: {},
  nextOfferingSuspension: { startTime: 'NEXT_OFFERING' },
  suspendCashActions: ['REFUND'],
  unenrollCashActions: ['PURCHASE', 'REFUND'],
  links: [link('edit'), link('suspend')],
  changeContribution: 'ALLOWED',
};
const offering: Us423EnrolmentOverview = {
  ...plan,
  planEnrollmentLevel: 'OFFERING',
  offering: dates,
  nextOfferingChange: undefined,
  offeringSubscription: { evergreen: true },
};
/** Today is the last day to join it. */
const openOffering: Us423EnrolmentOverview = {
  ...offering,
  offering: { ...dates, enrollmentWindowEnd: '2024-06-10' },
};

const choices = (
  currentFlow: Us423Flow,
  more: Partial<Us423WorkflowState> = {},
): Us423WorkflowState => ({
  currentFlow,
  isUnderWay: true,
  contributionType: 'CURRENCY',
  contributionAmount: { amount: '500', currency: 'USD' },
  keepAtMaximum: false,
  contributionStartType: 'IMMEDIATE',
  cashAction: undefined,
  ...more,
});

const LATER = { contributionStartType: 'NEXT_OFFERING' } as const;
const BOTH = {
  minimumEmployeeContributionPercentage: 0.01,
  maximumEmployeeContributionPercentage: 0.1,
};
/** As after the way back from a share of the pay. */
const STALE = { contributionAmount: 5 };

type StepsCase = [string, Us423WorkflowState, Us423EnrolmentOverview, readonly string[]];

test.each<StepsCase>([
  [
    'a change with few left',
    choices('CHANGING'),
    { ...plan, ...limited(3) },
    ['ChooseContributionStartType', 'ChangeContributionsPeriodicRestriction'],
  ],
  [
    'a change that waits',
    choices('CHANGING', LATER),
    { ...plan, ...limited(3) },
    ['ChooseContributionStartType'],
  ],
  [
    'a change with many left',
    choices('CHANGING'),
    { ...plan, ...limited(4) },
    ['ChooseContributionStartType'],
  ],
  [
    'a change while others join',
    choices('CHANGING', STALE),
    { ...openOffering, ...BOTH, ...limited(1) },
    ['ChooseContributionType'],
  ],
  [
    'taking up paused contributions at the maximum',
    choices('RESUMING'),
    { ...offering, ...limited(1) },
    ['EnrolmentEvergreen'],
  ],
  ['a pause that can only wait', choices('PAUSING', LATER), { ...plan, ...limited(1) }, []],
  [
    'a pause with few left',
    choices('PAUSING'),
    { ...plan, ...limited(1) },
    ['PauseContributionsPeriodicRestriction'],
  ],
  ['leaving', choices('LEAVING'), plan, ['LeaveLeftoverContributionSelect']],
  [
    'an enrolment at the maximum',
    choices('ENROLLING'),
    { ...offering, termsAndConditions: { fileFormat: 'PDF', link: { uri: '/terms' } } },
    ['EnrolmentEvergreen', 'EnrolmentTermsConditionsTemplate'],
  ],
])('what %s asks besides', (_, chosen, overview, steps) => {
  const always = /ChangeContributionSelect|ChooseContributions|Review|Success|Confirmation/;
  expect(
    getUs423Steps(chosen, overview)
      .filter(step => !always.test(step))
      .map(step => step.replace(/^us423|Screen$/g, '')),
  ).toEqual(steps);
});

test.each([
  ['CHANGING', 'IMMEDIATE', undefined],
  ['PAUSING', 'NEXT_OFFERING', 'REFUND'],
  ['LEAVING', undefined, undefined],
] as const)('%s begins with %p and %p', (flow, contributionStartType, cashAction) => {
  expect(firstChoices(flow, plan)).toEqual({ contributionStartType, cashAction });
});

const WITHOUT_DATES: Us423EnrolmentOverview = {
  planName: 'Share Plan',
  planEnrollmentLevel: 'OFFERING',
  contributionCurrency: 'USD',
};
const PROMPT = 'You authorize the following contributions:';
const SAME_AGAIN =
  "! If you are eligible for future offerings in this plan, you'll be automatically enrolled with the same contributions";
const REFUNDED =
  'Any previous contributions or cash left over will be refunded to you in an upcoming pay period';

type ReviewCase = [string, Us423WorkflowState, Us423EnrolmentOverview, readonly string[]];

test.each<ReviewCase>([
  [
    'a change now',
    choices('CHANGING'),
    plan,
    [`${PROMPT} Current offering: *USD$500.00* per pay period (was 5%)`, SAME_AGAIN],
  ],
  [
    'a change that waits',
    choices('CHANGING', LATER),
    plan,
    [
      `${PROMPT} Current offering: *5%* of your eligible pay (unchanged) Next offering: *USD$500.00* per pay period`,
      SAME_AGAIN,
    ],
  ],
  [
    'a change that waits, of a contribution that is not told',
    choices('CHANGING', LATER),
    { ...plan, currentContribution: undefined },
    [`${PROMPT} Next offering: *USD$500.00* per pay period`, SAME_AGAIN],
  ],
  [
    'paused contributions that wait',
    choices('RESUMING', LATER),
    plan,
    [
      `${PROMPT} Current offering: Contributions paused (unchanged) Next offering: *USD$500.00* per pay period`,
      SAME_AGAIN,
    ],
  ],
  [
    'an offering at the maximum',
    choices('ENROLLING', { keepAtMaximum: true }),
    offering,
    [
      'You will be enrolled in *Share Plan*',
      `${PROMPT} Until September 30, 2024: *USD$500.00* per pay period`,
      '! Your contributions will automatically be maximized for all future offerings unless you opt out',
    ],
  ],
  [
    'a share of the pay, after a look at the maximum',
    choices('CHANGING', {
      contributionType: 'PERCENT',
      contributionAmount: 7.5,
      keepAtMaximum: true,
    }),
    offering,
    [`${PROMPT} Until September 30, 2024: *7.5%* of your eligible pay (was 5%)`, SAME_AGAIN],
  ],
  [
    'a pause while others join',
    choices('PAUSING', { cashAction: 'REFUND' }),
    openOffering,
    [
      'You are pausing contributions for the period of *April 1, 2024* to *September 30, 2024*. No contributions will be deducted during this period.',
      REFUNDED,
      '! If you change your mind, you can resume contributions until *June 10, 2024*. You are only pausing contributions for this offering period. This will not affect your enrolment in any other offering periods.',
    ],
  ],
  [
    'a pause that names no start, while others join',
    choices('PAUSING', { contributionStartType: undefined }),
    { ...plan, enrollmentWindowEnd: '2024-06-10' },
    [
      'You are pausing contributions as of the next offering',
      "! To resume contributions, you'll need to wait for the next offering",
    ],
  ],
  [
    'leaving an offering that has begun',
    choices('LEAVING'),
    offering,
    [
      'You are leaving the offering for the period ending *September 30, 2024*. Your contributions will stop in an upcoming pay period.',
      "! To re-enrol, you'll need to wait for the next offering",
    ],
  ],
  [
    'pausing an offering without dates',
    choices('PAUSING'),
    WITHOUT_DATES,
    [
      'You are pausing contributions. Your contributions will stop in an upcoming pay period.',
      "! To resume contributions, you'll need to wait for the next offering",
    ],
  ],
  [
    'leaving an offering without dates',
    choices('LEAVING'),
    WITHOUT_DATES,
    [
      'You are leaving the offering. Your contributions will stop in an upcoming pay period.',
      "! To re-enrol, you'll need to wait for the next offering",
    ],
  ],
])('the review of %s', (_, chosen, overview, items) => {
  expect(
    us423ReviewItems(chosen, overview).map(
      ({ isWarning, lines }) =>
        (isWarning ? '! ' : '') +
        lines
          .map(([text, ...values]) => formatString(text, ...values.map(value => `*${value}*`)))
          .join(' '),
    ),
  ).toEqual(items);
});

type QuestionCase = [Us423WorkflowState, Us423EnrolmentOverview, string];

test.each<QuestionCase>([
  [choices('CHANGING'), offering, ', deducted each pay period until September 30, 2024?'],
  [
    choices('CHANGING'),
    { ...offering, offeringStart: undefined, offeringEnd: undefined },
    ', deducted each pay period until September 30, 2024?',
  ],
  [choices('ENROLLING'), offering, ', deducted each pay period during the next offering?'],
  [choices('CHANGING', LATER), plan, ', effective after this offering completes?'],
  [
    choices('CHANGING', LATER),
    { ...plan, immediateChange: {} },
    ', deducted each pay period effective October 1, 2024?',
  ],
  // Without the dates that these would name.
  [
    choices('CHANGING', LATER),
    { ...plan, immediateChange: {}, nextOfferingChange: { changeEffectiveDate: '' } },
    ', deducted each pay period during the next offering?',
  ],
  [
    choices('CHANGING'),
    { ...offering, offeringEnd: undefined, offering: undefined },
    ', deducted each pay period during this offering?',
  ],
])('the question how much ends by the offering, %#', (chosen, overview, end) => {
  expect(endOfContributionQuestion(chosen, overview)).toBe(end);
});

test.each([
  [2, 'You can pause your contributions 2 more times until December 31, 2024 without penalty.'],
  [1, 'You can pause your contributions 1 more time until December 31, 2024 without penalty.'],
  [
    0,
    "If you pause your contributions now, you'll have to wait before re-enrolling in this plan. If you want to avoid this, wait until after December 31, 2024.",
  ],
])('with %p pauses left', (remaining, message) => {
  const [pauses] = limited(remaining).periodicRestrictions;
  expect(getPeriodicRestrictionMessage(pauses)).toBe(message);
});

const MORE = 'To make changes, pick an option below.';
const NOTHING = "You can't make changes to your plan at this time.";
const blocked = { links: [], changeContribution: 'TEMPORARY_BLOCK' } as const;

type SelectCase = [Us423EnrolmentOverview, string, readonly string[]];

test.each<SelectCase>([
  [
    { ...plan, futureSuspensionStartDate: '2024-10-01', futureUnenrollStartDate: '2024-10-01' },
    `Your contributions are 5% of your eligible pay. You have requested to pause your contributions on October 1, 2024. ${MORE}`,
    // Nothing says that it is allowed.
    ['Change contributions', 'Pause contributions (locked)'],
  ],
  [
    offering,
    `You are contributing 5% of your eligible pay until September 30, 2024. ${MORE}`,
    ['Change contributions', 'Pause contributions (locked)'],
  ],
  [
    { ...offering, offering: undefined },
    `Your contributions are 5% of your eligible pay. ${MORE}`,
    ['Change contributions', 'Pause contributions (locked)'],
  ],
  [
    { ...plan, currentContribution: undefined },
    MORE,
    ['Change contributions', 'Pause contributions (locked)'],
  ],
  // Not known whether it takes money or a share of the pay.
  [
    {
      ...offering,
      minimumEmployeeContribution: undefined,
      maximumEmployeeContribution: undefined,
    },
    `You are contributing 5% of your eligible pay until September 30, 2024. ${MORE}`,
    ['Pause contributions (locked)'],
  ],
  [{ ...plan, ...blocked }, NOTHING, ['Change contributions (locked)']],
  [
    { ...plan, ...blocked, enrollmentStatus: 'SUSPENDED' },
    'Your contributions are currently paused.',
    ['Resume contributions (locked)'],
  ],
  [{ ...plan, links: [], changeContribution: undefined }, NOTHING, []],
])('what can be changed, %#', (overview, description, changes) => {
  expect(describeEnrolment(overview)).toBe(description);
  expect(
    possibleChanges(overview).map(({ label, isAllowed }) => label + (isAllowed ? '' : ' (locked)')),
  ).toEqual(changes);
});
