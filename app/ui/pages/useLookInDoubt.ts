import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { uptime } from '../../core/device/clock';
import { useAppSelector } from '../../core/store/hooks';
import { loadUnseen } from '../../core/store/unseenLoads';

/** A screen that opens is told so twice, in milliseconds. */
const SAME_VISIT = 300;

/** For who stays: the line may still be broken, and the service can take longer than the app waits. */
const LOOK_AGAIN_AFTER = [5_000, 10_000, 20_000, 40_000];

/**
 * Once nobody knows what has come of something that was sent, a page is loaded unseen if it is in view,
 * each time that somebody comes to look at it, and a few times more while they do: the service may have
 * done it meanwhile.
 */
export const useLookInDoubt = (load: (() => void) | undefined): void => {
  const screen = use(NavigationContext);
  const doubts = useAppSelector(state => state.doubts);

  /** Tells whether there was any reason to. */
  const loadInDoubt = useEffectEvent((): boolean => {
    if (!load || doubts.length === 0 || screen?.isFocused() === false) {
      return false;
    }
    loadUnseen(load);
    return true;
  });

  useEffect(() => {
    let lookedAt = -Infinity;
    let nextLook: ReturnType<typeof setTimeout> | undefined;
    const look = ([pause, ...later] = LOOK_AGAIN_AFTER) => {
      clearTimeout(nextLook);
      if (loadInDoubt()) {
        lookedAt = uptime();
        nextLook = pause === undefined ? undefined : setTimeout(look, pause, later);
      }
    };
    const beginVisit = () => {
      if (uptime() - lookedAt >= SAME_VISIT) {
        look();
      }
    };
    beginVisit();
    const endVisits = screen?.addListener('focus', beginVisit);
    const returns = AppState.addEventListener('change', state => {
      if (state === 'active') {
        beginVisit();
      } else {
        clearTimeout(nextLook);
      }
    });
    return () => {
      clearTimeout(nextLook);
      endVisits?.();
      returns.remove();
    };
  }, [doubts, screen]);
};
