/*
 * Keeps a workflow state that starts from the shared initial value and ignores actions.
 */
import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialSayeContractCancelState: TxWorkflowState<unknown> = initialTxWorkflowState;

export const sayeContractCancelReducer = (state = initialSayeContractCancelState) => state;
