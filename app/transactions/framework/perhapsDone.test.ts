import { json, signIn, startTestService } from '../../core/net/testService';
import { LOGOUT_ACTION } from '../../core/session/logout';
import { setPtp } from '../../core/session/ptpSlice';
import { createTestStore, testAccount } from '../../start/testStore';
import {
  sayeResumeContributions,
  sayeSuspendContributions,
} from '../saye/contributions/contributions';

test('what may be done is remembered for its kind and account, as long as the session lasts', async () => {
  startTestService(({ method }) => (method === 'GET' ? json(200) : new Response('<html>')));
  signIn();
  const store = createTestStore();
  const isInDoubt = () => sayeSuspendContributions.selectIsInDoubt(store.getState());
  await store.dispatch(sayeSuspendContributions.start({ contractPK: '1' }));
  expect(isInDoubt()).toBe(false);
  await store.dispatch(sayeSuspendContributions.submit());
  store.dispatch(sayeSuspendContributions.end());
  expect(isInDoubt()).toBe(true);
  expect(sayeResumeContributions.selectIsInDoubt(store.getState())).toBe(false);

  const account = store.getState().ptp.employeePK;
  store.dispatch(setPtp(testAccount({ employeePK: '2' })));
  expect(isInDoubt()).toBe(false);
  store.dispatch(setPtp(testAccount({ employeePK: account })));
  expect(isInDoubt()).toBe(true);
  store.dispatch(LOGOUT_ACTION);
  store.dispatch(setPtp(testAccount({ employeePK: account })));
  expect(isInDoubt()).toBe(false);
});

test.each([
  [200, false],
  [422, false],
  [404, false],
  [500, true],
  [504, true],
])('after an answer %i somebody who begins anew is reminded: %s', async (status, isReminded) => {
  startTestService(({ method }) => json(method === 'GET' ? 200 : status));
  signIn();
  const store = createTestStore();
  await store.dispatch(sayeSuspendContributions.start({ contractPK: '1' }));
  await store.dispatch(sayeSuspendContributions.submit());
  expect(sayeSuspendContributions.selectIsInDoubt(store.getState())).toBe(isReminded);
});
