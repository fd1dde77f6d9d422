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
  getOnlyMethod,
  isDestinationRequired,
  validateMethod,
} from './deliveryMethods';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from './deliveryRecords';

const METHOD_STEPS = {
  SHARE: 'STEP_DELIVERY_METHOD_CHOOSE_SHARES',
  ADR: 'STEP_DELIVERY_METHOD_CHOOSE_ADR',
  CASH: 'STEP_DELIVERY_METHOD_CHOOSE_CASH',
  COMPANY_EXEC: 'STEP_DELIVERY_METHOD_CHOOSE_COMPANY_EXEC',
} as const satisfies Readonly<Record<AskedField, string>>;

type Reference = 'ADDRESS' | 'BANK_REF' | 'BROKERAGE_REF' | 'SRN_REF' | 'DRS_REF';

export type DeliveryStep =
  | (typeof METHOD_STEPS)[AskedField]
  | `STEP_DELIVERY_${Reference}_${'NONE_ERROR' | 'VERIFY_AUTOSELECTED'}`
  | `STEP_DELIVERY_${Exclude<Reference, 'DRS_REF'>}_CHOOSE_FROM_MULTIPLE`
  | `STEP_DELIVERY_${'BANK_REF' | 'BROKERAGE_REF'}_VERIFY_SELECTED`
  | 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED_EXCESS'
  | 'STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE'
  | 'STEP_DELIVERY_PAYROLL_DISBURSEMENT_ONLY_MESSAGE'
  | 'STEP_DELIVERY_DONATE_RESIDUAL_TO_CHARITY';

const isError = (step: DeliveryStep | undefined): boolean => !!step?.endsWith('ERROR');

/** What the participant lacks for a method, as the page that ends the road. */
const missingDestination = (method: string): DeliveryStep => {
  if (isDestinationRequired('address', [method])) {
    return 'STEP_DELIVERY_ADDRESS_NONE_ERROR';
  }
  return isDestinationRequired('srnReference', [method])
    ? 'STEP_DELIVERY_SRN_REF_NONE_ERROR'
    : 'STEP_DELIVERY_BROKERAGE_REF_NONE_ERROR';
};

/** The pages that ask how each asset is delivered; one that leaves no choice is not shown. */
const methodSteps = (
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
  skipSingleShareMethod: boolean,
): readonly DeliveryStep[] =>
  ASKED_FIELDS.filter(field => neededFields.includes(field)).flatMap(
    (field): readonly DeliveryStep[] => {
      const onlyMethod = getOnlyMethod(field, selectionData);
      const page = METHOD_STEPS[field];
      if (!selectionData || !onlyMethod) {
        return [page];
      }
      const isPrescribed =
        !!selectionData.currencyControlPK || !!selectionData.payrollDisbursementOnly;
      switch (field) {
        case 'SHARE': {
          const { deliveryMethod } = onlyMethod;
          if (!skipSingleShareMethod) {
            return [page];
          }
          return validateMethod(selectionData, deliveryMethod).length > 0
            ? [missingDestination(deliveryMethod)]
            : [];
        }
        case 'CASH':
          return isPrescribed ? [] : [page];
        case 'ADR':
        case 'COMPANY_EXEC':
          return [];
      }
    },
  );

/** Asks for one of several destinations, or shows the only one. */
const referenceSteps = (
  reference: Exclude<Reference, 'DRS_REF'>,
  { length: count }: readonly unknown[],
): readonly DeliveryStep[] => {
  if (count === 0) {
    return [`STEP_DELIVERY_${reference}_NONE_ERROR`];
  }
  if (count === 1) {
    return [`STEP_DELIVERY_${reference}_VERIFY_AUTOSELECTED`];
  }
  const choice: DeliveryStep = `STEP_DELIVERY_${reference}_CHOOSE_FROM_MULTIPLE`;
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
  const methods = getChosenMethods(instructions, neededFields);
  const needs = (destination: Parameters<typeof isDestinationRequired>[0]) =>
    isDestinationRequired(destination, methods);
  const isOnlyExcess = !needs('address');
  const hasExcess = calcHasExcessProceedsFromRounding(instructions, selectionData);
  const underCurrencyControl = neededFields.includes('CASH') && !!selectionData.currencyControlPK;

  const parts: readonly (readonly DeliveryStep[] | false)[] = [
    !!selectionData.payrollDisbursementOnly && ['STEP_DELIVERY_PAYROLL_DISBURSEMENT_ONLY_MESSAGE'],
    (needs('address') || hasExcess) &&
      referenceSteps('ADDRESS', DESTINATIONS_ON_FILE.address(selectionData)).map(step =>
        isOnlyExcess && step === 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED'
          ? 'STEP_DELIVERY_ADDRESS_VERIFY_AUTOSELECTED_EXCESS'
          : step,
      ),
    underCurrencyControl && ['STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE'],
    !underCurrencyControl &&
      needs('bankReference') &&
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
  return parts.flatMap(part => part || []);
};

/** The pages about the delivery, as far as the choices made so far call for them. */
export const getDeliveryInstructionsSelectionSteps = (
  instructions: DeliveryInstructions,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
  skipSingleShareMethod = true,
): readonly DeliveryStep[] => {
  if (selectionData?.cashToCompany) {
    return [];
  }
  const isEveryMethodChosen = ASKED_FIELDS.every(
    field => !neededFields.includes(field) || !!instructions[DELIVERY_METHOD_FIELDS[field].choice],
  );
  const steps: readonly DeliveryStep[] = [
    ...(selectionData?.currencyControlMessagesForTrancheElections?.length
      ? (['STEP_DELIVERY_CURRENCY_CONTROL_MESSAGE'] as const)
      : []),
    ...methodSteps(selectionData, neededFields, skipSingleShareMethod),
    ...(selectionData && isEveryMethodChosen
      ? destinationSteps(instructions, selectionData, neededFields)
      : []),
  ];
  const end = steps.findIndex(isError);
  return [...new Set(end < 0 ? steps : steps.slice(0, end + 1))];
};

/** What a page of choices lacks, if it lacks something. */
export const validateDeliveryStep = (
  step: string,
  instructions: DeliveryInstructions,
): readonly string[] => {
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
    default:
      return [];
  }
};
