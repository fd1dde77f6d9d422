/*
 * Shows up to two amounts in a band, each under its label. Each amount is first reduced to either
 * the money to show or a falsy value, and the same result then decides on its box and on the band
 * as a whole.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatJsonMoney } from '../../core/values/formatNumbers';
import { isJsonMoneyZero, type JsonMoney } from '../../core/values/money';
import { Colors } from '../../ui/theme/colors';
import { LargeText } from '../../ui/theme/LargeText';
import { FontMetrics, ovText, ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  band: {
    backgroundColor: Colors.tabBarBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingVertical: 8,
  },
  box: { padding: 8 },
  label: {
    ...ovText(FontMetrics.normalFontSize, Colors.bodyTextLight),
    textAlign: 'center',
  },
  amount: { ...ovTypography('H5'), textAlign: 'center' },
});

const ValueBox = ({ label, value }: { readonly label: string; readonly value: JsonMoney }) => (
  <View style={styles.box}>
    <Text style={styles.label}>{label}</Text>
    <LargeText style={styles.amount}>{formatJsonMoney(value)}</LargeText>
  </View>
);

type PortfolioSecuritiesHeaderValuesComponentProps = {
  readonly currentValueLabel: string;
  /**
   * `undefined` and zero are treated alike: no box.
   */
  readonly currentValue: JsonMoney | undefined;
  readonly costBasisLabel: string;
  readonly costBasis: JsonMoney | undefined;
  readonly valuationsVisible: boolean;
  /**
   * The caller's own condition, such as a certificate not being cancelled. The value needs this
   * and `valuationsVisible` both.
   */
  readonly currentValueVisible: boolean;
};

/** What certificates are worth and what they cost. The cost is no valuation: it always shows. */
export const PortfolioSecuritiesHeaderValuesComponent = ({
  currentValueLabel,
  currentValue,
  costBasisLabel,
  costBasis,
  valuationsVisible,
  currentValueVisible,
}: PortfolioSecuritiesHeaderValuesComponentProps) => {
  // Ends with the amount itself, not `true`, so that the result can be passed on as the value.
  const worth =
    valuationsVisible && currentValueVisible && !isJsonMoneyZero(currentValue) && currentValue;
  const cost = !isJsonMoneyZero(costBasis) && costBasis;

  // With valuations hidden and a cost of 300, only the cost box is drawn; with neither amount the
  // band and its border go too.
  return (
    (worth || cost) && (
      <View style={styles.band}>
        {worth && <ValueBox label={currentValueLabel} value={worth} />}
        {cost && <ValueBox label={costBasisLabel} value={cost} />}
      </View>
    )
  );
};
