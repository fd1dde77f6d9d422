import {
  SCREEN_SETTINGS_OVERVIEW,
  SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY,
  SCREEN_TAX_CERTIFICATION_SETTINGS,
  SCREEN_GENERAL_DISCLOSURE_LIST,
  SCREEN_ZB_GENERAL_DISCLOSURE_LIST,
  SCREEN_PUSH_NOTIFICATIONS_SETTINGS,
  SCREEN_EXCHANGE_AGREEMENT,
  SCREEN_CONTACT_US,
  SCREEN_CHANGE_OWN_PASSWORD,
  SCREEN_CHANGE_OWN_TX_PASSWORD,
  SCREEN_SECURITY_LIST,
  SCREEN_SECURITY_VERIFICATION,
  MID_SESSION_IDP_MFA,
  SCREEN_PROFILE_OVERVIEW,
  SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS,
  SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS,
  SCREEN_DOCUMENT_CATEGORY_LIST,
  SCREEN_DOCUMENT_SUBCATEGORY_LIST,
  SCREEN_DOCUMENT_LIST,
  SCREEN_SUB_DOCUMENT_LIST,
  SCREEN_DOCUMENT_LOADER,
  SCREEN_BRANDING_LIST,
  SCREEN_BRANDING_COLORS,
  SCREEN_BRANDING_COMPONENTS,
  SCREEN_BRANDING_TYPOGRAPHY,
  SCREEN_BRANDING_CUSTOM_COLORS,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
} from '../core/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import { PushNotificationsScreen } from '../push/PushNotificationsScreen';
import { getHeaderWithTitle } from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { LogoutButtonComponent } from '../settings/LogoutButtonComponent';
import { PortfolioSelectDisplayCurrencyScreen } from '../settings/PortfolioSelectDisplayCurrencyScreen';
import { SettingsOverviewScreen } from '../settings/SettingsOverviewScreen';
import { EmptyScreen } from './EmptyScreen';

/** The document screens are titled with what was opened. */
const getHeaderWithLabelOf = (opened: unknown) =>
  getHeaderWithTitle((opened as { readonly label?: string } | undefined)?.label);

const routes: readonly RouteDefinition[] = [
  {
    routeName: SCREEN_SETTINGS_OVERVIEW,
    screen: SettingsOverviewScreen,
    navigationOptions: () => ({
      ...getHeaderWithTitle(strings.settingsScreen_title),
      headerRight: () => <LogoutButtonComponent />,
    }),
  },
  {
    routeName: SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY,
    screen: PortfolioSelectDisplayCurrencyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.portfolioCurrency_portfolioCurrency),
  },
  {
    routeName: SCREEN_TAX_CERTIFICATION_SETTINGS,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.tax_certification_modal_title),
  },
  {
    routeName: SCREEN_GENERAL_DISCLOSURE_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.settingsScreen_generalDisclosures),
  },
  {
    routeName: SCREEN_ZB_GENERAL_DISCLOSURE_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.settingsScreen_generalDisclosures),
  },
  {
    routeName: SCREEN_PUSH_NOTIFICATIONS_SETTINGS,
    screen: PushNotificationsScreen,
    navigationOptions: () => getHeaderWithTitle(strings.push_notifications_settings_title_text),
  },
  {
    routeName: SCREEN_EXCHANGE_AGREEMENT,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.settingsScreen_exchangeAgreement),
  },
  {
    routeName: SCREEN_CONTACT_US,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.settingsScreen_contactUs),
  },
  {
    routeName: SCREEN_CHANGE_OWN_PASSWORD,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.changeOwnPassword_title_account),
  },
  {
    routeName: SCREEN_CHANGE_OWN_TX_PASSWORD,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.changeOwnPassword_title_transaction),
  },
  {
    routeName: SCREEN_SECURITY_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.settingsScreen_securitySettings),
  },
  {
    routeName: SCREEN_SECURITY_VERIFICATION,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.securityVerificationScreen_header),
  },
  {
    routeName: MID_SESSION_IDP_MFA,
    screen: EmptyScreen,
    navigationOptions: { headerShown: false, presentation: 'fullScreenModal' },
  },
  {
    routeName: SCREEN_PROFILE_OVERVIEW,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.profile_screen_title),
  },
  {
    routeName: SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.bankReference_bankAccounts),
  },
  {
    routeName: SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.bankReference_bankAccount),
  },
  {
    routeName: SCREEN_DOCUMENT_CATEGORY_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.settingsScreen_accountDocuments),
  },
  {
    routeName: SCREEN_DOCUMENT_SUBCATEGORY_LIST,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithLabelOf(route.params?.props?.category),
  },
  {
    routeName: SCREEN_DOCUMENT_LIST,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithLabelOf(route.params?.props?.subcategory),
  },
  {
    routeName: SCREEN_SUB_DOCUMENT_LIST,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithLabelOf(route.params?.props?.document),
  },
  {
    routeName: SCREEN_DOCUMENT_LOADER,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithLabelOf(route.params?.props),
  },
  {
    routeName: SCREEN_BRANDING_LIST,
    screen: EmptyScreen,
    navigationOptions: { title: 'Branding' },
  },
  {
    routeName: SCREEN_BRANDING_COLORS,
    screen: EmptyScreen,
    navigationOptions: { title: 'Brand Colors' },
  },
  {
    routeName: SCREEN_BRANDING_COMPONENTS,
    screen: EmptyScreen,
    navigationOptions: { title: 'Components' },
  },
  {
    routeName: SCREEN_BRANDING_TYPOGRAPHY,
    screen: EmptyScreen,
    navigationOptions: { title: 'Typography' },
  },
  {
    routeName: SCREEN_BRANDING_CUSTOM_COLORS,
    screen: EmptyScreen,
    navigationOptions: { title: 'Custom Colors' },
  },
];

export const OvSettingRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_SETTINGS_OVERVIEW}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
