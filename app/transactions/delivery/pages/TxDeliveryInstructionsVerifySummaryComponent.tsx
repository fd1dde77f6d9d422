/*
 * Puts the delivery choices under one header as label and value rows. What is told, and in which
 * order, comes from getDeliverySummary; this component only supplies its arguments and renders the
 * pairs.
 */
import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  NeededDeliveryMethodFields,
} from '../deliveryRecords';
import { getDeliverySummary } from '../deliverySummary';

type TxDeliveryInstructionsVerifySummaryComponentProps = {
  readonly selectionData: Maybe<DeliveryInstructionsSelectionData>;
  readonly deliveryInstructions: DeliveryInstructions;
  readonly neededDeliveryMethodFields: NeededDeliveryMethodFields;
};

/** Where shares and cash go, on the page that reviews a transaction. */
export const TxDeliveryInstructionsVerifySummaryComponent = ({
  selectionData,
  deliveryInstructions,
  neededDeliveryMethodFields,
}: TxDeliveryInstructionsVerifySummaryComponentProps) => {
  // Without selection data the summary is not asked for at all, and the empty list leads to the
  // same result as a summary with no rows.
  const rows = selectionData
    ? getDeliverySummary(selectionData, deliveryInstructions, neededDeliveryMethodFields)
    : [];
  // The header depends on the rows, so it never stands alone. Label and value together form the
  // key, which keeps rows with the same label apart while their values differ.
  return rows.length > 0 ? (
    <>
      <OvKeyValueHeaderRow headerText={strings.deliveryInstructions_deliveryInstructions} />
      {rows.map(([label, value]) => (
        <OvKeyValueRow key={`${label} ${value}`} leftText={label} rightText={value} />
      ))}
    </>
  ) : null;
};
