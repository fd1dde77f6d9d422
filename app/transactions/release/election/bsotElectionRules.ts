/*
 * Holds the rules of the election as pure functions of one record. `getMethodOption` and
 * `getDeliverAsAdr` first decide which of the stored choices still count under the latest answers.
 * From these follow the delivery fields, the known steps, the validation and the data to send.
 * Because they all go through the same two functions, a stale choice is ignored alike on the pages
 * and in the requests.
 */
import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import { filterUnusedFields } from '../../delivery/deliveryDefaults';
import type { NeededDeliveryMethodFields, WithDelivery } from '../../delivery/deliveryRecords';
import { getDeliveryInstructionsSelectionSteps } from '../../delivery/deliverySteps';
import { validateCommonStep } from '../../delivery/validateCommonStep';
import type { WithDirectionForm } from '../../framework/directionFormCall';
import { getFinalSteps } from '../../framework/finalSteps';
import type { ValidateStep } from '../../framework/pageErrors';
import { callSteps, progressWithFixedSteps, stepsOf } from '../../framework/steps';
import type { TxRpcState } from '../../framework/txRpcState';
import type { WorkflowRecord } from '../../framework/txWorkflowState';
import { getNeededDeliveryMethodFieldsFromFields } from '../neededDeliveryFields';
import type {
  BsotElectable,
  BsotElectionLaunch,
  BsotElectionReceipt,
  BsotElectionVerifyData,
  BsotPostOriginSelectionData,
  BsotReleaseMethodOption,
  SotOriginKey,
} from './bsotElectionRecords';

/** One election on its way: the participant's choices, and what the service has answered. */
export interface BsotElectionRecord extends WorkflowRecord, WithDelivery, WithDirectionForm {
  readonly employeePK: string;
  /** What the participant came for; which origins they elect for is their choice. */
  readonly sotOriginKeys: readonly SotOriginKey[];
  /**
   * Starts empty and is filled by the launch answer or the participant. While it is empty, the
   * steps after the origin page are not known.
   */
  readonly selectedSotOriginKeys: readonly SotOriginKey[];
  /**
   * May name a method that is no longer on offer; `getMethodOption` tells whether it counts.
   */
  readonly method: string | null;
  /** Null until the participant chooses between ADRs and ordinary shares. */
  readonly deliverAsAdr: boolean | null;
  /** The participant chose method or share type for these origins, so no default replaces them. */
  readonly hasChosen: boolean;
  readonly disclaimerChecked: boolean;
  readonly rpcLaunch: TxRpcState<BsotElectionLaunch>;
  readonly rpcPostOriginSelectionData: TxRpcState<BsotPostOriginSelectionData>;
  readonly rpcVerify: TxRpcState<BsotElectionVerifyData>;
  readonly rpcSubmit: TxRpcState<BsotElectionReceipt>;
}

/**
 * Gives keys a comparable form: event 11 and grant 22 become '11_22__'. The order of the parts is
 * fixed and missing ones stay as empty places, so equal values in different parts do not match. A
 * missing key gives an empty string.
 */
export const sotOriginKeyToString = (key: Maybe<SotOriginKey>): string =>
  key
    ? [key.bsotEventPK, key.employeeGrantPK, key.employeeOfferingPK, key.contractPK]
        .map(part => part ?? '')
        .join('_')
    : '';

/**
 * Compares by content, because a repeated launch brings new key objects for the same origins and
 * comparing references would miss them. A missing list includes nothing.
 */
export const sotOriginKeyArrayIncludes = (
  keys: Maybe<readonly SotOriginKey[]>,
  key: SotOriginKey,
): boolean => !!keys?.some(member => sotOriginKeyToString(member) === sotOriginKeyToString(key));

/**
 * The key of the sole electable, which spares the participant the origin page. Both an empty
 * launch and one with two or more electables give null.
 */
export const getAutoSelectedSotOriginKey = (
  launch: Maybe<BsotElectionLaunch>,
): SotOriginKey | null => {
  const [onlyOne, ...others] = launch?.electables ?? [];
  return onlyOne && others.length === 0 ? onlyOne.sotOriginKey : null;
};

/** The method chosen, as long as the service offers it. */
export const getMethodOption = ({
  method,
  rpcPostOriginSelectionData,
}: BsotElectionRecord): BsotReleaseMethodOption | undefined =>
  rpcPostOriginSelectionData.payload?.methods?.find(option => option.method === method);

/** The share type that counts: where these origins leave no choice of it, an earlier one is void. */
const getDeliverAsAdr = ({
  deliverAsAdr,
  rpcPostOriginSelectionData: { payload },
}: BsotElectionRecord): boolean | null =>
  payload?.allowAdr ? deliverAsAdr : (payload?.defaultDeliverAsAdr ?? null);

/**
 * Depends on the option and not on the bare method code, so a withdrawn method is passed on as
 * undefined. The share type that counts decides between share and ADR fields.
 */
export const getNeededDeliveryMethodFields = (
  rawData: BsotElectionRecord,
): NeededDeliveryMethodFields =>
  getNeededDeliveryMethodFieldsFromFields(getMethodOption(rawData), getDeliverAsAdr(rawData));

/**
 * True when the method delivers shares in either form. With a method that delivers none, asking
 * for the share type would be pointless.
 */
export const shouldPromptForAdrOrOrdinaryShares = (rawData: BsotElectionRecord): boolean =>
  getNeededDeliveryMethodFields(rawData).some(field => field === 'SHARE' || field === 'ADR');

/**
 * Sends the selected origins under the name `sotOriginKeys`, which in the record stands for all
 * the origins the participant came for.
 */
