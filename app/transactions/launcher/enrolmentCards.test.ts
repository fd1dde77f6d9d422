/*
 * Checks buildEnrolmentCards by flattening its cards into strings and comparing them with a table
 * of expected ones. The clock is fixed, so that the dates in the helpers fall on a known side of
 * today. The helpers return complete records, and each case overrides just the fields it is about.
 * Texts and dates are compared as the participant reads them, so a new wording has to be changed
 * here too.
 */
import type { EnrolmentTask } from '../../enrolment/enrolmentTasks';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { buildEnrolmentCards } from './enrolmentCards';

// Months count from zero here, so 5 is June. Today is the last day of the June window, and the
// cases with a next offering rely on that day still counting as within it.
beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 5, 30, 12) }));
afterAll(() => jest.useRealTimers());

const link = (rel: string) => ({ rel, type: 'POST', uri: '/plans' });

/**
 * Subscription 12 is that of the July offering, and savingsPlanId 1 is shared with plan(). A task
 * next to a plan for subscription 11 therefore gives one card with two periods.
 */
const task = (more: Partial<EnrolmentTask> = {}): EnrolmentTask => ({
  type: 'ENROLLMENT',
  planType: 'PTPM',
  enrollmentStatus: 'ELIGIBLE',
  planEnrollmentLevel: 'OFFERING',
  planName: 'Partner plan',
  expiresOn: '2024-06-30',
  savingsPlanId: 1,
  offeringSubscriptionId: 12,
  links: [link('enroll')],
  ...more,
});

/** An offering that began in January, or one in July that can be joined in June. */
const offering = (isNext: boolean) => ({
  offering: isNext
    ? {
        offeringStart: '2024-07-01',
        offeringEnd: '2024-12-31',
        enrollmentWindowStart: '2024-06-01',
        enrollmentWindowEnd: '2024-06-30',
      }
    : {
        offeringStart: '2024-01-01',
        offeringEnd: '2024-06-30',
        enrollmentWindowStart: '2023-12-01',
        enrollmentWindowEnd: '2023-12-31',
      },
  offeringSubscription: { offeringSubscriptionId: isNext ? 12 : 11 },
});

/**
 * The overrides are spread last, so a case can swap the running offering for offering(true) or
 * take it away with undefined.
 */
const plan = (more: Partial<SavingsPlan> = {}): SavingsPlan => ({
  savingsPlanId: 1,
  savingsPlanType: 'US_423',
  planName: 'Share plan',
  enrollmentStatus: 'ENROLLED',
  planEnrollmentLevel: 'OFFERING',
  contributionAmount: { contributionType: 'PERCENT', contributionAmount: 8, keepAtMaximum: false },
  links: [link('edit')],
  ...offering(false),
  ...more,
});

/**
 * The 8% comes from plan(), and the date is the end of the running offering, not of its enrolment
 * window.
 */
const CURRENT = 'You are contributing 8% of your eligible pay, effective until June 30, 2024.';
const PAUSED = 'Your contributions are currently paused.';
/**
 * Stops before the word that differs: the PTPM text goes on with a contribution period, the US_423
 * text with an offering.
 */
const ELIGIBLE = 'You’re eligible to enrol in the next';

/**
 * Name of the case, tasks, plans and the expected cards, one string for each card.
 */
type Case = [string, readonly EnrolmentTask[], readonly SavingsPlan[], readonly string[]];

// Two cases with suspended contributions differ only in their offering: a window that closed on
// December 31, 2023 gives a paused row, one open until June 30, 2024 gives no card. Where the
// contribution is not told, the description is empty, which leaves two spaces before the button.
test.each<Case>([
  [
    'a plan that can be joined',
    [task()],
    [],
    [`Partner plan | ${ELIGIBLE} contribution period until June 30, 2024. [Enrol now]`],
  ],
  [
    'paused contributions that can be taken up',
    [task({ planType: 'US_423', enrollmentStatus: 'SUSPENDED', links: [link('edit')] })],
    [],
    [`Partner plan | ${PAUSED} [Make changes]`],
  ],
  [
    'this period and the next',
    [],
    [plan(), plan(offering(true))],
    [
      `Share plan | Next offering: You’re currently enrolled in the next offering of this plan, but there’s still time to change your mind. You have until June 30, 2024. [Make changes] | Current offering: ${CURRENT} [Make changes]`,
    ],
  ],
  [
    'this period, and an invitation to the next',
    [task({ planType: 'US_423' })],
    [plan()],
    [
      `Partner plan | Next offering: ${ELIGIBLE} offering until June 30, 2024. [Enrol now] | Current offering: ${CURRENT} [Make changes]`,
    ],
  ],
  [
    'contributions that were paused for this period',
    [],
    [plan({ enrollmentStatus: 'SUSPENDED' })],
    [`Share plan | ${PAUSED} [Make changes]`],
  ],
  [
    'contributions that can still be taken up for the next',
    [],
    [plan({ enrollmentStatus: 'SUSPENDED', ...offering(true) })],
    [],
  ],
  [
    'a plan that is joined as a whole',
    [],
    [plan({ planEnrollmentLevel: 'SAVINGS_PLAN', offering: undefined })],
    ['Share plan | You are contributing 8% of your eligible pay.  [Make changes]'],
  ],
  [
    'such a plan whose contribution is not told',
    [],
    [
      plan({
        planEnrollmentLevel: 'SAVINGS_PLAN',
        offering: undefined,
        contributionAmount: undefined,
      }),
    ],
    ['Share plan |  [Make changes]'],
  ],
  [
    'such a plan, while it can be joined',
    [task({ enrollmentStatus: 'ENROLLED' })],
    [plan({ planEnrollmentLevel: 'SAVINGS_PLAN', offering: undefined })],
    [
      'Share plan | You’re currently enrolled in this plan, but there’s still time to change your mind. You have until June 30, 2024. [Make changes]',
    ],
  ],
  [
    'a purchase plan of which nothing can be changed, and one that can be left',
    [],
    [
      plan({ savingsPlanType: 'PTPM', links: [] }),
      plan({ savingsPlanType: 'PTPM', savingsPlanId: 2, links: [link('suspend')] }),
    ],
    [
      'Share plan | You are contributing 8% of your eligible pay until June 30, 2024. [Stop contributing]',
    ],
  ],
  ['a task of no plan', [task({ savingsPlanId: undefined })], [], []],
])('%s', (_, tasks, plans, cards) => {
  // The period and its colon appear only if the row has one, so the strings also show that a card
  // with a single period drops its heading. What a button starts and whether a row is an
  // invitation are not part of the string.
  expect(
    buildEnrolmentCards(tasks, plans).map(({ planName, rows }) =>
      [
        planName,
        ...rows.map(
          ({ period, description, buttons }) =>
            `${period ? `${period}: ` : ''}${description} ${buttons.map(({ label }) => `[${label}]`).join(' ')}`,
        ),
      ].join(' | '),
    ),
  ).toEqual(cards);
});
