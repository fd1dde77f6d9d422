/*
 * Lays out the settings stack: the overview and what it leads to, such as security, profile, bank
 * accounts, account documents, disclosures and branding. Each route joins a name, a screen and its
 * header options. Most titles are fixed string keys, but the document screens take theirs from the
 * parameters they were opened with. Three small helpers read that title, and they must agree with
 * how the callers shape `params.props`. The component at the end passes the list to the navigator
 * and starts it at the overview.
 */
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
  type ScreenOptionsInput,
} from '../ui/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import { PushNotificationsScreen } from '../push/PushNotificationsScreen';
import {
  ChangeOwnPasswordScreen,
  ChangeOwnTxPasswordScreen,
} from '../security/passwords/changePasswordScreens';
import { getHeaderWithTitle } from '../ui/navigation/headers';
import { route } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { OvIdpRoutes } from '../security/verification/OvIdpRoutes';
import { SecurityVerificationScreen } from '../security/verification/SecurityVerificationScreen';
import { BrandColorsScreen } from '../settings/branding/BrandColorsScreen';
import { BrandComponentsScreen } from '../settings/branding/BrandComponentsScreen';
import { BrandingList } from '../settings/branding/BrandingList';
import { BrandTypographyScreen } from '../settings/branding/BrandTypographyScreen';
import { CustomColorScreen } from '../settings/branding/CustomColorScreen';
import { AgreementListScreen } from '../settings/disclosures/AgreementListScreen';
import { ExchangeAgreementScreen } from '../settings/disclosures/ExchangeAgreementScreen';
import { ZBAgreementListScreen } from '../settings/disclosures/ZBAgreementListScreen';
import { DocumentCategoryListScreen } from '../settings/account-documents/DocumentCategoryListScreen';
import {
  DocumentListScreen,
  DocumentSubcategoryListScreen,
  SubDocumentListScreen,
} from '../settings/account-documents/documentListScreens';
import { AccountDocumentScreen } from '../settings/account-documents/AccountDocumentScreen';
import { ContactUsScreen } from '../settings/help/ContactUsScreen';
import { BankAccountsHeaderAddButton } from '../settings/bank-accounts/BankAccountsHeaderAddButton';
import { BankAccountsScreenContainer } from '../settings/bank-accounts/BankAccountsScreenContainer';
import { BankAccountsViewDetailsScreen } from '../settings/bank-accounts/BankAccountsViewDetailsScreen';
import { LogoutButtonComponent } from '../settings/LogoutButtonComponent';
import { PortfolioSelectDisplayCurrencyScreen } from '../settings/currency/PortfolioSelectDisplayCurrencyScreen';
import { ProfileScreen } from '../settings/profile/ProfileScreen';
import { SecurityListScreen } from '../settings/SecurityListScreen';
import { SettingsOverviewScreen } from '../settings/SettingsOverviewScreen';
import { TaxCertificationSettingsScreen } from '../tax/TaxCertificationSettingsScreen';

/**
 * Parameters reach this untyped, so the cast only claims that there may be a `label`; nothing
 * checks it at run time. With `null` or `undefined` the optional chaining yields `undefined` as
 * the title instead of throwing.
 */
const getHeaderWithLabelOf = (opened: unknown) =>
  getHeaderWithTitle((opened as { readonly label?: string } | undefined)?.label);

/** The document screens are titled with what was opened. */
const titledByLabel = ({ route: { params } }: ScreenOptionsInput) =>
  getHeaderWithLabelOf(params?.props);

/**
 * For screens whose props hold the opened item under a name. With `titledByLabelOf('category')`
 * and the props `{ category: { label: 'Tax' } }`, the title is "Tax". `titledByLabel` above reads
 * one level higher: there the props themselves carry the `label`. The outer call fixes the name
 * once, when the list is built; the inner one runs with the screen's own route. If `params` or
 * `props` is missing, the title is `undefined`.
 */
const titledByLabelOf =
  (opened: 'category' | 'subcategory' | 'document') =>
  ({ route: { params } }: ScreenOptionsInput) =>
    getHeaderWithLabelOf(params?.props?.[opened]);

/**
 * The third argument takes several forms: a string key for a fixed title, an object for fixed
 * options, or a function where the header depends on the route or holds a component. The two
 * disclosure lists share a title key but are separate screens under separate names.
 * `MID_SESSION_IDP_MFA` opens the same `OvIdpRoutes` that serve at sign-in, here as a full-screen
 * modal without this stack's header. For the document lists, the name given to `titledByLabelOf`
 * is that of the item one level up: the subcategory list is titled by its category, the document
 * list by its subcategory.
 */
