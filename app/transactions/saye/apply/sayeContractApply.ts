/*
 * Wires the slice to the service as a workflow: a launch that fetches the offer, a submission that
 * posts the application, and a reload once it is over. Both requests draw their parameters from
 * the rules, so what the pages show and what is sent come from the same functions.
 */
import { ovPostJsonRequest } from '../../../core/net/participantApi';
import { readRecord, throwOutcomeUnknown } from '../../../core/net/requests';
import type { OvPtpLaunchData } from '../../../core/session/launchData';
import { loadAfter } from '../../../core/store/loadAfter';
import { createWorkflow } from '../../framework/workflow';
import {
  getApplications,
  getApplyBaseParams,
  getSayeContractApplyApiVal,
  type SayeContractApplyLaunch,
  type SayeContractApplyRecord,
} from './sayeContractApplyRules';
import { sayeContractApplySlice } from './sayeContractApplySlice';

const PATH = 'ov-ptpapi/v1/saye-contract-applications';

/**
 * Also called by the submission below, where its answer is only compared and never put into the
 * record.
 */
const launch = (launchData: OvPtpLaunchData, rawData: SayeContractApplyRecord) =>
  ovPostJsonRequest(launchData, `${PATH}/apply-launch`, getApplyBaseParams(rawData));

/** The participant applies for a savings contract, or replaces the application made before. */
export const sayeContractApply = createWorkflow(sayeContractApplySlice, {
  select: state => state.sayeContractApply,
  transactionType: () => 'SayeContractApply',
  requests: {
    RPC_LAUNCH: launch,
    RPC_SUBMIT: async (launchData, rawData, _password, isInDoubt) => {
      // The one without an answer may have arrived since they have seen what there is.
      if (isInDoubt) {
        const byNow = await readRecord<SayeContractApplyLaunch>(await launch(launchData, rawData));
        // With none in the launch that was reviewed and one now, 1 > 0 stops here and nothing is
        // posted. With equal counts the application is sent again.
        if (getApplications(byNow).length > getApplications(rawData.rpcLaunch.payload).length) {
          throwOutcomeUnknown('An earlier application has arrived');
        }
      }
      return ovPostJsonRequest(launchData, PATH, getSayeContractApplyApiVal(rawData));
    },
  },
  loadAfterwards: loadAfter('CONTRACT_APPLICATION'),
});
