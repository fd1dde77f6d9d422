import type { AppAction } from '../../core/store/types';

const PASSWORD_FAILURES = ['INCORRECT_PW', 'LOCKED_PW', 'EXPIRED_PW'] as const;

/** Why the service does not take the password. */
export type PasswordFailure = (typeof PASSWORD_FAILURES)[number];

/** The body of a refusal. */
export interface UnprocessablePayload {
  /** "VALIDATION_ERRORS", or a `PasswordFailure`. */
  readonly failureType?: string | null;
  /** Written for the participant. */
  readonly errorMessages?: readonly string[] | null;
}

export const passwordFailureIn = ({
  failureType,
}: UnprocessablePayload): PasswordFailure | undefined =>
  PASSWORD_FAILURES.find(known => known === failureType);

/** One call of the service that a guided transaction waits for. */
export interface TxRpcState<Payload = unknown> {
  readonly isLoading: boolean;
  readonly isError: boolean;
  readonly errorText: string;
  readonly status: number | null;
  readonly payload: Payload | null;
  readonly unprocessablePayload: UnprocessablePayload | null;
}

/** What the page of an error tells of it. */
export interface FailedCall extends Pick<TxRpcState, 'unprocessablePayload'> {
  /** A submission may have gone through, which later calls can fail for, too. */
  readonly isOutcomeUnknown: boolean;
}

export const getInitialRpcState = (): TxRpcState<never> => ({
  isLoading: false,
  isError: false,
  errorText: '',
  status: null,
  payload: null,
  unprocessablePayload: null,
});

export const REQUEST = 'REQUEST';
export const SUCCESS = 'SUCCESS';
export const UNPROCESSABLE_ENTITY = 'UNPROCESSABLE_ENTITY';
export const FAILURE = 'FAILURE';

export type TxRpcOutcome = {
  readonly isRefusal?: boolean;
  readonly isOutcomeUnknown?: boolean;
} & (
  | { readonly rpcActionType: typeof SUCCESS; readonly status: number; readonly payload: unknown }
  | {
      readonly rpcActionType: typeof UNPROCESSABLE_ENTITY;
      readonly status: 422;
      readonly payload: UnprocessablePayload;
    }
  | { readonly rpcActionType: typeof FAILURE; readonly errorText: string }
);

export type TxRpcAction = AppAction & {
  /** Tells this call from every other, earlier ones of the same kind included. Null where nobody waits. */
  readonly callId: number | null;
} & ({ readonly rpcActionType: typeof REQUEST } | TxRpcOutcome);

/** A call's record after one step of it. */
export const nextRpcState = (action: TxRpcAction): TxRpcState => {
  const initial = getInitialRpcState();
  switch (action.rpcActionType) {
    case REQUEST:
      return { ...initial, isLoading: true };
    case SUCCESS:
      return { ...initial, status: action.status, payload: action.payload };
    case UNPROCESSABLE_ENTITY:
      return { ...initial, status: action.status, unprocessablePayload: action.payload };
    case FAILURE:
      return { ...initial, isError: true, errorText: action.errorText };
  }
};
