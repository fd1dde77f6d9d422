/*
 * Hands the exercise workflow, its pages, progress and validation to the shared WorkflowScreen,
 * which starts it with the props passed along the route. The screen keeps no state of its own; its
 * one side effect is a dispatch on leaving.
 */
import { useEffect } from 'react';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_ISOT_CREATE } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { WorkflowScreen } from '../framework/WorkflowScreen';
import { rpcHeldBackGrants } from '../launcher/transactableActions';
import { isotCreate } from './isotCreate';
import { isotCreatePages } from './isotCreatePages';
import { getProgressPercentage, validateStep } from './isotCreateRules';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    /**
     * Merged into the shared RouteProps interface, so that ScreenProps for this route knows which
     * parameters have to be passed.
     */
    readonly [SCREEN_ISOT_CREATE]: { readonly employeeGrantPKs: readonly string[] };
  }
}

export const IsotCreateScreen = ({ navigation, route }: ScreenProps<typeof SCREEN_ISOT_CREATE>) => {
  // The effect below does nothing on mounting: it only returns a cleanup, so the grants are asked
  // for again when the screen goes away.
  const dispatch = useAppDispatch();
  // The cards may have changed meanwhile, or not have been told before.
  useEffect(() => () => void dispatch(rpcHeldBackGrants()), [dispatch]);

  return (
    <WorkflowScreen
      completeHeader={strings.isotCreate_complete_header}
      confirmation={{
        passwordType: ({ rpcLaunch }) => rpcLaunch.payload?.companyTransactionPasswordType,
        // Only an explicit false lifts the password. While the payload or its field is missing, a
        // password is still needed.
        needsPassword: ({ rpcPostGrantSelectionData }) =>
          rpcPostGrantSelectionData.payload?.passwordRequired !== false,
      }}
      eventName="Exercise"
      getProgress={getProgressPercentage}
      navigation={navigation}
      pages={isotCreatePages}
      start={getPassedNavigationProps(route)}
      validateStep={validateStep}
      workflow={isotCreate}
    />
  );
};
