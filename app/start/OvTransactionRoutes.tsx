/*
 * Feeds the transactions stack from one table that opens at the history list and ends in the
 * shared detail routes.
 */
import {
  SCREEN_TX_HISTORY_LIST,
  SCREEN_SAYE_CONTRACT_INVITATION,
} from '../core/navigation/routeNames';
import { OvNativeStackNavigator } from '../ui/navigation/OvNativeStackNavigator';
import { route, titledByCaller } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { detailRoutes } from './detailRoutes';
import { TxHistoryListScreen } from '../transactions/history/list/TxHistoryListScreen';
import { SayeContractInvitationScreen } from '../transactions/saye/SayeContractInvitationScreen';

/**
 * The type check in everyRoute.ts reads this table too: a name dropped here breaks it, unless
 * another stack or EntryRoute still has that name.
 */
export const routes = [
  route(SCREEN_TX_HISTORY_LIST, () => TxHistoryListScreen, 'txScreen_transactions'),
  route(SCREEN_SAYE_CONTRACT_INVITATION, () => SayeContractInvitationScreen, titledByCaller()),
  ...detailRoutes,
];

export const OvTransactionRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_TX_HISTORY_LIST}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
