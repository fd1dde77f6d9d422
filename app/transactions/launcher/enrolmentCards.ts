/*
 * Merges enrolment tasks and savings plan records into one card per savings plan, joined by
 * savingsPlanId. A task that is not yet enrolled becomes the invitation row, and each enrolled or
 * suspended plan record becomes a row by the level at which the plan is joined. A row builder
 * returns undefined when there is nothing to offer, and a plan left without rows gets no card.
 * Builders set a period heading freely; buildEnrolmentCards removes it again where the card covers
 * a single period. Results depend on today's date, as enrolment windows are compared with it.
 */
import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence } from '../../core/values/formatString';
import { mapIntact } from '../../core/values/mapIntact';
import { isOver, isWithin } from '../../core/values/periods';
import { isObjectPresent } from '../../core/values/valueTests';
import {
  contributionSentence,
  getContributionDescription,
} from '../../enrolment/contributions/contributionTexts';
import { hasLink, isPtpmEnrollmentTask, type EnrolmentTask } from '../../enrolment/enrolmentTasks';
import {
  launchUs423MakeChangesModal,
  planChanges,
  startPtpmEnrolment,
  startUs423EnrolmentFlow,
} from '../../enrolment/planActions';
import { compareSavingsPlansByOfferingStartDatesDescending } from '../../enrolment/savingsPlanOrder';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { offeringHeading } from '../../portfolio/savings-plans/offeringPeriod';
import type { TxCardButton } from './AvailableTxCard';

/** One period of a plan, or the invitation to it. */
export interface EnrolmentRow {
  /** Told only where a card has several rows. */
  readonly period?: string;
  /**
   * Can be empty, as for a plan joined as a whole whose contribution is not told.
   */
  readonly description: string;
  /**
   * Empty only for a plan that is joined as a whole and has no changes to offer; the other rows
   * are left out in that case.
   */
  readonly buttons: readonly TxCardButton[];
  /** The first step into a plan stands out. */
  readonly isInvitation?: boolean;
}

/**
 * There is one card per savingsPlanId, and rows holds at least one entry.
 */
export interface EnrolmentCard {
  readonly savingsPlanId: number;
  readonly planName: string;
  readonly rows: readonly EnrolmentRow[];
}

/**
 * A PTPM task is handed over whole, whereas the other flow needs only the two ids.
 */
const enrolButton = (task: EnrolmentTask): TxCardButton => ({
  testID: `enrol_${task.savingsPlanId}`,
  label: strings.tx_task_item_enrolment_eligible_button,
  start: isPtpmEnrollmentTask(task)
    ? startPtpmEnrolment(task)
    : startUs423EnrolmentFlow(task.savingsPlanId, task.offeringSubscriptionId),
});

const taskRow = (task: EnrolmentTask): EnrolmentRow | undefined => {
  const { savingsPlanId, offeringSubscriptionId, links = [] } = task;
  const isPtpm = isPtpmEnrollmentTask(task);
  // A PTPM task must carry the enroll link itself. For other plans one link of whatever kind is
  // enough, since a suspended one may come with edit instead.
  if (isPtpm ? !hasLink(links, 'enroll') : links.length === 0) {
    return undefined;
  }
  const period = offeringHeading(task.planType, true);
  // Someone who paused already belongs to the plan, so the row leads to the changes and is not
  // marked as an invitation.
  if (!isPtpm && task.enrollmentStatus === 'SUSPENDED') {
    return {
      period,
      description: strings.tx_task_item_us423_offering_level_paused_contributions,
      buttons: [
        {
          testID: 'make_changes_button',
          label: strings.tx_task_item_us423_changes_button_title,
          start: launchUs423MakeChangesModal(savingsPlanId, offeringSubscriptionId),
        },
      ],
    };
  }
  const usInvitation =
    task.planEnrollmentLevel === 'OFFERING'
      ? strings.tx_task_item_us423enrolment_eligible_description
      : strings.tx_task_item_us423enrolment_eligible_savings_level_tx_description;
  return {
    period,
    description: formatSentence(
      isPtpm ? strings.tx_task_item_enrolment_eligible_description : usInvitation,
      formatLongJsonLocalDate(task.expiresOn),
    ),
    buttons: [enrolButton(task)],
    isInvitation: true,
  };
};

/** Paused contributions count once it is too late to take them up for the offering. */
const isContributingToOffering = ({ enrollmentStatus, offering }: SavingsPlan): boolean =>
  enrollmentStatus === 'ENROLLED' ||
  (enrollmentStatus === 'SUSPENDED' && isOver(offering?.enrollmentWindowEnd));

/**
 * Without undefined, so that describeUsContribution can be called only after offeringRow has
 * checked that the offering is there.
 */
type Offering = NonNullable<SavingsPlan['offering']>;

const describeContribution = ({ contributionAmount }: SavingsPlan): string =>
  contributionSentence(
    contributionAmount,
    strings.tx_task_item_us423_savings_level_enrolled_current_contrib_money_description,
    strings.tx_task_item_us423_savings_level_enrolled_current_contrib_percent_description,
  );

/**
 * The order of the checks matters: an offering still to come tells until when to change one's
 * mind, whatever the status, and only a running one tells of a pause or an amount.
 */
