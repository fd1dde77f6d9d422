import { fireEvent, render, screen } from '@testing-library/react-native';

import { strings } from '../../core/i18n/strings';
import { findDictionaryValue } from './findDictionaryValue';
import { SotGrantDescriptionComponent } from './SotGrantDescriptionComponent';

test('only the row of a gain that is zero explains itself', () => {
  const infoRows = [
    { label: 'Available', value: '100' },
    { label: 'Estimated gain', value: '$0.00', rowType: 'estimatedGain' as const },
    { value: 'Quantity is prorated', warningHighlight: true },
  ];
  const grant = { headerDate: '2024-01-05', headerName: 'Options 2024', infoRows };
  const explanation = { name: strings.isotCreate_modalGrantNotInTheMoneyTitle };
  const { rerender } = render(<SotGrantDescriptionComponent {...grant} />);

  expect(screen.getByText('Jan 5, 2024')).toBeOnTheScreen();
  expect(screen.getByLabelText('Available: 100')).toBeOnTheScreen();
  expect(screen.queryByRole('button', explanation)).toBeNull();

  rerender(<SotGrantDescriptionComponent {...grant} isEstimatedGainEqualToZero />);
  fireEvent.press(screen.getByRole('button', explanation));
  expect(screen.getByText(strings.isotCreate_modalGrantNotInTheMoneyContent)).toBeOnTheScreen();
});

test('a term that the service does not word is empty', () => {
  const entries = [
    { key: 'SHARE_TYPE', value: 'Type of share' },
    { key: 'SHARE_TYPE', value: 'Other' },
  ];
  expect(findDictionaryValue(entries, 'SHARE_TYPE')).toBe('Type of share');
  expect(findDictionaryValue(entries, 'SHARE')).toBe('');
  expect(findDictionaryValue(undefined, 'SHARE_TYPE')).toBe('');
});
