import { StyleSheet, Text, View } from 'react-native';

import { formatJsonLocalDate } from '../../core/values/formatDates';
import { withoutBreaks } from '../../core/values/formatString';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle } from '../../ui/theme/typography';
import { itemText } from '../components/itemText';
import { sideBySide } from '../../ui/theme/sideBySide';
import type { GrantActivity, GrantActivityRow } from './grantRecords';
import { activityAmountText, activityDescriptionText, grantTitle } from './grantTexts';

const styles = StyleSheet.create({
  row: { backgroundColor: Colors.contentBackground, padding: 12 },
  event: { ...itemText, color: Colors.bodyTextVeryDark },
  date: ovFontStyle('bold'),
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
}: PortfolioGrantActivityRowComponentProps) => {
  const amount = activityAmountText(activity, activityRow);

  return (
    <View style={styles.row} testID={tID(`portfolioActivityRow-${activityRow.activityDate}`)}>
      <View style={sideBySide.line}>
        <Text style={[styles.event, sideBySide.left]}>
          <Text style={styles.date}>
            {withoutBreaks(formatJsonLocalDate(activityRow.activityDate))}
          </Text>
          {` - ${activityDescriptionText(activityRow)}`}
        </Text>
        {amount ? <Text style={[itemText, sideBySide.right]}>{amount}</Text> : null}
      </View>
      {showGrants && activityRow.grants?.length ? (
        <Text style={itemText}>{activityRow.grants.map(grantTitle).join('\n')}</Text>
      ) : null}
    </View>
  );
};
