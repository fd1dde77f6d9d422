import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialIsotCreateState: TxWorkflowState<unknown> = initialTxWorkflowState;

export const isotCreateReducer = (state = initialIsotCreateState) => state;
