import { ovPostJsonRequest } from '../../../core/net/participantApi';
import { createWorkflow } from '../../framework/workflow';
import { loadAfter } from '../../loadAfterAct';
import { getTrancheLevelReleaseElectionApiVal } from './trancheElectionRules';
import { trancheElectionSlice } from './trancheElectionSlice';

const PATH = 'ov-ptpapi/v1/bsot-elections/tranche-level';

/** The participant elects ahead of time how future vests are released. */
export const trancheElection = createWorkflow(trancheElectionSlice, {
  select: state => state.trancheReleaseElection,
  requests: {
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: launchData =>
      ovPostJsonRequest(launchData, `${PATH}/elect-delivery-instructions-selection-data`, {}),
    RPC_SUBMIT: (launchData, rawData) =>
      ovPostJsonRequest(launchData, PATH, getTrancheLevelReleaseElectionApiVal(rawData)),
  },
  submitsAfterCall: true,
  loadAfterwards: loadAfter('VEST_ELECTION'),
});
