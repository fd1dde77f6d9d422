/*
 * Renders the settings screen against a real store and checks which warning appears and whether
 * the switch can be used.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { createTestStore, testAccount } from '../start/testStore';
import {
  updatePushNotificationsAndroidEnabled,
  updatePushNotificationsPermissionStatus,
} from './permissionsSlice';
import { PushNotificationsScreen } from './PushNotificationsScreen';

const DEVICE = /^To receive notifications from .*, ensure notifications are enabled/;
const COMPANY = /^Your company has turned off mobile app notifications/;

// The first row has the Android flag off on iOS and expects no warning: there only the permission
// counts. On Android the flag matters even with the permission granted.
test.each([
  ['ios', 'ALLOWED', 'granted', false, undefined],
  ['ios', 'ALLOWED', 'blocked', true, DEVICE],
  ['ios', 'NOT_ALLOWED', 'granted', true, COMPANY],
  ['android', 'ALLOWED', 'granted', true, undefined],
  ['android', 'ALLOWED', 'granted', false, DEVICE],
] as const)(
  '%s, company: %s, permission: %s, notifications on: %s',
  (os, pushNotificationsAllowed, permission, isEnabled, warning) => {
    jest.replaceProperty(Platform, 'OS', os);
    const store = createTestStore(testAccount({ pushNotificationsAllowed }));
    store.dispatch(updatePushNotificationsPermissionStatus(permission));
    store.dispatch(updatePushNotificationsAndroidEnabled(isEnabled));
    render(
      <Provider store={store}>
        <PushNotificationsScreen />
      </Provider>,
    );

    // Looks for both messages each time, so a wrong extra warning fails as well as a missing one.
    for (const text of [DEVICE, COMPANY]) {
      expect(screen.queryAllByText(text).length > 0).toBe(text === warning);
    }
    const { disabled } = screen.getByLabelText('Enable all notifications').props;
    // A block on the phone leaves the switch usable; only the company's setting disables it.
    expect(Boolean(disabled)).toBe(warning === COMPANY);
    jest.restoreAllMocks();
  },
);
