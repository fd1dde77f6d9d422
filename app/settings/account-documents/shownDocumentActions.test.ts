import ReactNativeBlobUtil from 'react-native-blob-util';

import { settle, signIn, startTestService } from '../../core/net/testService';
import { LOGOUT_ACTION } from '../../core/session/logout';
import { getLocalPath } from '../../documents/documentFiles';
import { createTestStore } from '../../start/testStore';
import { getDocument } from './shownDocumentActions';
import type { DocumentFileInfo } from './shownDocumentSlice';

const HTML = 'text/html; charset=utf-8';

const answerWith = (headers: Record<string, string>, status = 200) => {
  // Bytes, since a text would bring a type of its own.
  const body = Uint8Array.from('Text', letter => letter.charCodeAt(0));
  return startTestService(() => new Response(body, { headers, status })).requests;
};

/** The files of the next load: as it comes, and under its own name. */
const nextFiles = (name: string) => {
  const [, number] = /(\d+)-/.exec(getLocalPath(name)) ?? [];
  const folder = '/cache/participant-documents';
  return [`${folder}/${Number(number) + 1}-document`, `${folder}/${Number(number) + 2}-${name}`];
};

const thoseThere = async (paths: readonly string[]) => {
  const areThere = await Promise.all(paths.map(path => ReactNativeBlobUtil.fs.exists(path)));
  return paths.filter((_, index) => areThere[index]);
};

/** Loads a document and stays with it until the test leaves. */
const load = async (isInView = () => true) => {
  signIn();
  const store = createTestStore();
  const shown: DocumentFileInfo[] = [];
  let leave = () => {};
  const show = (document: DocumentFileInfo) => {
    shown.push(document);
    return new Promise<void>(resolve => {
      leave = resolve;
    });
  };
  void store.dispatch(getDocument('/a', 'A', isInView, show));
  await settle();
  return { store, shown, leave: () => leave() };
};

test.each<[type: string, disposition: string, html: string | undefined, file: RegExp]>([
  [HTML, 'attachment; filename="a.html"', 'Text', /-a\.html$/],
  ['TEXT/HTML', '', undefined, /-document$/],
  [
    'application/pdf',
    'attachment; filename="../../b.pdf"',
    undefined,
    /participant-documents\/\d+-b\.pdf$/,
  ],
  // No viewer shows a PDF that is not called one.
  ['application/pdf', 'attachment; filename=c.pdf', undefined, /-document\.pdf$/],
  ['application/pdf', 'attachment; filename=".."', undefined, /-document\.pdf$/],
  ['application/pdf', 'attachment; filename="c"', undefined, /-c\.pdf$/],
  // Nor does Android's, if there is a colon in its name.
  ['application/pdf', 'attachment; filename="Award: 2027.pdf"', undefined, /-Award 2027\.pdf$/],
  ['application/zip', '', undefined, /-document$/],
])('a document of type %s, sent as %s', async (mimeType, disposition, htmlContent, file) => {
  const requests = answerWith({ 'content-type': mimeType, 'content-disposition': disposition });
  const { store, shown, leave } = await load();
  const { fileInfo } = store.getState().document;

  expect(requests[0]?.headers['Cache-Control']).toBe('no-store');
  expect(fileInfo).toMatchObject({ url: '/a', displayName: 'A', mimeType });
  expect(fileInfo?.htmlContent).toBe(htmlContent);
  expect(fileInfo?.path).toMatch(file);
  expect(shown).toEqual([fileInfo]);
  const paths = [fileInfo?.path ?? ''];
  expect(await thoseThere(paths)).toEqual(paths);

  // Also when the session has ended, and the store with it.
  store.dispatch(LOGOUT_ACTION);
  leave();
  await settle();
  expect(await thoseThere(paths)).toEqual([]);
});

test.each([
  ['of no type', 200, {}],
  ['that is gone', 404, { 'content-type': HTML }],
  ['that is refused', 401, { 'content-type': HTML }],
])('a document %s is told, and leaves no file', async (_, status, headers) => {
  const files = nextFiles('document');
  answerWith(headers, status);
  const { store, shown } = await load();

  expect(store.getState().document).toEqual({ hasError: true });
  expect(store.getState().launch.launchData).not.toBeNull();
  expect(shown).toEqual([]);
  expect(await thoseThere(files)).toEqual([]);
});

const PDF = { 'content-type': 'application/pdf', 'content-disposition': 'filename="a.pdf"' };

test('a document that comes after its screen was left changes nothing, and leaves no file', async () => {
  const files = nextFiles('a.pdf');
  let isInView = true;
  startTestService(() => {
    isInView = false;
    return new Response('%PDF-', { headers: PDF });
  });
  const { store, shown } = await load(() => isInView);
  expect(store.getState().document).toEqual({ hasError: false });
  expect(shown).toEqual([]);
  expect(await thoseThere(files)).toEqual([]);
});

test('a document takes the place of a file that was left there', async () => {
  const [, path = ''] = nextFiles('a.pdf');
  answerWith(PDF);
  await ReactNativeBlobUtil.config({ path }).fetch('GET', 'https://service.example/old');
  const { shown } = await load();
  expect(shown).toMatchObject([{ path }]);
});
