import { StyleSheet, Text, View } from 'react-native';

import { formatJsonMoneySeparateCurrency } from '../core/values/formatNumbers';
import { roundJsonMoney, type JsonMoney } from '../core/values/money';
import { Colors } from '../ui/theme/colors';
import { ovFontStyle, type FontStyleKind } from '../ui/theme/typography';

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
  readonly testID: string;
};

/** An amount in large figures, with its smaller currency symbol set high beside it. */
export const MoneyHeader = ({
  value,
  fontSizeCurrency,
  fontSizeHeader,
  fontStyle = 'normal',
  precision = 2,
  testID,
}: MoneyHeaderProps) => {
  const text = formatJsonMoneySeparateCurrency(roundJsonMoney(value, precision), 0, precision);
  const textStyle = [styles.text, ovFontStyle(fontStyle)];
  const symbol = (
    <Text style={[textStyle, { fontSize: fontSizeCurrency }]} testID={`${testID}Currency`}>
      {text.currencySymbol}
    </Text>
  );

  return (
    <View style={styles.row}>
      {text.currencySymbolPosition === 'START' && symbol}
      <Text
        style={[textStyle, styles.amount, { fontSize: fontSizeHeader }]}
        testID={`${testID}Value`}
      >
        {text.value}
      </Text>
      {text.currencySymbolPosition !== 'START' && symbol}
    </View>
  );
};
