import { strings } from '../../core/i18n/strings';
import { ovDeleteRequest, pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requireLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { reportCancellation } from '../framework/reportCancellation';
import { rpcTxHistoryDetailIsot } from '../history/txHistoryActions';
import { clearCachedIsot } from '../history/txHistorySlice';
import {
  reloadDashboard,
  reloadPortfolio,
  reloadTransactableSummary,
  reloadTransactionHistory,
} from '../loadAfterTransaction';

const cancelIsot = async (
  launchData: OvPtpLaunchData,
  isotGroupPK: string | undefined,
): Promise<Response> =>
  // Without a key this fails, and nothing is sent.
  ovDeleteRequest(launchData, `ov-ptpapi/v1/isots/${pathSegment(isotGroupPK ?? '')}`);

/** Takes back a pending exercise; its options are then on offer again, wherever they are shown. */
export const attemptIsotCancel =
  (isotGroupPK: string | undefined, onCancelled: () => void): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    reportCancellation(async () => cancelIsot(requireLaunchData(getState()), isotGroupPK), {
      title: strings.txChange_completeHeader_cancel,
      message: strings.txChange_completeMessage_cancel,
      onRead: () => {
        if (isotGroupPK) {
          dispatch(clearCachedIsot(isotGroupPK));
        }
        dispatch(reloadTransactableSummary());
        void dispatch(reloadTransactionHistory());
        dispatch(reloadDashboard());
        dispatch(reloadPortfolio());
        onCancelled();
      },
      onRefused: () => {
        if (isotGroupPK) {
          void dispatch(rpcTxHistoryDetailIsot(isotGroupPK));
        }
      },
    });
