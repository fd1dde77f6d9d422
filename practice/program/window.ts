const fetchFrom = globalThis.fetch;

/** What the practice host finds of a browser where there is none: its address, its memory, its events. */
export const provideWindow = (location: URL): void => {
  const stored = new Map<string, string>();
  const window = {
    location,
    history: {
      replaceState: (_state: unknown, _title: string, query: string) => {
        location.search = query;
      },
    },
    localStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => void stored.set(key, value),
      removeItem: (key: string) => void stored.delete(key),
    },
  };
  const fetch = (to: string, options?: RequestInit) => fetchFrom(new URL(to, location), options);
  Object.assign(globalThis, { window, document: new EventTarget(), fetch });
};
