/*
 * Sets up the dashboard tab's stack, which has a single screen with a title and a bell in its
 * header.
 */
import { SCREEN_DASHBOARD } from '../core/navigation/routeNames';
import { OvNativeStackNavigator } from '../ui/navigation/OvNativeStackNavigator';
import { strings } from '../core/i18n/strings';
import { Dashboard } from '../dashboard/Dashboard';
import { BellIcon } from '../messages/BellIcon';
import { getHeaderWithTitle } from '../ui/navigation/headers';
import { route } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';

/**
 * The options are a function, so `strings` is read when the header is made, not when this module
 * loads. `headerRight` follows the spread and so replaces one that `getHeaderWithTitle` might set.
 */
export const routes = [
  route(
    SCREEN_DASHBOARD,
    () => Dashboard,
    () => ({
      ...getHeaderWithTitle(strings.dashboard_screen_title),
      headerRight: () => <BellIcon />,
    }),
  ),
];

export const OvDashboardRoutes = () => (
  <OvNativeStackNavigator
    initialRouteName={SCREEN_DASHBOARD}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
