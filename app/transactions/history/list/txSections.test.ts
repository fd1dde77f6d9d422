/*
 * Gives getTxSections one mixed page and compares titles and keys, so that grouping, order and
 * omission are tested together.
 */
import type { TxListItem } from '../list-item/txListItem';
import { getTxSections } from './txSections';

/**
 * The key serves as a label in the expected result.
 */
const exercise = (isotGroupPK: string, more: Partial<TxListItem> = {}): TxListItem => ({
  txApiType: 'ISOT',
  isotGroupPK,
  ...more,
});

test('what is pending comes first, the newest on top, and what has expired nowhere', () => {
  // May has no statusComplete and still counts as pending. The undated ones compare as empty
  // texts, so they come last, and the stable sort keeps their order.
  const sections = getTxSections({
    txs: [
      exercise('undated'),
      exercise('done', { statusComplete: true, createdInstant: '2024-01-01T00:00:00Z' }),
      exercise('March', { statusComplete: false, createdInstant: '2024-03-01T00:00:00Z' }),
      exercise('undated too'),
      exercise('May', { createdInstant: '2024-05-01T00:00:00Z' }),
      exercise('done later', { statusComplete: true, createdInstant: '2024-06-01T00:00:00Z' }),
    ],
    cancelledTxs: [exercise('cancelled')],
    expiredTxs: [exercise('expired')],
  });

  // January stays before June, as complete ones keep the order they came in. There are no
  // elections, hence no heading for them.
  expect(sections.map(({ title, data }) => [title, ...data.map(item => item.isotGroupPK)])).toEqual(
    [
      ['Pending Transactions', 'May', 'March', 'undated', 'undated too'],
      ['Complete Transactions', 'done', 'done later'],
      ['Cancelled Transactions', 'cancelled'],
    ],
  );
});
