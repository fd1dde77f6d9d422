/*
 * Sends the program's requests with fetch and tells the outcome in events: first status and
 * headers, then the body as one piece, then the end. The body of a blob request stays here as text
 * under an id, from which FileReaderModule reads it until it is released. The two phones differ in
 * who numbers a request: on an iPhone it is done here, on Android the program brings the id.
 */
import { phone } from '../web/phone';
import { emit } from './world';

type Blob = { readonly blobId: string; readonly offset: number; readonly size: number };

const blobs = new Map<string, string>();

let lastBlob = 0;

const keep = (content: string): Blob => {
  lastBlob += 1;
  const blobId = String(lastBlob);
  blobs.set(blobId, content);
  return { blobId, offset: 0, size: content.length };
};

type Request = {
  readonly method: string;
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly data?: { readonly string?: string };
  readonly responseType: string;
};

let lastId = 0;
const underWay = new Map<number, AbortController>();

const send = async (id: number, { method, url, headers, data, responseType }: Request) => {
  const abortion = new AbortController();
  underWay.set(id, abortion);
  try {
    const { signal } = abortion;
    const response = await fetch(url, { method, headers, body: data?.string, signal });
    const text = await response.text();
    const { status } = response;
    emit('didReceiveNetworkResponse', [id, status, Object.fromEntries(response.headers), url]);
    emit('didReceiveNetworkData', [id, responseType === 'blob' ? keep(text) : text]);
    // Null stands for no error. An answer such as 404 ends here too, since fetch rejects only when
    // no proper answer arrives.
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    // Who has aborted a request hears no more of it.
    if (!abortion.signal.aborted) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }
};

type Headers = readonly (readonly [string, string])[];

export const Networking = {
  sendRequest:
    phone === 'ios'
      ? (request: Request, tellId: (id: number) => void) => {
          lastId += 1;
          // The program has to know the id before the first event names it.
          tellId(lastId);
          void send(lastId, request);
        }
      : (
          method: string,
          url: string,
          id: number,
          headers: Headers,
          data: Request['data'],
          responseType: string,
        ) =>
          void send(id, { method, url, headers: Object.fromEntries(headers), data, responseType }),
  // An id that was never sent is passed over.
  abortRequest: (id: number) => underWay.get(id)?.abort(),
};

export const BlobModule = {
  getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
  release: (id: string) => void blobs.delete(id),
};

export const FileReaderModule = {
  readAsText: async ({ blobId }: Blob) => blobs.get(blobId),
};
