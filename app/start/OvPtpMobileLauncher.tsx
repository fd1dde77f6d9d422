import { useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';

import { forgetJwt } from '../core/net/accessToken';
import { selectLaunchData } from '../core/session/launchSlice';
import { LOGOUT_ACTION } from '../core/session/logout';
import { deleteDownloads } from '../documents/documentFiles';
import type { AppStore } from './appStore';
import { startSession, type StartupProperties } from './startSession';

interface OvPtpMobileLauncherProps extends StartupProperties {
  readonly store: AppStore;
  readonly children: ReactNode;
}

/** One session, from the host's start to the host's removal of the app. */
export const OvPtpMobileLauncher = ({
  store,
  children,
  ...properties
}: OvPtpMobileLauncherProps) => {
  // Runs once, before the first drawing: every screen finds the session in place.
  const [session] = useState(() => store.dispatch(startSession(properties)));
  // Android may take this down only when the next session has begun, and the screens would act in that one.
  const isInForce = () => selectLaunchData(store.getState())?.session === session;
  const isShown = useSyncExternalStore(listener => store.subscribe(listener), isInForce);

  useEffect(() => {
    // A session whose app was killed could not do it at its end.
    void deleteDownloads();
    return () => {
      if (selectLaunchData(store.getState())?.session !== session) {
        return;
      }
      forgetJwt();
      store.dispatch(LOGOUT_ACTION);
      void deleteDownloads();
    };
  }, [session, store]);

  return isShown ? children : null;
};
