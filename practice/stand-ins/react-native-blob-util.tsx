import { deleteFile, readFile, writeFile } from '../host/files';
import { isShownByBrowsers } from '../host/FileView';
import { openDocument } from '../host/outside';

type Options = { readonly path?: string; readonly appendExt?: string };

const DIRS = { CacheDir: '/cache', DocumentDir: '/documents' };

let downloads = 0;

const temporaryPath = (extension?: string) => {
  downloads += 1;
  return `${DIRS.CacheDir}/download-${downloads}${extension ? `.${extension}` : ''}`;
};

const fail = (message: string, code = 'EUNSPECIFIED'): never => {
  throw Object.assign(new Error(message), { code });
};

const existing = (path: string): Blob => readFile(path) ?? fail(`No such file: ${path}`);

const toBase64 = async (file: Blob): Promise<string> => {
  const bytes = new Uint8Array(await file.arrayBuffer());
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
};

const download =
  ({ path, appendExt }: Options) =>
  async (method: string, url: string, headers?: Readonly<Record<string, string>>) => {
    const response = await fetch(url, { method, headers });
    const target = path ?? temporaryPath(appendExt);
    writeFile(target, await response.blob());
    return {
      info: () => ({ status: response.status, headers: Object.fromEntries(response.headers) }),
      path: () => target,
      text: () => existing(target).text(),
    };
  };

const fileSystem = {
  dirs: DIRS,
  exists: async (path: string): Promise<boolean> => readFile(path) !== undefined,
  unlink: async (path: string): Promise<void> => {
    existing(path);
    deleteFile(path);
  },
  /** Replaces a file that lies there already. */
  mv: async (path: string, target: string): Promise<void> => {
    const file = existing(path);
    deleteFile(path);
    writeFile(target, file);
  },
  readFile: async (path: string, encoding: 'utf8' | 'base64'): Promise<string> =>
    encoding === 'utf8' ? existing(path).text() : toBase64(existing(path)),
};

/** Both answer when the file shows, not when it is closed. */
const preview = async (path: string): Promise<void> => openDocument(existing(path));

const viewInOtherApp = async (path: string, type: string): Promise<boolean> => {
  const file = new Blob([existing(path)], { type });
  if (!isShownByBrowsers(file)) {
    fail(`No app installed for ${type}`, 'ENOAPP');
  }
  openDocument(file);
  return true;
};

/** Downloads into files that only this page knows, and shows them as the phone would. */
const blobUtil = {
  config: (options: Options) => ({ fetch: download(options) }),
  fetch: download({}),
  fs: fileSystem,
  ios: { openDocument: preview, presentPreview: preview },
  android: { actionViewIntent: viewInOtherApp },
};

export default blobUtil;
