import ReactNativeBlobUtil from 'react-native-blob-util';

import { isPlatformIOS } from '../core/device/device';
import { getValidJwt } from '../core/net/accessToken';
import { UNSTORED } from '../core/net/fetchInTime';
import type { OvPtpLaunchData } from '../core/session/launchData';

let files = 0;

/** Holds every download, so that what an app that was killed has left there can be found. */
const getDownloadsFolder = (): string => {
  const { CacheDir, DocumentDir } = ReactNativeBlobUtil.fs.dirs;
  return `${isPlatformIOS() ? CacheDir : DocumentDir}/participant-documents`;
};

/**
 * The last part of a name that comes from outside, if it can name a file. Android's PDF view takes what
 * stands before a colon for the scheme of an address, and finds nothing there.
 */
const lastPartOf = (fileName: string): string | undefined => {
  const name = fileName.slice(fileName.lastIndexOf('/') + 1).replaceAll(':', '');
  return name === '' || name === '.' || name === '..' ? undefined : name;
};

/** A place for one more file: two openings of a document never share theirs. */
export const getLocalPath = (fileName: string): string => {
  const name = lastPartOf(fileName);
  if (name === undefined) {
    throw new Error(`Not the name of a file: "${fileName}"`);
  }
  files += 1;
  return `${getDownloadsFolder()}/${files}-${name}`;
};

export const unlinkFile = async (path: string): Promise<void> => {
  try {
    await ReactNativeBlobUtil.fs.unlink(path);
  } catch {
    // There is none, which is as good.
  }
};

export const deleteDownloads = (): Promise<void> => unlinkFile(getDownloadsFolder());

/** Gives the new path. */
const renameFile = async (path: string, fileName: string): Promise<string> => {
  const target = getLocalPath(fileName);
  // An iPhone moves nothing to where a file lies.
  await unlinkFile(target);
  await ReactNativeBlobUtil.fs.mv(path, target);
  return target;
};

export const readTextFile = (path: string): Promise<string> =>
  ReactNativeBlobUtil.fs.readFile(path, 'utf8');

type Headers = Readonly<Record<string, string>>;

export interface DownloadedFile {
  readonly path: string;
  readonly headers: Headers;
}

/** The type as the service tells it; nothing when it does not. */
export const mimeTypeOf = (headers: Headers): string | undefined =>
  headers['content-type'] ?? headers['Content-Type'];

/**
 * What the file is called: as it is known here, or else as the service tells. A PDF gets at least its
 * ending, since the phone's viewer knows by it what a file is.
 */
const fileNameOf = (headers: Headers, knownName: string | undefined): string | undefined => {
  const disposition = headers['content-disposition'] ?? headers['Content-Disposition'] ?? '';
  const name = knownName ?? lastPartOf(/filename="(.*)"/.exec(disposition)?.[1] ?? '');
  const lacksEnding =
    mimeTypeOf(headers)?.startsWith('application/pdf') && !/\.pdf$/i.test(name ?? '');
  return lacksEnding ? `${name ?? 'document'}.pdf` : name;
};

/** Downloads what the link leads to, below the participant's part of the service. A failure leaves no file. */
export const fetchDocument = async (
  launchData: OvPtpLaunchData,
  link: string,
  fileName?: string,
): Promise<DownloadedFile> => {
  const path = getLocalPath('document');
  const url = `${launchData.apiBaseUrl}rest/participant${link}`;
  try {
    const asked = { ...UNSTORED, Authorization: `Bearer ${await getValidJwt(launchData)}` };
    const response = await ReactNativeBlobUtil.config({ path }).fetch('GET', url, asked);
    const { status, headers } = response.info();
    if (status < 200 || status > 299) {
      throw new Error(`Download of ${link} failed`);
    }
    const name = fileNameOf(headers, fileName);
    return { path: name === undefined ? path : await renameFile(path, name), headers };
  } catch (failure) {
    await unlinkFile(path);
    throw failure;
  }
};
