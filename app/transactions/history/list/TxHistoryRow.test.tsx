/*
 * Presses a row and checks that it navigates, and offers itself as a button, only when the
 * transaction has details.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { setCurrentNavigator } from '../../../core/navigation/navigation';
import type { TxListItem } from '../list-item/txListItem';
import { TxHistoryRow } from './TxHistoryRow';

/**
 * It has a key, so only the missing statusComplete withholds its details.
 */
const taxSale: TxListItem = { txApiType: 'BSOT', bsotPK: '7', bsotMethod: 'SELL_FOR_TXS' };

// JSON.parse returns any, which lets a txApiType that the type does not list past the compiler.
test.each<[string, TxListItem, boolean]>([
  ['a release that is still sold for its taxes', taxSale, false],
  ['the same once it is complete', { ...taxSale, statusComplete: true }, true],
  ['a kind that the app does not know', JSON.parse('{ "txApiType": "GIFT" }'), false],
])('of %s there are details: %s', (_, txListItem, hasDetails) => {
  const dispatch = jest.fn();
  // The row takes no navigator as a prop. What openTransaction pushes arrives at this mock.
  setCurrentNavigator({ dispatch, goBack: jest.fn() });
  render(
    <TxHistoryRow
      onHighlight={jest.fn()}
      onUnhighlight={jest.fn()}
      txListItem={{ ...txListItem, txNoun: 'Entry' }}
    />,
  );
  fireEvent.press(screen.getByText('Entry'));
  expect(dispatch).toHaveBeenCalledTimes(hasDetails ? 1 : 0);
  expect(screen.queryAllByRole('button')).toHaveLength(hasDetails ? 1 : 0);
});
