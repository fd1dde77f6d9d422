/*
 * Offers enrolment at savings plan or offering level, with the deadline below the text. The press
 * hands both ids to the action that starts the flow.
 */
import { strings } from '../core/i18n/strings';
import { useAppDispatch } from '../core/store/hooks';
import { formatLongJsonLocalDate } from '../core/values/formatDates';
import { hasLink, type EnrolmentTask } from '../enrolment/enrolmentTasks';
import { startUs423EnrolmentFlow } from '../enrolment/us423Actions';
import { formatStringWithEmphasis } from '../ui/components/styledTemplates';
import { TaskItem } from './TaskItem';

export const Us423EnrollmentTaskItem = ({ task }: { readonly task: EnrolmentTask }) => {
  const dispatch = useAppDispatch();
  const { savingsPlanId, offeringSubscriptionId } = task;
  // Picks the text by enrolment level; a key that isn't in this object gives undefined, which the
  // condition below relies on.
  const description = {
    SAVINGS_PLAN: strings.tx_task_item_us423enrolment_eligible_savings_level_description,
    OFFERING: strings.tx_task_item_us423enrolment_eligible_offering_level_description,
  }[task.planEnrollmentLevel];

  // Both conditions must hold: a known level, so that there is a text to show, and an enroll link
  // on the task. Otherwise no row appears.
  return (
    description &&
    hasLink(task.links, 'enroll') && (
      <TaskItem
        content={formatStringWithEmphasis(description, task.planName)}
        date={`${strings.tx_task_item_us423enrolment_eligible_deadline_message} ${formatLongJsonLocalDate(task.expiresOn)}`}
        onPress={() => dispatch(startUs423EnrolmentFlow(savingsPlanId, offeringSubscriptionId))}
        testID="us423Enrollment"
        title={strings.tx_task_item_us423enrolment_card_title}
      />
    )
  );
};
