/*
 * Shows one amount of money, centred below its label in a bordered box, and nothing while there is
 * no amount.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import type { JsonMoney } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { KeyValueStyles } from '../../ui/rows/KeyValueStyles';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { LargeText } from '../../ui/theme/LargeText';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';

const styles = StyleSheet.create({
  block: { alignItems: 'center', backgroundColor: Colors.infoMessageBackground, padding: 12 },
  label: { ...ovText(FontMetrics.normalFontSize, Colors.bodyTextLight), textAlign: 'center' },
  amount: {
    ...ovText(FontMetrics.miniHeroFontSize, Colors.bodyText),
    marginTop: 4,
    textAlign: 'center',
  },
});

type TxEstimatedTotalNetProceedsComponentProps = {
  readonly totalNetProceeds: Maybe<JsonMoney>;
  /**
   * Replaces the default label unless it is undefined; an empty string counts as a label and
   * leaves that line blank.
   */
  readonly labelOverride?: string;
};

/** The one figure that a participant looks for before submitting. */
export const TxEstimatedTotalNetProceedsComponent = ({
  totalNetProceeds,
  labelOverride,
}: TxEstimatedTotalNetProceedsComponentProps) => {
  // Read before the amount is tested, so the hook runs on each render. With enlarged texts the
  // label may wrap, otherwise it is cut to one line.
  const isEnlarged = useHasEnlargedTexts();
  // A money record is an object and thus truthy, so zero is shown as an amount: { amount: '0',
  // currency: 'USD' } still draws the box.
  return totalNetProceeds ? (
    <View style={[styles.block, KeyValueStyles.bordered]}>
      <Text
        numberOfLines={isEnlarged ? undefined : 1}
        style={styles.label}
        testID={tID('totalNetProceedsHeader')}
      >
        {labelOverride ?? strings.txWorkflow_verify_estimatedTotalNetProceeds}
      </Text>
      <LargeText style={styles.amount} testID={tID('totalNetProceedsAmount')}>
        {formatJsonMoney(totalNetProceeds)}
      </LargeText>
    </View>
  ) : null;
};
