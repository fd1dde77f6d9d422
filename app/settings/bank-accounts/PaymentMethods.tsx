/*
 * Draws one line for each payment method of an account, with a badge on the default one. It
 * returns the bare lines without a view around them, so the parent decides how they are stacked.
 * The list of accounts and the detail page both use it.
 */
import { StyleSheet, View } from 'react-native';

import { setOpacity } from '../../../packages/utility/colors';
import { strings } from '../../core/i18n/strings';
import { Badge } from '../../ui/rows/Badge';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { WholeWords } from '../../ui/theme/WholeWords';
import type { PaymentDeliveryMethod } from './bankAccountRecords';

const styles = StyleSheet.create({
  line: { alignItems: 'center', columnGap: 8, flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap' },
  label: { ...ovTypography('Body'), flexShrink: 1 },
  badge: { backgroundColor: setOpacity(Colors.successColor, 0.1) },
  badgeText: { color: Colors.successColor },
});

/** The ways in which an account is paid, with a mark at the default one. */
export const PaymentMethods = ({
  methods,
}: {
  /**
   * The delivery method code is the key of a line, so a code may occur only once within one
   * account.
   */
  readonly methods: readonly PaymentDeliveryMethod[];
}) => {
  // At normal text size a long label is cut off with an ellipsis on one line. With enlarged texts
  // there is no limit, and the badge may wrap below the label.
  const lines = useHasEnlargedTexts() ? undefined : 1;

  return methods.map(({ deliveryMethodCode, label, isDefault }) => (
    <View key={deliveryMethodCode} style={[styles.line, !lines && styles.wrapping]}>
      <WholeWords ellipsizeMode="tail" numberOfLines={lines} style={styles.label}>
        {label}
      </WholeWords>
      {isDefault && (
        <Badge
          label={strings.general_default.toUpperCase()}
          style={styles.badge}
          textStyle={styles.badgeText}
        />
      )}
    </View>
  ));
};
