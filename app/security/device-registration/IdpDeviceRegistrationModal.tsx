import { SCREEN_DEVICE_REGISTRATION } from '../../core/navigation/routeNames';
import { OvNativeStackNavigator } from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { DeviceRegistrationScreen } from './DeviceRegistrationScreen';

const routes = [
  route(SCREEN_DEVICE_REGISTRATION, () => DeviceRegistrationScreen, 'device_registration_title'),
];

/** The login requirement to decide about the phone. There is no Cancel: declining is one. */
export const IdpDeviceRegistrationModal = () => (
  <OvNativeStackNavigator routes={routes} screenOptions={defaultStackNavigatorConfig} />
);
