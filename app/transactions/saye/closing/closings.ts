/*
 * Connects the two closings to the service. Each workflow pairs a slice with a place in the store
 * and a path, and sends three requests: launch, verification and submission. The launch needs only
 * the contract key, while the other two are built from the record by the same function, so that
 * what is verified has the same form as what is submitted.
 */
import { ovPostJsonRequest } from '../../../core/net/participantApi';
import { loadAfter } from '../../../core/store/loadAfter';
import type { RootState } from '../../../core/store/types';
import type { TxWorkflowState } from '../../framework/txWorkflowState';
import { createWorkflow } from '../../framework/workflow';
import { type ClosingRecord, getClosingApiVal } from './closingRules';
import {
  type ClosingSlice,
  sayeContractCancelSlice,
  sayeSavingsRefundSlice,
} from './closingSlices';

interface ClosingWork {
  /**
   * Must point to the state that the given slice maintains.
   */
  readonly select: (state: RootState) => TxWorkflowState<ClosingRecord>;
  readonly transactionType: string;
  readonly path: string;
  /** What its operations are called in the path. */
  readonly operation: string;
  /** The field of the request that the submission stands in. */
  readonly field: string;
}

const createClosingWorkflow = (
  slice: ClosingSlice,
  { select, transactionType, path, operation, field }: ClosingWork,
) =>
  createWorkflow(slice, {
    select,
    transactionType: () => transactionType,
    requests: {
      // The operation makes the last part of the path: "cancel" gives `cancel-launch`, and
      // likewise `cancel-verify` below.
      RPC_LAUNCH: (launchData, { contractPK }) =>
        ovPostJsonRequest(launchData, `${path}/${operation}-launch`, { contractPK }),
      RPC_VERIFY: (launchData, rawData) =>
        ovPostJsonRequest(launchData, `${path}/${operation}-verify`, getClosingApiVal(rawData)),
      // The submission goes to the bare path, and its content stands one level deeper than in the
      // verification. For a cancellation the body is `{ contractCancel: {...}, password }`, with
      // the password beside the content and not within it.
      RPC_SUBMIT: (launchData, rawData, password) =>
        ovPostJsonRequest(launchData, path, { [field]: getClosingApiVal(rawData), password }),
    },
    loadAfterwards: loadAfter('CONTRACT_CLOSING'),
  });

/** The participant gives up a contract that still runs. */
export const sayeContractCancel = createClosingWorkflow(sayeContractCancelSlice, {
  select: state => state.sayeContractCancel,
  transactionType: 'SayeContractCancel',
  path: 'ov-ptpapi/v1/saye-contract-cancels',
  operation: 'cancel',
  field: 'contractCancel',
});

/** The participant takes back the savings in place of the shares. */
export const sayeSavingsRefund = createClosingWorkflow(sayeSavingsRefundSlice, {
  select: state => state.sayeSavingsRefund,
  transactionType: 'SayeSavingsRefund',
  path: 'ov-ptpapi/v1/saye-savings-refunds',
  operation: 'refund',
  field: 'savingsRefund',
});
