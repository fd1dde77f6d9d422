/*
 * Draws the dashboard row for a flexible grant election. The task's status picks a title and a
 * content template; the template is joined with the election's name, the expiry date becomes a
 * deadline text, and TaskItem lays all of them out. A press opens the election modal for the
 * task's employeePreGrantId.
 */
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL } from '../../core/navigation/routeNames';
import type { FlexibleGrantElectionTask } from '../../messages/notificationsApi';
import { TaskItem } from './TaskItem';
import { deadlineText, sentenceAbout } from './taskTexts';

const getFlexibleGrantElectionTaskItemTitleAndContent = (
  status: FlexibleGrantElectionTask['status'],
) => {
  switch (status) {
    case 'NOT_ELECTED':
      return {
        title: strings.task_item_flexible_grant_election_title,
        content: strings.task_item_flexible_grant_election_description,
      };
    case 'ELECTED':
      return {
        title: strings.task_item_flexible_grant_election_award_chosen_title,
        content: strings.task_item_flexible_grant_election_award_chosen_description,
      };
    // Any other status gives empty texts rather than undefined, so the component can still
    // destructure the result.
    default:
      return { title: '', content: '' };
  }
};

type FlexibleGrantElectionTaskItemProps = { readonly task: FlexibleGrantElectionTask };

/**
 * onPress is passed whatever the status is, so the row stays pressable after an award was chosen.
 */
export const FlexibleGrantElectionTaskItem = ({ task }: FlexibleGrantElectionTaskItemProps) => {
  const { title, content } = getFlexibleGrantElectionTaskItemTitleAndContent(task.status);
  const { employeePreGrantId } = task;

  return (
    <TaskItem
      content={sentenceAbout(task.grantElectionName, content)}
      date={deadlineText(
        strings.tx_task_item_us423enrolment_eligible_deadline_message,
        task.expiresOn,
      )}
      onPress={() => pushScreen(SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL, { employeePreGrantId })}
      testID="flexibleGrantElection"
      title={title}
    />
  );
};
