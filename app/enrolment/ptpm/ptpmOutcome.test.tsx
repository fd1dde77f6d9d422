/*
 * Renders the success page once per row and looks for one message on it. A row pairs the finished
 * workflow with the links the reloaded plan offers and, for some rows, the status from the list of
 * plans. The chosen 6% differs from the 5% in force, so a row expecting 5% shows that the text
 * comes from the plan and not from the choice.
 */
import { render } from '@testing-library/react-native';

import type { NavigationHandle } from '../../core/navigation/navigation';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import { PtpmSuccessPage } from './ptpmOutcome';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflow,
} from './ptpmSlice';

const CONTRIBUTING = 'Your contributions are 5% of your eligible pay.';
const CANNOT_CHANGE = "You can't make changes to your plan at this time.";

type Status = PtpmEnrolmentOverview['enrollmentStatus'];

// The optional status arrives through a rest parameter, which keeps the function's length at
// three. Jest passes a done callback to a function declaring more parameters than its row has
// values, and in the short rows that would land in the status.
test.each<[PtpmWorkflow, offered: readonly string[], told: string, listed?: Status]>([
  // Also where the start of the period is not known.
  [PTPM_ENROL_WORKFLOW, ['enroll'], "You're in!"],
  [PTPM_ENROL_WORKFLOW, ['edit'], CONTRIBUTING],
  [PTPM_ENROL_WORKFLOW, [], CANNOT_CHANGE],
  [PTPM_ENROL_WORKFLOW, [], `${CONTRIBUTING} ${CANNOT_CHANGE}`, 'ENROLLED'],
  [
    PTPM_ENROL_WORKFLOW,
    [],
    `Your contributions are currently paused. ${CANNOT_CHANGE}`,
    'SUSPENDED',
  ],
  [PTPM_CHANGE_WORKFLOW, ['enroll'], 'You stopped contributing'],
  [PTPM_STOP_WORKFLOW, ['edit'], CONTRIBUTING],
  [PTPM_STOP_WORKFLOW, ['enroll'], 'You stopped contributing'],
  [PTPM_STOP_WORKFLOW, [], 'You stopped contributing', 'SUSPENDED'],
  // It may also have closed before anybody could stop.
  [PTPM_STOP_WORKFLOW, [], `${CONTRIBUTING} ${CANNOT_CHANGE}`, 'ENROLLED'],
])('%s in a plan that offers %j by now', (workflowType, offered, told, ...[enrollmentStatus]) => {
  const page = render(
    <PtpmSuccessPage
      goOn={() => {}}
      navigation={{} as NavigationHandle}
      overview={{
        planName: 'Share Plan',
        enrollmentStatus,
        planEnrollmentLevel: 'OFFERING',
        contributionConstraints: { contributionType: 'PERCENT', contributionCurrency: 'USD' },
        currentContribution: {
          contributionType: 'PERCENT',
          contributionAmount: 5,
          keepAtMaximum: false,
        },
        links: offered.map(rel => ({ rel, type: 'POST', uri: '/plan' })),
      }}
      workflow={{ workflowType, contributionType: 'PERCENT', contributionAmount: 6 }}
    />,
  );
  expect(page.getByText(told)).toBeTruthy();
});
