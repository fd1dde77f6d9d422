import { StyleSheet, Text, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { isBrand, ZALBROOK } from '../core/brand/brandIdentity';
import { getZalbrookURLs } from '../core/brand/brandLinks';
import {
  ADD_BANK_ACCOUNTS,
  appUsesFeature,
  DOCUMENTS_SECTION,
  IDP_MID_SESSION_MFA,
  PROFILE_DISPLAY,
  PUSH_NOTIFICATION,
  TAX_CERTIFICATION,
} from '../core/brand/featureFlags';
import { getStringsForDialect, strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import {
  SCREEN_CONTACT_US,
  SCREEN_DOCUMENT_CATEGORY_LIST,
  SCREEN_GENERAL_DISCLOSURE_LIST,
  SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS,
  SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY,
  SCREEN_PROFILE_OVERVIEW,
  SCREEN_SECURITY_LIST,
  SCREEN_TAX_CERTIFICATION_SETTINGS,
  SCREEN_ZB_GENERAL_DISCLOSURE_LIST,
} from '../core/navigation/routeNames';
import { PUSH_NOTIFICATIONS_DISABLED } from '../core/session/loginResult';
import { selectLaunchData } from '../core/session/launchSlice';
import { clearPtp, selectPtp } from '../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { getCurrencySymbol } from '../core/values/formatDialect';
import { selectDisplayCurrency } from '../portfolio/portfolioSlice';
import { PushNotificationsSettingsScreenRow } from '../push/PushNotificationsSettingsScreenRow';
import { pushProtectedScreen } from '../security/verification/pushProtectedScreen';
import { selectIsTaxCertified } from '../tax/taxCertificationSlice';
import { openLink } from '../ui/html/openLink';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import type { RefreshControlElement } from '../ui/pages/PageRefreshControl';
import { OvDisclosureRow } from '../ui/rows/OvDisclosureRow';
import { OvKeyValueHeaderRow } from '../ui/rows/OvKeyValueHeaderRow';
import { Colors } from '../ui/theme/colors';
import { tID } from '../ui/theme/testIds';
import { ovTypography } from '../ui/theme/typography';
import { getAuthenticationRows } from './authenticationRows';
import { OptionsProfileRow } from './profile/ProfileHeader';
import { PtpIdentificationHeaderComponent } from './PtpIdentificationHeaderComponent';
import { SecurityRows } from './SecurityRows';
import type { SettingsOverview } from './settingsSlice';
import { UnsupportedDialectMessage } from './UnsupportedDialectMessage';

const styles = StyleSheet.create({
  note: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour, padding: 12 },
});

/** In the language that the participant asked for, not in the one that they got. */
const unsupportedLanguageMessage = (requestedDialect: string) => {
  const requested = getStringsForDialect(requestedDialect);
  return `${requested.portfolio_unsupportedLanguageAlert}\n${requested.portfolio_unsupportedLanguageAlert_message}`;
};

const AppSettings = ({ settingsOverview }: { readonly settingsOverview: SettingsOverview }) => {
  const dispatch = useAppDispatch();
  const displayCurrency = useAppSelector(selectDisplayCurrency);
  const { allowedToChangeDisplayCurrency, pushNotificationsAllowed } = useAppSelector(selectPtp);
  const isTaxCertified = useAppSelector(selectIsTaxCertified) && appUsesFeature(TAX_CERTIFICATION);
  const hasBankAccounts = appUsesFeature(ADD_BANK_ACCOUNTS) && settingsOverview.showBankAccounts;
  const hasPushNotifications =
    appUsesFeature(PUSH_NOTIFICATION) && pushNotificationsAllowed !== PUSH_NOTIFICATIONS_DISABLED;

  return (
    <>
      {(allowedToChangeDisplayCurrency ||
        isTaxCertified ||
        hasBankAccounts ||
        hasPushNotifications) && (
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
      {isTaxCertified && (
        <OvDisclosureRow
          leftText={strings.tax_certification_modal_title}
          onPress={() => pushScreen(SCREEN_TAX_CERTIFICATION_SETTINGS, {})}
          rightText={strings.settingsOverview_taxCertification_certifiedState}
        />
      )}
      {hasBankAccounts && (
        <OvDisclosureRow
          leftText={strings.bankReference_bankAccounts}
          onPress={() => dispatch(pushProtectedScreen(SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS))}
          testID={tID('bankAccounts')}
        />
      )}
      {hasPushNotifications && <PushNotificationsSettingsScreenRow />}
    </>
  );
};

const SecuritySettings = () => {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(getAuthenticationRows, shallowEqual);

  return (
    rows.length > 0 && (
      <>
        <OvKeyValueHeaderRow headerText={strings.settingsScreen_securityHeader} />
        {appUsesFeature(IDP_MID_SESSION_MFA) ? (
          <OvDisclosureRow
            leftText={strings.settingsScreen_securitySettings}
            onPress={() => dispatch(pushProtectedScreen(SCREEN_SECURITY_LIST))}
            testID={tID('securityButton')}
          />
        ) : (
          <SecurityRows biometricsTestID="settings-biometrics" rows={rows} />
        )}
      </>
    )
  );
};

const Assistance = () => {
  const learningCenter = isBrand(ZALBROOK) && getZalbrookURLs()?.financialWellness.url;

  return (
    <>
      <OvKeyValueHeaderRow headerText={strings.settingsScreen_getAssistanceHeader} />
      <OvDisclosureRow
        leftText={strings.settingsScreen_contactUs}
        onPress={() => pushScreen(SCREEN_CONTACT_US, {})}
        testID={tID('contactUsButton')}
      />
      {learningCenter && (
        <>
          <OvDisclosureRow
            leftText={strings.settingsScreen_learningCenter}
            onPress={() => openLink(learningCenter)}
          />
          <Text style={styles.note}>{strings.settingsScreen_financialWellnessInfo}</Text>
        </>
      )}
    </>
  );
};

const Documents = () => (
  <>
    <OvKeyValueHeaderRow headerText={strings.settingsScreen_documentsHeader} />
    {appUsesFeature(DOCUMENTS_SECTION) && (
      <OvDisclosureRow
        leftText={strings.settingsScreen_accountDocuments}
        onPress={() => pushScreen(SCREEN_DOCUMENT_CATEGORY_LIST, {})}
        testID={tID('accountDocuments')}
      />
    )}
    <OvDisclosureRow
      leftText={strings.settingsScreen_generalDisclosures}
      onPress={() =>
        pushScreen(
          isBrand(ZALBROOK) ? SCREEN_ZB_GENERAL_DISCLOSURE_LIST : SCREEN_GENERAL_DISCLOSURE_LIST,
          {},
        )
      }
    />
  </>
);

interface SettingsOverviewLoadedScreenProps {
  readonly settingsOverview: SettingsOverview;
  readonly refreshControl: RefreshControlElement;
}

export const SettingsOverviewLoadedScreen = ({
  settingsOverview,
  refreshControl,
}: SettingsOverviewLoadedScreenProps) => {
  const dispatch = useAppDispatch();
  const launchData = useAppSelector(selectLaunchData);
  const loginResult = launchData?.loginResult;
  const hasSeveralAccounts = (launchData?.allLinkedPtps.length ?? 0) > 1;

  return (
    <OvOuterScrollView refreshControl={refreshControl}>
      <View testID={tID('settingsRoot')}>
        {appUsesFeature(PROFILE_DISPLAY) ? (
          <OptionsProfileRow onPress={() => pushScreen(SCREEN_PROFILE_OVERVIEW, {})} />
        ) : (
          <PtpIdentificationHeaderComponent />
        )}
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
        <AppSettings settingsOverview={settingsOverview} />
        <SecuritySettings />
        <Assistance />
        <Documents />
      </View>
    </OvOuterScrollView>
  );
};
