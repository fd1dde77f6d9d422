/*
 * Renders the page for a participant who already follows the maximum, and checks which options are
 * offered and which one Next passes on untouched.
 */
import { fireEvent, render } from '@testing-library/react-native';

import { KeepAtMaximumPage } from './KeepAtMaximumPage';

// A row gives the maximum, the restriction, the options expected and what onNext receives. With
// 400 in force and a maximum of 500, following would mean an increase, so CANNOT_INCREASE leaves
// only the first option; at a maximum of 400 nothing rises and both are offered.
test.each<[string, string, readonly string[], boolean]>([
  ['500.00 USD', 'CANNOT_INCREASE', ['Remain at USD$400.00'], false],
  ['500.00 USD', 'NO_RESTRICTIONS', ['Remain at USD$400.00', 'Always use the maximum'], true],
  ['400.00 USD', 'CANNOT_INCREASE', ['Remain at USD$400.00', 'Always use the maximum'], true],
])('who follows the maximum, by now %s, with %s', (...row) => {
  const [maximumEmployeeContribution, contributionLevelRestrictions, offered, follows] = row;
  const onNext = jest.fn();
  const inForce = {
    contributionType: 'CURRENCY',
    contributionAmount: '400.00 USD',
    keepAtMaximum: true,
  } as const;
  // The choice leaves keepAtMaximum undefined, so the true expected in two rows cannot simply be
  // copied from it.
  const page = render(
    <KeepAtMaximumPage
      choice={{
        ...inForce,
        contributionAmount: { amount: '400', currency: 'USD' },
        keepAtMaximum: undefined,
      }}
      contributionInForce={inForce}
      contributionToChange={undefined}
      limits={{
        contributionCurrency: 'USD',
        maximumEmployeeContribution,
        contributionLevelRestrictions,
      }}
      onNext={onNext}
    />,
  );
  // Compares the whole list, so a missing, surplus or misplaced option fails too.
  expect(page.getAllByText(/^(Remain at|Always)/).map(({ props }) => props.children)).toEqual(
    offered,
  );
  fireEvent.press(page.getByText('Next'));
  expect(onNext).toHaveBeenCalledWith(follows);
});
