import { strings } from '../core/i18n/strings';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../ui/navigation/OvNativeStackNavigator';
import { logout } from '../core/session/logout';
import { getHeaderRightComponent } from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { EmptyScreen } from './EmptyScreen';

const routes = [{ routeName: 'empty', screen: EmptyScreen }];

const screenOptions = (input: ScreenOptionsInput) => ({
  ...defaultStackNavigatorConfig(input),
  title: '',
  headerRight: () => getHeaderRightComponent(strings.button_cancel, () => logout(false)),
});

/**
 * Holds the place of a login requirement that the app does not have yet: without meeting it, only the
 * way out is open.
 */
export const EmptyLoginRequirement = () => (
  <OvNativeStackNavigator routes={routes} screenOptions={screenOptions} />
);
