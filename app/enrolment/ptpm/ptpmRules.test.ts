/*
 * Checks the rules of the workflow without rendering: which type of contribution a plan takes,
 * which steps are passed and how they are counted, and what the review says. The cases vary one
 * open, evergreen plan in dollars under a fixed clock, so expected texts depend on the dates and
 * limits in that plan. The review items are flattened to plain strings for comparison.
 */
import { setStringsDialect } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { typeOfContribution, type PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import { ptpmReviewItems } from './ptpmReviewItems';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflowState,
} from './ptpmSlice';
import { countPtpmSteps, getPtpmEnrolmentSteps } from './ptpmSteps';

// Months count from zero, so this is noon on June 10, 2024 in local time, inside the window from
// June 1 to June 20. The cases with open and closed windows rest on it.
beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 5, 10, 12) }));
afterAll(() => jest.useRealTimers());

/**
 * The 26 pay periods and the maximum of 500 are what the expected amounts per pay and the step
 * about the maximum are worked out from.
 */
const overview: PtpmEnrolmentOverview = {
  planName: 'Share Plan',
  planEnrollmentLevel: 'OFFERING',
  offering: {
    offeringStart: '2024-07-01',
    offeringEnd: '2025-06-30',
    enrollmentWindowStart: '2024-06-01',
    enrollmentWindowEnd: '2024-06-20',
  },
  offeringSubscription: { evergreen: true, payPeriodsInOffering: 26 },
  contributionConstraints: {
    contributionType: 'CURRENCY',
    contributionCurrency: 'USD',
    minimumEmployeeContribution: '10.00 USD',
    maximumEmployeeContribution: '500.00 USD',
  },
  currentContribution: {
    contributionType: 'CURRENCY',
    contributionAmount: '100.00 USD',
    keepAtMaximum: false,
  },
};

/**
 * The extra fields are spread last and replace the defaults, so a case may swap the money amount
 * for a plain 5; the first argument then has no effect.
 */
const workflow = (amount: string, more: Partial<PtpmWorkflowState> = {}): PtpmWorkflowState => ({
  workflowType: PTPM_ENROL_WORKFLOW,
  contributionType: 'CURRENCY',
  contributionAmount: { amount, currency: 'USD' },
  keepAtMaximum: false,
  ...more,
});

/**
 * A maximum without a minimum, which alone does not decide the type: together with SHARE it caps a
 * percentage, by itself it makes the plan one in money.
 */
const CEILING = { contributionCurrency: 'USD', maximumEmployeeContribution: '1800.00 USD' };
const SHARE = {
  minimumEmployeeContributionPercentage: 0.01,
  maximumEmployeeContributionPercentage: 0.1,
};

// The rows follow the order of precedence: the plan's own word first, then both limits in money,
// then the presence of limits in percent. The fourth row adds just a minimum to the third and
// turns PERCENT into CURRENCY.
test.each([
  ['PERCENT', 'says so', { ...CEILING, ...SHARE, contributionType: 'PERCENT' }],
  ['PERCENT', 'says so and has a ceiling alone', { ...CEILING, contributionType: 'PERCENT' }],
  ['PERCENT', 'has a ceiling in money besides', { ...CEILING, ...SHARE }],
  [
    'CURRENCY',
    'has both limits in money',
    { ...CEILING, ...SHARE, minimumEmployeeContribution: '10.00 USD' },
  ],
  ['CURRENCY', 'has a limit in money alone', CEILING],
] as const)('%s is what a plan takes that %s', (type, _, contributionConstraints) => {
  // The constraints are replaced as a whole, not merged, so the type CURRENCY of the base plan
  // does not leak into the rows without one.
  expect(typeOfContribution({ ...overview, contributionConstraints })).toBe(type);
});

/**
 * Gives each step as its short name with its place, such as "Review 5/5". The same arguments go to
 * both functions, so steps and count belong to the same plan.
 */
const shortSteps = (...contents: Parameters<typeof getPtpmEnrolmentSteps>) =>
  getPtpmEnrolmentSteps(...contents).map(step => {
    const { number, total } = countPtpmSteps(step, ...contents);
    // The pattern takes off the prefix, spelt with one l or two, and the suffix Screen; the g flag
    // is needed to remove both.
    return `${step.replace(/^ptpmEnrol+ment|Screen$/g, '')} ${number}/${total}`;
  });

test('asks about the maximum only who is at it, and does not count that', () => {
  // Adds the three optional texts, each of which brings a step of its own.
  const full: PtpmEnrolmentOverview = {
    ...overview,
    purchasePlanEnrolmentTemplate: { templateName: 'Read' },
    enrollmentMessages: ['<p>Hear</p>'],
    termsAndConditions: { fileFormat: 'PDF', link: { uri: '/terms' } },
  };
  // Seven steps but a total of five: the question about the maximum shares number 3 with the
  // amount, and the success page shares number 5 with the review.
  expect(shortSteps(workflow('500.00'), full)).toEqual([
    'LoginRequirementTemplate 1/5',
    'Messages 2/5',
    'ChooseContributions 3/5',
    'EvergreenChoice 3/5',
    'TermsConditions 4/5',
    'Review 5/5',
    'Success 5/5',
  ]);
  // 499 is below the maximum of 500, so the question is left out, and the base plan has no texts
  // to show.
  expect(shortSteps(workflow('499'), overview)).toEqual([
    'ChooseContributions 1/2',
    'Review 2/2',
    'Success 2/2',
  ]);
});

