/*
 * Checks when a submitted change is remembered as in doubt, because it may or may not have been
 * carried out. A test service answers the requests, a suspension is started and submitted, and the
 * selector is read from the store. The first test covers how far that memory reaches, the second
 * which answers give rise to it.
 */
import { json, signIn, signInWithExpiredToken, startTestService } from '../../core/net/testService';
import { LOGOUT_ACTION } from '../../core/session/logout';
import { setPtp } from '../../core/session/ptpSlice';
import { createTestStore, testAccount } from '../../start/testStore';
import {
  sayeResumeContributions,
  sayeSuspendContributions,
} from '../saye/contributions/contributions';

test('what may be done is remembered for its kind and account, as long as the session lasts', async () => {
  // Starting gets its JSON, but the submission is answered with HTML under status 200, which
  // leaves its outcome open.
  startTestService(({ method }) => (method === 'GET' ? json(200) : new Response('<html>')));
  signIn();
  const store = createTestStore();
  // Reads the state anew at each call, so the same check works after every dispatch.
  const isInDoubt = () => sayeSuspendContributions.selectIsInDoubt(store.getState());
  await store.dispatch(sayeSuspendContributions.start({ contractPK: '1' }));
  expect(isInDoubt()).toBe(false);
  await store.dispatch(sayeSuspendContributions.submit());
  store.dispatch(sayeSuspendContributions.end());
  expect(isInDoubt()).toBe(true);
  expect(sayeResumeContributions.selectIsInDoubt(store.getState())).toBe(false);

  // Kept for the way back: the doubt is hidden while account 2 is active and returns with the
  // first account.
  const account = store.getState().ptp.employeePK;
  store.dispatch(setPtp(testAccount({ employeePK: '2' })));
  expect(isInDoubt()).toBe(false);
  store.dispatch(setPtp(testAccount({ employeePK: account })));
  expect(isInDoubt()).toBe(true);
  // Unlike a change of account, a logout erases the doubt, even for the same account.
  store.dispatch(LOGOUT_ACTION);
  store.dispatch(setPtp(testAccount({ employeePK: account })));
  expect(isInDoubt()).toBe(false);
});

test.each<[string, boolean, number | null]>([
  ['an answer 200', false, 200],
  ['an answer 422', false, 422],
  ['an answer 404', false, 404],
  ['an answer 500', true, 500],
  ['an answer 504', true, 504],
  ['a token that could not be renewed', false, null],
])('after %s somebody who begins anew is reminded: %s', async (_, isReminded, status) => {
  // For the null case the service would answer 200, so that row rests on the expired token set
  // before submitting, not on the answer.
  startTestService(({ method }) => json(method === 'GET' ? 200 : (status ?? 200)));
  signIn();
  const store = createTestStore();
  await store.dispatch(sayeSuspendContributions.start({ contractPK: '1' }));
  if (status === null) {
    signInWithExpiredToken();
  }
  await store.dispatch(sayeSuspendContributions.submit());
  expect(sayeSuspendContributions.selectIsInDoubt(store.getState())).toBe(isReminded);
});
