/** One guided transaction; without `rawData` none runs. */
export interface TxWorkflowState<RawData> {
  readonly rawData: RawData | null;
  readonly inFlight: boolean;
}

export const initialTxWorkflowState: TxWorkflowState<never> = { rawData: null, inFlight: false };

/** What every guided transaction keeps while it runs, beside the participant's choices. */
export interface WorkflowRecord {
  /** Null until the first call begins. */
  readonly currentStep: string | null;
  /** The call whose answer is waited for; any other answer is for a run or a page that was left. */
  readonly awaitedCall: number | null;
  /** While somebody is asked whether to leave, nothing is submitted. */
  readonly isLeaving?: boolean;
  /** Once a submission may have gone through, there is nothing left to cancel. */
  readonly isPerhapsDone?: boolean;
  readonly disclaimerChecked?: boolean;
}
