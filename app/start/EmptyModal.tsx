import { strings } from '../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../core/navigation/navigation';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../ui/navigation/OvNativeStackNavigator';
import { logout } from '../core/session/logout';
import { getHeaderRightComponent } from '../ui/navigation/headers';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { EmptyScreen } from './EmptyScreen';

const routes = [{ routeName: 'empty', screen: EmptyScreen }];

const cancellable =
  (cancel: (navigation: NavigationHandle) => void) => (input: ScreenOptionsInput) => ({
    ...defaultStackNavigatorConfig(input),
    title: '',
    headerRight: () =>
      getHeaderRightComponent(strings.button_cancel, () => cancel(input.navigation)),
  });

const modalOptions = cancellable(dismissModal);
const requirementOptions = cancellable(() => logout(false));

/** Holds the place of a modal flow that the app does not have yet. */
export const EmptyModal = () => (
  <OvNativeStackNavigator routes={routes} screenOptions={modalOptions} />
);

/** The same for a login requirement: without meeting it, only the way out is open. */
export const EmptyLoginRequirement = () => (
  <OvNativeStackNavigator routes={routes} screenOptions={requirementOptions} />
);
