import { useEffect, useEffectEvent, useState } from 'react';

import {
  getPassedNavigationProps,
  resetStackToScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_IDP_START } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { getIdpMfaSteps, getMfaOptions } from './mfaSteps';

/** Gives way to the participant's first page, once no screen moves any more. */
export const IdpMfaStartScreen = ({ route }: ScreenProps<typeof SCREEN_IDP_START>) => {
  const mfaOptions = useAppSelector(getMfaOptions);
  const isTransitioning = useAppSelector(state => state.navigation.isTransitioning);
  const [landingStep] = useState(() => getIdpMfaSteps(mfaOptions)[0]);

  const moveOn = useEffectEvent(() =>
    resetStackToScreen(landingStep, getPassedNavigationProps(route)),
  );
  useEffect(() => {
    if (isTransitioning) {
      return undefined;
    }
    // The stack around this screen is in place only when all of it has been drawn.
    const timer = setTimeout(() => moveOn());
    return () => clearTimeout(timer);
  }, [isTransitioning]);

  return null;
};
