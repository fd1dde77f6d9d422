/*
 * Loads the election for one pre-grant behind a loading screen, then gives way to the preamble.
 * The id comes from the props the screen was opened with, and cancelling closes the whole modal.
 */
import { strings } from '../../core/i18n/strings';
import {
  dismissModal,
  getPassedNavigationProps,
  resetStackToScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE,
  type SCREEN_FLEXIBLE_GRANT_ELECTION_START,
} from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { useLoadOrAsk } from '../../ui/pages/useLoadOrAsk';
import { getFlexibleGrantElectionOverview } from './flexibleGrantElectionActions';

/**
 * Merges into the shared RouteProps interface, so that the props of this route are typed where
 * they are passed and read.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_FLEXIBLE_GRANT_ELECTION_START]: { readonly employeePreGrantId: number };
  }
}

export const FlexibleGrantElectionStartScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_FLEXIBLE_GRANT_ELECTION_START>) => {
  const { employeePreGrantId } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();

  useLoadOrAsk({
    load: () => dispatch(getFlexibleGrantElectionOverview(employeePreGrantId)),
    // Resets the stack instead of pushing, so going back from the preamble doesn't lead to the
    // loading screen.
    onLoaded: () => resetStackToScreen(SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE, {}),
    onCancel: () => dismissModal(navigation),
    errorMessage: strings.error_contact_support,
  });

  return <OvSimpleLoadingScreen />;
};
