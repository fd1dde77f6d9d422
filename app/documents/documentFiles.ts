import ReactNativeBlobUtil from 'react-native-blob-util';

import { isPlatformIOS } from '../core/device/device';
import { getValidJwt } from '../core/net/accessToken';
import type { OvPtpLaunchData } from '../core/session/launchData';

let files = 0;

/** The last part of a name that comes from outside, if it can name a file. */
export const lastPartOf = (fileName: string): string | undefined => {
  const name = fileName.slice(fileName.lastIndexOf('/') + 1);
  return name === '' || name === '.' || name === '..' ? undefined : name;
};

/** A place for one more file: two openings of a document never share theirs. */
export const getLocalPath = (fileName: string): string => {
  const name = lastPartOf(fileName);
  if (name === undefined) {
    throw new Error(`Not the name of a file: "${fileName}"`);
  }
  files += 1;
  const { CacheDir, DocumentDir } = ReactNativeBlobUtil.fs.dirs;
  return `${isPlatformIOS() ? CacheDir : DocumentDir}/${files}-${name}`;
};

export const unlinkFile = async (path: string): Promise<void> => {
  try {
    await ReactNativeBlobUtil.fs.unlink(path);
  } catch {
    // There is none, which is as good.
  }
};

/** Gives the new path. The phone's viewer tells by its name what a file is. */
export const renameFile = async (path: string, fileName: string): Promise<string> => {
  const target = getLocalPath(fileName);
  await ReactNativeBlobUtil.fs.mv(path, target);
  return target;
};

export const readTextFile = (path: string): Promise<string> =>
  ReactNativeBlobUtil.fs.readFile(path, 'utf8');

export interface DownloadedFile {
  readonly path: string;
  readonly headers: Readonly<Record<string, string>>;
}

/**
 * Downloads what the link leads to, below the participant's part of the service. Whoever asks for a
 * file deletes it; a failure leaves none.
 */
export const fetchDocument = async (
  launchData: OvPtpLaunchData,
  link: string,
  fileName = 'document',
): Promise<DownloadedFile> => {
  const path = getLocalPath(fileName);
  const url = `${launchData.apiBaseUrl}rest/participant${link}`;
  try {
    const headers = { Authorization: `Bearer ${await getValidJwt(launchData)}` };
    const response = await ReactNativeBlobUtil.config({ path }).fetch('GET', url, headers);
    const { status, headers: answered } = response.info();
    if (status < 200 || status > 299) {
      throw new Error(`Download of ${fileName} failed`);
    }
    return { path, headers: answered };
  } catch (failure) {
    await unlinkFile(path);
    throw failure;
  }
};
