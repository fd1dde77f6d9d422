import {
  SCREEN_TX_HISTORY_LIST,
  SCREEN_SAYE_CONTRACT_INVITATION,
} from '../core/navigation/routeNames';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
} from '../core/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import { getHeaderWithTitle, getHeaderWithTitleOrOverride } from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { detailRoutes } from './detailRoutes';
import { EmptyScreen } from './EmptyScreen';

const routes: readonly RouteDefinition[] = [
  {
    routeName: SCREEN_TX_HISTORY_LIST,
    screen: EmptyScreen,
    navigationOptions: () => getHeaderWithTitle(strings.txScreen_transactions),
  },
  {
    routeName: SCREEN_SAYE_CONTRACT_INVITATION,
    screen: EmptyScreen,
    navigationOptions: ({ route }) => getHeaderWithTitleOrOverride(route, ''),
  },
  ...detailRoutes,
];

export const OvTransactionRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_TX_HISTORY_LIST}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
