import { deleteFile, readFile, writeFile } from '../host/files';

type Options = { readonly path: string };

const DIRS = { CacheDir: '/cache', DocumentDir: '/documents' };

const existing = (path: string): Blob => {
  const file = readFile(path);
  if (!file) {
    throw new Error(`No such file: ${path}`);
  }
  return file;
};

const download =
  ({ path }: Options) =>
  async (method: string, url: string, headers?: Readonly<Record<string, string>>) => {
    const response = await fetch(url, { method, headers });
    writeFile(path, await response.blob());
    return {
      info: () => ({ status: response.status, headers: Object.fromEntries(response.headers) }),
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
  /** As UTF-8. */
  readFile: async (path: string): Promise<string> => existing(path).text(),
};

/** Downloads into files that only this page knows. */
const blobUtil = {
  config: (options: Options) => ({ fetch: download(options) }),
  fs: fileSystem,
};

export default blobUtil;
