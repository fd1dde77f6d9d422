import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { pushScreen } from '../core/navigation/navigation';
import { PUSH_NOTIFICATIONS_TEASER } from '../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../core/navigation/transitioningFlag';
import { useAppSelector } from '../core/store/hooks';
import { getShouldShowNotificationsTeaser } from './pushNotificationsSlice';

/** Opens over nothing else: who has gone on from here is invited when they come back. */
const Invitation = () => {
  useFocusEffect(
    useCallback(() => {
      let isInView = true;
      const open = async () => {
        await whenTransitionHasEnded();
        if (isInView) {
          pushScreen(PUSH_NOTIFICATIONS_TEASER, {});
        }
      };
      void open();
      return () => {
        isInView = false;
      };
    }, []),
  );
  return null;
};

/** Opens the invitation once it is due. */
export const TeaserManager = () =>
  useAppSelector(getShouldShowNotificationsTeaser) && <Invitation />;
