import { json, signIn, startTestService } from '../../../core/net/testService';
import { createTestStore } from '../../../start/testStore';
import { loadElectionsAgain, trancheElection } from './trancheElection';

test('once no vest is left to elect for, none stays selected', async () => {
  startTestService(() => json(200, { isotCreates: [], bsotElections: [] }));
  signIn();
  const store = createTestStore();
  const tranches = [{ trancheId: '1', vestLocalDate: '2030-01-01', quantity: '10' }];
  await store.dispatch(
    trancheElection.start({
      electionsByTranche: [{ employeeGrantPK: '7', grantLabel: 'A', tranches }],
    }),
  );
  expect(trancheElection.selectRawData(store.getState())?.tranches).toHaveLength(1);
  await store.dispatch(loadElectionsAgain());
  expect(trancheElection.selectRawData(store.getState())?.tranches).toEqual([]);
});
