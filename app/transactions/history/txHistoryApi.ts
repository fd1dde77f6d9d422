/*
 * Builds the requests for the history, a page of the list or one transaction, and sends them
 * through getRecord. The detail functions share the shape of launch data and key, which lets
 * loaderByKey take any of them.
 */
import { pathSegment } from '../../core/net/participantApi';
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { BsotElectionRead, TxHistoryDetailSot, WithdrawalRead } from './details/detailRecords';
import type { OfferingRelease } from './details/offeringReleaseRecords';
import type { TxHistoryPage } from './txHistoryPage';

/**
 * The index counts pages, not transactions: index=1 with size=25 asks for the second 25.
 */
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

/** Number of digits: null asks for none, and where it is missing they are free. */
const NULL_MEANINGS = new Map([['maxFractionalDigitsForNumberFP', 0]]);

/** Asks for one transaction in detail, by its key. */
const detailRequest =
  <Detail>(path: string) =>
  (launchData: OvPtpLaunchData, key: string): Promise<Detail> =>
    getRecord(launchData, path + pathSegment(key), NULL_MEANINGS);

/**
 * The key is appended directly, so each path has to end in a slash: key 7 gives
 * ov-ptpapi/v1/isots/7. The type argument only names the expected answer, and nothing here checks
 * it.
 */
export const getIsot = detailRequest<TxHistoryDetailSot>('ov-ptpapi/v1/isots/');
export const getBsot = detailRequest<TxHistoryDetailSot>('ov-ptpapi/v1/bsots/');
export const getBsotElection = detailRequest<BsotElectionRead>('ov-ptpapi/v1/bsot-elections/');
export const getWithdrawal = detailRequest<WithdrawalRead>('ov-ptpapi/v1/withdrawals/');
export const getWithdrawalRealtimeTransaction = detailRequest<WithdrawalRead>(
  'ov-ptpapi/v1/withdrawals/realtime-transactions/',
);

/**
 * This answer wraps its record in data, so it is not exported, but unwrapped below.
 */
const getOfferingReleaseAnswer = detailRequest<{ readonly data?: OfferingRelease }>(
  'rest/participant/v2/offering-release/',
);

export const getOfferingReleaseRequest = async (
  launchData: OvPtpLaunchData,
  bsotPK: string,
): Promise<OfferingRelease> => {
  const { data } = await getOfferingReleaseAnswer(launchData, bsotPK);
  // An answer without a release becomes a rejected promise, and the caller never receives
  // undefined as a release.
  if (!data) {
    throw new Error('The answer holds no release');
  }
  return data;
};
