import { ovPostJsonRequest } from '../../../core/net/participantApi';
import { loadAfter } from '../../../core/store/loadAfter';
import { createWorkflow } from '../../framework/workflow';
import { getApplyBaseParams, getSayeContractApplyApiVal } from './sayeContractApplyRules';
import { sayeContractApplySlice } from './sayeContractApplySlice';

const PATH = 'ov-ptpapi/v1/saye-contract-applications';

/** The participant applies for a savings contract, or replaces the application made before. */
export const sayeContractApply = createWorkflow(sayeContractApplySlice, {
  select: state => state.sayeContractApply,
  transactionType: () => 'SayeContractApply',
  requests: {
    RPC_LAUNCH: (launchData, rawData) =>
      ovPostJsonRequest(launchData, `${PATH}/apply-launch`, getApplyBaseParams(rawData)),
    RPC_SUBMIT: (launchData, rawData) =>
      ovPostJsonRequest(launchData, PATH, getSayeContractApplyApiVal(rawData)),
  },
  loadAfterwards: loadAfter('CONTRACT_APPLICATION'),
});
