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
import type { SayeContractSummaryTx, TransactionAvailability } from './sayeContractRecords';

interface OfferedTransaction {
  readonly label: string;
  readonly start: AppThunk;
}

const isOffered = ({ allowed, possible }: TransactionAvailability): boolean => allowed && possible;

/** What the participant may start on a contract now. */
export const offeredSayeContractTransactions = ({
  summary: { contractPK, employeeGrantPK },
  tx,
}: SayeContractSummaryTx): readonly OfferedTransaction[] => {
  const { isotCreateLabel, bsotElectionLabel, bsotEventPK } = tx;
  const onContract = (
    availability: TransactionAvailability,
    label: string,
    route:
      | typeof SCREEN_SAYE_CONTRACT_CANCEL
      | typeof SCREEN_SAYE_SAVINGS_REFUND
      | typeof SCREEN_SAYE_SUSPEND_CONTRIBUTIONS
      | typeof SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  ) => ({ availability, label, start: startTxWorkflow(route, label, { contractPK }) });

  return [
    {
      availability: tx.isotCreate,
      label: isotCreateLabel,
      start: startTxWorkflow(SCREEN_ISOT_CREATE, isotCreateLabel, {
        employeeGrantPKs: [employeeGrantPK],
      }),
    },
    {
      availability: tx.bsotElection,
      label: bsotElectionLabel,
      start: startTxWorkflow(SCREEN_BSOT_ELECTION, bsotElectionLabel, {
        sotOriginKeys: [{ bsotEventPK, employeeGrantPK }],
      }),
    },
    onContract(
      tx.savingsRefund,
      strings.sayeContract_action_savingsRefund,
      SCREEN_SAYE_SAVINGS_REFUND,
    ),
    onContract(
      tx.contractCancel,
      strings.sayeContract_action_contractCancel,
      SCREEN_SAYE_CONTRACT_CANCEL,
    ),
    onContract(
      tx.suspendContributions,
      strings.sayeContract_action_suspendContributions,
      SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
    ),
    onContract(
      tx.resumeContributions,
      strings.sayeContract_action_resumeContributions,
      SCREEN_SAYE_RESUME_CONTRIBUTIONS,
    ),
  ].filter(({ availability }) => isOffered(availability));
};
