/*
 * Checks that the summary marks a changed status only when the same transaction is drawn again
 * with other words.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';

import type { TxListItem } from './txListItem';
import { TxListItemSummaryComponent } from './TxListItemSummaryComponent';

const order = (isotGroupPK: string, pendingTxOrderFilledSoFar: string): TxListItem => ({
  txApiType: 'ISOT',
  isotGroupPK,
  status: 'OPEN',
  pendingTxOrderFilledSoFar,
  pendingTxOrderMaximum: '100',
});

/**
 * Just the part of the rendered tree that the test reads.
 */
interface Drawn {
  readonly children: readonly Drawn[];
  readonly props: { readonly style: ViewStyle };
}

/** How strongly the status, the second row, is marked. */
const highlight = () => {
  // The first row is the award, the second the order status; the marking view is the first child
  // of that row.
  const [, status] = screen.toJSON() as unknown as readonly Drawn[];
  return StyleSheet.flatten(status?.children[0]?.props.style)?.opacity;
};

test('a status is marked when its own transaction has changed', () => {
  render(<TxListItemSummaryComponent txListItem={order('1', '10')} />);
  expect(highlight()).toBe(0);

  // Another transaction has come to this place.
  screen.rerender(<TxListItemSummaryComponent txListItem={order('2', '20')} />);
  // A new object with the same contents: the texts agree, so nothing may flash.
  screen.rerender(<TxListItemSummaryComponent txListItem={order('2', '20')} />);
  expect(highlight()).toBe(0);

  // The key stays "ISOT_2" while 20 sold shares become 30, which sets the opacity to 1.
  screen.rerender(<TxListItemSummaryComponent txListItem={order('2', '30')} />);
  expect(highlight()).toBe(1);
});
