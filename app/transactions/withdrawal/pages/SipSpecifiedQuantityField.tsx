/*
 * Lets the user enter a number of shares for an incentive plan, by slider or by keyboard. Both
 * controls get the same value, maximum and onChange, so moving one shows in the other once the
 * caller has stored the change. Typed values are checked against the rules of the fund and against
 * the spread over its money sources.
 */
import type Big from 'big.js';
import { Text, View } from 'react-native';

import { formatExactNumber } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { UnparsedNumber } from '../../../core/values/unparsed';
import { OvInputWrapperWithSlider } from '../../../ui/inputs/OvInputWrapperWithSlider';
import { OvNumberInput } from '../../../ui/inputs/OvNumberInput';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { TxStyles } from '../../framework/TxStyles';
import type { ChosenFund } from '../chosenFund';
import { getSipError } from '../quantityRules';
import { allocateQuantityToMoneySources } from '../sipAllocation';
import { isSale } from '../withdrawalAnswers';
import { getAvailableAmountTemplate, getPlaceholderText } from '../withdrawalTexts';

type SipSpecifiedQuantityFieldProps = {
  readonly chosen: ChosenFund;
  readonly maximum: Big;
  readonly onChange: (quantity: UnparsedNumber) => void;
  /**
   * Runs on the return key of the number input.
   */
  readonly handleNext: () => void;
};

/** So many shares of an incentive plan, typed or set with the slider. */
export const SipSpecifiedQuantityField = ({
  chosen,
  maximum,
  onChange,
  handleNext,
}: SipSpecifiedQuantityFieldProps) => {
  const { launch, fund, simpleFundInfo, withdrawalMode, sipQuantityRawData } = chosen;
  // Nothing entered yet is held as null, while the inputs need an object; a fresh UnparsedNumber
  // stands for the empty field.
  const value = sipQuantityRawData.sipSpecifiedQuantity ?? new UnparsedNumber();
  const placeholder = getPlaceholderText(withdrawalMode);
  // Without an argument toFixed writes plain digits, whereas toString of big.js can switch to an
  // exponent: 0.0000001 would become 1e-7.
  const maxValue = maximum.toFixed();
  // An empty field is not wrong. The rules are asked first; if they find nothing, the quantity
  // held in the chosen fund must also yield an allocation.
  const isWrong = ({ value: quantity }: UnparsedNumber) =>
    quantity !== null &&
    (!!getSipError(quantity, maximum, chosen) ||
      !allocateQuantityToMoneySources(withdrawalMode, sipQuantityRawData, launch, fund));

  // The step is one share. A maximum such as 10.5 is no multiple of it, and only a sale sets the
  // flag that concerns this case.
  return (
    <>
      <View accessibilityLabel="Quantity Input Container" style={TxStyles.quantityInputContainer}>
        <OvInputWrapperWithSlider
          accessibilityLabel={placeholder}
          allowMaxEvenIfNotMultipleOfStep={isSale(withdrawalMode)}
          maxValue={maxValue}
          onChange={onChange}
          step="1"
          value={value}
        >
          <OvNumberInput
            accessibilityLabel={placeholder}
            autoFocus
            disallowNegative
            maxValue={maxValue}
            onChange={onChange}
            onSubmitEditing={handleNext}
            placeholderText={placeholder}
            validator={isWrong}
            value={value}
          />
        </OvInputWrapperWithSlider>
        <View style={TxStyles.quantityInputAvailableAmount}>
          <Text style={TxStyles.quantityInputAvailableAmountText}>
            {formatString(getAvailableAmountTemplate(simpleFundInfo), formatExactNumber(maximum))}
          </Text>
        </View>
      </View>
      <ListRowSeparator />
    </>
  );
};
