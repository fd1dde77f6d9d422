/*
 * Checks how refused or incomplete answers end up in the store, by running the loaders against a
 * test service and reading through the selectors.
 */
import { json, signIn, startTestService } from '../../core/net/testService';
import { createTestStore } from '../../start/testStore';
import {
  rpcEligibleSayeContracts,
  rpcSayeContractInvitation,
} from './sayeContractApplicationActions';
import {
  selectEligibleSayeContracts,
  selectSayeContractInvitation,
} from './sayeContractApplicationSlice';

// The loaders call the service for a participant, so each test begins signed in.
beforeEach(() => signIn());

test('a refused list of invitations does not pass for an empty one', async () => {
  startTestService(() => json(422, { errorMessages: ['Closed'] }));
  const store = createTestStore();
  // The key must be that of the participant in view, since the selector takes its key from the
  // state and not from the test.
  await store.dispatch(rpcEligibleSayeContracts('1'));
  expect(selectEligibleSayeContracts(store.getState())).toMatchObject({
    isError: true,
    payload: undefined,
  });
});

// The second case answers with status 200, yet counts as an error: an invitation without its text
// is rejected before it is stored.
test.each([
  ['with its text', 200, { invitationHtml: '<p>Save</p>' }, false],
  ['without a text', 200, { invitationHtml: null }, true],
  ['refused', 422, {}, true],
])('an invitation %s', async (_, status, answer, isError) => {
  startTestService(() => json(status, answer));
  const store = createTestStore();
  await store.dispatch(rpcSayeContractInvitation('4'));
  expect(selectSayeContractInvitation(store.getState(), '4')).toMatchObject({
    isError,
    payload: isError ? undefined : answer,
  });
});
