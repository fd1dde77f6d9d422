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
  SCREEN_ZB_PIN_SETUP,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
  type ScreenOptions,
} from '../core/navigation/OvNativeStackNavigator';
import { OvMessageRoutes } from '../messages/OvMessageRoutes';
import { PushNotificationsTeaserScreen } from '../push/PushNotificationsTeaserScreen';
import { BasicHeaderCancelButton } from '../ui/components/BasicHeaderCancelButton';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { EmptyModal } from './EmptyModal';
import { EmptyScreen } from './EmptyScreen';
import { OvTransactionWorkflowGroupScreens, OvTxnTrancheElectionRoutes } from './workflowRoutes';
import { Tabs } from './Tabs';

const modal: ScreenOptions = { headerShown: false, presentation: 'fullScreenModal' };

const routes: readonly RouteDefinition[] = [
  { routeName: MAIN_ROUTE, screen: Tabs, navigationOptions: { headerShown: false } },
  { routeName: SCREEN_MESSAGES_MODAL, screen: OvMessageRoutes, navigationOptions: modal },
  { routeName: SCREEN_BIOMETRIC_TEASER_PROMPT, screen: EmptyModal, navigationOptions: modal },
  {
    routeName: PUSH_NOTIFICATIONS_TEASER,
    screen: PushNotificationsTeaserScreen,
    navigationOptions: modal,
  },
  { routeName: SCREEN_ZB_PIN_SETUP, screen: EmptyModal, navigationOptions: modal },
  {
    routeName: LOGIN_REQUIREMENT_MFA,
    screen: EmptyModal,
    navigationOptions: { headerShown: false },
  },
  { routeName: SCREEN_GRANT_AGREEMENT_MODAL, screen: EmptyModal, navigationOptions: modal },
  {
    routeName: SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL,
    screen: EmptyModal,
    navigationOptions: modal,
  },
  {
    routeName: SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT,
    screen: EmptyScreen,
    navigationOptions: ({ navigation }) => ({
      ...defaultStackNavigatorConfig({ navigation }),
      headerShown: true,
      title: strings.bankReference_paymentMethod,
      headerRight: () => <BasicHeaderCancelButton navigation={navigation} />,
    }),
  },
  {
    routeName: SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL,
    screen: EmptyModal,
    navigationOptions: modal,
  },
  { routeName: SCREEN_PTPM_ENROLMENT_MODAL, screen: EmptyModal, navigationOptions: modal },
  { routeName: SCREEN_US423_ENROLMENT_MODAL, screen: EmptyModal, navigationOptions: modal },
  {
    routeName: SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
    screen: EmptyModal,
    navigationOptions: modal,
  },
];

/** The app behind the sign-in: the tab bar, and all that opens over it. */
export const MainStack = () => (
  <OvNativeStackNavigator
    groupedRoutes={[OvTxnTrancheElectionRoutes(), OvTransactionWorkflowGroupScreens()]}
    routes={routes}
  />
);
