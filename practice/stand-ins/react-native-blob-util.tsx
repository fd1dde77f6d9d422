import { deleteFile, readFile, writeFile } from '../host/files';
import { openDocument } from '../host/outside';

type Options = { readonly path?: string; readonly appendExt?: string };

const DIRS = { CacheDir: '/cache', DocumentDir: '/documents' };

let downloads = 0;

const temporaryPath = (extension?: string) => {
  downloads += 1;
  return `${DIRS.CacheDir}/download-${downloads}${extension ? `.${extension}` : ''}`;
};

const existing = (path: string): Blob => {
  const file = readFile(path);
  if (!file) {
    throw new Error(`No such file: ${path}`);
  }
  return file;
};

const toBase64 = async (file: Blob): Promise<string> =>
  btoa(String.fromCodePoint(...new Uint8Array(await file.arrayBuffer())));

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
  readFile: async (path: string, encoding: 'utf8' | 'base64'): Promise<string> =>
    encoding === 'utf8' ? existing(path).text() : toBase64(existing(path)),
};

/** Downloads into files that only this page knows, and shows them as the phone would. */
const blobUtil = {
  config: (options: Options) => ({ fetch: download(options) }),
  fetch: download({}),
  fs: fileSystem,
  ios: {
    openDocument: async (path: string): Promise<void> => openDocument(existing(path)),
    presentPreview: async (path: string): Promise<void> => openDocument(existing(path)),
  },
  android: {
    actionViewIntent: async (path: string, mimeType: string): Promise<boolean> => {
      openDocument(new Blob([existing(path)], { type: mimeType }));
      return true;
    },
  },
};

export default blobUtil;
