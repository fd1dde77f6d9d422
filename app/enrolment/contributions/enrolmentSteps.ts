/** A step that not every participant has to take. */
export const stepIf = <const Step extends string>(isTaken: boolean, step: Step): readonly Step[] =>
  isTaken ? [step] : [];

/**
 * The step after this one, and without one the first. No way leads back from the first one to the page
 * that loaded it, and none from the outcome.
 */
export const stepAfter = <Step extends string>(steps: readonly Step[], current?: Step) => {
  const place = current === undefined ? -1 : steps.indexOf(current);
  const step = current === undefined || place >= 0 ? steps[place + 1] : undefined;
  return step && { step, isAlone: place < 0 || step === steps.at(-1) };
};

/** Where the participant stands. What is not counted shares the number of the step before it. */
export const countSteps = <Step extends string>(
  steps: readonly Step[],
  current: Step,
  uncounted: readonly Step[],
): { readonly number: number; readonly total: number } => {
  const count = (some: readonly Step[]) => some.filter(step => !uncounted.includes(step)).length;
  return { number: count(steps.slice(0, steps.indexOf(current) + 1)), total: count(steps) };
};
