/*
 * Checks that the explanation for a grant without gain can be reached through the accessibility
 * action of its row.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { strings } from '../../../core/i18n/strings';
import { testGrant, usd } from '../testExercise';
import { IsotCreateEmployeeGrantChooseComponent } from './IsotCreateEmployeeGrantChooseComponent';

test('a screen reader opens from the row itself why a grant would gain nothing', () => {
  // Both grants show their value, so the gain of 5 against 0 is what sets them apart.
  const told = { fmvDisplayedDuringExercise: true };
  render(
    <IsotCreateEmployeeGrantChooseComponent
      isotCreateLaunch={{
        employeeGrants: [
          testGrant('gaining', { ...told, estimatedGain: usd('5') }),
          testGrant('worthless', { ...told, estimatedGain: usd('0') }),
        ],
      }}
      onChange={jest.fn()}
      selectedEmployeeGrantPKs={[]}
    />,
  );
  // A row without actions gives undefined here, which is not greater than 0.
  const offers = screen
    .getAllByRole('checkbox')
    .filter(({ props }) => props.accessibilityActions?.length > 0);
  // Exactly one match proves that the gaining grant offers no explanation.
  expect(offers).toHaveLength(1);

  fireEvent(offers[0]!, 'accessibilityAction', { nativeEvent: { actionName: 'explain' } });
  expect(screen.getByText(strings.isotCreate_modalGrantNotInTheMoneyContent)).toBeOnTheScreen();
});
