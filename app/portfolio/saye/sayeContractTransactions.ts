/*
 * Lists the transactions that can be started on a savings contract, each with its label and a
 * thunk that opens its workflow. All six candidates are built first and then filtered by the
 * availability that came with the contract. The exercise and the election are keyed by the
 * employee grant, the other four by the contract.
 */
import { strings } from '../../core/i18n/strings';
import {
  SCREEN_BSOT_ELECTION,
  SCREEN_ISOT_CREATE,
  SCREEN_SAYE_CONTRACT_CANCEL,
  SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  SCREEN_SAYE_SAVINGS_REFUND,
  SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
} from '../../core/navigation/routeNames';
import type { AppThunk } from '../../core/store/types';
import { startTxWorkflow } from '../../transactions/framework/startTxWorkflow';
import { isAvailable } from '../../transactions/framework/transactionAvailability';
import type { SayeContractSummaryTx, SayeContractTx } from './sayeContractRecords';

export interface SayeContractTransaction {
  /**
   * Leaves the keys that hold an availability, so `tx[type]` can go straight to `isAvailable`. A
   * new field of another kind in `SayeContractTx` has to be excluded here too.
   */
  readonly type: Exclude<
    keyof SayeContractTx,
    'isotCreateLabel' | 'bsotElectionLabel' | 'bsotEventPK'
  >;
  readonly label: string;
  readonly start: AppThunk;
}

/** What the participant may start on a contract now. */
export const offeredSayeContractTransactions = ({
  summary: { contractPK, employeeGrantPK },
  tx,
}: SayeContractSummaryTx): readonly SayeContractTransaction[] => {
  if (!tx) {
    return [];
  }
  const { isotCreateLabel, bsotElectionLabel, bsotEventPK } = tx;
  // For the workflows that need nothing but the contract key; the label also goes to the workflow.
  const onContract = (
    type: SayeContractTransaction['type'],
    label: string,
    route:
      | typeof SCREEN_SAYE_CONTRACT_CANCEL
      | typeof SCREEN_SAYE_SAVINGS_REFUND
      | typeof SCREEN_SAYE_SUSPEND_CONTRIBUTIONS
      | typeof SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  ): SayeContractTransaction => ({
    type,
    label,
    start: startTxWorkflow(route, label, { contractPK }),
  });
  // Building an entry only creates its thunk; the workflow begins when `start` is dispatched. The
  // filter keeps this order.
  const transactions: readonly SayeContractTransaction[] = [
    {
      type: 'isotCreate',
      label: isotCreateLabel,
      start: startTxWorkflow(SCREEN_ISOT_CREATE, isotCreateLabel, {
        employeeGrantPKs: [employeeGrantPK],
      }),
    },
    {
      type: 'bsotElection',
      label: bsotElectionLabel,
      start: startTxWorkflow(SCREEN_BSOT_ELECTION, bsotElectionLabel, {
        sotOriginKeys: [{ bsotEventPK, employeeGrantPK }],
      }),
    },
    onContract(
      'savingsRefund',
      strings.sayeContract_action_savingsRefund,
      SCREEN_SAYE_SAVINGS_REFUND,
    ),
    onContract(
      'contractCancel',
      strings.sayeContract_action_contractCancel,
      SCREEN_SAYE_CONTRACT_CANCEL,
    ),
    onContract(
      'suspendContributions',
      strings.sayeContract_action_suspendContributions,
      SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
    ),
    onContract(
      'resumeContributions',
      strings.sayeContract_action_resumeContributions,
      SCREEN_SAYE_RESUME_CONTRIBUTIONS,
    ),
  ];
  return transactions.filter(({ type }) => isAvailable(tx[type]));
};
