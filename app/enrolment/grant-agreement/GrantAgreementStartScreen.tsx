import { strings } from '../../core/i18n/strings';
import {
  dismissModal,
  getPassedNavigationProps,
  resetStackToScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_GRANT_AGREEMENT_OVERVIEW,
  type SCREEN_GRANT_AGREEMENT_START,
} from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { useLoadOrAsk } from '../../ui/pages/useLoadOrAsk';
import { getGrantAgreementOverview } from './grantAgreementActions';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_GRANT_AGREEMENT_START]: { readonly grantId: number };
  }
}

export const GrantAgreementStartScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_START>) => {
  const { grantId } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();

  useLoadOrAsk({
    load: () => dispatch(getGrantAgreementOverview(grantId)),
    onLoaded: () => resetStackToScreen(SCREEN_GRANT_AGREEMENT_OVERVIEW, {}),
    onCancel: () => dismissModal(navigation),
    errorTitle: strings.grant_agreement_initial_get_error_title,
    errorMessage: strings.grant_agreement_initial_get_error_message,
  });

  return <OvSimpleLoadingScreen />;
};
