import ReactNativeBlobUtil from 'react-native-blob-util';

import { settle, signIn, startTestService } from '../../core/net/testService';
import { getLocalPath } from '../../documents/documentFiles';
import { createTestStore } from '../../start/testStore';
import { getDocument, leaveDocument } from './documentActions';

const HTML = 'text/html; charset=utf-8';

const load = async (headers: Record<string, string>, status = 200) => {
  // Bytes, since a text would bring a type of its own.
  const body = Uint8Array.from('Text', letter => letter.charCodeAt(0));
  startTestService(() => new Response(body, { headers, status }));
  signIn();
  const store = createTestStore();
  await store.dispatch(getDocument('/a', 'A', () => true));
  return store;
};

/** The files of the next load: as it comes, and under its own name. */
const nextFiles = (name: string) => {
  const [, number] = /(\d+)-/.exec(getLocalPath(name)) ?? [];
  return [`/cache/${Number(number) + 1}-document`, `/cache/${Number(number) + 2}-${name}`];
};

const thoseThere = async (paths: readonly string[]) => {
  const areThere = await Promise.all(paths.map(path => ReactNativeBlobUtil.fs.exists(path)));
  return paths.filter((_, index) => areThere[index]);
};

test.each<[type: string, disposition: string, html: string | undefined, file: RegExp]>([
  [HTML, 'attachment; filename="a.html"', 'Text', /-a\.html$/],
  ['TEXT/HTML', '', undefined, /-document$/],
  ['application/pdf', 'attachment; filename="../../b.pdf"', undefined, /^\/cache\/\d+-b\.pdf$/],
  ['application/pdf', 'attachment; filename=c.pdf', undefined, /-document$/],
  ['application/pdf', 'attachment; filename=".."', undefined, /-document$/],
])('a document of type %s, sent as %s', async (mimeType, disposition, htmlContent, file) => {
  const store = await load({ 'content-type': mimeType, 'content-disposition': disposition });
  const { fileInfo } = store.getState().document;

  expect(fileInfo).toMatchObject({ url: '/a', displayName: 'A', mimeType });
  expect(fileInfo?.htmlContent).toBe(htmlContent);
  expect(fileInfo?.path).toMatch(file);

  store.dispatch(leaveDocument());
  await settle();
  expect(store.getState().document).toEqual({ hasError: false });
  expect(await thoseThere([fileInfo?.path ?? ''])).toEqual([]);
});

test.each([
  ['of no type', 200, {}],
  ['that is gone', 404, { 'content-type': HTML }],
  ['that is refused', 401, { 'content-type': HTML }],
])('a document %s is told, and leaves no file', async (_, status, headers) => {
  const files = nextFiles('document');
  const store = await load(headers, status);

  expect(store.getState().document).toEqual({ hasError: true });
  expect(store.getState().launch.launchData).not.toBeNull();
  expect(await thoseThere(files)).toEqual([]);
});

test('a document that comes after its screen was left changes nothing, and leaves no file', async () => {
  const files = nextFiles('a.pdf');
  let isInView = true;
  startTestService(() => {
    isInView = false;
    const headers = {
      'content-type': 'application/pdf',
      'content-disposition': 'filename="a.pdf"',
    };
    return new Response('%PDF-', { headers });
  });
  signIn();
  const store = createTestStore();

  await store.dispatch(getDocument('/a', 'A', () => isInView));
  expect(store.getState().document).toEqual({ hasError: false });
  expect(await thoseThere(files)).toEqual([]);
});
