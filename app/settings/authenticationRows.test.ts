/*
 * Checks which security rows appear, and in which order, for a way of signing in, an account and
 * the transaction password setting.
 */
import { testLaunchData } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import type { LoginResultPtp } from '../core/session/loginResult';
import { SUCCESS } from '../core/store/rpcData';
import { createTestStore, testAccount } from '../start/testStore';
import { getAuthenticationRows } from './authenticationRows';
import { RPC_SETTINGS_OVERVIEW } from './settingsSlice';

// The columns are sign-in method, changes to the account, whether the transaction password can be
// changed, and the expected rows. The last two cases differ in `isIdpParticipant` too: without it,
// SSO still offers biometrics, but no account password.
test.each<[string, Partial<LoginResultPtp>, boolean, readonly string[]]>([
  ['PASSWORD', {}, true, ['BIOMETRICS', 'ACCOUNT_PASSWORD', 'TRANSACTION_PASSWORD']],
  ['PASSWORD', { companyAllowsFingerprintAuth: false }, false, ['ACCOUNT_PASSWORD']],
  ['FINGERPRINT_AUTH', {}, false, ['BIOMETRICS']],
  ['FINGERPRINT_AUTH', { originallyLoggedInPtp: false }, false, []],
  ['SSO', { isIdpParticipant: true }, false, []],
  ['SSO', { isIdpParticipant: false }, true, ['BIOMETRICS', 'TRANSACTION_PASSWORD']],
])(
  'signed in by %s to %j, with a transaction password %s',
  (loginMethod, account, showChangeTransactionPassword, rows) => {
    const store = createTestStore(testAccount(account));
    const type = RPC_SETTINGS_OVERVIEW;
    const payload = { showChangeTransactionPassword };
    // The key has to be that of the test account, or the selector would not find the overview.
    store.dispatch({ type, rpcActionType: SUCCESS, key: '1', payload });
    // The device allows biometrics in every case, so a missing "BIOMETRICS" row comes from the
    // account or the sign-in method.
    store.dispatch(
      setLaunchData({ ...testLaunchData, loginMethod, deviceAllowsFingerprintAuth: true }),
    );
    expect(getAuthenticationRows(store.getState())).toEqual(rows);
  },
);
