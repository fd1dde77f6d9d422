import {
  SCREEN_TX_HISTORY_LIST,
  SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST,
  SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
  SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS,
  SCREEN_TX_HISTORY_DETAIL_ORDER,
  SCREEN_TX_HISTORY_DETAIL_DISCLAIMER,
  SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM,
  SCREEN_SAYE_CONTRACT_INVITATION,
  SCREEN_SAYE_CONTRACT_APPLICATION,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
} from '../core/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import {
  getHeaderWithTitle,
  getHeaderWithTitleOrOverride,
  getTransactionDetailsHeader,
} from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { EmptyScreen } from './EmptyScreen';

const routes: readonly RouteDefinition[] = [
  {
    routeName: SCREEN_TX_HISTORY_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_transactions),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_grants),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_disqualifyingDispositions),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getTransactionDetailsHeader(route),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_delivery),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_ORDER,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_order),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_DISCLAIMER,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_disclaimer),
  },
  {
    routeName: SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_directionForm),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_INVITATION,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_APPLICATION,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
];

export const OvTransactionRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_TX_HISTORY_LIST}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
