/*
 * Shows one of the firm's accounts as a band with an optional title, a subtitle for the account
 * number and the balance. The account state decides whether the band is plain or a touchable with
 * a warning icon, which opens an explaining alert.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { isStringPresent } from '../../core/values/valueTests';
import warningTriangleIcon from '../../images/icon/icon-warning-triangle.png';
import { PlatformTouchable } from '../../ui/buttons/PlatformTouchable';
import { Alert } from '../../ui/messages/Alert';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { bandStyle } from '../components/bandStyle';
import type { ZBAccountTexts, ZBRetailAccount } from './zbRetailAccounts';

const styles = StyleSheet.create({
  title: ovTypography('Body'),
  subtitle: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  balance: { alignItems: 'center', flexDirection: 'row', marginTop: 4 },
  warning: { marginRight: 8, tintColor: Colors.badgeTextColor },
  balanceText: ovTypography('H6'),
});

/**
 * Needs nothing from the account, so one function outside the component serves all cells.
 */
const explainFlag = () =>
  Alert.alert(
    strings.zb_wealth_management_accounts_action_required,
    strings.zb_wealth_management_accounts_flagged_error,
  );

/**
 * The texts arrive ready to show; the state is added because it steers the warning and the touch.
 */
type ZBWealthManagementCellProps = ZBAccountTexts & Pick<ZBRetailAccount, 'accountState'>;

/** An account at the firm. One with an issue tells, when touched, what to do. */
export const ZBWealthManagementCell = ({
  title,
  accountNumberSubtitle,
  accountBalance,
  accountState,
}: ZBWealthManagementCellProps) => {
  // Any state other than exactly 'FLAGGED' gives the plain cell.
  const isFlagged = accountState === 'FLAGGED';
  const cell = (
    <View style={bandStyle}>
      {isStringPresent(title) && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.subtitle}>{accountNumberSubtitle}</Text>
      <View style={styles.balance}>
        {isFlagged && <Image source={warningTriangleIcon} style={styles.warning} />}
        <Text style={styles.balanceText}>{accountBalance}</Text>
      </View>
    </View>
  );
  // Only a flagged cell is wrapped, so the others do not react to a touch that would have nothing
  // to explain.
  return isFlagged ? <PlatformTouchable onPress={explainFlag}>{cell}</PlatformTouchable> : cell;
};
