/*
 * Mounts the tab against a stubbed service and runs a refresh inside loadUnseen. The new card has
 * to appear, and no spinner may lie over the list.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { Provider } from 'react-redux';

import { json, settle, signIn, startTestService } from '../../../core/net/testService';
import { loadUnseen } from '../../../core/store/unseenLoads';
import { createTestStore } from '../../../start/testStore';
import { loadTransactions } from './loadTransactions';
import { TxHistoryListScreen } from './TxHistoryListScreen';

test('a load that nobody is to see covers nothing, whatever it finds on offer', async () => {
  const grantOnOffer = {
    availability: { possible: true, allowed: true },
    employeeGrantPKs: ['7'],
    label: 'Exercise options',
    components: [{ availableQuantity: '1200', awardNamePlural: 'options' }],
  };
  // Only isotCreates differs between the two rounds, so the card can come from nothing else.
  const serve = (isotCreates: readonly object[]) =>
    startTestService(({ path }) =>
      path.includes('create-launch')
        ? json(500)
        : json(200, { data: [], isotCreates, summaryTxs: [], txs: [] }),
    );
  signIn();
  serve([]);
  const store = createTestStore();
  render(
    <Provider store={store}>
      <TxHistoryListScreen />
    </Provider>,
  );
  // The first load has to end here. Otherwise its own spinner could be mistaken for one of the
  // unseen load.
  await act(settle);
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();

  serve([grantOnOffer]);
  await act(async () => {
    loadUnseen(() => store.dispatch(loadTransactions(true)));
    await settle();
  });
  // The label proves that the second answer arrived, so the missing spinner below is not that of a
  // load that never ran.
  expect(screen.getByText('Exercise options')).toBeTruthy();
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});
