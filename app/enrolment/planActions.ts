import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import {
  SCREEN_PTPM_ENROLMENT_MODAL,
  SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  SCREEN_US423_ENROLMENT_MODAL,
} from '../core/navigation/routeNames';
import type { AppThunk } from '../core/store/types';
import { ENROLLMENT_TITLE, getDictionaryTerm } from './dictionary';
import { hasLink, type EnrolmentTask } from './enrolmentTasks';
import { PTPM_CHANGE_WORKFLOW, PTPM_ENROL_WORKFLOW, PTPM_STOP_WORKFLOW } from './ptpm/ptpmSlice';
import type { SavingsPlan } from './savingsPlanRecords';

export const startUs423EnrolmentFlow =
  (savingsPlanId: number | undefined, offeringSubscriptionId: number | undefined): AppThunk =>
  () =>
    pushScreen(SCREEN_US423_ENROLMENT_MODAL, { savingsPlanId, offeringSubscriptionId });

/** The participant chooses there what to change. */
export const launchUs423MakeChangesModal =
  (savingsPlanId: number | undefined, offeringSubscriptionId: number | undefined): AppThunk =>
  () =>
    pushScreen(SCREEN_US423_CHANGE_CONTRIBUTION_MODAL, { savingsPlanId, offeringSubscriptionId });

interface PlanChange {
  readonly testID: string;
  readonly label: string;
  readonly start: AppThunk;
}

/** What the participant can change about their contributions now. */
export const planChanges = (plan: SavingsPlan): readonly PlanChange[] => {
  const { savingsPlanId, links } = plan;
  const offeringSubscriptionId = plan.offeringSubscription?.offeringSubscriptionId;
  const ids = { savingsPlanId, offeringSubscriptionId };
  const idText = `${savingsPlanId}_${offeringSubscriptionId}`;

  if (plan.savingsPlanType !== 'PTPM') {
    return [
      {
        testID:
          plan.planEnrollmentLevel === 'SAVINGS_PLAN'
            ? 'us423MakeChangesButton'
            : 'make_changes_button',
        label: strings.tx_task_item_us423_changes_button_title,
        start: launchUs423MakeChangesModal(savingsPlanId, offeringSubscriptionId),
      },
    ];
  }
  return [
    ...(hasLink(links, 'edit')
      ? [
          {
            testID: `changeContributionsButton_${idText}`,
            label: strings.tx_task_item_enrolment_enrolled_change_button,
            start: () =>
              pushScreen(SCREEN_PTPM_ENROLMENT_MODAL, {
                ...ids,
                title: strings.tx_task_item_enrolment_enrolled_change_button,
                workflow: PTPM_CHANGE_WORKFLOW,
              }),
          },
        ]
      : []),
    ...(hasLink(links, 'suspend')
      ? [
          {
            testID: `stopContributionsButton_${idText}`,
            label: strings.tx_task_item_enrolment_enrolled_stop_button,
            start: () =>
              pushScreen(SCREEN_PTPM_ENROLMENT_MODAL, {
                ...ids,
                title: strings.ptpm_stop_contributions_title,
                workflow: PTPM_STOP_WORKFLOW,
              }),
          },
        ]
      : []),
  ];
};

/** What the company calls the enrolment in its plan. */
export const ptpmEnrolmentTitle = ({ dictionary }: EnrolmentTask): string =>
  getDictionaryTerm(dictionary, ENROLLMENT_TITLE) ||
  strings.task_item_ptpm_enrollment_eligible_default_title;

export const startPtpmEnrolment =
  (task: EnrolmentTask): AppThunk =>
  () => {
    const { savingsPlanId, offeringSubscriptionId } = task;
    pushScreen(SCREEN_PTPM_ENROLMENT_MODAL, {
      savingsPlanId,
      offeringSubscriptionId,
      title: ptpmEnrolmentTitle(task),
      workflow: PTPM_ENROL_WORKFLOW,
    });
  };
