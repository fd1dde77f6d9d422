/*
 * Draws a text button for the right side of the bar. A disabled one both ignores taps and fades to
 * half, and `hitSlop` lets taps count up to 12 points outside the small text.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { LARGEST_SCALE_IN_BAR } from '../theme/barText';
import { Colors } from '../theme/colors';
import { ovFontStyle } from '../theme/typography';
import { PlatformTouchable } from '../buttons/PlatformTouchable';

const styles = StyleSheet.create({
  box: { marginRight: 4 },
  text: { ...ovFontStyle('normal'), fontSize: 18, color: Colors.navBarText },
  disabled: { opacity: 0.5 },
});

export type HeaderRightButtonProps = {
  readonly text?: string;
  readonly onPress?: () => void;
  readonly isDisabled?: boolean;
  readonly testID?: string;
  /**
   * Comes last in the list of styles, so it can replace the usual colour and even the fading of a
   * disabled button.
   */
  readonly textStyle?: StyleProp<TextStyle>;
};

export const HeaderRightButton = ({
  text = '',
  onPress,
  isDisabled = false,
  testID,
  textStyle,
}: HeaderRightButtonProps) => (
  <PlatformTouchable disabled={isDisabled} hitSlop={12} onPress={onPress} testID={testID}>
    <View style={styles.box}>
      <Text
        maxFontSizeMultiplier={LARGEST_SCALE_IN_BAR}
        style={[styles.text, isDisabled && styles.disabled, textStyle]}
      >
        {text}
      </Text>
    </View>
  </PlatformTouchable>
);
