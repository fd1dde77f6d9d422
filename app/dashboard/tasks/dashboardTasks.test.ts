/*
 * Checks which notifications the home tab keeps as tasks. Each case goes alone through
 * filterTasksForDashboardTab, in the state of a finished request, and counts as listed when one
 * item comes back.
 */
import type { ImportantNotification } from '../../messages/notificationsApi';
import { filterTasksForDashboardTab } from './dashboardTasks';

/** Only the fields that decide whether a task is listed. */
const isListed = (fields: object): boolean =>
  filterTasksForDashboardTab({
    data: { data: [fields as ImportantNotification] },
    isRefreshing: false,
    error: false,
    errorText: '',
  }).length === 1;

/**
 * The remaining arguments become the rels of the links: 'suspend' gives one link, no argument an
 * empty array. Cases spread the result to replace a single field.
 */
const enrolment = (planType: string, enrollmentStatus: string, ...rels: readonly string[]) => ({
  type: 'ENROLLMENT',
  planType,
  planEnrollmentLevel: 'OFFERING',
  enrollmentStatus,
  links: rels.map(rel => ({ rel, type: 'GET', uri: '/' })),
});

// The last two entries are damaged: one has no links or enrolment level, the other an object where
// an array of links belongs. Both have to be dropped without an exception.
test.each<[object, boolean]>([
  [{ type: 'GRANT_ACCEPTANCE' }, true],
  [{ type: 'FLEXIBLE_GRANT_ELECTION' }, true],
  [{ type: 'OPTION_EXPIRY' }, false],
  [enrolment('PTPM', 'ELIGIBLE', 'enroll'), true],
  [enrolment('PTPM', 'SUSPENDED', 'enroll'), true],
  [enrolment('PTPM', 'ENROLLED', 'enroll'), false],
  [enrolment('PTPM', 'ENROLLED', 'suspend'), true],
  [enrolment('US_423', 'ELIGIBLE', 'edit'), false],
  [enrolment('NQ_OFRN', 'ELIGIBLE', 'enroll'), true],
  [enrolment('US_423', 'ENROLLED', 'unenroll'), true],
  [enrolment('US_423', 'SUSPENDED', 'edit'), false],
  [enrolment('US_423', 'UNENROLLED', 'edit'), false],
  [{ ...enrolment('US_423', 'ELIGIBLE', 'enroll'), planEnrollmentLevel: 'PURCHASE_PLAN' }, false],
  [enrolment('UK_SIP', 'ELIGIBLE', 'enroll'), false],
  [{ type: 'ENROLLMENT', planType: 'PTPM', enrollmentStatus: 'ELIGIBLE' }, false],
  [{ ...enrolment('PTPM', 'ELIGIBLE'), links: { rel: 'enroll' } }, false],
])('the home tab lists %j: %s', (task, listed) => {
  expect(isListed(task)).toBe(listed);
});
