import { isAction, type Middleware } from 'redux';

import { ORVELLA } from '../brand/brandIdentity';
import { selectBrand } from '../session/launchSlice';
import type { RootState } from '../store/types';
import { triggerTransactionBacktrackEvent, triggerTransactionProgressEvent } from './analytics';

/** Where a step move of a guided transaction leads. A step that there is not is null. */
export interface StepMove {
  /** The transaction's name in the reports. */
  readonly transactionType: string;
  readonly currentStep: string | null;
  readonly targetStep: string | null;
}

export interface WatchedWorkflow {
  /** What the types of the workflow's actions begin with, as "ISOT_CREATE_". */
  readonly prefix: string;
  /** The move that the workflow is about to make, or null while it does not run. */
  readonly getStepMove: (state: RootState, isForward: boolean) => StepMove | null;
}

const NEXT = 'MOVE_TO_NEXT_STEP';
const stepMoves: readonly string[] = [
  NEXT,
  'MOVE_TO_PRIOR_STEP',
  'MOVE_TO_PRIOR_STEP_DUE_TO_PASSWORD_FAILURE',
];

const reportStepMove = (
  workflows: readonly WatchedWorkflow[],
  state: RootState,
  type: string,
): void => {
  const workflow = workflows.find(
    ({ prefix }) => type.startsWith(prefix) && stepMoves.includes(type.slice(prefix.length)),
  );
  if (!workflow || selectBrand(state) !== ORVELLA) {
    return;
  }
  const isForward = type.endsWith(NEXT);
  const move = workflow.getStepMove(state, isForward);
  if (!move?.transactionType) {
    return;
  }
  if (isForward) {
    triggerTransactionProgressEvent(move.transactionType, move.targetStep);
  } else {
    triggerTransactionBacktrackEvent(move.transactionType, move.currentStep, move.targetStep);
  }
};

/**
 * Reports the step moves of the given workflows, before the store makes them. A failure here never
 * keeps an action from the store.
 */
export const createAnalyticsMiddleware =
  (workflows: readonly WatchedWorkflow[]): Middleware<object, RootState> =>
  store =>
  next =>
  action => {
    try {
      if (isAction(action)) {
        reportStepMove(workflows, store.getState(), action.type);
      }
    } catch {
      // The report is lost, the action is not.
    }
    return next(action);
  };
