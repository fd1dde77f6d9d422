import { log } from '../../core/log';
import { isOutcomeUnknown, isUnsuccessfulResponse } from '../../core/net/requests';
import { isRefusal } from '../../core/store/submitChange';
import type { AppDispatch } from '../../core/store/types';
import {
  FAILURE,
  REQUEST,
  SUCCESS,
  UNPROCESSABLE_ENTITY,
  type TxRpcAction,
  type TxRpcOutcome,
} from './txRpcState';

interface TxRpcCall {
  /** The type of the actions that tell how the call goes. */
  readonly actionType: string;
  readonly request: () => Promise<Response>;
  /**
   * A submission counts by the status of its answer: whoever is told that it failed, only because
   * nothing can be read in the answer, sends it again.
   */
  readonly isSubmission?: boolean;
}

/** The answer as it came, since parts of it go back to the service; but no list has an empty row. */
const readAnswer = async (response: Response): Promise<unknown> =>
  JSON.parse(await response.text(), (_key, value: unknown) =>
    Array.isArray(value) ? value.filter(row => row !== null) : value,
  );

/** Asks without telling the store. It never fails: what came of it is its result. */
export const askService = async ({
  request,
  isSubmission,
}: Omit<TxRpcCall, 'actionType'>): Promise<TxRpcOutcome> => {
  try {
    const response = await request();
    const { status } = response;
    const body = readAnswer(response);
    const payload = (isSubmission ? await body.catch(() => null) : await body) ?? null;
    if (status === 422) {
      return {
        rpcActionType: UNPROCESSABLE_ENTITY,
        status,
        payload: payload ?? {},
        isRefusal: true,
      };
    }
    if (payload === null && !isSubmission) {
      throw new Error('The answer holds no record');
    }
    return { rpcActionType: SUCCESS, status, payload: payload ?? {} };
  } catch (failure) {
    log('A call of a guided transaction failed', failure);
    return {
      rpcActionType: FAILURE,
      errorText: isUnsuccessfulResponse(failure) || failure instanceof Error ? failure.message : '',
      isRefusal: isRefusal(failure),
      // A service that fails may have done it before.
      isOutcomeUnknown:
        isSubmission &&
        (isOutcomeUnknown(failure) || (isUnsuccessfulResponse(failure) && !isRefusal(failure))),
    };
  }
};

let callsSoFar = 0;

/** Runs one call and tells the store how it goes. */
export const txRpcGenericActionCreator = async (
  dispatch: AppDispatch,
  call: TxRpcCall,
): Promise<TxRpcOutcome & { readonly callId: number }> => {
  callsSoFar += 1;
  const common = { type: call.actionType, callId: callsSoFar };
  dispatch<TxRpcAction>({ ...common, rpcActionType: REQUEST });
  const outcome = await askService(call);
  dispatch<TxRpcAction>({ ...common, ...outcome });
  return { ...outcome, callId: common.callId };
};
