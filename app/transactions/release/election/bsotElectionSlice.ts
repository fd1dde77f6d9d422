/*
 * Keeps the state of one election and decides what an incoming answer does to the choices already
 * made. The launch settles the selected origins, and the answer for these origins then settles
 * method and share type. `hasChosen` links the two: setters raise it, a change of origins clears
 * it, and while it holds, defaults stay out as long as the chosen method is on offer.
 */
import { deliveryCall } from '../../delivery/deliveryDefaults';
import { directionFormCall } from '../../framework/directionFormCall';
import { requireOffer, takeOffer } from '../../framework/takeOffer';
import { getInitialRpcState } from '../../framework/txRpcState';
import type { BsotElectable, SotOriginKey } from './bsotElectionRecords';
import { createWorkflowSlice } from '../../framework/workflowSlice';
import {
  type BsotElectionRecord,
  getAutoSelectedSotOriginKey,
  getKnownSteps,
  getMethodOption,
  getNeededDeliveryMethodFields,
  sotOriginKeyArrayIncludes,
} from './bsotElectionRules';

interface BsotElectionStart {
  readonly sotOriginKeys: readonly SotOriginKey[];
}

/**
 * Fits the selection to a new launch answer. Selected origins that are still listed stay and
 * vanished ones drop out, while a sole electable is taken without asking.
 */
const takeOrigins = (rawData: BsotElectionRecord): BsotElectionRecord => {
  const { hasChosen, rpcLaunch, selectedSotOriginKeys: earlier } = rawData;
  const needsNoChoice = getAutoSelectedSotOriginKey(rpcLaunch.payload) !== null;
  const isEarlier = ({ sotOriginKey }: BsotElectable) =>
    sotOriginKeyArrayIncludes(earlier, sotOriginKey);
  const chosen = takeOffer(
    rpcLaunch.payload?.electables,
    electable => needsNoChoice || isEarlier(electable),
  );
  // The choice survives if at least one earlier origin does. A sole electable that was not
  // selected before starts without one, so the defaults apply to it.
  return {
    ...rawData,
    selectedSotOriginKeys: chosen.map(({ sotOriginKey }) => sotOriginKey),
    hasChosen: hasChosen && chosen.some(isEarlier),
  };
};

/**
 * Runs when the data for the origins arrives, on the first visit and on the way back. An answer
 * without methods makes the call fail, even if a choice was made before.
 */
const takeDefaults = (rawData: BsotElectionRecord): BsotElectionRecord => {
  requireOffer(rawData.rpcPostOriginSelectionData.payload?.methods);
  // Both conditions are needed: a default must not replace a choice, but a choice that is no
  // longer offered must not block the default.
  if (rawData.hasChosen && getMethodOption(rawData)) {
    return rawData;
  }
  // A default that is missing leaves the earlier value in place. A default of false for the share
  // type is still taken, since `??` passes over null and undefined alone.
  const { defaultMethod, defaultDeliverAsAdr } = rawData.rpcPostOriginSelectionData.payload ?? {};
  return {
    ...rawData,
    method: defaultMethod ?? rawData.method,
    deliverAsAdr: defaultDeliverAsAdr ?? rawData.deliverAsAdr,
  };
};

/**
 * `takeOver` functions adjust the record once the call's answer is in it, which is why they read
 * the payload from the record itself.
 */
export const bsotElectionSlice = createWorkflowSlice({
  prefix: 'BSOT_ELECTION_',
  begin: ({ sotOriginKeys }: BsotElectionStart, employeePK) => ({
    employeePK,
    sotOriginKeys,
    selectedSotOriginKeys: [],
    method: null,
    deliverAsAdr: null,
    hasChosen: false,
    deliveryInstructions: {},
    disclaimerChecked: false,
    rpcLaunch: getInitialRpcState(),
    rpcPostOriginSelectionData: getInitialRpcState(),
    rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
    rpcDirectionForm: getInitialRpcState(),
    rpcVerify: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps,
  calls: {
    RPC_LAUNCH: { record: 'rpcLaunch', takeOver: takeOrigins },
    RPC_POST_ORIGIN_SELECTION_DATA: {
      record: 'rpcPostOriginSelectionData',
      takeOver: takeDefaults,
    },
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: deliveryCall(getNeededDeliveryMethodFields),
    RPC_DIRECTION_FORM: directionFormCall,
    RPC_VERIFY: { record: 'rpcVerify' },
    RPC_SUBMIT: { record: 'rpcSubmit' },
  },
  setters: {
    // Method and share type are left in the record here; clearing `hasChosen` is what lets the
    // next answer replace them.
    SET_SELECTED_SOT_ORIGIN_KEYS: (
      rawData,
      selectedSotOriginKeys: readonly SotOriginKey[],
    ): BsotElectionRecord => ({ ...rawData, selectedSotOriginKeys, hasChosen: false }),
    SET_METHOD: (rawData, method: string): BsotElectionRecord => ({
      ...rawData,
      method,
      hasChosen: true,
    }),
    // Raises the same flag as the method, so choosing a share type alone also protects a
    // preselected method from a later default.
    SET_DELIVER_AS_ADR: (rawData, deliverAsAdr: boolean): BsotElectionRecord => ({
      ...rawData,
      deliverAsAdr,
      hasChosen: true,
    }),
    SET_DELIVERY_INSTRUCTIONS: 'deliveryInstructions',
    SET_DISCLAIMER_CHECKED: 'disclaimerChecked',
  },
});
