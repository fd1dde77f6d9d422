import type { RequestReducerState } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import { filterIntact } from '../../core/values/mapIntact';
import {
  hasLink,
  isPtpmEnrollmentTask,
  isSupportedEnrolmentTaskForDashboard,
  type EnrolmentTask,
} from '../../enrolment/enrolmentTasks';
import type {
  DashboardTask,
  ImportantNotification,
  TasksAnswer,
} from '../../messages/notificationsApi';
import { selectTasks } from '../../messages/notificationsSlice';

/** A row invites to join a plan, or members to change how they take part; there is no other. */
const hasRow = (task: EnrolmentTask): boolean =>
  isPtpmEnrollmentTask(task) ||
  ((task.enrollmentStatus === 'ENROLLED' || hasLink(task.links, 'enroll')) &&
    ['SAVINGS_PLAN', 'OFFERING'].includes(task.planEnrollmentLevel));

const isForDashboard = (task: ImportantNotification): task is DashboardTask =>
  task.type === 'GRANT_ACCEPTANCE' ||
  task.type === 'FLEXIBLE_GRANT_ELECTION' ||
  (task.type === 'ENROLLMENT' && isSupportedEnrolmentTaskForDashboard(task) && hasRow(task));

/** What the home tab lists as tasks, in the order sent. */
export const filterTasksForDashboardTab = ({
  data,
}: RequestReducerState<TasksAnswer>): readonly DashboardTask[] =>
  filterIntact(data?.data ?? [], isForDashboard);

export const selectHasDashboardTasks = (state: RootState): boolean =>
  filterTasksForDashboardTab(selectTasks(state)).length > 0;
