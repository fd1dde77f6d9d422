/*
 * Works out, in order, which delivery pages a transaction shows, and checks whether a page that
 * asks for a choice has received one. Pages about methods come first. Pages about destinations
 * follow once there is selection data and a method is chosen for every asked field that is needed,
 * so the list changes with the answers and has to be computed again from the new instructions. An
 * error step ends the list, since the user cannot go on from there. Nothing is stored between
 * calls.
 */
import { strings } from '../../core/i18n/strings';
import type { Maybe } from '../../core/values/valueTests';
import {
  type AskedField,
  ASKED_FIELDS,
  calcHasExcessProceedsFromRounding,
  DELIVERY_METHOD_FIELDS,
  DESTINATIONS_ON_FILE,
  getChosenMethods,
  getCompatibleBankReferences,
  getMissingReference,
  getOnlyMethod,
  isBankReferenceNeeded,
  isDestinationRequired,
  type Reference,
} from './deliveryMethods';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from './deliveryRecords';

/**
 * `as const` keeps the literal step names so that `DeliveryStep` can be derived from them, while
 * `satisfies` makes the compiler demand an entry for each `AskedField`.
 */
const METHOD_STEPS = {
  SHARE: 'STEP_DELIVERY_METHOD_CHOOSE_SHARES',
  ADR: 'STEP_DELIVERY_METHOD_CHOOSE_ADR',
  CASH: 'STEP_DELIVERY_METHOD_CHOOSE_CASH',
  COMPANY_EXEC: 'STEP_DELIVERY_METHOD_CHOOSE_COMPANY_EXEC',
} as const satisfies Readonly<Record<AskedField, string>>;

/**
 * The endings of these names carry meaning: `isError` looks for `ERROR` at the end, and
 * `referenceSteps` builds names from a reference and an ending. Renaming a step here means
 * checking both, as well as the page switch in `DeliveryPage`.
 */
export type DeliveryStep =
  | (typeof METHOD_STEPS)[AskedField]
  | `STEP_DELIVERY_${Reference | 'DRS_REF'}_${'NONE_ERROR' | 'VERIFY_AUTOSELECTED'}`
  | `STEP_DELIVERY_${Reference}_CHOOSE_FROM_MULTIPLE`
  | `STEP_DELIVERY_${'BANK_REF' | 'BROKERAGE_REF'}_VERIFY_SELECTED`
  | 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED_EXCESS'
  | 'STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE'
  | 'STEP_DELIVERY_PAYROLL_DISBURSEMENT_ONLY_MESSAGE'
  | 'STEP_DELIVERY_DONATE_RESIDUAL_TO_CHARITY';

/**
 * Goes by the name alone, so a new step ending in `ERROR` cuts off the list without further code.
 * An undefined step counts as no error.
 */
const isError = (step: DeliveryStep | undefined): boolean => !!step?.endsWith('ERROR');

/**
 * The pages that ask how each asset is delivered. One that leaves no choice is not shown; where its only
 * method cannot be used, the road ends there.
 */
const methodSteps = (
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
  skipSingleShareMethod: boolean,
): readonly DeliveryStep[] => {
  // Says for which fields the page appears even when there is only one method. Cash is normally
  // shown, but not under currency control or payroll-only disbursement, because `destinationSteps`
  // then adds a message page about it.
  const isShownAnyway: Readonly<Record<AskedField, boolean>> = {
    SHARE: !skipSingleShareMethod,
    ADR: false,
    CASH: !selectionData?.currencyControlPK && !selectionData?.payrollDisbursementOnly,
    COMPANY_EXEC: false,
  };
  // Filtering `ASKED_FIELDS`, not `neededFields`, fixes the page order: however the caller orders
  // its needed fields, the pages come out in the order of `ASKED_FIELDS`.
  return ASKED_FIELDS.filter(field => neededFields.includes(field)).flatMap(
    (field): readonly DeliveryStep[] => {
      // Falsy when there is no single method for the field, in which case the user has to be
      // asked.
      const onlyMethod = getOnlyMethod(field, selectionData);
      // Without selection data it is not known how many methods there are, so the page stays in
      // the list until the data shows it can be skipped.
      if (!selectionData || !onlyMethod || isShownAnyway[field]) {
        return [METHOD_STEPS[field]];
      }
      // The page is skipped from here on, so a missing destination must be reported now. If
      // `missing` were `BANK_REF`, the step would be `STEP_DELIVERY_BANK_REF_NONE_ERROR`, and the
      // list would end there.
      const missing = getMissingReference(field, onlyMethod.deliveryMethod, selectionData);
      return missing ? [`STEP_DELIVERY_${missing}_NONE_ERROR`] : [];
    },
  );
};

