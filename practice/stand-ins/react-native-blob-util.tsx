/*
 * Gives the app downloads and a small file system on top of the host's file store. A download is
 * set up by config with its path and started by fetch; the file calls then find the result under
 * that same path. Missing files are reported as rejected promises, as the host's own functions
 * merely return nothing.
 */
import { Platform } from 'react-native';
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
    // fetch also resolves for an answer such as 404, so its body is stored too; callers must look
    // at info().status.
    writeFile(path, await response.blob());
    return {
      info: () => ({ status: response.status, headers: Object.fromEntries(response.headers) }),
    };
  };

const fileSystem = {
  dirs: DIRS,
  exists: async (path: string): Promise<boolean> => readFile(path) !== undefined,
  unlink: async (path: string): Promise<void> => {
    if (!deleteFile(path)) {
      throw new Error(`No such file or folder: ${path}`);
    }
  },
  /** Replaces a file that lies there already; an iPhone refuses to. */
  mv: async (path: string, target: string): Promise<void> => {
    // Both checks come before any change, so a refused move leaves both files alone. Deleting
    // before writing also lets a file survive a move onto its own path.
    const file = existing(path);
    if (Platform.OS === 'ios' && readFile(target)) {
      throw new Error(`There is a file already: ${target}`);
    }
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
