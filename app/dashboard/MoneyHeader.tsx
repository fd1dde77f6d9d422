/*
 * Rounds and formats an amount into separate figures and currency symbol, measures both, and draws
 * them in one row with font sizes reduced by a common factor.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatJsonMoneySeparateCurrency } from '../core/values/formatNumbers';
import { roundJsonMoney, type JsonMoney } from '../core/values/money';
import { Colors } from '../ui/theme/colors';
import { ovFontStyle, type FontStyleKind } from '../ui/theme/typography';
import { amountWidth, roomInCard, scaleToFit } from '../ui/theme/amountWidth';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { color: Colors.headingText },
  amount: { marginTop: -4 },
});

type MoneyHeaderProps = {
  readonly value: JsonMoney;
  readonly fontSizeCurrency: number;
  readonly fontSizeHeader: number;
  readonly fontStyle?: FontStyleKind;
  readonly precision?: number;
  /** Shown beyond the others where the amount has them. */
  readonly extraDigits?: number;
  /**
   * A prefix: the figures get it with Value at the end, the symbol with Currency.
   */
  readonly testID: string;
};

/**
 * An amount in large figures, with its smaller currency symbol set high beside it. The figures are
 * smaller when there are too many for a card.
 */
export const MoneyHeader = ({
  value,
  fontSizeCurrency,
  fontSizeHeader,
  fontStyle = 'normal',
  precision = 2,
  extraDigits = 0,
  testID,
}: MoneyHeaderProps) => {
  // Rounding keeps the optional digits too, so precision 2 with 2 extra digits rounds to 4
  // decimals before formatting.
  const text = formatJsonMoneySeparateCurrency(
    roundJsonMoney(value, precision + extraDigits),
    extraDigits,
    precision,
  );
  // The widths are added because symbol and figures share the row. One factor for both sizes keeps
  // their proportion: 42 and 24 at a factor of 0.5 become 21 and 12.
  const scale = scaleToFit(
    amountWidth(text.value, fontSizeHeader) + amountWidth(text.currencySymbol, fontSizeCurrency),
    roomInCard(),
  );
  const textStyle = [styles.text, ovFontStyle(fontStyle)];
  const symbol = (
    <Text style={[textStyle, { fontSize: fontSizeCurrency * scale }]} testID={`${testID}Currency`}>
      {text.currencySymbol}
    </Text>
  );

  // The symbol leads only for START; any other position puts it after the figures.
  return (
    <View style={styles.row}>
      {text.currencySymbolPosition === 'START' && symbol}
      <Text
        style={[textStyle, styles.amount, { fontSize: fontSizeHeader * scale }]}
        testID={`${testID}Value`}
      >
        {text.value}
      </Text>
      {text.currencySymbolPosition !== 'START' && symbol}
    </View>
  );
};
