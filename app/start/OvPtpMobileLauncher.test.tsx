/*
 * Checks how a session begins and ends as the launcher is mounted and unmounted, with a real store
 * and a test service in place of the network. The first test covers what must be gone afterwards:
 * token, state and downloaded files. The second covers two sessions that overlap, where the older
 * one is removed last.
 */
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

import { getJwt, isJwtExpired } from '../core/net/accessToken';
import { settle, startTestService } from '../core/net/testService';
import { fakeLoginResultPtpApiVal } from '../core/session/loginResult';
import { getLocalPath } from '../documents/documentFiles';
import { setHasHigherAccess } from '../security/authSlice';
import { createAppStore, type AppStore } from './appStore';
import { OvPtpMobileLauncher } from './OvPtpMobileLauncher';
import { initialAppState } from './rootReducer';

/** A document that somebody reads, or was reading when the app was killed. */
const downloadStatement = async () => {
  // The service has to stand before the fetch below, which it answers with the first bytes of a
  // PDF.
  startTestService(() => new Response('%PDF-'));
  const path = getLocalPath('statement.pdf');
  await ReactNativeBlobUtil.config({ path }).fetch('GET', 'https://service.example/statement');
  // A function, not a result: the file is looked for when the test calls it, after the launcher
  // has had its chance to delete it.
  return () => ReactNativeBlobUtil.fs.exists(path);
};

/**
 * The token is also the text on the screen, so a test can tell by it which session is drawn.
 */
const start = (store: AppStore, token: string) =>
  render(
    <OvPtpMobileLauncher
      rn_startup_prop_api_base_url="https://service.example/"
      rn_startup_prop_is_mfa_done
      rn_startup_prop_jwt={token}
      rn_startup_prop_jwt_expiry="9999999999"
      rn_startup_prop_login_method="PASSWORD"
      rn_startup_prop_login_result={JSON.stringify(fakeLoginResultPtpApiVal())}
      store={store}
    >
      <Text>{token}</Text>
    </OvPtpMobileLauncher>,
  );

test('nothing of a session is left once the host has taken the app down, or killed it', async () => {
  const isOldStatementThere = await downloadStatement();
  const store = createAppStore();
  const { unmount } = start(store, 'token');
  expect(getJwt()).toBe('token');
  expect(store.getState().idpMultifactorAuth.isMfaDone).toBe(true);

  // The launcher does not wait for the deletion it starts on mounting, so the test must let it
  // finish before looking.
  await settle();
  expect(await isOldStatementThere()).toBe(false);

  const isStatementThere = await downloadStatement();
  // Token and state are cleared at once on unmounting and are checked without waiting; only the
  // file needs `settle`.
  unmount();
  expect([getJwt(), isJwtExpired()]).toEqual(['', true]);
  expect(store.getState()).toEqual(initialAppState);
  await settle();
  expect(await isStatementThere()).toBe(false);
});

test('a session that the phone takes down late leaves the next one alone, and nothing in it', () => {
  const store = createAppStore();
  const { queryByText, unmount } = start(store, 'first');
  store.dispatch(setHasHigherAccess(false));
  // The first launcher is still mounted here. The new session must reset `auth`, changed just
  // above, and leave the first one drawing nothing.
  start(store, 'second');
  const begun = store.getState();
  expect(begun.auth).toEqual(initialAppState.auth);
  expect(queryByText('first')).toBeNull();
  unmount();
  expect(getJwt()).toBe('second');
  // `toBe` compares identity: the late unmount may not even put an equal state in place of this
  // one.
  expect(store.getState()).toBe(begun);
});
