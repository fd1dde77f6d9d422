/*
 * Shows the delivery methods for one asset as a list with a single selection. A list entry can
 * stand for a method together with a cheque currency, so the selection is packed into one key for
 * the list and unpacked again before it is reported. The component holds no state; the parent
 * passes the new selection back in through the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isStringPresent, type Maybe } from '../../../core/values/valueTests';
import { OvRoundCheckboxListSelect } from '../../../ui/choices/OvRoundCheckboxListSelect';
import { WarningMessageView } from '../../../ui/messages/WarningMessageView';
import { Colors } from '../../../ui/theme/colors';
import { CommonStyles } from '../../../ui/theme/styles';
import { fromMethodKey, getDeliveryMethodChoices, toMethodKey } from '../deliveryChoices';
import type { AskedField } from '../deliveryMethods';
import type { DeliveryInstructionsSelectionData } from '../deliveryRecords';
import { DeliveryInstructionsVerifyHeader } from './DeliveryInstructionsVerifyHeader';

const styles = StyleSheet.create({ reason: { color: Colors.bodyTextLight } });

type DeliveryMethodChooseComponentProps = {
  readonly headerText: ReactNode;
  readonly subHeaderText?: string;
  readonly warningText?: string;
  /**
   * Decides what is offered, and may be narrower than the data on file: `DeliveryPage` passes a
   * copy with a single cheque currency in one case.
   */
  readonly selectionData: DeliveryInstructionsSelectionData;
  readonly field: AskedField;
  readonly selectedDeliveryMethod: Maybe<string>;
  readonly selectedChequeCurrency: Maybe<string>;
  /**
   * The currency is undefined when the chosen entry carries none; what then happens to an earlier
   * currency is up to the caller.
   */
  readonly onChange: (deliveryMethod: string, chequeCurrency: string | undefined) => void;
};

/** Asks how shares or cash are delivered. */
export const DeliveryMethodChooseComponent = ({
  headerText,
  subHeaderText,
  warningText,
  selectionData,
  field,
  selectedDeliveryMethod,
  selectedChequeCurrency,
  onChange,
}: DeliveryMethodChooseComponentProps) => (
  <View style={CommonStyles.contentContainer}>
    <DeliveryInstructionsVerifyHeader headerText={headerText} subHeaderText={subHeaderText} />
    {isStringPresent(warningText) && (
      <WarningMessageView iconTintColor="rgb(197, 124, 51)" message={warningText} />
    )}
    <OvRoundCheckboxListSelect
      choices={getDeliveryMethodChoices(selectionData, field)}
      errorTextStyle={styles.reason}
      onChange={key => {
        // Must undo what `toMethodKey` does for `selectedKey`, so the two functions have to change
        // together.
        const { deliveryMethod, chequeCurrency } = fromMethodKey(key);
        onChange(deliveryMethod, chequeCurrency);
      }}
      selectedKey={toMethodKey(selectionData, selectedDeliveryMethod, selectedChequeCurrency)}
    />
  </View>
);
