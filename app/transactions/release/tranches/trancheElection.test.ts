import { json, signIn, startTestService } from '../../../core/net/testService';
import { createTestStore } from '../../../start/testStore';
import { loadElectionsAgain, trancheElection } from './trancheElection';

test.each([
  ['once no vest is left to elect for, none stays selected', true, 0],
  ['no vest goes beneath the pages that build on it', false, 1],
])('%s', async (_, isListInView, left) => {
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
  await store.dispatch(loadElectionsAgain({ isFocused: () => isListInView }));
  expect(count()).toBe(left);
});
