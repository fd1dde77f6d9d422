import {
  SCREEN_BSOT_ELECTION,
  SCREEN_ISOT_CREATE,
  SCREEN_SAYE_CONTRACT_APPLY,
  SCREEN_SAYE_CONTRACT_CANCEL,
  SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  SCREEN_SAYE_SAVINGS_REFUND,
  SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
  SCREEN_TRANCHE_FRACTIONAL_ELECTIONS,
  SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS,
  SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY,
  SCREEN_TRANSACTION_PIN,
  SCREEN_TX_ORDER_CANCEL,
  SCREEN_TX_ORDER_CHANGE,
  SCREEN_WITHDRAWAL_CREATE,
} from '../core/navigation/routeNames';
import type { RouteGroup, ScreenOptionsInput } from '../core/navigation/OvNativeStackNavigator';
import { getTransactionPinHeader, getTransactionWorkflowHeader } from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { EmptyScreen } from './EmptyScreen';

/** A guided transaction is left through Cancel, never through a back button. */
const workflowOptions = (input: ScreenOptionsInput) => ({
  ...getTransactionWorkflowHeader(input),
  ...defaultStackNavigatorConfig(input),
  headerShown: true,
  headerBackVisible: false,
});

export const OvTxnTrancheElectionRoutes = (): RouteGroup => ({
  routes: [
    SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS,
    SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY,
    SCREEN_TRANCHE_FRACTIONAL_ELECTIONS,
  ].map(routeName => ({ routeName, screen: EmptyScreen })),
  groupScreenOptions: input => ({ ...workflowOptions(input), presentation: 'fullScreenModal' }),
});

export const OvTransactionWorkflowGroupScreens = (): RouteGroup => ({
  routes: [
    ...[
      SCREEN_WITHDRAWAL_CREATE,
      SCREEN_BSOT_ELECTION,
      SCREEN_ISOT_CREATE,
      SCREEN_TX_ORDER_CHANGE,
      SCREEN_TX_ORDER_CANCEL,
      SCREEN_SAYE_CONTRACT_APPLY,
      SCREEN_SAYE_CONTRACT_CANCEL,
      SCREEN_SAYE_SAVINGS_REFUND,
      SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
      SCREEN_SAYE_RESUME_CONTRIBUTIONS,
    ].map(routeName => ({ routeName, screen: EmptyScreen })),
    {
      routeName: SCREEN_TRANSACTION_PIN,
      screen: EmptyScreen,
      navigationOptions: getTransactionPinHeader,
    },
  ],
  groupScreenOptions: workflowOptions,
});
