import { initialTxWorkflowState, type TxWorkflowState } from '../framework/txWorkflowState';

export const initialWithdrawalState: TxWorkflowState<unknown> = initialTxWorkflowState;

export const withdrawalReducer = (state = initialWithdrawalState) => state;
