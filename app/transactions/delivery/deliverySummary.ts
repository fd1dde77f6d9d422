/*
 * Turns the chosen delivery instructions into label and value rows for the review. One function
 * lists a row for each chosen method and the answer about the residual; the other builds the whole
 * block from those rows, adding savings plan names and a brokerage account number where the chosen
 * methods call for them.
 */
import { strings } from '../../core/i18n/strings';
import {
  ASKED_FIELDS,
  DELIVERY_METHOD_FIELDS,
  getChosenMethods,
  getDeliveryMethodName,
  getZbAccountNumber,
  isDestinationRequired,
} from './deliveryMethods';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from './deliveryRecords';

export type LabelAndValue = readonly [label: string, value: string];

/** How each asset is delivered, for the review. */
export const getDeliveryMethodLabelAndValueList = (
  selectionData: DeliveryInstructionsSelectionData,
  instructions: DeliveryInstructions,
  neededFields: NeededDeliveryMethodFields,
): readonly LabelAndValue[] => {
  // Shares and ADRs carry the same label, so only the method name tells such rows apart.
  const labels = {
    SHARE: strings.deliveryInstructions_shareDeliveryInstructions,
    ADR: strings.deliveryInstructions_shareDeliveryInstructions,
    CASH: strings.deliveryInstructions_cashDeliveryInstructions,
    COMPANY_EXEC: strings.deliveryInstructions_companyExecDeliveryInstructions,
  };
  // Rows follow the order of `ASKED_FIELDS`, as the pages do.
  const methods = ASKED_FIELDS.flatMap((field): readonly LabelAndValue[] => {
    const method = instructions[DELIVERY_METHOD_FIELDS[field].choice];
    // A choice left in the instructions for a field that is not needed gets no row.
    return method && neededFields.includes(field)
      ? [[labels[field], getDeliveryMethodName(selectionData, method)]]
      : [];
  });
  if (!neededFields.includes('DONATE_RESIDUAL_TO_CHARITY')) {
    return methods;
  }
  // An unanswered question reads as "no" here, since anything falsy does.
  const answer = instructions.donateResidual ? strings.boolean_yes : strings.boolean_no;
  return [...methods, [strings.deliveryInstructions_selection_donateResidual_label, answer]];
};

/** All rows of the review's block about the delivery; none when there is nothing to say. */
export const getDeliverySummary = (
  selectionData: DeliveryInstructionsSelectionData,
  instructions: DeliveryInstructions,
  neededFields: NeededDeliveryMethodFields,
): readonly LabelAndValue[] => {
  const methods = getDeliveryMethodLabelAndValueList(selectionData, instructions, neededFields);
  // `others` decides about labels below. The answer about the residual is a row too, so one method
  // plus that answer makes two rows and keeps its labels.
  const [onlyMethod, ...others] = methods;
  if (!onlyMethod || selectionData.cashToCompany) {
    return [];
  }
  // Narrowed to shares and cash, so methods chosen for ADRs or company executives add no plan or
  // account row.
  const chosen = getChosenMethods(
    instructions,
    neededFields.filter(field => field === 'SHARE' || field === 'CASH'),
  );
  // The set merges equal names: shares and cash going to the same plan give one plan row, two
  // different plans give two. It may also hold `false` or undefined, which are dropped when the
  // rows are built.
  const plans = new Set([
    chosen.includes('SHARES_XFER_TO_ESPP') && selectionData.savingsPlanNameForEsppShareDelivery,
    chosen.includes('CASH_XFER_TO_ESPP') && selectionData.savingsPlanNameForEsppCashDelivery,
  ]);
  // Becomes `false` when no chosen method requires this account, and the row is then left out.
  const accountNumber =
    isDestinationRequired('zbBrokerageAccount', chosen) &&
    getZbAccountNumber(selectionData.zbBrokerageAccount);

  // With a single row the value moves into the label's place and the value is blank: a row of
  // "Cash" and "Cheque" becomes "Cheque" and an empty string.
  return [
    // A single method needs no label: the heading of the block says it.
    ...(others.length > 0 ? methods : [[onlyMethod[1], ''] as const]),
    ...[...plans].flatMap(plan => (plan ? [[strings.general_plan, plan] as const] : [])),
    ...(accountNumber ? [[strings.brokerageReference_accountNumber, accountNumber] as const] : []),
  ];
};
