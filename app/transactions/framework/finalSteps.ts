/*
 * Lists the closing steps of a transaction from the answers that its calls hold so far. Each
 * function handed to stepsOf yields steps or nothing: first the direction form, then verification
 * with its warnings, the disclaimer, submission and completion. Both entries of the direction form
 * hang on one flag, while warnings, disclaimer and completion depend on what the payloads contain.
 */
import type { Maybe } from '../../core/values/valueTests';
import { callSteps, stepsOf } from './steps';
import type { TxRpcState } from './txRpcState';

interface AnsweredCalls {
  /**
   * The disclaimer step needs both fields filled: a template key without its HTML adds no step.
   */
  readonly rpcLaunch: TxRpcState<{
    readonly transactionDisclaimerTemplatePK?: Maybe<string>;
    readonly transactionDisclaimerHtml?: Maybe<string>;
  }>;
  readonly rpcDirectionForm: TxRpcState;
  readonly rpcVerify: TxRpcState<{ readonly globalWarningMessageHtmls?: Maybe<readonly string[]> }>;
  readonly rpcSubmit: TxRpcState<object>;
}

/** How an exercise and a release election end, once all choices are made. */
export const getFinalSteps = (
  { rpcLaunch, rpcDirectionForm, rpcVerify, rpcSubmit }: AnsweredCalls,
  hasDirectionForm: Maybe<boolean>,
) =>
  stepsOf(
    () => (hasDirectionForm ? callSteps('RPC_DIRECTION_FORM', rpcDirectionForm) : []),
    () => (hasDirectionForm ? ['STEP_DIRECTION_FORM'] : []),
    () => callSteps('RPC_VERIFY', rpcVerify),
    () =>
      rpcVerify.payload?.globalWarningMessageHtmls?.length ? ['STEP_VERIFY_WARNINGS_MESSAGES'] : [],
    () => ['STEP_VERIFY'],
    () =>
      rpcLaunch.payload?.transactionDisclaimerTemplatePK &&
      rpcLaunch.payload.transactionDisclaimerHtml
        ? ['STEP_DISCLAIMER']
        : [],
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => rpcSubmit.payload && ['STEP_COMPLETE'],
  );
