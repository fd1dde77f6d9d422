import type { WatchedWorkflow } from '../core/analytics/analyticsMiddleware';
import { isotCreate } from '../transactions/exercise/isotCreate';
import { bsotElection } from '../transactions/release/election/bsotElection';
import { sayeContractApply } from '../transactions/saye/apply/sayeContractApply';
import { sayeContractCancel, sayeSavingsRefund } from '../transactions/saye/closing/closings';
import { withdrawal } from '../transactions/withdrawal/withdrawal';

/** The guided transactions whose progress is reported. */
export const watchedWorkflows: readonly WatchedWorkflow[] = [
  isotCreate.watched,
  bsotElection.watched,
  withdrawal.watched,
  sayeContractApply.watched,
  sayeContractCancel.watched,
  sayeSavingsRefund.watched,
];
