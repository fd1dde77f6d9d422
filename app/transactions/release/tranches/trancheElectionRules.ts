import Big from 'big.js';

import { compareTexts } from '../../../core/values/compareTexts';
import type { Maybe } from '../../../core/values/valueTests';
import { filterUnusedFields } from '../../delivery/deliveryDefaults';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from '../../delivery/deliveryRecords';
import {
  getDeliveryInstructionsSelectionSteps,
  validateDeliveryStep,
} from '../../delivery/deliverySteps';
import { callSteps, progressWithFixedSteps, stepsOf } from '../../framework/steps';
import type { TxRpcState } from '../../framework/txRpcState';
import type { WorkflowRecord } from '../../framework/txWorkflowState';
import type {
  ElectableTranche,
  TrancheLevelBsotElections,
} from '../../launcher/transactableSummary';
import { getNeededDeliveryMethodFieldsFromFields } from '../neededDeliveryFields';

/** Sells enough shares for the taxes; of the rest a fraction of a share may be left. */
export const SELL_FOR_TXS = 'SELL_FOR_TXS';

/** A future vest, with the grant that it belongs to. */
export interface ReleaseElectionTranche extends ElectableTranche {
  readonly employeeGrantPK: string;
  readonly grantLabel: string;
  readonly selected: boolean;
}

/** The election of one release method for some future vests. */
export interface TrancheElectionRecord extends WorkflowRecord {
  /** As offered at the start: after the election there is another offer. */
  readonly elections: TrancheLevelBsotElections;
  readonly tranches: readonly ReleaseElectionTranche[];
  /** The list of vests asks for a choice, and does not only tell. */
  readonly isSelecting: boolean;
  readonly selectedReleaseMethod: string | null;
  readonly deliveryInstructions: DeliveryInstructions;
  readonly rpcDeliveryInstructionsSelectionData: TxRpcState<{
    readonly deliveryInstructions?: Maybe<DeliveryInstructionsSelectionData>;
  }>;
  readonly rpcSubmit: TxRpcState;
}

/** All vests of all grants: the next one first, on the same day the larger one. */
export const flattenTranches = ({
  electionsByTranche = [],
}: TrancheLevelBsotElections): readonly ReleaseElectionTranche[] =>
  electionsByTranche
    .flatMap(({ employeeGrantPK, grantLabel, tranches = [] }) =>
      tranches.map(tranche => ({ ...tranche, employeeGrantPK, grantLabel, selected: false })),
    )
    .sort(
      (a, b) =>
        compareTexts(a.vestLocalDate, b.vestLocalDate) ||
        new Big(b.quantity || 0).cmp(a.quantity || 0),
    );

/** The ways of release that every one of the vests permits. */
export const getPermittedReleaseMethods = (
  tranches: readonly ElectableTranche[],
): readonly string[] =>
  (tranches[0]?.permittedReleaseMethods ?? []).filter(method =>
    tranches.every(({ permittedReleaseMethods }) => permittedReleaseMethods?.includes(method)),
  );

export const getSelectedTranches = ({
  tranches,
}: Pick<TrancheElectionRecord, 'tranches'>): readonly ReleaseElectionTranche[] =>
  tranches.filter(({ selected }) => selected);

export const areAllSelected = ({ tranches }: Pick<TrancheElectionRecord, 'tranches'>): boolean =>
  tranches.length > 0 && tranches.every(({ selected }) => selected);

/** The method chosen, as long as the vests selected now permit it. */
export const getChosenMethod = (rawData: TrancheElectionRecord): string | null => {
  const { selectedReleaseMethod: method } = rawData;
  return method && getPermittedReleaseMethods(getSelectedTranches(rawData)).includes(method)
    ? method
    : null;
};

/** How a vest will be released once the election is made. */
const methodOf =
  (rawData: TrancheElectionRecord) =>
  ({ selected, electedReleaseMethodCode }: ReleaseElectionTranche): string | undefined =>
    (selected && getChosenMethod(rawData)) || electedReleaseMethodCode;

/** The vests that may leave a fraction of a share. */
export const getStcTranchesToShow = (
  rawData: TrancheElectionRecord,
): readonly ReleaseElectionTranche[] =>
  rawData.tranches.filter(tranche => methodOf(rawData)(tranche) === SELL_FOR_TXS);

/** What all future vests deliver together, since they share one way of delivery. */
export const getNeededDeliveryMethodFields = (
  rawData: TrancheElectionRecord,
): NeededDeliveryMethodFields => {
  const { tranches } = rawData;
  const others = tranches.filter(({ selected }) => !selected);
  const fields = [...getSelectedTranches(rawData), ...others].flatMap(tranche => {
    const method = methodOf(rawData)(tranche);
    return getNeededDeliveryMethodFieldsFromFields(method ? { method } : null, false);
  });
  return [...new Set(fields)];
};

/** The election as it is sent. */
export const getTrancheLevelReleaseElectionApiVal = (rawData: TrancheElectionRecord) => ({
  trancheElections: getSelectedTranches(rawData).map(({ trancheId }) => ({
    electedReleaseMethodCode: getChosenMethod(rawData),
    trancheId,
  })),
  deliveryInstructions: filterUnusedFields(
    rawData.deliveryInstructions,
    getNeededDeliveryMethodFields(rawData),
    rawData.rpcDeliveryInstructionsSelectionData.payload?.deliveryInstructions,
  ),
});

export const getKnownSteps = (rawData: TrancheElectionRecord) => {
  const { tranches, rpcDeliveryInstructionsSelectionData: delivery, rpcSubmit } = rawData;
  const method = getChosenMethod(rawData);
  const leavesFractions =
    method === SELL_FOR_TXS ||
    tranches.some(
      ({ selected, electedReleaseMethodCode }) =>
        !selected && electedReleaseMethodCode === SELL_FOR_TXS,
    );
  return stepsOf(
    () => ['STEP_RELEASE_METHOD_CHOOSE'],
    () => (method === null ? null : []),
    () => (leavesFractions ? ['STEP_TRANCHE_FRACTIONAL_ELECTION_SUMMARY'] : []),
    () => callSteps('RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA', delivery),
    () =>
      delivery.payload?.deliveryInstructions
        ? getDeliveryInstructionsSelectionSteps(
            rawData.deliveryInstructions,
            delivery.payload.deliveryInstructions,
            getNeededDeliveryMethodFields(rawData),
            false,
          )
        : ['RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA_ERROR'],
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => (rpcSubmit.payload ? ['STEP_COMPLETE'] : null),
  );
};

export const getProgressPercentage = progressWithFixedSteps(
  { STEP_RELEASE_METHOD_CHOOSE: 0.35 },
  0.55,
  0.4,
);

export const validateStep = (
  step: string,
  { deliveryInstructions }: TrancheElectionRecord,
): readonly string[] => validateDeliveryStep(step, deliveryInstructions);

/** What a release method is called. */
export const getMethodLabel = (
  { releaseMethodDictionary = {} }: TrancheLevelBsotElections,
  method: string,
): string | undefined =>
  Object.hasOwn(releaseMethodDictionary, method) ? releaseMethodDictionary[method] : undefined;
