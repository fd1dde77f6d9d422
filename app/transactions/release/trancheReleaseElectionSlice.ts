/*
 * Describes the state of a release election and gives its starting values, with a reducer that
 * hands back the state it receives.
 */
import { getInitialRpcState, type TxRpcState } from '../framework/txRpcState';

export interface TrancheReleaseElectionState {
  readonly rawData: {
    readonly currentStep: string | undefined;
    readonly isSelecting: boolean;
    readonly allSelected: boolean;
    readonly tranches: readonly unknown[];
    readonly selectedReleaseMethod: string | null;
    readonly deliveryInstructions: Readonly<Record<string, unknown>>;
    readonly rpcDeliveryInstructionsSelectionData: TxRpcState;
    readonly rpcSubmit: TxRpcState;
    readonly settlementElectionTypeCode: string | undefined;
  };
}

/**
 * At the start no tranche is listed and no method chosen; null stands for the missing method.
 */
export const initialTrancheReleaseElectionState: TrancheReleaseElectionState = {
  rawData: {
    currentStep: 'STEP_RELEASE_METHOD_CHOOSE',
    isSelecting: false,
    allSelected: false,
    tranches: [],
    selectedReleaseMethod: null,
    deliveryInstructions: {},
    rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
    settlementElectionTypeCode: undefined,
  },
};

/**
 * The default applies only to an undefined state, as in the first call by a store. No action is
 * looked at, so the same object comes back.
 */
export const trancheReleaseElectionReducer = (state = initialTrancheReleaseElectionState) => state;
