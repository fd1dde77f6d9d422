import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { ReactReduxContext } from 'react-redux';
import type { Store } from 'redux';

import { uptime } from '../../core/device/clock';
import { loadUnseen } from '../../core/store/unseenLoads';
import type { RootState } from '../../core/store/types';

/** A screen that opens is told so twice, in milliseconds. */
const SAME_VISIT = 300;

/**
 * Once nobody knows what has come of something that was sent, a page is loaded unseen each time that
 * somebody comes to look at it: the service may have done it meanwhile.
 */
export const useLookInDoubt = (load: (() => void) | undefined): void => {
  const screen = use(NavigationContext);
  const store: Store<RootState> | undefined = use(ReactReduxContext)?.store;
  const lookedAt = useRef(-Infinity);

  const look = useEffectEvent(() => {
    const isSameVisit = uptime() - lookedAt.current < SAME_VISIT;
    if (load && store?.getState().isInDoubt && screen?.isFocused() !== false && !isSameVisit) {
      lookedAt.current = uptime();
      loadUnseen(load);
    }
  });

  useEffect(() => {
    look();
    const endVisits = screen?.addListener('focus', () => look());
    const returns = AppState.addEventListener('change', state => {
      if (state === 'active') {
        look();
      }
    });
    return () => {
      endVisits?.();
      returns.remove();
    };
  }, [screen]);
};
