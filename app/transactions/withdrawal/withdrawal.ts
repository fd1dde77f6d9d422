/*
 * Ties the withdrawal slice to the requests of its workflow. The launch request needs only the
 * employee and the pre-mode, while the later ones send what the record has gathered by then,
 * converted by getWithdrawalCreateApiVal.
 */
import { ovPostJsonRequest } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { loadAfter } from '../../core/store/loadAfter';
import { createWorkflow } from '../framework/workflow';
import type { WithdrawalRecord } from './withdrawalRecord';
import { getWithdrawalCreateApiVal } from './withdrawalRequest';
import { withdrawalSlice } from './withdrawalSlice';

const PATH = 'ov-ptpapi/v1/withdrawals';

/**
 * Takes the operation first and returns the request function, so steps that differ only in their
 * path share one body.
 */
const askAboutWithdrawal =
  (operation: string) => (launchData: OvPtpLaunchData, rawData: WithdrawalRecord) =>
    ovPostJsonRequest(launchData, `${PATH}/${operation}`, getWithdrawalCreateApiVal(rawData));

/** The participant sells or transfers shares of savings plans, or takes out cash. */
export const withdrawal = createWorkflow(withdrawalSlice, {
  select: state => state.withdrawal,
  transactionType: ({ withdrawalPreMode }) => withdrawalPreMode,
  requests: {
    RPC_LAUNCH: (launchData, { employeePK, withdrawalPreMode }) =>
      ovPostJsonRequest(launchData, `${PATH}/create-launch`, {
        employeePK,
        preMode: withdrawalPreMode,
      }),
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: askAboutWithdrawal(
      'create-delivery-instructions-selection-data',
    ),
    RPC_DIRECTION_FORM: askAboutWithdrawal('create-direction-form'),
    RPC_VERIFY: askAboutWithdrawal('create-verify'),
    // Posts to the bare path, without an operation. The converted record is nested here, because
    // the password travels beside it.
    RPC_SUBMIT: (launchData, rawData, password) =>
      ovPostJsonRequest(launchData, PATH, {
        withdrawalCreate: getWithdrawalCreateApiVal(rawData),
        password,
      }),
  },
  loadAfterwards: loadAfter('WITHDRAWAL'),
});
