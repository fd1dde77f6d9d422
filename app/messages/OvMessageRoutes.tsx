/*
 * Defines the list and detail screens of the messages modal with their headers, and mounts them in
 * one stack. The list has the button that leaves the modal on every platform, on the right on iOS
 * and on the left elsewhere. The detail screen has it on iOS only.
 */
import { isPlatformIOS } from '../core/device/device';
import { strings } from '../core/i18n/strings';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../ui/navigation/OvNativeStackNavigator';
import { SCREEN_MESSAGE_DETAIL, SCREEN_MESSAGE_LIST } from '../core/navigation/routeNames';
import { getHeaderWithTitle } from '../ui/navigation/headers';
import { route } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { MessageDetailScreen } from './MessageDetailScreen';
import { MessageListScreen } from './MessageListScreen';
import { MessageModalDoneButton } from './MessageModalDoneButton';

/**
 * Works in two steps: the outer call takes the navigation handle, and the function that it returns
 * draws the button when the header asks for it.
 */
const doneButton =
  ({ navigation }: ScreenOptionsInput) =>
  () => <MessageModalDoneButton navigation={navigation} />;

/**
 * Titles are read inside the option callbacks, so they are looked up when the options are made and
 * not when this module loads.
 */
export const routes = [
  route(
    SCREEN_MESSAGE_LIST,
    () => MessageListScreen,
    input => ({
      title: strings.messageScreen_messages,
      [isPlatformIOS() ? 'headerRight' : 'headerLeft']: doneButton(input),
    }),
  ),
  route(
    SCREEN_MESSAGE_DETAIL,
    () => MessageDetailScreen,
    input => ({
      ...getHeaderWithTitle(strings.messageScreen_message),
      headerRight: isPlatformIOS() ? doneButton(input) : undefined,
    }),
  ),
];

/** The messages, in a modal of their own. */
export const OvMessageRoutes = () => (
  <OvNativeStackNavigator routes={routes} screenOptions={defaultStackNavigatorConfig} />
);
