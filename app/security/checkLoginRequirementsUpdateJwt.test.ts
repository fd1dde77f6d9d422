/*
 * Sends each kind of service answer through `checkLoginRequirementsUpdateJwt` and checks the
 * alert, the remaining requirements and the access token. Only an answer with a token and nothing
 * outstanding lets the participant on; the others keep the old token.
 */
import { Alert } from 'react-native';

import { getJwt, isJwtExpired } from '../core/net/accessToken';
import { json, signIn, startTestService } from '../core/net/testService';
import { selectLoginRequirements, updateLoginRequirements } from '../core/session/launchSlice';
import { createTestStore } from '../start/testStore';
import { checkLoginRequirementsUpdateJwt } from './checkLoginRequirementsUpdateJwt';

const accessToken = { accessToken: 'granted', expiresIn: 1800 };

test.each<[string, number, object, string | undefined]>([
  ['nothing', 200, { data: [], accessToken }, undefined],
  ['nothing, without a list', 200, { accessToken }, undefined],
  ['something', 200, { data: ['W9'], accessToken }, 'There was a problem'],
  ['no token', 200, { data: [] }, 'Something went wrong'],
  ['a refusal', 500, {}, 'Something went wrong'],
])('an answer with %s', async (_, status, body, title) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  signIn('held');
  startTestService(() => json(status, body));
  const store = createTestStore();
  // Starts with one requirement, so that a cleared list can be told from one left alone.
  store.dispatch(updateLoginRequirements([{ loginRequirement: 'EXCHANGE_AGREEMENT_NYSE' }]));
  await store.dispatch(checkLoginRequirementsUpdateJwt());

  expect(alert.mock.lastCall?.[0]).toBe(title);
  expect(selectLoginRequirements(store.getState())).toHaveLength(title ? 1 : 0);
  // The new token is taken over only on success; after an alert, "held" is still in place and not
  // expired.
  expect([getJwt(), isJwtExpired()]).toEqual([title ? 'held' : 'granted', false]);
});
