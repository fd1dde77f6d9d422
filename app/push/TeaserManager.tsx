import { useEffect } from 'react';

import { pushScreen } from '../core/navigation/navigation';
import { PUSH_NOTIFICATIONS_TEASER } from '../core/navigation/routeNames';
import { useAppSelector } from '../core/store/hooks';
import { getShouldShowNotificationsTeaser } from './pushNotificationsSlice';

/** Opens the invitation once it is due. */
export const TeaserManager = () => {
  const isDue = useAppSelector(getShouldShowNotificationsTeaser);

  useEffect(() => {
    if (isDue) {
      pushScreen(PUSH_NOTIFICATIONS_TEASER, {});
    }
  }, [isDue]);

  return null;
};