export const routes = [
  route(
    SCREEN_SETTINGS_OVERVIEW,
    () => SettingsOverviewScreen,
    () => ({
      ...getHeaderWithTitle(strings.settingsScreen_title),
      // Set after the spread, so that the logout button stays even if `getHeaderWithTitle` brings
      // a `headerRight` of its own. Only this route of the stack shows it.
      headerRight: () => <LogoutButtonComponent />,
    }),
  ),
  route(
    SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY,
    () => PortfolioSelectDisplayCurrencyScreen,
    'portfolioCurrency_portfolioCurrency',
  ),
  route(
    SCREEN_TAX_CERTIFICATION_SETTINGS,
    () => TaxCertificationSettingsScreen,
    'tax_certification_modal_title',
  ),
  route(
    SCREEN_GENERAL_DISCLOSURE_LIST,
    () => AgreementListScreen,
    'settingsScreen_generalDisclosures',
  ),
  route(
    SCREEN_ZB_GENERAL_DISCLOSURE_LIST,
    () => ZBAgreementListScreen,
    'settingsScreen_generalDisclosures',
  ),
  route(
    SCREEN_PUSH_NOTIFICATIONS_SETTINGS,
    () => PushNotificationsScreen,
    'push_notifications_settings_title_text',
  ),
  route(
    SCREEN_EXCHANGE_AGREEMENT,
    () => ExchangeAgreementScreen,
    'settingsScreen_exchangeAgreement',
  ),
  route(SCREEN_CONTACT_US, () => ContactUsScreen, 'settingsScreen_contactUs'),
  route(
    SCREEN_CHANGE_OWN_PASSWORD,
    () => ChangeOwnPasswordScreen,
    'changeOwnPassword_title_account',
  ),
  route(
    SCREEN_CHANGE_OWN_TX_PASSWORD,
    () => ChangeOwnTxPasswordScreen,
    'changeOwnPassword_title_transaction',
  ),
  route(SCREEN_SECURITY_LIST, () => SecurityListScreen, 'settingsScreen_securitySettings'),
  route(
    SCREEN_SECURITY_VERIFICATION,
    () => SecurityVerificationScreen,
    'securityVerificationScreen_header',
  ),
  route(MID_SESSION_IDP_MFA, () => OvIdpRoutes, {
    headerShown: false,
    presentation: 'fullScreenModal',
  }),
  route(SCREEN_PROFILE_OVERVIEW, () => ProfileScreen, 'profile_screen_title'),
  route(
    SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS,
    () => BankAccountsScreenContainer,
    () => ({
      ...getHeaderWithTitle(strings.bankReference_bankAccounts),
      // The button gets no props, so whatever it needs to open the next screen it must find by
      // itself. As on the overview, the function around the options has `strings` read when the
      // header is made and not when the module loads.
      headerRight: () => <BankAccountsHeaderAddButton />,
    }),
  ),
  route(
    SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS,
    () => BankAccountsViewDetailsScreen,
    'bankReference_bankAccount',
  ),
  route(
    SCREEN_DOCUMENT_CATEGORY_LIST,
    () => DocumentCategoryListScreen,
    'settingsScreen_accountDocuments',
  ),
  route(
    SCREEN_DOCUMENT_SUBCATEGORY_LIST,
    () => DocumentSubcategoryListScreen,
    titledByLabelOf('category'),
  ),
  route(SCREEN_DOCUMENT_LIST, () => DocumentListScreen, titledByLabelOf('subcategory')),
  route(SCREEN_SUB_DOCUMENT_LIST, () => SubDocumentListScreen, titledByLabelOf('document')),
  route(SCREEN_DOCUMENT_LOADER, () => AccountDocumentScreen, titledByLabel),
  route(SCREEN_BRANDING_LIST, () => BrandingList, { title: 'Branding' }),
  route(SCREEN_BRANDING_COLORS, () => BrandColorsScreen, { title: 'Brand Colors' }),
  route(SCREEN_BRANDING_COMPONENTS, () => BrandComponentsScreen, { title: 'Components' }),
  route(SCREEN_BRANDING_TYPOGRAPHY, () => BrandTypographyScreen, { title: 'Typography' }),
  route(SCREEN_BRANDING_CUSTOM_COLORS, () => CustomColorScreen, { title: 'Custom Colors' }),
];

/**
 * `screenOptions` applies to the whole stack, and the options of a single route are laid over it,
 * so a route names only what differs. `initialRouteName` must be one of the names in `routes`;
 * being stated, it keeps the order of the list from mattering for the first screen.
 */
export const OvSettingRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_SETTINGS_OVERVIEW}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
