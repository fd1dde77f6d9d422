import { runAhead } from '../clock';

let skipped = 0;
const measure = performance.now.bind(performance);
performance.now = () => measure() + skipped;

/** Whoever walks the app by program has seen a page at once, and need not wait as a person would. */
export const skipTime = (milliseconds: number): void => {
  skipped += milliseconds;
};

/** The practice service may live on another day. A page that is served without it keeps today's. */
export const followServiceClock = async (): Promise<void> => {
  const response = await fetch('practice/clock').catch(() => undefined);
  const { ahead } = response?.ok ? await response.json() : { ahead: 0 };
  if (ahead) {
    runAhead(ahead);
  }
};
