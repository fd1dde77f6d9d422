/*
 * Drives the loading screen from its request to the viewer and back, with a test service and a
 * fake viewer. openTerms mounts the screen with mocks of its own, so that two openings can be told
 * apart. Answers and the closing of the viewer are released by hand, and settle lets pending
 * promises finish before anything is checked.
 */
import { act, render } from '@testing-library/react-native';
import { Alert, NativeModules } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { Provider } from 'react-redux';

import type { NavigationHandle } from '../core/navigation/navigation';
import { SCREEN_DOCUMENT_LOADING } from '../core/navigation/routeNames';
import { settle, signIn, startTestService } from '../core/net/testService';
import { createTestStore } from '../start/testStore';
import { DocumentLoadingScreen } from './DocumentLoadingScreen';

const shown: string[] = [];
let closeViewer = () => {};
const alert = jest.spyOn(Alert, 'alert');

beforeEach(() => {
  signIn();
  shown.length = 0;
  // Here open notes the path and resolves at once, while the document counts as closed only when
  // the kept listener is called.
  NativeModules.FileViewerTurbo = {
    open: async (path: string) => void shown.push(path),
    onViewerDidDismiss: (listener: () => void) => {
      closeViewer = listener;
      return { remove: () => {} };
    },
  };
});

const openTerms = () => {
  const dispatch = jest.fn();
  const markDocumentAsViewed = jest.fn();
  const onFailed = jest.fn();
  const navigation = { dispatch, getState: () => ({ key: 'stack' }) } as unknown;
  const screen = render(
    <Provider store={createTestStore()}>
      <DocumentLoadingScreen
        navigation={navigation as NavigationHandle}
        route={{
          name: SCREEN_DOCUMENT_LOADING,
          params: {
            props: {
              uri: '/terms',
              displayName: 'Terms',
              fileName: '../Terms',
              markDocumentAsViewed,
              onFailed,
              titleOverride: undefined,
            },
          },
        }}
      />
    </Provider>,
  );
  return { leave: screen.unmount, wentBack: dispatch, markDocumentAsViewed, onFailed };
};

test('a document that was left and opened again shows once, from a file of its own', async () => {
  // Each request waits here for its answer, the oldest first, so the test decides when a download
  // ends.
  const answers: ((response: Response) => void)[] = [];
  startTestService(() => new Promise(resolve => answers.push(resolve)));
  const answerNext = async () => {
    answers.shift()?.(new Response('%PDF-', { headers: { 'content-type': 'application/pdf' } }));
    await act(settle);
  };

  const first = openTerms();
  await act(settle);
  first.leave();
  const second = openTerms();
  await act(settle);
  // This answers the first opening, which was left: its file is deleted and the viewer is not
  // asked.
  await answerNext();
  expect(shown).toEqual([]);

  await answerNext();
  const [path = ''] = shown;
  // The name passed was ../Terms: the folder part is dropped, a running number put in front and
  // .pdf added, because the headers say PDF.
  expect(path).toMatch(/^\/cache\/participant-documents\/\d+-Terms\.pdf$/);
  expect(await ReactNativeBlobUtil.fs.exists(path)).toBe(true);
  expect(second.markDocumentAsViewed).not.toHaveBeenCalled();

  closeViewer();
  await act(settle);
  expect(second.markDocumentAsViewed).toHaveBeenCalledTimes(1);
  expect(second.wentBack).toHaveBeenCalledTimes(1);
  expect(first.markDocumentAsViewed).not.toHaveBeenCalled();
  expect(await ReactNativeBlobUtil.fs.exists(path)).toBe(false);
});

// With 404 the download throws, and the screen's own alert goes back on OK. With 200 the file
// arrives but the viewer rejects, so openFile tells and the screen goes back without waiting for a
// button.
test.each([
  ['had', 404, 'Something went wrong'],
  ['shown', 200, 'Your document was downloaded but it can'],
])('a document that cannot be %s is told, and was not viewed', async (_, status, text) => {
  startTestService(() => new Response('{}', { status }));
  NativeModules.FileViewerTurbo.open = () => Promise.reject(new Error('Not a PDF'));
  const { markDocumentAsViewed, onFailed, wentBack } = openTerms();
  await act(settle);
  const [, message, buttons] = alert.mock.lastCall ?? [];
  expect(message).toMatch(text);
  // Presses OK where there is such a button; openFile passes none with its message.
  buttons?.[0]?.onPress?.();
  expect(wentBack).toHaveBeenCalledTimes(1);
  expect(onFailed).toHaveBeenCalledTimes(1);
  expect(markDocumentAsViewed).not.toHaveBeenCalled();
});
