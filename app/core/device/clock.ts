declare const performance: { now(): number };

/** Milliseconds that pass evenly, also while somebody sets the phone's clock. */
export const uptime = (): number => performance.now();
