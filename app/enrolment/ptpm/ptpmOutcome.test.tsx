import { render } from '@testing-library/react-native';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { PtpmSuccessPage } from './ptpmOutcome';
import { PTPM_ENROL_WORKFLOW } from './ptpmSlice';

test('who has enrolled is told so, also where the start of the period is not known', () => {
  const page = render(
    <PtpmSuccessPage
      goOn={() => {}}
      navigation={{} as NavigationHandle}
      overview={{
        planName: 'Share Plan',
        planEnrollmentLevel: 'OFFERING',
        contributionConstraints: { contributionType: 'PERCENT', contributionCurrency: 'USD' },
      }}
      workflow={{
        workflowType: PTPM_ENROL_WORKFLOW,
        contributionType: 'PERCENT',
        contributionAmount: 5,
        keepAtMaximum: false,
      }}
    />,
  );
  expect(page.getByText("You're in!")).toBeTruthy();
});