export const getSelectedBaseParams = ({
  employeePK,
  selectedSotOriginKeys,
}: BsotElectionRecord) => ({ employeePK, sotOriginKeys: selectedSotOriginKeys });

/** The election as it is sent. */
export const getBsotElectionApiVal = (rawData: BsotElectionRecord) => {
  // Fields that the method does not need are filtered out here and stay in the record, so they are
  // still there if the participant goes back to the earlier method.
  const { method, rpcLaunch, rpcDirectionForm } = rawData;
  const deliveryInstructions = filterUnusedFields(
    rawData.deliveryInstructions,
    getNeededDeliveryMethodFields(rawData),
    rawData.rpcDeliveryInstructionsSelectionData.payload,
  );
  // A form fetched for an earlier method may still be in the record, so it counts only while the
  // current option asks for one. Anything empty is sent as null.
  const directionFormHtml =
    getMethodOption(rawData)?.directionFormEnabled && rpcDirectionForm.payload?.directionFormHtml;
  // The share type is sent as false when no shares are delivered, whatever was chosen before. For
  // TRANSACT_LATER, NOT_APPLICABLE is put over the filtered instructions: SHARES_SRN with CASH_ACH
  // goes out as NOT_APPLICABLE with a null cash method.
  return {
    ...getSelectedBaseParams(rawData),
    method,
    deliverAsAdr: shouldPromptForAdrOrOrdinaryShares(rawData) ? getDeliverAsAdr(rawData) : false,
    deliveryInstructions:
      method === 'TRANSACT_LATER'
        ? { ...deliveryInstructions, shareDeliveryMethod: 'NOT_APPLICABLE' }
        : deliveryInstructions,
    directionFormHtml: directionFormHtml || null,
    transactionDisclaimerTemplatePK: rpcLaunch.payload?.transactionDisclaimerTemplatePK,
    transactionDisclaimerHtml: rpcLaunch.payload?.transactionDisclaimerHtml,
  };
};

/**
 * Lists the steps as far as the answers and choices allow. The parts are functions in the order of
 * the pages, and one that gives null or undefined ends the list, while an empty list merely skips
 * a page. So a missing launch answer, an empty selection or a method not on offer each hold back
 * what follows. Reordering the parts would change which answers a later one can count on.
 */
export const getKnownSteps = (rawData: BsotElectionRecord) => {
  const { rpcLaunch, rpcPostOriginSelectionData } = rawData;
  const launch = rpcLaunch.payload;
  const offer = rawData.rpcDeliveryInstructionsSelectionData;
  const option = getMethodOption(rawData);
  return stepsOf(
    () => callSteps('RPC_LAUNCH', rpcLaunch),
    () => launch && (getAutoSelectedSotOriginKey(launch) ? [] : ['STEP_SOT_ORIGIN_CHOOSE']),
    () =>
      rawData.selectedSotOriginKeys.length > 0
        ? callSteps('RPC_POST_ORIGIN_SELECTION_DATA', rpcPostOriginSelectionData)
        : null,
    () => ['STEP_METHOD_CHOOSE'],
    () =>
      option &&
      (rpcPostOriginSelectionData.payload?.allowAdr && shouldPromptForAdrOrOrdinaryShares(rawData)
        ? ['STEP_ADR_CHOOSE']
        : []),
    () => callSteps('RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA', offer),
    () =>
      getDeliveryInstructionsSelectionSteps(
        rawData.deliveryInstructions,
        offer.payload,
        getNeededDeliveryMethodFields(rawData),
      ),
    () => getFinalSteps(rawData, option?.directionFormEnabled),
  );
};

/**
 * Early steps have fixed places, as the number of later pages depends on answers still to come. In
 * the test the method page stands at 0.25 and the verify page, last in the list, at 1.
 */
export const getProgressPercentage = progressWithFixedSteps(
  { RPC_LAUNCH: 0, STEP_SOT_ORIGIN_CHOOSE: 0.1, STEP_METHOD_CHOOSE: 0.25 },
  0.25,
  0.75,
);

/**
 * Returns the messages that keep the participant on a page; an empty list lets them go on.
 */
export const validateStep: ValidateStep<typeof getKnownSteps> = (step, rawData) => {
  switch (step) {
    case 'STEP_SOT_ORIGIN_CHOOSE':
      return rawData.selectedSotOriginKeys.length > 0
        ? []
        : [strings.bsotElection_errorMessage_mustSelectOneSotOrigin];
    // Looks up the option instead of testing for null, so a method that has been withdrawn must be
    // chosen anew.
    case 'STEP_METHOD_CHOOSE':
      return getMethodOption(rawData) ? [] : [strings.bsotElection_errorMessage_mustSelectMethod];
    // Compares with null because false is a valid answer: it stands for ordinary shares.
    case 'STEP_ADR_CHOOSE':
      return rawData.deliverAsAdr === null
        ? [strings.bsotElection_errorMessage_mustSelectShareType]
        : [];
    // Steps shared with other workflows are checked by the common rules.
    default:
      return validateCommonStep(step, rawData);
  }
};

/**
 * Keeps the order of the launch answer, not the order of selection. A selected key that the launch
 * does not list is left out.
 */
export const getSelectedElectables = ({
  rpcLaunch,
  selectedSotOriginKeys,
}: BsotElectionRecord): readonly BsotElectable[] =>
  (rpcLaunch.payload?.electables ?? []).filter(({ sotOriginKey }) =>
    sotOriginKeyArrayIncludes(selectedSotOriginKeys, sotOriginKey),
  );
