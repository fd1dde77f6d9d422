/*
 * Shows the exchange agreement as a stack of one screen during sign-in and connects the page to
 * the session. The screen supplies the requests, the texts and what follows an acceptance, so the
 * page itself needs neither store nor launch data. Accepting leads to a new check of the login
 * requirements, while Cancel in the header logs out.
 */
import { strings } from '../../core/i18n/strings';
import { SCREEN_EXCHANGE_AGREEMENT } from '../../core/navigation/routeNames';
import { jwtGet, jwtPost, THROW_NON_200_ERRORS } from '../../core/net/requests';
import { selectLaunchData } from '../../core/session/launchSlice';
import { logout } from '../../core/session/logout';
import { selectPtpEmployeePK } from '../../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { HeaderRightButton } from '../../ui/navigation/HeaderRightButton';
import { getHeaderWithTitle } from '../../ui/navigation/headers';
import { OvNativeStackNavigator } from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { tID } from '../../ui/theme/testIds';
import { checkLoginRequirementsUpdateJwt } from '../checkLoginRequirementsUpdateJwt';
import { NyseAgreement } from './NyseAgreement';

/**
 * Has no slash at its end because the paths from the page begin with one: the decision goes to
 * rest/participant/v2/nyse-exchange-agreement-login-requirement/decision.
 */
const API = 'rest/participant/v2';

/**
 * The page takes any resolved post as an acceptance and shows an error only for a rejected one, so
 * the post must keep the option that turns a refusing status into an error.
 */
const NyseScreen = () => {
  const dispatch = useAppDispatch();
  const launchData = useAppSelector(selectLaunchData);
  const employeePK = useAppSelector(selectPtpEmployeePK);
  // Without launch data neither request could be made, so nothing is drawn. The check has to stay
  // below the hooks, which must run in the same order at every render.
  if (!launchData) {
    return null;
  }

  return (
    <NyseAgreement
      httpGet={path => jwtGet(launchData, API + path)}
      httpPost={path =>
        jwtPost(launchData, API + path, undefined, THROW_NON_200_ERRORS, employeePK)
      }
      onAcceptSuccess={() => void dispatch(checkLoginRequirementsUpdateJwt())}
      translations={{
        needToAccept: strings.xac_need_to_accept,
        acceptError: strings.xac_generic_error,
        fetchError: strings.xac_generic_error,
        checkboxLabel: strings.xac_checkbox_label,
        acceptButtonLabel: strings.xac_accept_button_label,
      }}
    />
  );
};

const routes = [
  route(
    SCREEN_EXCHANGE_AGREEMENT,
    () => NyseScreen,
    () => ({
      ...getHeaderWithTitle(strings.exchange_agreement_routes_header),
      // The requirement cannot be put off, so the only way to leave the page without accepting is
      // to end the session.
      headerRight: () => (
        <HeaderRightButton
          onPress={() => logout(false)}
          testID={tID('nyseExchangeAgreementCancelHeaderButton')}
          text={strings.button_cancel}
        />
      ),
    }),
  ),
];

/** The login requirement to accept the exchange's terms: there is no way on without it. */
export const ExchangeAgreementLoginRequirementRoutes = () => (
  <OvNativeStackNavigator routes={routes} screenOptions={defaultStackNavigatorConfig} />
);
