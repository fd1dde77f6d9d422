import { useEffect } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { appUsesFeature, IDP_MID_SESSION_MFA, PUSH_NOTIFICATION } from '../core/brand/featureFlags';
import { getStringsForDialect, strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import {
  SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY,
  SCREEN_SECURITY_LIST,
} from '../core/navigation/routeNames';
import { selectLaunchData } from '../core/session/launchSlice';
import { PUSH_NOTIFICATIONS_DISABLED } from '../core/session/loginResult';
import { clearPtp, selectPtp } from '../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { getCurrencySymbol } from '../core/values/formatDialect';
import { selectDisplayCurrency } from '../portfolio/portfolioSlice';
import { PushNotificationsSettingsScreenRow } from '../push/PushNotificationsSettingsScreenRow';
import { OvDisclosureRow } from '../ui/rows/OvDisclosureRow';
import { OvKeyValueHeaderRow } from '../ui/rows/OvKeyValueHeaderRow';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import { pushProtectedScreen } from '../security/verification/pushProtectedScreen';
import { tID } from '../ui/theme/testIds';
import { getAuthenticationRows } from './authenticationRows';
import { PtpIdentificationHeaderComponent } from './PtpIdentificationHeaderComponent';
import { SecurityRows } from './SecurityRows';
import { rpcSettingsOverview } from './settingsActions';
import { UnsupportedDialectMessage } from './UnsupportedDialectMessage';

/** In the language that the participant asked for, not in the one that they got. */
const unsupportedLanguageMessage = (requestedDialect: string) => {
  const requested = getStringsForDialect(requestedDialect);
  return `${requested.portfolio_unsupportedLanguageAlert}\n${requested.portfolio_unsupportedLanguageAlert_message}`;
};

export const SettingsOverviewScreen = () => {
  const dispatch = useAppDispatch();
  const launchData = useAppSelector(selectLaunchData);
  const displayCurrency = useAppSelector(selectDisplayCurrency);
  const { employeePK, allowedToChangeDisplayCurrency, pushNotificationsAllowed } =
    useAppSelector(selectPtp);

  const securityRows = useAppSelector(getAuthenticationRows, shallowEqual);

  useEffect(() => {
    if (employeePK) {
      void dispatch(rpcSettingsOverview(employeePK));
    }
  }, [dispatch, employeePK]);

  const loginResult = launchData?.loginResult;
  const hasSeveralAccounts = (launchData?.allLinkedPtps.length ?? 0) > 1;
  const hasPushNotifications =
    appUsesFeature(PUSH_NOTIFICATION) && pushNotificationsAllowed !== PUSH_NOTIFICATIONS_DISABLED;

  return (
    <OvOuterScrollView>
      <View testID={tID('settingsRoot')}>
        <PtpIdentificationHeaderComponent />
        {loginResult?.unsupportedLanguageRequested && (
          <UnsupportedDialectMessage
            message={unsupportedLanguageMessage(loginResult.requestedDialect)}
            supportedLanguages={loginResult.allSupportedLanguages ?? []}
          />
        )}
        {hasSeveralAccounts && (
          <OvDisclosureRow
            leftText={strings.settingsOverview_switchAccount}
            onPress={() => dispatch(clearPtp())}
            testID={tID('settingsSwitchAccountButton')}
          />
        )}
        {(allowedToChangeDisplayCurrency || hasPushNotifications) && (
          <OvKeyValueHeaderRow headerText={strings.settingsScreen_appSettingsHeader} />
        )}
        {allowedToChangeDisplayCurrency && (
          <OvDisclosureRow
            leftText={strings.portfolioCurrency_portfolioCurrency}
            onPress={() => pushScreen(SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY, {})}
            rightText={
              displayCurrency ? getCurrencySymbol(displayCurrency) : strings.currency_noConversion
            }
          />
        )}
        {hasPushNotifications && <PushNotificationsSettingsScreenRow />}
        {securityRows.length > 0 && (
          <OvKeyValueHeaderRow headerText={strings.settingsScreen_securityHeader} />
        )}
        {securityRows.length > 0 && appUsesFeature(IDP_MID_SESSION_MFA) ? (
          <OvDisclosureRow
            leftText={strings.settingsScreen_securitySettings}
            onPress={() => dispatch(pushProtectedScreen(SCREEN_SECURITY_LIST))}
            testID={tID('securityButton')}
          />
        ) : (
          <SecurityRows biometricsTestID="settings-biometrics" rows={securityRows} />
        )}
      </View>
    </OvOuterScrollView>
  );
};
