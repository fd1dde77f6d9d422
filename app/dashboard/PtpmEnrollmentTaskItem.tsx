/*
 * Invites the participant to enrol in a plan: the row shows the plan name and the deadline, and a
 * press opens the enrolment modal with the ids it needs.
 */
import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_PTPM_ENROLMENT_MODAL } from '../core/navigation/routeNames';
import { formatLongJsonLocalDate } from '../core/values/formatDates';
import { ENROLLMENT_TITLE, getDictionaryTerm } from '../enrolment/dictionary';
import { hasLink, type EnrolmentTask } from '../enrolment/enrolmentTasks';
import { PTPM_ENROL_WORKFLOW } from '../enrolment/ptpmSlice';
import { TaskItem } from './TaskItem';

export const PtpmEnrollmentTaskItem = ({ task }: { readonly task: EnrolmentTask }) => {
  const { savingsPlanId, offeringSubscriptionId, planName } = task;
  // The task's own dictionary goes first. The || also replaces an empty term with the default, and
  // the result serves both this row and the modal, so the two titles agree.
  const title =
    getDictionaryTerm(task.dictionary, ENROLLMENT_TITLE) ||
    strings.task_item_ptpm_enrollment_eligible_default_title;

  // Without an enroll link the row isn't drawn, so the modal can't be opened from here.
  return (
    hasLink(task.links, 'enroll') && (
      <TaskItem
        content={`${strings.task_item_ptpm_enrollment_eligible_description} ${planName}.`}
        date={`${strings.task_item_ptpm_enrollment_eligible_deadline_message} ${formatLongJsonLocalDate(task.expiresOn)}`}
        onPress={() =>
          pushScreen(SCREEN_PTPM_ENROLMENT_MODAL, {
            savingsPlanId,
            offeringSubscriptionId,
            title,
            workflow: PTPM_ENROL_WORKFLOW,
          })
        }
        testID="ptpmEnrollment"
        title={title}
      />
    )
  );
};
