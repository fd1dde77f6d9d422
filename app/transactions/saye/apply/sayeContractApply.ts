import { ovPostJsonRequest } from '../../../core/net/participantApi';
import { readRecord } from '../../../core/net/requests';
import type { OvPtpLaunchData } from '../../../core/session/launchData';
import { loadAfter } from '../../../core/store/loadAfter';
import { RefusedChange } from '../../../core/store/submitChange';
import { createWorkflow } from '../../framework/workflow';
import {
  getApplyBaseParams,
  getSayeContractApplyApiVal,
  isClosedToNewOnes,
  type SayeContractApplyLaunch,
  type SayeContractApplyRecord,
} from './sayeContractApplyRules';
import { sayeContractApplySlice } from './sayeContractApplySlice';

const PATH = 'ov-ptpapi/v1/saye-contract-applications';

const launch = (launchData: OvPtpLaunchData, rawData: SayeContractApplyRecord) =>
  ovPostJsonRequest(launchData, `${PATH}/apply-launch`, getApplyBaseParams(rawData));

/** The participant applies for a savings contract, or replaces the application made before. */
export const sayeContractApply = createWorkflow(sayeContractApplySlice, {
  select: state => state.sayeContractApply,
  transactionType: () => 'SayeContractApply',
  requests: {
    RPC_LAUNCH: launch,
    RPC_SUBMIT: async (launchData, rawData) => {
      // The one without an answer may have arrived since they went back to try again.
      if (rawData.isPerhapsDone) {
        const byNow = await readRecord<SayeContractApplyLaunch>(await launch(launchData, rawData));
        if (isClosedToNewOnes(rawData, byNow)) {
          throw new RefusedChange();
        }
      }
      return ovPostJsonRequest(launchData, PATH, getSayeContractApplyApiVal(rawData));
    },
  },
  loadAfterwards: loadAfter('CONTRACT_APPLICATION'),
});
