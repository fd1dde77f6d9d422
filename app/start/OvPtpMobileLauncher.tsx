import { useEffect, useState, type ReactNode } from 'react';

import { forgetJwt } from '../core/net/accessToken';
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
  useState(() => store.dispatch(startSession(properties)));

  useEffect(() => {
    // A session whose app was killed could not do it at its end.
    void deleteDownloads();
    return () => {
      forgetJwt();
      store.dispatch(LOGOUT_ACTION);
      void deleteDownloads();
    };
  }, [store]);

  return children;
};
