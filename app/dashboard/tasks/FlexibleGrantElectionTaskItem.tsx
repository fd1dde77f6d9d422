import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL } from '../../core/navigation/routeNames';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import type { FlexibleGrantElectionTask } from '../../messages/notificationsApi';
import { formatStringWithEmphasis } from '../../ui/components/styledTemplates';
import { TaskItem } from './TaskItem';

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
    default:
      return { title: '', content: '' };
  }
};

type FlexibleGrantElectionTaskItemProps = { readonly task: FlexibleGrantElectionTask };

export const FlexibleGrantElectionTaskItem = ({ task }: FlexibleGrantElectionTaskItemProps) => {
  const { title, content } = getFlexibleGrantElectionTaskItemTitleAndContent(task.status);
  const { employeePreGrantId } = task;

  return (
    <TaskItem
      content={formatStringWithEmphasis(content, task.grantElectionName)}
      date={`${strings.tx_task_item_us423enrolment_eligible_deadline_message} ${formatLongJsonLocalDate(task.expiresOn)}`}
      onPress={() => pushScreen(SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL, { employeePreGrantId })}
      testID="flexibleGrantElection"
      title={title}
    />
  );
};
