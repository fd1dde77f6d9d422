/*
 * Draws a box with the current text and a downward chevron that acts as one button. The owner
 * supplies the text and the error flag and opens its own choice in `onPress`; nothing is kept
 * here. A press closes the keyboard before the owner is called.
 */
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '../buttons/touchables';
import { Colors } from '../theme/colors';
import { FontMetrics, ovText } from '../theme/typography';
import { InputBox } from './InputBox';

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center' },
  text: { ...ovText(FontMetrics.mediumFontSize, Colors.bodyTextVeryDark), flex: 1 },
  wrong: { color: Colors.inputErrorText },
});

/**
 * Extends the touchable area by 4 points above and below without moving the layout.
 */
const TOUCH_AREA = { bottom: 4, top: 4 };

type OpeningFieldProps = {
  readonly accessibilityLabel: string;
  /**
   * Shown in the box and also given to screen readers as the button's value, so that the current
   * choice is read along with the label.
   */
  readonly text: string;
  readonly hasError: boolean;
  readonly onPress: () => void;
  readonly testID?: string;
};

/** A field that opens a choice where others open the keyboard. */
export const OpeningField = ({
  accessibilityLabel,
  text,
  hasError,
  onPress,
  testID,
}: OpeningFieldProps) => (
  <Pressable
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    accessibilityValue={{ text }}
    hitSlop={TOUCH_AREA}
    onPress={() => {
      // It would stay open over the choice.
      Keyboard.dismiss();
      onPress();
    }}
  >
    <InputBox hasError={hasError}>
      <View style={styles.content}>
        <Text style={[styles.text, hasError && styles.wrong]} testID={testID}>
          {text}
        </Text>
        <Svg
          fill="none"
          height={8}
          stroke={Colors.disclosureIndicatorTintColor}
          strokeWidth={2}
          width={14}
        >
          <Path d="M2 1.5 L7 6.5 L12 1.5" strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
      </View>
    </InputBox>
  </Pressable>
);
