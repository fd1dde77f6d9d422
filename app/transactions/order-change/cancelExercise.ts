import { strings } from '../../core/i18n/strings';
import { ovDeleteRequest, pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { loadAfter } from '../../core/store/loadAfter';
import { reportCancellation } from '../framework/reportCancellation';

const cancelIsot = async (
  launchData: OvPtpLaunchData,
  isotGroupPK: string | undefined,
): Promise<Response> =>
  // Without a key this fails, and nothing is sent.
  ovDeleteRequest(launchData, `ov-ptpapi/v1/isots/${pathSegment(isotGroupPK ?? '')}`);

/** Takes back a pending exercise; its options are then on offer again, wherever they are shown. */
export const attemptIsotCancel = (isotGroupPK: string | undefined, onCancelled: () => void) =>
  reportCancellation({
    cancel: launchData => cancelIsot(launchData, isotGroupPK),
    title: strings.txChange_completeHeader_cancel,
    message: strings.txChange_completeMessage_cancel,
    loadAfterwards: loadAfter('ORDER_CHANGE'),
    onRead: onCancelled,
  });
