import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { sideBySide } from '../../ui/theme/sideBySide';
import type { SayeContractSummary } from './sayeContractRecords';
import { getContractStatusDescription } from './sayeContractStatus';

const styles = StyleSheet.create({
  line: { marginBottom: 4 },
  name: {
    ...ovTypography('Small'),
    ...ovFontStyle('bold'),
    color: Colors.bodyTextVeryDark,
    fontSize: FontMetrics.mediumFontSize,
  },
  text: { ...ovTypography('Small'), color: Colors.bodyText },
});

type SayeHeaderProps = {
  readonly name: string;
  readonly note: string;
  readonly status: ReactNode;
};

export const SayeHeader = ({ name, note, status }: SayeHeaderProps) => (
  <View>
    <View style={[styles.line, sideBySide.line]}>
      <Text style={[styles.name, sideBySide.left]}>{name}</Text>
      <Text style={[styles.text, sideBySide.right]}>{note}</Text>
    </View>
    <Text style={styles.text}>{status}</Text>
  </View>
);

/** Names a savings contract and tells where it stands. */
export const SayeContractSummaryHeader = ({
  summary,
}: {
  readonly summary: SayeContractSummary;
}) => (
  <SayeHeader
    name={summary.contractDefName}
    note={summary.contractNumber}
    status={getContractStatusDescription(summary)}
  />
);
