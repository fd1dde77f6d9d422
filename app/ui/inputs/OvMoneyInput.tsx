/*
 * Edits an amount of money as text, with the currency symbol before or after the box. No state is
 * kept: each edit goes to the owner as a new `UnparsedMoney` in the given currency, and what the
 * owner passes back is shown and judged by the rules.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getCurrencySymbol, getCurrencySymbolPosition } from '../../core/values/formatDialect';
import { UnparsedMoney } from '../../core/values/unparsed';
import { Colors } from '../theme/colors';
import { FontMetrics, ovText } from '../theme/typography';
import { type AmountRules, isMoneyWrong } from './amountErrors';
import { amountKeyboard } from './amountKeyboard';
import { BoxedTextInput, type TextFieldProps } from './BoxedTextInput';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  symbol: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyTextVeryDark),
    paddingTop: 9,
  },
  hugeSymbol: { fontSize: FontMetrics.mediumFontSize + 15 },
  symbolBefore: { paddingRight: 6 },
  symbolAfter: { paddingLeft: 6 },
});

type OvMoneyInputProps = TextFieldProps &
  AmountRules<UnparsedMoney> & {
    readonly currency: string;
    /**
     * The box shows its raw text instead of the parsed amount, so unfinished input such as "1."
     * needn't be rewritten during typing.
     */
    readonly value: UnparsedMoney;
    readonly onChange: (value: UnparsedMoney) => void;
    readonly hasWarning?: boolean;
    readonly huge?: boolean;
  };

/** An amount in one currency, with its symbol on the dialect's side. */
export const OvMoneyInput = ({
  currency,
  value,
  onChange,
  disallowNegative,
  disallowZero,
  maxValue,
  validator,
  hasWarning,
  huge = false,
  ...textFieldProps
}: OvMoneyInputProps) => {
  const isSymbolFirst = getCurrencySymbolPosition() === 'START';
  // An empty field isn't wrong, even with `disallowZero`, so a required amount needs a check by
  // the owner.
  const hasError = isMoneyWrong(value, { disallowNegative, disallowZero, maxValue, validator });

  const symbol = (
    <Text
      style={[
        styles.symbol,
        huge && styles.hugeSymbol,
        isSymbolFirst ? styles.symbolBefore : styles.symbolAfter,
      ]}
      testID="currencySymbol"
    >
      {getCurrencySymbol(currency)}
    </Text>
  );

  // The spread comes first, so the props named after it win. The text is aligned towards the
  // symbol: left when the symbol leads, right when it follows.
  return (
    <View style={styles.row}>
      {isSymbolFirst && symbol}
      <BoxedTextInput
        {...textFieldProps}
        boxTestID="currencyInput"
        hasError={hasError}
        hasWarning={hasWarning}
        isHuge={huge}
        keyboardType={amountKeyboard()}
        onChangeText={text => onChange(new UnparsedMoney(currency, text))}
        text={value.rawText}
        textAlign={isSymbolFirst ? 'left' : 'right'}
      />
      {!isSymbolFirst && symbol}
    </View>
  );
};
