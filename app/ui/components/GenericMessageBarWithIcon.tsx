/*
 * Shows a message beside an alert icon in a padded bar with a hairline below it. On Android,
 * screen readers announce a changed message once they have finished speaking, because the bar is a
 * polite live region.
 */
import { type ColorValue, Image, StyleSheet, Text, View } from 'react-native';
import alertIcon from '../../images/icon/alertWhite.png';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';

/**
 * The flex on the message keeps a long text wrapping beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 16,
    paddingVertical: 16,
  },
  narrow: { paddingVertical: 8 },
  icon: { height: 16, marginTop: 2, width: 16 },
  message: { ...ovTypography('Body'), flex: 1, paddingLeft: 8 },
});

type GenericMessageBarWithIconProps = {
  readonly message?: string;
  readonly backgroundColor?: ColorValue;
  /**
   * Tints the whole image; without it the icon keeps the colours of its file.
   */
  readonly iconColor?: ColorValue;
  readonly size?: 'narrow' | 'regular';
  readonly testID?: string;
};

export const GenericMessageBarWithIcon = ({
  message,
  backgroundColor,
  iconColor,
  size,
  testID,
}: GenericMessageBarWithIconProps) => (
  <View
    accessibilityLiveRegion="polite"
    style={[styles.bar, size === 'narrow' && styles.narrow, { backgroundColor }]}
    testID={testID}
  >
    <Image source={alertIcon} style={styles.icon} tintColor={iconColor} />
    <Text style={styles.message}>{message}</Text>
  </View>
);
