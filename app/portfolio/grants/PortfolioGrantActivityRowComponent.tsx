import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { formatJsonLocalDate } from '../../core/values/formatDates';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovFontStyle } from '../../ui/theme/typography';
import type { GrantActivity, GrantActivityRow } from './grantRecords';
import { activityAmountText, activityDescriptionText, grantTitle } from './grantTexts';

const text: TextStyle = {
  color: Colors.bodyTextVeryDark,
  fontFamily: FontMetrics.normalFont,
  fontSize: FontMetrics.normalFontSize,
  lineHeight: 20,
};

const styles = StyleSheet.create({
  row: { backgroundColor: Colors.contentBackground, padding: 12 },
  line: { flexDirection: 'row' },
  event: { ...text, flex: 1, marginRight: 12 },
  date: ovFontStyle('bold'),
  amount: { ...text, color: Colors.bodyText, maxWidth: '60%', textAlign: 'right' },
  grants: { ...text, color: Colors.bodyText },
});

type PortfolioGrantActivityRowComponentProps = {
  readonly activity: GrantActivity;
  readonly activityRow: GrantActivityRow;
  /** For events of several grants: names those that each concerns. */
  readonly showGrants: boolean;
};

export const PortfolioGrantActivityRowComponent = ({
  activity,
  activityRow,
  showGrants,
}: PortfolioGrantActivityRowComponentProps) => (
  <View style={styles.row} testID={tID(`portfolioActivityRow-${activityRow.activityDate}`)}>
    <View style={styles.line}>
      <Text style={styles.event}>
        <Text style={styles.date}>{formatJsonLocalDate(activityRow.activityDate)}</Text>
        {` - ${activityDescriptionText(activityRow)}`}
      </Text>
      <Text style={styles.amount}>{activityAmountText(activity, activityRow)}</Text>
    </View>
    {showGrants && activityRow.grants?.length ? (
      <Text style={styles.grants}>{activityRow.grants.map(grantTitle).join('\n')}</Text>
    ) : null}
  </View>
);
