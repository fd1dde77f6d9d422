import { runAhead } from '../clock';
import { arrive } from '../web/hostBridge';

let skipped = 0;
const measure = performance.now.bind(performance);
performance.now = () => measure() + skipped;

/**
 * Whoever walks the app by program has seen a page at once, and need not wait as a person would. What waits
 * for a screen to arrive goes on before, and may open the next one.
 */
export const skipTime = async (milliseconds: number): Promise<void> => {
  while (arrive()) {
    await new Promise(resolve => setTimeout(resolve, 20));
  }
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
