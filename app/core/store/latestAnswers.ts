let loadsSoFar = 0;

/** By slice or record, the load that none begun before it may replace any more. */
const latest = new Map<unknown, number>();

/**
 * Answers may come in another order than they were asked for: none replaces that of a later load, nor
 * what was emptied since.
 */
export const beginLoad = (target: unknown) => {
  loadsSoFar += 1;
  const load = loadsSoFar;
  return {
    isOvertaken: (): boolean => (latest.get(target) ?? 0) > load,
    overtakeOthers: (): void => {
      latest.set(target, load);
    },
  };
};
