/*
 * Connects suspending and resuming contributions to the service. Both work on one contract, launch
 * with a GET and submit with a POST, and differ in their slice, their place in the store and the
 * last part of the path. Nothing but the contract key from the record goes into the requests.
 */
import {
  ovGetWorkflowRequest,
  ovPostJsonRequest,
  pathSegment,
} from '../../../core/net/participantApi';
import { loadAfter } from '../../../core/store/loadAfter';
import type { RootState } from '../../../core/store/types';
import type { TxWorkflowState } from '../../framework/txWorkflowState';
import { createWorkflow } from '../../framework/workflow';
import {
  type ContributionsRecord,
  type ContributionsSlice,
  sayeResumeContributionsSlice,
  sayeSuspendContributionsSlice,
} from './contributionsSlices';

const createContributionsWorkflow = (
  slice: ContributionsSlice,
  select: (state: RootState) => TxWorkflowState<ContributionsRecord>,
  operation: string,
) => {
  // Both requests share this path, and the launch adds `/launch` to it. The key goes through
  // `pathSegment` because it becomes a part of the path.
  const pathOf = ({ contractPK }: ContributionsRecord) =>
    `ov-ptpapi/v1/saye-contracts/${pathSegment(contractPK)}/${operation}`;
  return createWorkflow(slice, {
    select,
    requests: {
      RPC_LAUNCH: (launchData, rawData) =>
        ovGetWorkflowRequest(launchData, `${pathOf(rawData)}/launch`),
      // Sends no body: the path already names the contract and the operation.
      RPC_SUBMIT: (launchData, rawData) => ovPostJsonRequest(launchData, pathOf(rawData)),
    },
    loadAfterwards: loadAfter('CONTRACT_CONTRIBUTIONS'),
  });
};

/** The participant stops saving for a while: the contract allows for some missed months. */
export const sayeSuspendContributions = createContributionsWorkflow(
  sayeSuspendContributionsSlice,
  state => state.sayeSuspendContributions,
  'suspend-contributions',
);

export const sayeResumeContributions = createContributionsWorkflow(
  sayeResumeContributionsSlice,
  state => state.sayeResumeContributions,
  'resume-contributions',
);