/** Asks for one of several destinations, or shows the only one. */
const referenceSteps = (
  reference: Reference,
  { length: count }: readonly unknown[],
): readonly DeliveryStep[] => {
  // Nothing on file to deliver to: this step ends the whole list, whatever parts follow it.
  if (count === 0) {
    return [`STEP_DELIVERY_${reference}_NONE_ERROR`];
  }
  // The page for this step shows the destination held in the instructions, not the one counted
  // here, so the instructions must already have been given that single destination.
  if (count === 1) {
    return [`STEP_DELIVERY_${reference}_VERIFY_AUTOSELECTED`];
  }
  // The annotation checks the composed name against the union, so an ending that does not exist
  // for a reference fails to compile.
  const choice: DeliveryStep = `STEP_DELIVERY_${reference}_CHOOSE_FROM_MULTIPLE`;
  // Bank and brokerage references get a second page that shows the chosen one. Three bank
  // references give the choice and then `VERIFY_SELECTED`; three addresses give the choice alone,
  // as `DeliveryStep` has no such step for them.
  return reference === 'BANK_REF' || reference === 'BROKERAGE_REF'
    ? [choice, `STEP_DELIVERY_${reference}_VERIFY_SELECTED`]
    : [choice];
};

/** The pages about where the chosen methods deliver to. */
const destinationSteps = (
  instructions: DeliveryInstructions,
  selectionData: DeliveryInstructionsSelectionData,
  neededFields: NeededDeliveryMethodFields,
): readonly DeliveryStep[] => {
  // Takes the methods of all needed fields together, so one destination page serves every method
  // that requires it.
  const methods = getChosenMethods(instructions, neededFields);
  const needs = (destination: Parameters<typeof isDestinationRequired>[0]) =>
    isDestinationRequired(destination, methods);
  // True when no chosen method requires an address. Address pages can then appear only because of
  // `hasExcess`, which changes the wording of the page for a single address.
  const isOnlyExcess = !needs('address');
  // Rounding can leave proceeds that need an address even though no method does.
  const hasExcess = calcHasExcessProceedsFromRounding(instructions, selectionData, neededFields);

  // The order of the entries is the order of the pages, and `false` marks a part that does not
  // apply. For excess alone, only the step for a single address is swapped for its `EXCESS`
  // variant; with no address or several, the ordinary steps stay. The DRS reference adds its
  // verify step without counting anything on file.
  const parts: readonly (readonly DeliveryStep[] | false)[] = [
    !!selectionData.payrollDisbursementOnly && ['STEP_DELIVERY_PAYROLL_DISBURSEMENT_ONLY_MESSAGE'],
    (needs('address') || hasExcess) &&
      referenceSteps('ADDRESS', DESTINATIONS_ON_FILE.address(selectionData)).map(step =>
        isOnlyExcess && step === 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED'
          ? 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED_EXCESS'
          : step,
      ),
    neededFields.includes('CASH') &&
      !!selectionData.currencyControlPK && ['STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE'],
    isBankReferenceNeeded(instructions, selectionData, neededFields) &&
      referenceSteps('BANK_REF', getCompatibleBankReferences(selectionData, methods)),
    needs('brokerageReference') &&
      referenceSteps('BROKERAGE_REF', DESTINATIONS_ON_FILE.brokerageReference(selectionData)),
    needs('srnReference') &&
      referenceSteps('SRN_REF', DESTINATIONS_ON_FILE.srnReference(selectionData)),
    needs('drsReference') && ['STEP_DELIVERY_DRS_REF_VERIFY_AUTOSELECTED'],
    neededFields.includes('DONATE_RESIDUAL_TO_CHARITY') && [
      'STEP_DELIVERY_DONATE_RESIDUAL_TO_CHARITY',
    ],
  ];
  // Turns each `false` into an empty list, so that only real steps remain.
  return parts.flatMap(part => part || []);
};

