/*
 * Hands back whatever state it is given, starting from the workflow's initial one.
 */
import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialBsotElectionState: TxWorkflowState<unknown> = initialTxWorkflowState;

export const bsotElectionReducer = (state = initialBsotElectionState) => state;
