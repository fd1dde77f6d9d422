import { pathSegment } from '../../core/net/participantApi';
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { TxHistoryPage } from './txHistoryPage';

export const txHistoryList = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  index: number,
  size: number,
): Promise<TxHistoryPage> =>
  getRecord(
    launchData,
    `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/txHistory?index=${index}&size=${size}`,
  );

/** Asks for one transaction in detail, by its key. */
const detailRequest =
  (path: string) =>
  (launchData: OvPtpLaunchData, key: string): Promise<unknown> =>
    getRecord(launchData, path + pathSegment(key));

export const getIsot = detailRequest('ov-ptpapi/v1/isots/');
export const getBsot = detailRequest('ov-ptpapi/v1/bsots/');
export const getBsotElection = detailRequest('ov-ptpapi/v1/bsot-elections/');
export const getOfferingReleaseRequest = detailRequest('rest/participant/v2/offering-release/');
export const getWithdrawal = detailRequest('ov-ptpapi/v1/withdrawals/');
export const getWithdrawalRealtimeTransaction = detailRequest(
  'ov-ptpapi/v1/withdrawals/realtime-transactions/',
);
