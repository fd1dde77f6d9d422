import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import type { OtpPhoneNumber } from './idpMultifactorAuthSlice';

const styles = StyleSheet.create({
  title: { ...ovTypography('H6'), marginBottom: 8 },
  box: { borderColor: Colors.cardBorderColor, borderRadius: 4, borderWidth: 1 },
  row: { padding: 16 },
  rowBelow: { borderTopColor: Colors.cardBorderColor, borderTopWidth: 1 },
  number: { ...ovTypography('Body'), color: Colors.descriptionTextColor },
});

/** Phones that were changed lately: a code sent there might reach somebody else. */
export const IdpMfaMoratoriumNumbers = ({
  phones,
}: {
  readonly phones: readonly OtpPhoneNumber[];
}) =>
  phones.length > 0 && (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.idp_moratorium_rows_title}
      </Text>
      <View style={styles.box}>
        {phones.map(({ identifier, maskedPhoneNumber }, index) => (
          <View key={identifier} style={[styles.row, index > 0 && styles.rowBelow]}>
            <Text style={styles.number}>{maskedPhoneNumber}</Text>
          </View>
        ))}
      </View>
    </View>
  );
