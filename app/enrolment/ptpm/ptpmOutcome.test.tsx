import { render } from '@testing-library/react-native';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { PtpmSuccessPage } from './ptpmOutcome';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflow,
} from './ptpmSlice';

const CANNOT_CHANGE = "You can't make changes to your plan at this time.";

test.each<[PtpmWorkflow, offered: readonly string[], told: string]>([
  // Also where the start of the period is not known.
  [PTPM_ENROL_WORKFLOW, ['enroll'], "You're in!"],
  [PTPM_ENROL_WORKFLOW, ['edit'], 'Your contributions are 5% of your eligible pay.'],
  [PTPM_ENROL_WORKFLOW, [], CANNOT_CHANGE],
  [PTPM_CHANGE_WORKFLOW, ['enroll'], 'You stopped contributing'],
  [PTPM_STOP_WORKFLOW, ['edit'], 'Your contributions are 5% of your eligible pay.'],
  [PTPM_STOP_WORKFLOW, ['enroll'], 'You stopped contributing'],
  // It may also have closed before anybody could stop.
  [PTPM_STOP_WORKFLOW, [], CANNOT_CHANGE],
])('%s in a plan that offers %j by now', (workflowType, offered, told) => {
  const page = render(
    <PtpmSuccessPage
      goOn={() => {}}
      navigation={{} as NavigationHandle}
      overview={{
        planName: 'Share Plan',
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
