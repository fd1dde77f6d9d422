/*
 * Shows one acquisition as lines of label and value, with the quantity that goes as the last line
 * where it is given.
 */
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import type { JsonNumber } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import { Colors } from '../../../ui/theme/colors';
import { ovTypography } from '../../../ui/theme/typography';
import { getTrancheRows } from '../trancheRows';
import type { LaunchSavingsPlanFund, LaunchTranche } from '../withdrawalAnswers';

const styles = StyleSheet.create({
  line: { ...ovTypography('Small'), color: Colors.bodyText, paddingVertical: 1 },
});

type WithdrawalTrancheDescriptionComponentProps = {
  readonly launchTranche: LaunchTranche;
  readonly fund: LaunchSavingsPlanFund;
  /** How much of it goes, where that is settled. */
  readonly quantity?: Maybe<JsonNumber>;
};

export const WithdrawalTrancheDescriptionComponent = ({
  launchTranche,
  fund,
  quantity,
}: WithdrawalTrancheDescriptionComponentProps) => {
  // A quantity that is null, undefined or an empty text adds no line; the text 0 would still add
  // one, so callers that don't want it have to filter it out first.
  const rows = [
    ...getTrancheRows(launchTranche, fund),
    ...(quantity ? [[strings.withdrawal_tranche_quantity, formatExactNumber(quantity)]] : []),
  ];
  // The label doubles as the React key, so no two rows of one acquisition may have the same label.
  return (
    <View>
      {rows.map(([label, value]) => (
        <Text key={label} style={styles.line}>
          {asLabel(label) + value}
        </Text>
      ))}
    </View>
  );
};
