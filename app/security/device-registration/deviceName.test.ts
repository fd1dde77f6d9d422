/*
 * Runs each name the phone may tell through the lookup: a real one comes back unchanged, "unknown"
 * and an empty one as undefined.
 */
import { getDeviceName } from 'react-native-device-info';

import { findDeviceName } from './deviceName';

test.each([
  ["Robin's phone", "Robin's phone"],
  ['unknown', undefined],
  ['', undefined],
])('a phone that calls itself "%s" has the name %p', async (told, name) => {
  jest.mocked(getDeviceName).mockResolvedValue(told);
  expect(await findDeviceName()).toBe(name);
});
