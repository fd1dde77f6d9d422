import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import { TRANSACTIONS_TAB } from '../core/session/tabsSlice';
import { formatLongJsonLocalDate } from '../core/values/formatDates';
import type { EnrolmentTask } from '../enrolment/enrolmentTasks';
import { TaskItem } from './TaskItem';

/** The change itself is made on the transactions tab. */
export const PtpmChangeEnrollmentTaskItem = ({ task }: { readonly task: EnrolmentTask }) => (
  <TaskItem
    content={`${strings.task_item_ptpm_enrollment_enrolled_description} ${task.planName}.`}
    date={`${strings.task_item_ptpm_enrollment_enrolled_deadline_message} ${formatLongJsonLocalDate(task.expiresOn)}`}
    onPress={() => pushScreen(TRANSACTIONS_TAB, {})}
    testID="ptpmChangeEnrollment"
    title={strings.task_item_ptpm_enrollment_enrolled_title}
  />
);
