import { json, signIn, startTestService } from '../../../core/net/testService';
import { createTestStore } from '../../../start/testStore';
import { loadElectionsAgain, trancheElection } from './trancheElection';

test.each([
  ['once no vest is left to elect for, none stays selected', false, 0],
  ['no vest goes beneath the pages that build on it', true, 1],
])('%s', async (_, hasGoneOn, left) => {
  startTestService(() => json(200, { isotCreates: [], bsotElections: [] }));
  signIn();
  const store = createTestStore();
  const tranches = [{ trancheId: '1', vestLocalDate: '2030-01-01', quantity: '10' }];
  await store.dispatch(
    trancheElection.start({
      electionsByTranche: [{ employeeGrantPK: '7', grantLabel: 'A', tranches }],
    }),
  );
  const count = () => trancheElection.selectRawData(store.getState())?.tranches.length;
  expect(count()).toBe(1);
  if (hasGoneOn) {
    await store.dispatch(trancheElection.runCall('RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA'));
  }
  await store.dispatch(loadElectionsAgain());
  expect(count()).toBe(left);
});
