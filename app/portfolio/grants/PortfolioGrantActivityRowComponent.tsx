import { StyleSheet, Text, View } from 'react-native';

import { formatJsonLocalDate } from '../../core/values/formatDates';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import type { GrantActivity, GrantActivityRow } from './grantRecords';
import { activityAmountText, activityDescriptionText, grantTitle } from './grantTexts';

const styles = StyleSheet.create({
  row: { backgroundColor: Colors.contentBackground, padding: 12 },
  line: { flexDirection: 'row' },
  event: { ...ovTypography('Small'), color: Colors.bodyTextVeryDark, flex: 1, marginRight: 12 },
  date: ovFontStyle('bold'),
  amount: { ...ovTypography('Small'), color: Colors.bodyText, maxWidth: '60%', textAlign: 'right' },
  grants: { ...ovTypography('Small'), color: Colors.bodyText },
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
