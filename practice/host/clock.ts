let skipped = 0;
const measure = performance.now.bind(performance);
performance.now = () => measure() + skipped;

/** Whoever walks the app by program has seen a page at once, and need not wait as a person would. */
export const skipTime = (milliseconds: number): void => {
  skipped += milliseconds;
};
