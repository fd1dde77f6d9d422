/*
 * Calls each function that the exported host modules hold, with a fake native module in place, so
 * that a new operation is covered without a test of its own. A second test takes the modules away
 * and checks which calls fail and which stay silent.
 */
import { NativeModules } from 'react-native';

import * as hostModules from './hostModules';

const { AlertWithPasswordAndroid, NativeHybridLogout, NativeHybridUtil, OvAnalytics } = hostModules;

test('every operation reaches the operation of its name, with its arguments', () => {
  for (const [moduleName, operations] of Object.entries(hostModules)) {
    for (const [name, operation] of Object.entries(operations)) {
      // `Object.entries` has already run the getters, such as `buttonClicked`, and gives their
      // values, which are no operations.
      if (typeof operation !== 'function') {
        continue;
      }
      const hostOperation = jest.fn();
      NativeModules[moduleName] = { [name]: hostOperation };
      // `length` counts the declared parameters, so `trackEvent` is called with three texts. The
      // list serves four at most.
      const args = ['first', 'second', 'third', 'fourth'].slice(0, operation.length);
      Reflect.apply(operation, operations, args);
      // What the host answers through a callback is asked with one more argument.
      const asked = hostOperation.mock.calls.map(call =>
        call.filter((value: unknown) => typeof value !== 'function'),
      );
      expect([moduleName, name, asked]).toEqual([moduleName, name, [args]]);
    }
    // The next test needs these modules to be absent.
    delete NativeModules[moduleName];
  }
});

test('a host without the module fails a question and ignores the rest', async () => {
  OvAnalytics.trackEvent('Login', 'start', {});
  NativeHybridLogout.logout(true);
  expect(AlertWithPasswordAndroid.buttonClicked).toBeUndefined();
  await expect(NativeHybridUtil.getUserAgent()).rejects.toThrow('NativeHybridUtil.getUserAgent');
});
