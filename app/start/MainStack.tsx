/*
 * Builds the navigator of the signed-in app, with the tabs as one route and the flows that cover
 * them as its siblings. Because these flows lie beside the tabs and not inside one, they can be
 * opened from whichever tab is in front. Most bring their own header, so this stack hides its own
 * for them. The workflow screens come from `workflowRoutes` and are added as groups beside the
 * list below.
 */
import { strings } from '../core/i18n/strings';
import {
  LOGIN_REQUIREMENT_MFA,
  MAIN_ROUTE,
  PUSH_NOTIFICATIONS_TEASER,
  SCREEN_BIOMETRIC_TEASER_PROMPT,
  SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL,
  SCREEN_GRANT_AGREEMENT_MODAL,
  SCREEN_MESSAGES_MODAL,
  SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT,
  SCREEN_PTPM_ENROLMENT_MODAL,
  SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  SCREEN_US423_ENROLMENT_MODAL,
  SCREEN_TAX_CERTIFICATION_MODAL,
  SCREEN_ZB_PIN_SETUP,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type ScreenOptions,
} from '../ui/navigation/OvNativeStackNavigator';
import { FlexibleGrantElectionModal } from '../enrolment/award-choice/FlexibleGrantElectionModal';
import { GrantAgreementModal } from '../enrolment/grant-agreement/GrantAgreementModal';
import { PtpmEnrolmentAgreementModal } from '../enrolment/ptpm/PtpmEnrolmentAgreementModal';
import { Us423ChangeContributionModal, Us423EnrolmentModal } from '../enrolment/us423/us423Modals';
import { BiometricTeaserPrompt } from '../security/biometrics/BiometricTeaserPrompt';
import { ZBPinSetupView } from '../security/pin/ZBPinSetupView';
import { FormSchemaWorkflowRoutes } from '../forms/FormSchemaWorkflowRoutes';
import { OvMessageRoutes } from '../messages/OvMessageRoutes';
import { PushNotificationsTeaserScreen } from '../push/PushNotificationsTeaserScreen';
import { BankAccountsSelectDefaultScreen } from '../settings/bank-accounts/BankAccountsSelectDefaultScreen';
import { ReCertificationModal } from '../tax/OvTaxCertificationRoutes';
import { BasicHeaderCancelButton } from '../ui/navigation/headerCancelButtons';
import { OvIdpRoutes } from '../security/verification/OvIdpRoutes';
import { route } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { OvTransactionWorkflowGroupScreens, OvTxnTrancheElectionRoutes } from './workflowRoutes';
import { Tabs } from './Tabs';

/**
 * Shared by the flows that cover the whole screen; a change here changes them all. The header is
 * off because it would otherwise stand above the one a flow draws itself.
 */
const modal: ScreenOptions = { headerShown: false, presentation: 'fullScreenModal' };

/**
 * Built once, when the module loads. The components stand behind functions, so each is looked up
 * when asked for and not while the list is being built. `LOGIN_REQUIREMENT_MFA` takes no `modal`
 * options: it hides the header but leaves the presentation at the navigator's default. A route
 * name may occur only once in a navigator, the grouped routes included.
 */
export const routes = [
  route(MAIN_ROUTE, () => Tabs, { headerShown: false }),
  route(SCREEN_MESSAGES_MODAL, () => OvMessageRoutes, modal),
  route(SCREEN_BIOMETRIC_TEASER_PROMPT, () => BiometricTeaserPrompt, modal),
  route(PUSH_NOTIFICATIONS_TEASER, () => PushNotificationsTeaserScreen, modal),
  route(SCREEN_ZB_PIN_SETUP, () => ZBPinSetupView, modal),
  route(LOGIN_REQUIREMENT_MFA, () => OvIdpRoutes, { headerShown: false }),
  route(SCREEN_TAX_CERTIFICATION_MODAL, () => ReCertificationModal, modal),
  route(SCREEN_GRANT_AGREEMENT_MODAL, () => GrantAgreementModal, modal),
  route(SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL, () => FlexibleGrantElectionModal, modal),
  route(
    SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT,
    () => BankAccountsSelectDefaultScreen,
    ({ navigation }) => ({
      ...defaultStackNavigatorConfig({ navigation }),
      headerShown: true,
      title: strings.bankReference_paymentMethod,
      // The button gets the `navigation` of this very screen, which is why the options are a
      // function here and not an object like `modal`. `headerShown` and `title` follow the spread
      // so that they win over the defaults.
      headerRight: () => <BasicHeaderCancelButton navigation={navigation} />,
    }),
  ),
  route(SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL, () => FormSchemaWorkflowRoutes, modal),
  route(SCREEN_PTPM_ENROLMENT_MODAL, () => PtpmEnrolmentAgreementModal, modal),
  route(SCREEN_US423_ENROLMENT_MODAL, () => Us423EnrolmentModal, modal),
  route(SCREEN_US423_CHANGE_CONTRIBUTION_MODAL, () => Us423ChangeContributionModal, modal),
];

/** The app behind the sign-in: the tab bar, and all that opens over it. */
export const MainStack = () => (
  <OvNativeStackNavigator
    groupedRoutes={[OvTxnTrancheElectionRoutes(), OvTransactionWorkflowGroupScreens()]}
    routes={routes}
  />
);
