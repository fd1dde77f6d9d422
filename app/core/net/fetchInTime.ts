const DEADLINE = 60_000;

/** Android waits for an answer for ever; here a request that gets none fails after a minute. */
export const fetchInTime = async (url: string, request: RequestInit): Promise<Response> => {
  const controller = new AbortController();
  const deadline = setTimeout(() => controller.abort(), DEADLINE);
  try {
    return await fetch(url, { ...request, signal: controller.signal });
  } finally {
    clearTimeout(deadline);
  }
};
