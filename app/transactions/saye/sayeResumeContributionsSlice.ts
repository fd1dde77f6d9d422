/*
 * Keeps a workflow state that starts from the shared initial value and returns it unchanged.
 */
import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialSayeResumeContributionsState: TxWorkflowState<unknown> = initialTxWorkflowState;

export const sayeResumeContributionsReducer = (state = initialSayeResumeContributionsState) =>
  state;
