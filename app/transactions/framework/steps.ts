/**
 * The steps of a guided transaction are known by their names: "RPC_…" waits for the service, "STEP_…"
 * is a page, a page that ends with "VERIFY" is the review, and what ends with "ERROR" leads nowhere but back.
 */

/** All pages about where shares and cash go begin so. */
export const STEP_PREFIX = 'STEP_DELIVERY';

const isCall = (step: string): boolean => step.startsWith('RPC');

export const isRunningCall = (step: string): boolean => isCall(step) && !step.endsWith('ERROR');

export const isReview = (step: string): boolean => !isCall(step) && step.endsWith('VERIFY');

export const getNextStep = <Step extends string>(
  steps: readonly Step[],
  current: string | null,
): Step | null => {
  const place = steps.findIndex(step => step === current);
  return place < 0 ? null : (steps[place + 1] ?? null);
};

/** The page before; a way back never leads to a call. */
export const getPriorStep = <Step extends string>(
  steps: readonly Step[],
  current: string | null,
): Step | null => {
  const place = steps.findIndex(step => step === current);
  const pagesBefore = steps.slice(0, Math.max(place, 0)).filter(step => !isCall(step));
  return pagesBefore.at(-1) ?? null;
};

export const getProgressPercentage = (steps: readonly string[], current: string | null): number => {
  const place = steps.findIndex(step => step === current);
  if (place < 0) {
    return 0;
  }
  if (current?.endsWith('ERROR')) {
    return 1;
  }
  const pages = steps.filter(step => !isCall(step));
  // While a call runs, the bar stays where the page before it was.
  const pagesSoFar = steps.slice(0, place + 1).filter(step => !isCall(step)).length;
  return pages.length < 2 || pagesSoFar === 0 ? 0 : (pagesSoFar - 1) / (pages.length - 1);
};

/**
 * The progress of a transaction whose first steps have a fixed place on the bar, since nobody knows
 * yet how many will follow; the others share what is left.
 */
export const progressWithFixedSteps =
  (fixed: Readonly<Record<string, number>>, from: number, span: number) =>
  (steps: readonly string[], current: string | null): number => {
    if (current === null) {
      return 0;
    }
    const others = steps.filter(step => !Object.hasOwn(fixed, step));
    return fixed[current] ?? Math.min(1, from + span * getProgressPercentage(others, current));
  };

export const isBackEnabled = (steps: readonly string[], current: string | null): boolean =>
  current !== null && !isRunningCall(current) && getPriorStep(steps, current) !== null;

export const isNextEnabled = (steps: readonly string[], current: string | null): boolean =>
  current !== null && !isRunningCall(current) && getNextStep(steps, current) !== null;

/**
 * A step list out of its parts, in order. It ends after an error, and where a part is missing because
 * the answer or the choice that it depends on is.
 */
export const stepsOf = <const Step extends string>(
  ...parts: readonly (() => readonly Step[] | null | undefined)[]
): readonly Step[] => {
  const steps: Step[] = [];
  for (const part of parts) {
    const more = part();
    if (!more) {
      break;
    }
    steps.push(...more);
    if (steps.at(-1)?.endsWith('ERROR')) {
      break;
    }
  }
  return steps;
};

type CallStep<Call extends string> = Call | `${Call}_ERROR` | `${Call}_VALIDATION_ERROR`;

/** A call in the step list, followed by its error when it failed or was refused. */
export const callSteps = <const Call extends string>(
  call: Call,
  { isError, status }: { readonly isError: boolean; readonly status: number | null },
): readonly CallStep<Call>[] => {
  if (isError) {
    return [call, `${call}_ERROR`];
  }
  return status === 422 ? [call, `${call}_VALIDATION_ERROR`] : [call];
};
