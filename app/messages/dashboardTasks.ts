/*
 * Picks the tasks for the home tab out of the tasks answer, and gives an empty list as long as
 * there is no answer.
 */
import type { RequestReducerState } from '../core/store/requestReducer';
import { isSupportedEnrolmentTaskForDashboard } from '../enrolment/enrolmentTasks';
import type { DashboardTask, ImportantNotification, TasksAnswer } from './notificationsApi';

/**
 * The two grant types pass by type alone, while an enrolment task must also pass its own check.
 */
const isForDashboard = (task: ImportantNotification): task is DashboardTask =>
  task.type === 'GRANT_ACCEPTANCE' ||
  task.type === 'FLEXIBLE_GRANT_ELECTION' ||
  (task.type === 'ENROLLMENT' && isSupportedEnrolmentTaskForDashboard(task));

/** What the home tab lists as tasks, in the order sent. */
export const filterTasksForDashboardTab = ({
  data,
}: RequestReducerState<TasksAnswer>): readonly DashboardTask[] =>
  (data?.data ?? []).filter(isForDashboard);