/** The pages about the delivery, as far as the choices made so far call for them. */
export const getDeliveryInstructionsSelectionSteps = (
  instructions: DeliveryInstructions,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
  skipSingleShareMethod = true,
): readonly DeliveryStep[] => {
  // Delivery has no pages at all in this case, whichever fields are needed.
  if (selectionData?.cashToCompany) {
    return [];
  }
  // Fields that are not needed count as done. With `SHARE` and `CASH` needed and only the share
  // method chosen, this is false and no destination pages are listed. A method whose page was
  // skipped must still be set in the instructions, or the destinations never appear.
  const isEveryMethodChosen = ASKED_FIELDS.every(
    field => !neededFields.includes(field) || !!instructions[DELIVERY_METHOD_FIELDS[field].choice],
  );
  // Messages for tranche elections put the currency control page ahead of all questions,
  // independent of the later place `destinationSteps` may give it.
  const steps: readonly DeliveryStep[] = [
    ...(selectionData?.currencyControlMessagesForTrancheElections?.length
      ? (['STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE'] as const)
      : []),
    ...methodSteps(selectionData, neededFields, skipSingleShareMethod),
    ...(selectionData && isEveryMethodChosen
      ? destinationSteps(instructions, selectionData, neededFields)
      : []),
  ];
  // Finds the first error only; -1 means the list is kept whole.
  const end = steps.findIndex(isError);
  // The error step itself stays as the last page: an error at index 1 of four steps leaves
  // `slice(0, 2)`, which is two steps. The set then removes repeats and keeps the first position,
  // so a currency control message listed both at the start and among the destinations is shown
  // once, at the start.
  return [...new Set(end < 0 ? steps : steps.slice(0, end + 1))];
};

/** What a page of choices lacks, if it lacks something. */
export const validateDeliveryStep = (
  step: string,
  instructions: DeliveryInstructions,
): readonly string[] => {
  // Any falsy choice counts as not made and yields the one message; an empty list means that
  // nothing is lacking.
  const required = (choice: unknown, text: string) => (choice ? [] : [text]);
  switch (step) {
    case 'STEP_DELIVERY_METHOD_CHOOSE_SHARES':
      return required(
        instructions.shareDeliveryMethod,
        strings.deliveryInstructions_selection_deliveryMethodChoose_shareDelivery_mustSelect,
      );
    case 'STEP_DELIVERY_METHOD_CHOOSE_ADR':
      return required(
        instructions.adrDeliveryMethod,
        strings.deliveryInstructions_selection_deliveryMethodChoose_adrDelivery_mustSelect,
      );
    // Both pages use the same message but check different fields, so a choice for one does not
    // satisfy the other.
    case 'STEP_DELIVERY_METHOD_CHOOSE_CASH':
    case 'STEP_DELIVERY_METHOD_CHOOSE_COMPANY_EXEC':
      return required(
        step === 'STEP_DELIVERY_METHOD_CHOOSE_CASH'
          ? instructions.cashDeliveryMethod
          : instructions.companyExecDeliveryMethod,
        strings.deliveryInstructions_selection_deliveryMethodChoose_proceedsDelivery_mustSelect,
      );
    case 'STEP_DELIVERY_ADDRESS_CHOOSE_FROM_MULTIPLE':
      return required(
        instructions.address,
        strings.deliveryInstructions_selection_address_mustSelect,
      );
    case 'STEP_DELIVERY_BANK_REF_CHOOSE_FROM_MULTIPLE':
      return required(
        instructions.bankReference,
        strings.deliveryInstructions_selection_bankReference_mustSelect,
      );
    case 'STEP_DELIVERY_BROKERAGE_REF_CHOOSE_FROM_MULTIPLE':
      return required(
        instructions.brokerageReference,
        strings.deliveryInstructions_selection_brokerageReference_mustSelect,
      );
    case 'STEP_DELIVERY_SRN_REF_CHOOSE_FROM_MULTIPLE':
      return required(
        instructions.srnReference,
        strings.deliveryInstructions_selection_srnReference_mustSelect,
      );
    // Steps that ask for none of the choices above, such as the verify and message pages, report
    // nothing here.
    default:
      return [];
  }
};
