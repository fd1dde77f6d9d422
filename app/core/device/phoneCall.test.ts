/*
 * Checks what is asked and what is dialled on each platform, by collecting in `opened` the
 * addresses that reach a mocked `Linking.openURL`.
 */
import { ActionSheetIOS, Linking, Platform } from 'react-native';
import { createPhoneCallLink } from './phoneCall';

let opened: string[];

beforeEach(() => {
  opened = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async address => {
    opened.push(address);
  });
});
afterEach(() => jest.restoreAllMocks());

test('iOS asks once before it calls, naming the number that it dials', () => {
  // The mocked sheet chooses nothing by itself: it is still unanswered when the second call comes,
  // which must not show another.
  const sheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
  createPhoneCallLink('+1 800 555', '+1 (800) 555');
  createPhoneCallLink('+1 800 555', '+1 (800) 555');
  expect(sheet).toHaveBeenCalledTimes(1);
  const [options, choose] = sheet.mock.calls[0] ?? [];
  expect(options?.options).toEqual(['Call +1 (800) 555', 'Cancel']);
  choose?.(1);
  expect(opened).toEqual([]);
  choose?.(0);
  // The override is dialled. Its blank goes, but the brackets are printable ASCII and stay.
  expect(opened).toEqual(['tel:+1(800)555']);
});

test('Android opens the dialler at once', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  createPhoneCallLink('+1 800\u00a0555');
  expect(opened).toEqual(['tel:+1800555']);
});
