/** One guided transaction; without `rawData` none runs. */
export interface TxWorkflowState<RawData> {
  readonly rawData: RawData | null;
  readonly inFlight: boolean;
}

export const initialTxWorkflowState: TxWorkflowState<never> = { rawData: null, inFlight: false };
