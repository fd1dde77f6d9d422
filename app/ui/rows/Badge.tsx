/*
 * Draws a short text in a small rounded, coloured box. The caller's styles come last in their
 * arrays, so a row can recolour the box and its text and still keep the padding and the shape, as
 * OvKeyValueRow does.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '../theme/colors';
import { ovFontStyle, ovTypography } from '../theme/typography';

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    backgroundColor: Colors.badgeBackgroundColor,
    borderRadius: 4,
    minHeight: 20,
    paddingHorizontal: 8,
  },
  label: { ...ovTypography('Tiny'), ...ovFontStyle('bold'), color: Colors.badgeTextColor },
});

type BadgeProps = {
  readonly label?: string;
  readonly testID?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
};

/**
 * The testID belongs to the text, not to the box.
 */
export const Badge = ({ label, testID, style, textStyle }: BadgeProps) => (
  <View style={[styles.box, style]}>
    <Text style={[styles.label, textStyle]} testID={testID}>
      {label}
    </Text>
  </View>
);
