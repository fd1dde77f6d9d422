import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialTxOrderChangeState: TxWorkflowState<unknown> = initialTxWorkflowState;

export const txOrderChangeReducer = (state = initialTxOrderChangeState) => state;
