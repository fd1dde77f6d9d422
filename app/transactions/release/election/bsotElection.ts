/*
 * Binds the election's state to the requests of the service. The launch sends the origins the
 * participant came for, the next call the origins they selected, and the later calls the whole
 * election. Delivery, direction form, verification and submission share `getBsotElectionApiVal`,
 * so what is submitted is built by the same rules as what was verified.
 */
import { ovPostJsonRequest } from '../../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../../core/session/launchData';
import { loadAfter } from '../../../core/store/loadAfter';
import { createWorkflow } from '../../framework/workflow';
import {
  type BsotElectionRecord,
  getBsotElectionApiVal,
  getSelectedBaseParams,
} from './bsotElectionRules';
import { bsotElectionSlice } from './bsotElectionSlice';

const PATH = 'ov-ptpapi/v1/bsot-elections';

/**
 * Takes the operation first and returns the request function, so calls with the same body differ
 * in their path alone.
 */
const askAboutElection =
  (operation: string) => (launchData: OvPtpLaunchData, rawData: BsotElectionRecord) =>
    ovPostJsonRequest(launchData, `${PATH}/${operation}`, getBsotElectionApiVal(rawData));

/** The participant elects how shares that are released to them are settled. */
export const bsotElection = createWorkflow(bsotElectionSlice, {
  select: state => state.bsotElection,
  transactionType: () => 'Release',
  requests: {
    RPC_LAUNCH: (launchData, { employeePK, sotOriginKeys }) =>
      ovPostJsonRequest(launchData, `${PATH}/elect-launch`, { employeePK, sotOriginKeys }),
    // The method is left out here, because the answer to this call is what brings the methods on
    // offer.
    RPC_POST_ORIGIN_SELECTION_DATA: (launchData, rawData) =>
      ovPostJsonRequest(
        launchData,
        `${PATH}/elect-post-origin-selection-data`,
        getSelectedBaseParams(rawData),
      ),
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: askAboutElection(
      'elect-delivery-instructions-selection-data',
    ),
    RPC_DIRECTION_FORM: askAboutElection('elect-direction-form'),
    RPC_VERIFY: askAboutElection('elect-verify'),
    // Submission posts to the bare path. The password travels beside the election and is no part
    // of the record.
    RPC_SUBMIT: (launchData, rawData, password) =>
      ovPostJsonRequest(launchData, PATH, {
        bsotElection: getBsotElectionApiVal(rawData),
        password,
      }),
  },
  loadAfterwards: loadAfter('RELEASE_ELECTION'),
});
