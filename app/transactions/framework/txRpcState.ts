/** One call of the service that a guided transaction waits for. */
export interface TxRpcState<Payload = unknown> {
  readonly isLoading: boolean;
  readonly isError: boolean;
  readonly errorText: string;
  readonly status: number | null;
  readonly payload: Payload | null;
  /** The body of a refusal: messages for the participant. */
  readonly unprocessablePayload: {
    readonly failureType?: string;
    readonly errorMessages?: readonly string[];
  } | null;
}

export const getInitialRpcState = (): TxRpcState<never> => ({
  isLoading: false,
  isError: false,
  errorText: '',
  status: null,
  payload: null,
  unprocessablePayload: null,
});
