import { render } from '@testing-library/react-native';

import { getJwt, isJwtExpired } from '../core/net/accessToken';
import { fakeLoginResultPtpApiVal } from '../core/session/loginResult';
import { createAppStore } from './appStore';
import { OvPtpMobileLauncher } from './OvPtpMobileLauncher';
import { initialAppState } from './rootReducer';

test('nothing of a session is left once the host has taken the app down', () => {
  const store = createAppStore();
  const { unmount } = render(
    <OvPtpMobileLauncher
      rn_startup_prop_api_base_url="https://service.example/"
      rn_startup_prop_is_mfa_done
      rn_startup_prop_jwt="token"
      rn_startup_prop_jwt_expiry="9999999999"
      rn_startup_prop_login_method="PASSWORD"
      rn_startup_prop_login_result={JSON.stringify(fakeLoginResultPtpApiVal())}
      store={store}
    >
      {null}
    </OvPtpMobileLauncher>,
  );
  expect(getJwt()).toBe('token');
  expect(store.getState().idpMultifactorAuth.isMfaDone).toBe(true);

  unmount();
  expect([getJwt(), isJwtExpired()]).toEqual(['', true]);
  expect(store.getState()).toEqual(initialAppState);
});
