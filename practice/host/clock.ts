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
  const { ahead } = await fetch('practice/clock')
    .then(response => response.json())
    .catch(() => ({ ahead: 0 }));
  if (ahead) {
    runAhead(ahead);
  }
};