const PROMPT = 'You authorize the following contributions:';
/**
 * The leading "! " is not part of the app's text; the test puts it before items that are warnings.
 */
const SAME_AGAIN =
  "! If you are eligible for future contribution periods in this plan, you'll be automatically enrolled with the same contributions";
/**
 * Asterisks mark what was passed as a value, so these strings also check which words are
 * emphasized.
 */
const STOPPING =
  'You are *stopping contributions* for the contribution period effective from July 1, 2024 to June 30, 2025';
/**
 * The window ended the day before the fixed date, so it is just closed.
 */
const CLOSED = {
  ...overview,
  offering: { ...overview.offering!, enrollmentWindowEnd: '2024-06-09' },
};

type Case = [string, PtpmWorkflowState, PtpmEnrolmentOverview, readonly string[]];

// The first case rounds 500 over 26 down to 19.00, the second allows fractions and gives 4.62. The
// second also carries keepAtMaximum with 120, below the maximum, and still expects the text for
// the same contributions. The third chooses the 100 already in force, so no former amount appears.
test.each<Case>([
  [
    'an enrolment at the maximum',
    workflow('500', { keepAtMaximum: true }),
    overview,
    [
      'You will be enrolled in *Share Plan*',
      `${PROMPT} Total annual contribution: *USD$500.00*, or USD$19.00 per pay period, effective from July 1, 2024 to June 30, 2025`,
      '! Your contributions will be automatically maximized for all future contribution periods',
    ],
  ],
  [
    'a change',
    workflow('120', { workflowType: PTPM_CHANGE_WORKFLOW, keepAtMaximum: true }),
    {
      ...overview,
      exchangeName: 'NYSE',
      contributionConstraints: {
        ...overview.contributionConstraints,
        fractionalContributionAllowed: true,
      },
    },
    [
      `${PROMPT} Total annual contribution: *USD$120.00* (was USD$100.00), or USD$4.62 per pay period, effective from July 1, 2024 to June 30, 2025`,
      'Your contributions will purchase shares on the NYSE',
      SAME_AGAIN,
    ],
  ],
  [
    'a change of what follows the maximum alone',
    workflow('100', { workflowType: PTPM_CHANGE_WORKFLOW }),
    { ...overview, offering: undefined, offeringSubscription: { evergreen: true } },
    [`${PROMPT} Total annual contribution: *USD$100.00*`, SAME_AGAIN],
  ],
  [
    'a share of the pay in a period without dates',
    workflow('0', { contributionType: 'PERCENT', contributionAmount: 5 }),
    { ...overview, offering: undefined },
    [
      'You will be enrolled in *Share Plan*',
      `${PROMPT} Total annual contribution: *5%*`,
      SAME_AGAIN,
    ],
  ],
  [
    'a stop on the last day to enrol',
    workflow('0', { workflowType: PTPM_STOP_WORKFLOW }),
    { ...overview, offering: { ...overview.offering!, enrollmentWindowEnd: '2024-06-10' } },
    [
      STOPPING,
      '! If you change your mind, you can re-enrol until June 10, 2024, when enrolment closes for the contribution period',
    ],
  ],
  [
    'a stop after that day, with the next period joined',
    workflow('0', { workflowType: PTPM_STOP_WORKFLOW }),
    { ...CLOSED, nextOffering: { status: 'ENROLLED' } },
    [
      STOPPING,
      '! You may not be able to re-enrol in this contribution period',
      '! *You are enrolled in the next contribution period.* If you want to leave the plan, you’ll also need to stop contributions for the next contribution period.',
    ],
  ],
  [
    'a stop with no way back',
    workflow('0', { workflowType: PTPM_STOP_WORKFLOW }),
    CLOSED,
    [
      STOPPING,
      '! You may not be able to re-enrol in this contribution period',
      '! There may be a waiting period before you can re-enrol in the plan',
    ],
  ],
])('the review of %s', (_, chosen, plan, items) => {
  // Fills each line's template with its starred values and joins the lines of an item with a
  // blank, which makes one string per item.
  expect(
    ptpmReviewItems(chosen, plan).map(
      ({ isWarning, lines }) =>
        (isWarning ? '! ' : '') +
        lines
          .map(([text, ...values]) => formatString(text, ...values.map(value => `*${value}*`)))
          .join(' '),
    ),
  ).toEqual(items);
});

// The dialect is shared by all tests in this module, so it is set back before the expectation; a
// failing match would otherwise leave Chinese texts behind.
test('Chinese sentences follow each other without a blank', () => {
  setStringsDialect('zh_CN');
  const next = { ...overview, nextOffering: { status: 'ENROLLED' } };
  const items = ptpmReviewItems(workflow('0', { workflowType: PTPM_STOP_WORKFLOW }), next);
  setStringsDialect('en_US');
  // Looks at the raw template, where the next sentence has to follow the placeholder directly.
  expect(items.at(-1)?.lines[0]?.[0]).toMatch(/^\{0\}如果/);
});
