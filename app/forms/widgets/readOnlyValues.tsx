/*
 * Draws a label above a large value that cannot be edited, either as it is or with a button that
 * swaps a masked text for the full one. Both components share the same label and value styles.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { TertiaryButton } from '../../ui/buttons/buttonVariants';
import { sideBySide } from '../../ui/theme/sideBySide';
import { LargeText } from '../../ui/theme/LargeText';
import { ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  label: ovTypography('Body'),
  value: { ...ovTypography('H5'), fontSize: 22 },
  line: { alignItems: 'center' },
});

interface ReadOnlyValueProps {
  readonly label?: string;
  readonly value?: string;
}

export const ReadOnlyValue = ({ label, value }: ReadOnlyValueProps) => (
  <>
    <Text style={styles.label}>{label}</Text>
    <LargeText style={styles.value}>{value}</LargeText>
  </>
);

/** Hidden until the participant asks to see it. */
export const MaskedFieldRow = ({
  label,
  maskedValue,
  unmaskedValue,
}: {
  readonly label?: string;
  readonly maskedValue?: string;
  readonly unmaskedValue?: string;
}) => {
  // The masking itself is the caller's work: this state only picks which of the two given texts is
  // drawn. It starts masked with each mount, and a press flips it for this row alone.
  const [masked, setMasked] = useState(true);

  return (
    <>
      <Text style={styles.label}>{label}</Text>
      <View style={[sideBySide.line, styles.line]}>
        <LargeText style={[sideBySide.left, styles.value]}>
          {masked ? maskedValue : unmaskedValue}
        </LargeText>
        <TertiaryButton
          onPress={() => setMasked(!masked)}
          text={masked ? strings.button_show : strings.button_hide}
        />
      </View>
    </>
  );
};
