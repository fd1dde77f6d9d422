/*
 * Draws a small badge, and on request a disclaimer below it, for transactions whose status says
 * that an outside broker reported them. Both wrappers ask the same test from txListItem and render
 * nothing when it fails.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { didTransactionOriginateWithExternalBroker, type TxListItem } from './txListItem';

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    backgroundColor: Colors.outsideBackground,
    borderRadius: 4,
    marginBottom: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
  },
  badgeText: { ...ovTypography('Very Tiny'), ...ovFontStyle('bold'), letterSpacing: 0.45 },
  disclaimer: { ...ovTypography('Small'), marginBottom: 8 },
});

/**
 * The bare badge, without any test; whoever uses it directly must already know that it applies.
 */
export const OutsideBrokerLabel = () => (
  <View style={styles.badge}>
    <Text style={styles.badgeText}>{strings.txOutsideBrokerLabelText.toUpperCase()}</Text>
  </View>
);

type TxOutsideBrokerLabelProps = { readonly transaction: TxListItem };

/** Marks what an outside broker reported. */
export const TxOutsideBrokerLabel = ({ transaction }: TxOutsideBrokerLabelProps) =>
  didTransactionOriginateWithExternalBroker(transaction) && <OutsideBrokerLabel />;

/**
 * Same condition as the plain label, with the explanation added. The fragment adds no view of its
 * own, so the badge and the text are laid out directly by the parent.
 */
export const TxOutsideBrokerLabelWithDisclaimer = ({ transaction }: TxOutsideBrokerLabelProps) =>
  didTransactionOriginateWithExternalBroker(transaction) && (
    <>
      <OutsideBrokerLabel />
      <Text style={styles.disclaimer}>{strings.txOutsideBrokerDisclaimerText}</Text>
    </>
  );
