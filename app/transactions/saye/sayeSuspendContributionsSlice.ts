/*
 * Keeps a workflow state that starts from the shared initial value and returns it unchanged.
 */
import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialSayeSuspendContributionsState: TxWorkflowState<unknown> =
  initialTxWorkflowState;

export const sayeSuspendContributionsReducer = (state = initialSayeSuspendContributionsState) =>
  state;
