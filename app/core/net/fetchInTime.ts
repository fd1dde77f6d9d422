import { duringSession } from '../session/sessionInForce';

const DEADLINE = 60_000;

/** Android would keep the answer in plain text, and might hand it to whoever signs in next. */
export const UNSTORED = { 'Cache-Control': 'no-store' };

interface ServiceRequest extends RequestInit {
  readonly headers: Readonly<Record<string, string>>;
}

const fetchUntilDeadline = async (url: string, request: ServiceRequest): Promise<Response> => {
  const controller = new AbortController();
  const deadline = setTimeout(() => controller.abort(), DEADLINE);
  try {
    return await fetch(url, {
      ...request,
      headers: { ...request.headers, ...UNSTORED },
      signal: controller.signal,
    });
  } finally {
    clearTimeout(deadline);
  }
};

/** Android waits for an answer for ever; here a request that gets none fails after a minute. */
export const fetchInTime = (url: string, request: ServiceRequest): Promise<Response> =>
  duringSession(() => fetchUntilDeadline(url, request));
