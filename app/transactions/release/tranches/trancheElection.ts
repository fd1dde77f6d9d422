import type { NavigationHandle } from '../../../core/navigation/navigation';
import { ovPostJsonRequest } from '../../../core/net/participantApi';
import { loadAfter } from '../../../core/store/loadAfter';
import type { AppThunk } from '../../../core/store/types';
import { createWorkflow } from '../../framework/workflow';
import { rpcTransactableSummary } from '../../launcher/transactableActions';
import { selectTransactableSummary } from '../../launcher/transactableSlice';
import { getTrancheLevelReleaseElectionApiVal } from './trancheElectionRules';
import { trancheElectionSlice } from './trancheElectionSlice';

const PATH = 'ov-ptpapi/v1/bsot-elections/tranche-level';

const { set } = trancheElectionSlice;

/**
 * For whoever looks at the list after something may have been elected. Nothing changes once they have gone
 * on: what they elect is for the vests that they have selected.
 */
export const loadElectionsAgain =
  (list: Pick<NavigationHandle, 'isFocused'>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(rpcTransactableSummary(getState().ptp.employeePK));
    const summary = selectTransactableSummary(getState())?.payload;
    if (summary && list.isFocused()) {
      dispatch(set('SET_ELECTIONS', summary.trancheLevelBsotElections ?? {}));
    }
  };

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
