/*
 * Renders the tasks card with a store and checks which rows appear and where a press on them
 * leads. A mock navigator records the dispatched navigation actions, and the tests read the route
 * from the payload of the last one. The two fixtures are spread and changed in single fields.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setCurrentNavigator } from '../../core/navigation/navigation';
import type { EnrolmentTask } from '../../enrolment/enrolmentTasks';
import type { DashboardTask, GrantAcceptanceTask } from '../../messages/notificationsApi';
import { createAppStore } from '../../start/appStore';
import { TasksContainer } from './TasksContainer';

/**
 * Shared by all tests here, and nothing in between clears it, which is why they look at lastCall
 * and not at the number of calls.
 */
const dispatch = jest.fn();
setCurrentNavigator({ dispatch, goBack: jest.fn() });

const showTasks = (...tasks: DashboardTask[]) =>
  render(
    <Provider store={createAppStore()}>
      <TasksContainer containerKey="tasks" tasks={tasks} />
    </Provider>,
  );

const grant: GrantAcceptanceTask = {
  type: 'GRANT_ACCEPTANCE',
  acceptanceMethod: 'ONLINE',
  grantId: 7,
  grantDate: '2024-05-03',
};
const enrolment: EnrolmentTask = {
  type: 'ENROLLMENT',
  planType: 'PTPM',
  enrollmentStatus: 'ELIGIBLE',
  planEnrollmentLevel: 'OFFERING',
  planName: 'Share Plan',
  expiresOn: '2024-06-01',
  savingsPlanId: 1,
  offeringSubscriptionId: 2,
  links: [{ rel: 'enroll', type: 'GET', uri: '/enroll' }],
};

test('a grant is accepted in the app only when that is possible online', () => {
  showTasks(grant, { ...grant, acceptanceMethod: 'PRINTED' });
  expect(screen.getByText('Your signature is required')).toBeTruthy();
  // getByRole throws unless exactly one element matches, so this also proves that the printed
  // grant offers no button.
  fireEvent.press(screen.getByRole('button'));
  expect(dispatch.mock.lastCall[0].payload).toMatchObject({
    name: 'grantAgreementModalScreen',
    params: { props: { grantId: 7 } },
  });
});

// Each entry holds a test name, the fields changed in the enrolment fixture, the title to press
// and the route expected. With US_423 alone the status stays ELIGIBLE and leads to the start of
// enrolment; with ENROLLED added it leads to changing the contribution.
test.each<[string, Partial<EnrolmentTask>, string, string]>([
  ['joining', {}, 'Enrol in a plan', 'ptpmEnrolmentModal'],
  [
    'joining, in the words of the plan',
    { dictionary: [{ key: 'ENROLLMENT_TITLE', value: 'Join us' }] },
    'Join us',
    'ptpmEnrolmentModal',
  ],
  ['changing', { enrollmentStatus: 'ENROLLED' }, 'You are enrolled', 'TRANSACTIONS'],
  ['joining a 423 plan', { planType: 'US_423' }, 'Enrol in a plan', 'us423StartEnrolmentModal'],
  [
    'changing a 423 plan',
    { planType: 'US_423', enrollmentStatus: 'ENROLLED' },
    'You are enrolled',
    'us423ChangeContributionModal',
  ],
])('%s', (_, changes, title, route) => {
  showTasks({ ...enrolment, ...changes });
  fireEvent.press(screen.getByText(title));
  expect(dispatch.mock.lastCall[0].payload.name).toBe(route);
});

test('a plan without a name or a last day is invited to in what is known', () => {
  showTasks({ ...enrolment, planName: '', expiresOn: '' });
  // The library's own matcher compares a string with the whole text by default, so a leftover
  // content or date line would fail here.
  expect(screen.getByRole('button')).toHaveTextContent('Enrol in a plan');
});
