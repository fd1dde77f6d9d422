/*
 * Holds two list components to the same behaviour by running each test against both. The tests
 * find rows by their radio role and visible text. Selection belongs to the owner, so it is changed
 * by rendering again with another selectedKey.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ListSelectChoice } from './ListSelectChoice';
import { OvRoundCheckboxListSelect } from './OvRoundCheckboxListSelect';
import { OvSmallListSelect } from './OvSmallListSelect';

/**
 * One row has its details as text, one as an element, and the disabled one has an error text
 * instead.
 */
const choices: readonly ListSelectChoice[] = [
  { key: 'SELL', label: 'Sell all', details: 'Cash to your bank' },
  { key: 'KEEP', label: 'Keep all', detailsElement: <Text>Shares stay here</Text> },
  { key: 'GIVE', label: 'Give away', errorText: 'Not in your country', isDisabled: true },
];

describe.each([
  ['OvSmallListSelect', OvSmallListSelect],
  ['OvRoundCheckboxListSelect', OvRoundCheckboxListSelect],
])('%s', (_name, ListSelect) => {
  // The query gives null when no row is checked and throws when several are, so it also proves
  // that at most one is marked.
  const chosenRow = () => screen.queryByRole('radio', { checked: true });

  test('reports every tap but those on disabled rows, and marks only what its owner says', () => {
    const onChange = jest.fn();
    const { rerender } = render(
      <ListSelect choices={choices} onChange={onChange} selectedKey="SELL" />,
    );

    fireEvent.press(screen.getByText('Keep all'));
    // This row is selected already, yet its tap is expected among the reports.
    fireEvent.press(screen.getByText('Sell all'));
    fireEvent.press(screen.getByText('Give away'));

    expect(onChange.mock.calls).toEqual([['KEEP'], ['SELL']]);
    expect(chosenRow()).toHaveTextContent(/^Sell all/);

    rerender(<ListSelect choices={choices} selectedKey="KEEP" />);
    expect(chosenRow()).toHaveTextContent(/^Keep all/);

    // A key that matches no row must leave all rows unmarked, not fall back to the first.
    rerender(<ListSelect choices={choices} selectedKey="none of them" />);
    expect(chosenRow()).toBeNull();
  });

  test('each row is announced by all that it says', () => {
    render(<ListSelect choices={choices} />);
    const [sell, , give] = screen.getAllByRole('radio');
    expect(sell).toHaveAccessibleName(/Sell all.*Cash to your bank/);
    expect(give).toHaveAccessibleName(/Give away.*Not in your country/);
  });

  // Each case gives the selected key, then whether the details of SELL and of KEEP are to be seen.
  test.each([
    [undefined, false, false],
    ['SELL', true, false],
    ['KEEP', false, true],
  ])('with details on selection only, "%s" opens its own', (selectedKey, ofSell, ofKeep) => {
    render(<ListSelect choices={choices} onlyShowDetailsOnSelect selectedKey={selectedKey} />);

    expect(screen.queryByText('Cash to your bank') !== null).toBe(ofSell);
    expect(screen.queryByText('Shares stay here') !== null).toBe(ofKeep);
    // The error text does not depend on selection: its row is never the selected one here.
    expect(screen.getByText('Not in your country')).toBeOnTheScreen();
  });
});
