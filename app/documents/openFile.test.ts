/*
 * Checks what openFile tells on Android when no app shows a file: the message depends on the
 * ending in the path, and the result is false.
 */
import { Alert, NativeModules, Platform } from 'react-native';

import { openFile } from './openFile';

afterEach(() => jest.restoreAllMocks());

// Only the last ending counts, DOCX and not v2; in the second path the dot belongs to a folder, so
// no type is found.
test.each([
  ['/files/1-Terms.v2.docx', /Install an app for DOCX files/],
  ['/files/2.5/1-document', /we don't know the type/],
])('%s is told by its type, where no app on the phone shows it', async (path, message) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  NativeModules.FileViewerTurbo = {
    open: () => Promise.reject(new Error('No app associated with this mime type')),
    onViewerDidDismiss: () => ({ remove: () => {} }),
  };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    // The first button is Cancel, which ends the wait in askForStore with false.
    buttons?.[0]?.onPress?.();
  });
  expect(await openFile(path, 'Terms')).toBe(false);
  expect(alert.mock.calls.map(([, text]) => text)).toEqual([expect.stringMatching(message)]);
});
