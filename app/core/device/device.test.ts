/*
 * Checks how the platform and the bottom inset together decide about a notch, by replacing both
 * values in place.
 */
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import {
  getSafeAreaBottomPadding,
  isIPhoneWithNotch,
  isPlatformAndroid,
  isPlatformIOS,
} from './device';

afterEach(() => jest.restoreAllMocks());

test('a home indicator makes a notch on iOS only, its room is kept free on both', () => {
  expect(isIPhoneWithNotch()).toBe(false);
  const insets = { top: 47, bottom: 34, left: 0, right: 0 };
  if (initialWindowMetrics) jest.replaceProperty(initialWindowMetrics, 'insets', insets);
  expect([isPlatformIOS(), isPlatformAndroid(), isIPhoneWithNotch()]).toEqual([true, false, true]);

  // The inset of 34 stays, so only the platform turns the notch off, while the padding is still
  // reported.
  jest.replaceProperty(Platform, 'OS', 'android');
  expect([isPlatformIOS(), isPlatformAndroid(), isIPhoneWithNotch()]).toEqual([false, true, false]);
  expect(getSafeAreaBottomPadding()).toBe(34);
});
