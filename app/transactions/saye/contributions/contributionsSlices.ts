/*
 * Defines the record and the two slices for suspending and resuming contributions. The workflow is
 * short: launch, confirmation, submission, receipt. Nothing is entered on the way, so there are no
 * setters, and the record holds only the contract key and the state of the two calls.
 */
import type { JsonMoney } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import { callSteps, stepsOf } from '../../framework/steps';
import { getInitialRpcState, type TxRpcState } from '../../framework/txRpcState';
import type { WorkflowRecord } from '../../framework/txWorkflowState';
import { createWorkflowSlice } from '../../framework/workflowSlice';

export interface SayeContributionsLaunch {
  readonly contractDefName?: Maybe<string>;
  readonly monthlyContributionAmount?: Maybe<JsonMoney>;
  /** Only of who is about to suspend them. */
  readonly missedContributionsSoFar?: Maybe<number>;
  /**
   * When absent, the whole paragraph on missed months is left out, even if the number missed so
   * far is known.
   */
  readonly missedContributionsAllowed?: Maybe<number>;
}

export interface ContributionsRecord extends WorkflowRecord {
  readonly contractPK: string;
  readonly rpcLaunch: TxRpcState<SayeContributionsLaunch>;
  /**
   * Has no payload type: the receipt shows nothing from the answer.
   */
  readonly rpcSubmit: TxRpcState;
}

/**
 * No step depends on an answer's content, so the confirmation and the receipt are listed from the
 * start. Adding a page that depends on the launch would need a condition on its payload here.
 */
const getKnownSteps = ({ rpcLaunch, rpcSubmit }: ContributionsRecord) =>
  stepsOf(
    () => callSteps('RPC_LAUNCH', rpcLaunch),
    () => ['STEP_VERIFY'],
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => ['STEP_COMPLETE'],
  );

/**
 * The step, the request and the record stay `RPC_SUBMIT` and `rpcSubmit` in both slices; only the
 * action name differs, as RPC_SUSPEND or RPC_RESUME. The requests of the workflow must therefore
 * keep the common name.
 */
const createContributionsSlice = (prefix: `${string}_`, submission: `RPC_${string}`) =>
  createWorkflowSlice({
    prefix,
    begin: ({ contractPK }: { readonly contractPK: string }) => ({
      contractPK,
      rpcLaunch: getInitialRpcState(),
      rpcSubmit: getInitialRpcState(),
    }),
    getKnownSteps,
    calls: {
      RPC_LAUNCH: { record: 'rpcLaunch' },
      RPC_SUBMIT: { record: 'rpcSubmit', actionName: submission },
    },
    setters: {},
  });

export type ContributionsSlice = ReturnType<typeof createContributionsSlice>;

export const sayeSuspendContributionsSlice = createContributionsSlice(
  'SAYE_SUSPEND_CONTRIBUTIONS_',
  'RPC_SUSPEND',
);

export const sayeResumeContributionsSlice = createContributionsSlice(
  'SAYE_RESUME_CONTRIBUTIONS_',
  'RPC_RESUME',
);
