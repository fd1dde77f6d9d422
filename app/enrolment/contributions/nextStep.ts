import { pushScreen, resetStackToScreen } from '../../core/navigation/navigation';
import { loadAfter } from '../../core/store/loadAfter';
import type { RequestReducer } from '../../core/store/requestReducer';
import type { AppThunk, RootState } from '../../core/store/types';
import { stepAfter } from './enrolmentSteps';

export interface EnrolmentSteps<Overview, Workflow, Step> {
  readonly selectOverview: (state: RootState) => Overview | undefined;
  readonly selectWorkflow: (state: RootState) => Workflow;
  readonly stepsOf: (workflow: Workflow, overview: Overview) => readonly Step[];
  /**
   * Where they are told how they take part, once the plan no longer offers what they came for: it has gone
   * through by now, or was settled elsewhere.
   */
  readonly settledStepOf: (workflow: Workflow, overview: Overview) => Step | undefined;
  readonly submission: RequestReducer<boolean>;
}

/**
 * Goes on from a step, or to the first one. The plan is described once, when it is opened: what its pages
 * show and what is sent come from the same offer.
 */
export const createNextStep =
  <Overview, Workflow, Step extends string>({
    selectOverview,
    selectWorkflow,
    stepsOf,
    settledStepOf,
    submission,
  }: EnrolmentSteps<Overview, Workflow, Step>) =>
  (current?: Step): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const overview = selectOverview(state);
    if (!overview) {
      return;
    }
    const workflow = selectWorkflow(state);
    const settledStep: string | undefined =
      current === undefined ? settledStepOf(workflow, overview) : undefined;
    if (settledStep) {
      // Nothing is left to be cancelled, and the lists that led here are out of date.
      dispatch(submission.responseAction(true));
      dispatch(loadAfter('ENROLMENT'));
      resetStackToScreen(settledStep, {});
      return;
    }
    const next = stepAfter(stepsOf(workflow, overview), current);
    if (next) {
      (next.isAlone ? resetStackToScreen : pushScreen)<string>(next.step, {});
    }
  };