const describeUsContribution = (plan: SavingsPlan, offering: Offering, isNext: boolean): string => {
  if (isNext) {
    return formatSentence(
      strings.tx_task_item_us423_offering_level_enrolled_contributing_description,
      formatLongJsonLocalDate(offering.enrollmentWindowEnd),
    );
  }
  if (plan.enrollmentStatus === 'SUSPENDED') {
    return strings.tx_task_item_us423_offering_level_paused_contributions;
  }
  // If the sentence with the end date comes out empty, the one without a date is tried, and that
  // may be empty as well.
  return (
    contributionSentence(
      plan.contributionAmount,
      strings.tx_task_item_us423_offering_level_enrolled_current_contrib_money_description,
      strings.tx_task_item_us423_offering_level_enrolled_current_contrib_percent_description,
      formatLongJsonLocalDate(offering.offeringEnd),
    ) || describeContribution(plan)
  );
};

const offeringRow = (plan: SavingsPlan): EnrolmentRow | undefined => {
  const { offering, offeringSubscription, savingsPlanType } = plan;
  const buttons = planChanges(plan);
  // All four conditions must hold. A PTPM plan without links, for instance, has no changes to
  // offer and so gets no row.
  if (
    !isObjectPresent(offering) ||
    !isObjectPresent(offeringSubscription) ||
    !isContributingToOffering(plan) ||
    buttons.length === 0
  ) {
    return undefined;
  }
  // While an offering can be joined it is still to come.
  const isNext = isWithin(offering.enrollmentWindowStart, offering.enrollmentWindowEnd);
  return {
    period: offeringHeading(savingsPlanType, isNext),
    description:
      savingsPlanType === 'PTPM'
        ? getContributionDescription(
            isNext,
            offering.offeringStart,
            offering.offeringEnd,
            plan.contributionAmount,
            savingsPlanType,
            plan.enrollmentStatus,
          )
        : describeUsContribution(plan, offering, isNext),
    buttons,
  };
};

/** Of a plan that is joined as a whole. */
const savingsLevelRow = (plan: SavingsPlan, enrolmentEnd: string | undefined): EnrolmentRow => {
  // No window is looked at here: suspended always reads as paused, unlike in an offering.
  const current =
    plan.enrollmentStatus === 'SUSPENDED'
      ? strings.tx_task_item_us423_offering_level_paused_contributions
      : describeContribution(plan);
  // An end date takes precedence over the current contribution, because the choice is still open
  // until then.
  return {
    description: enrolmentEnd
      ? formatSentence(
          strings.tx_task_item_us423_savings_level_enrolled_contributing_description,
          formatLongJsonLocalDate(enrolmentEnd),
        )
      : current,
    buttons: planChanges(plan),
  };
};

const planRow = (plan: SavingsPlan, tasks: readonly EnrolmentTask[]): EnrolmentRow | undefined => {
  switch (plan.planEnrollmentLevel) {
    case 'OFFERING':
      return offeringRow(plan);
    // Searches all tasks, also those already ENROLLED that give no invitation, because their
    // expiry date tells how long the choice can be changed. Without a task the date is undefined
    // and the current contribution is shown.
    case 'SAVINGS_PLAN': {
      const task = tasks.find(({ savingsPlanId }) => savingsPlanId === plan.savingsPlanId);
      return savingsLevelRow(plan, task?.expiresOn);
    }
    // Such a plan can still get a card, but only through the row of its task.
    case 'PURCHASE_PLAN':
      return undefined;
  }
};

/**
 * A card for each savings plan that the participant can join or contributes to: first the invitation,
 * then the periods, the newest first.
 */
export const buildEnrolmentCards = (
  tasks: readonly EnrolmentTask[],
  savingsPlans: readonly SavingsPlan[],
): readonly EnrolmentCard[] => {
  // Keyed by plan, so of several open tasks for one plan the last one counts. Enrolled tasks are
  // left out here, yet planRow still reads them from the full list.
  const invitations = new Map(
    tasks.flatMap(task =>
      task.enrollmentStatus !== 'ENROLLED' && task.savingsPlanId !== undefined
        ? [[task.savingsPlanId, task] as const]
        : [],
    ),
  );
  // filter returns a new array, so sorting in place leaves the caller's list as it was.
  const enrolled = savingsPlans
    .filter(({ enrollmentStatus }) => ['ENROLLED', 'SUSPENDED'].includes(enrollmentStatus))
    .sort(compareSavingsPlansByOfferingStartDatesDescending);
  // A set keeps the order of insertion and holds each id once: plans with an invitation come
  // first, in the order of the tasks, then the others, newest offering first.
  const ids = new Set([
    ...invitations.keys(),
    ...enrolled.map(({ savingsPlanId }) => savingsPlanId),
  ]);

  return mapIntact([...ids], savingsPlanId => {
    const task = invitations.get(savingsPlanId);
    const plans = enrolled.filter(plan => plan.savingsPlanId === savingsPlanId);
    const [newest] = plans;
    // Two records of a plan are two periods. So are a task and a plan with different
    // subscriptions: task 12 beside plan 11 gives a next and a current offering. With equal
    // subscriptions both speak of the same period and need no heading.
    const isOfSeveralPeriods =
      plans.length > 1 ||
      (!!task &&
        !!newest &&
        task.offeringSubscriptionId !== newest.offeringSubscription?.offeringSubscriptionId);
    const rows = [task && taskRow(task), ...plans.map(plan => planRow(plan, tasks))]
      .filter(row => row !== undefined)
      .map(row => (isOfSeveralPeriods ? row : { ...row, period: undefined }));
    // The name in the task wins over that in the plan record.
    const planName = (task ?? newest)?.planName ?? '';
    return rows.length > 0 ? [{ savingsPlanId, planName, rows }] : [];
  }).flat();
};
