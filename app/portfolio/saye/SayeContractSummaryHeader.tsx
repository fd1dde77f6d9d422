import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovFontStyle, ovTypography } from '../../ui/theme/typography';
import type { SayeContractSummary } from './sayeContractRecords';
import { getContractStatusDescription } from './sayeContractStatus';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginBottom: 4 },
  name: {
    ...ovTypography('Small'),
    ...ovFontStyle('bold'),
    color: Colors.bodyTextVeryDark,
    flex: 1,
    fontSize: FontMetrics.mediumFontSize,
    marginRight: 12,
  },
  text: { ...ovTypography('Small'), color: Colors.bodyText },
});

/** Names a savings contract and tells where it stands. */
export const SayeContractSummaryHeader = ({
  summary,
}: {
  readonly summary: SayeContractSummary;
}) => (
  <View>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {summary.contractDefName}
      </Text>
      <Text style={styles.text}>{summary.contractNumber}</Text>
    </View>
    <Text style={styles.text}>{getContractStatusDescription(summary)}</Text>
  </View>
);
