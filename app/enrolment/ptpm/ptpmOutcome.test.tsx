import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { doubt } from '../../core/store/unknownOutcomes';
import { createTestStore } from '../../start/testStore';
import { PtpmSuccessPage } from './ptpmOutcome';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflow,
} from './ptpmSlice';

const CANNOT_CHANGE = "You can't make changes to your plan at this time.";

test.each<[PtpmWorkflow, offered: readonly string[], isInDoubt: boolean, told: string]>([
  // Also where the start of the period is not known.
  [PTPM_ENROL_WORKFLOW, ['enroll'], false, "You're in!"],
  [PTPM_ENROL_WORKFLOW, ['edit'], false, 'Your contributions are 5% of your eligible pay.'],
  [PTPM_ENROL_WORKFLOW, [], true, CANNOT_CHANGE],
  [PTPM_CHANGE_WORKFLOW, ['enroll'], false, 'You stopped contributing'],
  [PTPM_STOP_WORKFLOW, ['edit'], true, 'Your contributions are 5% of your eligible pay.'],
  [PTPM_STOP_WORKFLOW, [], true, 'You stopped contributing'],
  [PTPM_STOP_WORKFLOW, [], false, CANNOT_CHANGE],
])('%s in a plan that offers %j by now, in doubt: %p', (workflowType, offered, isInDoubt, told) => {
  const store = createTestStore();
  if (isInDoubt) {
    store.dispatch(doubt());
  }
  const page = render(
    <Provider store={store}>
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
      />
    </Provider>,
  );
  expect(page.getByText(told)).toBeTruthy();
});
