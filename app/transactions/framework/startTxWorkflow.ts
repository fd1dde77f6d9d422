import { appUsesFeature, TX_PIN } from '../../core/brand/featureFlags';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_TRANSACTION_PIN } from '../../core/navigation/routeNames';
import type { PropsOf, RouteName } from '../../core/navigation/routeProps';
import { selectLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';

/**
 * The one way into a guided transaction, closed to who may not transact. Who signed in by fingerprint or
 * face first enters the transaction PIN, once a session.
 */
export const startTxWorkflow =
  <Route extends RouteName>(route: Route, title: string, props: PropsOf<Route>): AppThunk =>
  (_dispatch, getState) => {
    const state = getState();
    if (!state.auth.allowedToTransact) {
      return;
    }
    const needsPin =
      appUsesFeature(TX_PIN) &&
      selectLaunchData(state)?.loginMethod === 'FINGERPRINT_AUTH' &&
      !state.auth.hasHigherAccess;
    if (needsPin) {
      const passed = { nextRoute: route, nextPassProps: props, nextTitle: title };
      pushScreen(SCREEN_TRANSACTION_PIN, passed, title);
    } else {
      pushScreen(route, props, title);
    }
  };
