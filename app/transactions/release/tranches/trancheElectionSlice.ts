import { takeDeliveryDefaults } from '../../delivery/deliveryDefaults';
import { getInitialRpcState } from '../../framework/txRpcState';
import { createWorkflowSlice } from '../../framework/workflowSlice';
import type { TrancheLevelBsotElections } from '../../launcher/transactableSummary';
import {
  flattenTranches,
  getKnownSteps,
  getNeededDeliveryMethodFields,
  getSelectedTranches,
  type ReleaseElectionTranche,
  type TrancheElectionRecord,
} from './trancheElectionRules';

const takeDefaultDelivery = takeDeliveryDefaults<TrancheElectionRecord>(
  rawData => rawData.rpcDeliveryInstructionsSelectionData.payload?.deliveryInstructions,
  getNeededDeliveryMethodFields,
);

const selectTranches =
  (isMeant: (tranche: ReleaseElectionTranche) => boolean, selected: boolean) =>
  (rawData: TrancheElectionRecord): TrancheElectionRecord => ({
    ...rawData,
    tranches: rawData.tranches.map(tranche =>
      isMeant(tranche) ? { ...tranche, selected } : tranche,
    ),
  });

export const trancheElectionSlice = createWorkflowSlice({
  prefix: 'TRANCHE_ELECTION_',
  begin: (elections: TrancheLevelBsotElections) => ({
    elections,
    tranches: flattenTranches(elections),
    isSelecting: false,
    selectedReleaseMethod: null,
    deliveryInstructions: {},
    rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps,
  calls: {
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: {
      record: 'rpcDeliveryInstructionsSelectionData',
      takeOver: takeDefaultDelivery,
    },
    RPC_SUBMIT: { record: 'rpcSubmit' },
  },
  setters: {
    /** As they are by now; what was selected stays so. */
    SET_ELECTIONS: (rawData, elections: TrancheLevelBsotElections): TrancheElectionRecord => {
      const selected = new Set(getSelectedTranches(rawData).map(({ trancheId }) => trancheId));
      return {
        ...rawData,
        elections,
        tranches: flattenTranches(elections).map(tranche => ({
          ...tranche,
          selected: selected.has(tranche.trancheId),
        })),
      };
    },
    SET_SELECTING: 'isSelecting',
    SELECT_TRANCHE: (rawData, { trancheId }: ReleaseElectionTranche, selected: boolean) =>
      selectTranches(tranche => tranche.trancheId === trancheId, selected)(rawData),
    SELECT_ALL_TRANCHES: (rawData, selected: boolean) =>
      selectTranches(() => true, selected)(rawData),
    SET_RELEASE_METHOD: 'selectedReleaseMethod',
    SET_DELIVERY_INSTRUCTIONS: 'deliveryInstructions',
  },
});
