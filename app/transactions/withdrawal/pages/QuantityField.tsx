/*
 * Draws the input for one quantity, with a select-all toggle around it and the available amounts
 * and the error below. The caller keeps the value: edits go up through onChange, and checkPage
 * runs when the field loses focus. Quantities travel as UnparsedNumber throughout; for a cash fund
 * they are turned into money for the input and back again on each edit, so the caller need not
 * know which input was shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import type { JsonNumber } from '../../../core/values/money';
import {
  getUnparsedMoneyFromNumber,
  getUnparsedNumberFromMoney,
  type UnparsedNumber,
} from '../../../core/values/unparsed';
import errorIcon from '../../../images/icon/error.png';
import { OvInputWrapperWithToggle } from '../../../ui/inputs/OvInputWrapperWithToggle';
import { OvMoneyInput } from '../../../ui/inputs/OvMoneyInput';
import { OvNumberInput } from '../../../ui/inputs/OvNumberInput';
import { ErrorMessageWithIcon } from '../../../ui/messages/ErrorMessageWithIcon';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../../framework/TxStyles';
import type { ChosenFund } from '../chosenFund';
import { getPlaceholderText } from '../withdrawalTexts';

const styles = StyleSheet.create({ error: { paddingTop: 4 } });

type QuantityFieldProps = {
  /**
   * Narrowed to the two parts that are read: the fund info decides between money and number input,
   * the mode picks the placeholder.
   */
  readonly chosen: Pick<ChosenFund, 'simpleFundInfo' | 'withdrawalMode'>;
  /** What the quantity is taken from, for a screen reader. */
  readonly name: string;
  /** Shows it above the field. */
  readonly children?: ReactNode;
  readonly value: UnparsedNumber;
  /**
   * Given to the toggle and to the input alike, so that both work with the same limit.
   */
  readonly maximum: JsonNumber;
  /** The rules of the fund; true means wrong. */
  readonly isWrong: (quantity: JsonNumber) => boolean;
  /**
   * Comes from the caller and stands below the field; isWrong serves the input's own validator and
   * brings no text.
   */
  readonly error: string | undefined;
  /**
   * Each text is also its React key, so the texts must differ from one another.
   */
  readonly availableTexts: readonly string[];
  readonly onChange: (value: UnparsedNumber) => void;
  /**
   * Called on blur, and handed to the toggle wrapper as its inline validation as well.
   */
  readonly checkPage: () => void;
  readonly autoFocus?: boolean;
  /** The return key leads on, where there is nothing else to fill in. */
  readonly onSubmit?: () => void;
};

/** How much of one money source or one acquisition is to go. */
export const QuantityField = ({
  chosen: { simpleFundInfo, withdrawalMode },
  name,
  children,
  value,
  maximum,
  isWrong,
  error,
  availableTexts,
  onChange,
  checkPage,
  autoFocus,
  onSubmit,
}: QuantityFieldProps) => {
  // The default steps in when the currency is undefined, so that a cash amount can still be shown.
  const { cash, currency = 'USD' } = simpleFundInfo;
  const placeholder = getPlaceholderText(withdrawalMode);
  // Shared by both inputs, so that cash and shares behave alike. The return key reads "next" only
  // where onSubmit is given, otherwise "done".
  const common = {
    accessibilityLabel: asLabel(name) + placeholder,
    autoFocus,
    disallowNegative: true,
    onBlur: checkPage,
    onSubmitEditing: onSubmit,
    placeholderText: placeholder,
    returnKeyType: onSubmit ? ('next' as const) : ('done' as const),
  };
  // Neither validator asks isWrong while the parsed value is null, so the rules of the fund
  // receive real numbers and an empty field is not marked. A number of 0 is not null and does get
  // asked about.
  return (
    <>
      <View style={TxStyles.quantityInputContainer}>
        {children}
        <OvInputWrapperWithToggle
          handleInlineErrorsValidation={checkPage}
          label={strings.withdrawal_select_all_shares_label}
          maxValue={maximum}
          onChange={onChange}
          testID="withdrawalSimpleQuantitySelectAll"
          value={value}
        >
          {cash ? (
            <OvMoneyInput
              {...common}
              currency={currency}
              maxValue={maximum}
              onChange={money => onChange(getUnparsedNumberFromMoney(money))}
              validator={money => !!money.value && isWrong(money.value.amount)}
              value={getUnparsedMoneyFromNumber(currency, value)}
            />
          ) : (
            <OvNumberInput
              {...common}
              maxValue={maximum}
              onChange={onChange}
              validator={number => number.value !== null && isWrong(number.value)}
              value={value}
            />
          )}
        </OvInputWrapperWithToggle>
        {availableTexts.map(text => (
          <View key={text} style={TxStyles.quantityInputAvailableAmount}>
            <Text
              style={TxStyles.quantityInputAvailableAmountText}
              testID={tID('quantityAmountText')}
            >
              {text}
            </Text>
          </View>
        ))}
        <ErrorMessageWithIcon
          imageSource={errorIcon}
          message={error}
          otherStyleProps={styles.error}
        />
      </View>
      <ListRowSeparator />
    </>
  );
};
