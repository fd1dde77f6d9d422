/*
 * Offers a participant who is already enrolled the chance to change that enrolment before the
 * deadline. A press dispatches an action with the plan and offering ids instead of pushing a
 * screen from here.
 */
import { strings } from '../core/i18n/strings';
import { useAppDispatch } from '../core/store/hooks';
import { formatLongJsonLocalDate } from '../core/values/formatDates';
import type { EnrolmentTask } from '../enrolment/enrolmentTasks';
import { launchUs423MakeChangesModal } from '../enrolment/us423Actions';
import { formatStringWithEmphasis } from '../ui/components/styledTemplates';
import { TaskItem } from './TaskItem';

export const Us423ChangeEnrollmentTaskItem = ({ task }: { readonly task: EnrolmentTask }) => {
  const dispatch = useAppDispatch();
  const { savingsPlanId, offeringSubscriptionId } = task;
  // The wording depends on whether the enrolment covers the savings plan or a single offering. A
  // level that isn't listed gives undefined.
  const description = {
    SAVINGS_PLAN: strings.tx_task_item_us423enrolment_savings_level_enrolled_description,
    OFFERING: strings.tx_task_item_us423enrolment_offering_level_enrolled_description,
  }[task.planEnrollmentLevel];

  // An undefined description ends the expression, so an unknown level shows no row rather than one
  // without its text.
  return (
    description && (
      <TaskItem
        content={formatStringWithEmphasis(description, task.planName)}
        date={`${strings.tx_task_item_us423enrolment_eligible_deadline_message} ${formatLongJsonLocalDate(task.expiresOn)}`}
        onPress={() => dispatch(launchUs423MakeChangesModal(savingsPlanId, offeringSubscriptionId))}
        testID="us423ChangeEnrollment"
        title={strings.task_item_ptpm_enrollment_enrolled_title}
      />
    )
  );
};
