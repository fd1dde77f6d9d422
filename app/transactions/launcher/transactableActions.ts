import { pathSegment } from '../../core/net/participantApi';
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { loaderByKey } from '../../core/store/rpcData';
import { RPC_TRANSACTABLE_SUMMARY } from './transactableSlice';
import type { TransactableSummary } from './transactableSummary';

export const transactableSummary = (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<TransactableSummary> =>
  getRecord(
    launchData,
    `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/transactable-summary`,
  );

export const rpcTransactableSummary = loaderByKey(RPC_TRANSACTABLE_SUMMARY, transactableSummary);
