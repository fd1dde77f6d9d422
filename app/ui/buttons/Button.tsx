/*
 * Draws the basic button with its label or spinner, and handles the tap. An outer touchable
 * carries the role, name and state for screen readers, and an inner box carries fill, padding and
 * dimming. Given styles come after the basic ones and so override them.
 */
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { joinList } from '../../core/i18n/joining';
import { toSentenceCase } from '../../core/i18n/strings';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { FontMetrics, ovFontStyle } from '../theme/typography';
import { repeatMessages } from '../messages/AnnouncedView';
import { WholeWords } from '../theme/WholeWords';
import { LoadingSpinner } from '../messages/LoadingSpinner';
import { TouchableHighlight } from './touchables';

// The box grows with enlarged or wrapped labels.
const styles = StyleSheet.create({
  frame: { borderRadius: 4 },
  box: {
    backgroundColor: Colors.errorIconColor,
    borderRadius: 4,
    minHeight: 44,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.5 },
  label: {
    ...ovFontStyle('bold'),
    color: '#ffffff',
    fontSize: FontMetrics.largeFontSize,
    lineHeight: 24,
    textAlign: 'center',
  },
});

export type ButtonProps = {
  readonly text?: string;
  /** What it is for, where a screen reader finds several of the same text. */
  readonly subject?: string;
  readonly onPress?: () => void;
  readonly testID?: string;
  readonly isDisabled?: boolean;
  /** Shows a spinner in place of the label; taps are ignored meanwhile. */
  readonly showSpinner?: boolean;
  readonly spinnerColor?: ColorValue;
  /**
   * On by default, so "Delete ALL Messages" reads "Delete all messages"; turn it off for labels
   * with abbreviations.
   */
  readonly isSentenceCase?: boolean;
  readonly underlayColor?: ColorValue;
  /**
   * Goes to the touchable around the box, while style goes to the box itself.
   */
  readonly outerStyle?: StyleProp<ViewStyle>;
  readonly style?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
};

/**
 * Stands in for the handler while the spinner shows. The button is then announced as busy, not as
 * disabled, and is not dimmed.
 */
const ignoreTap = () => undefined;

export const Button = ({
  text = '',
  subject,
  onPress,
  testID,
  isDisabled = false,
  showSpinner = false,
  spinnerColor = '#ffffff',
  isSentenceCase = true,
  underlayColor = '#000000',
  outerStyle,
  style,
  textStyle,
}: ButtonProps) => {
  // Messages are repeated after onPress has run, and also when no onPress is given.
  const press = () => {
    onPress?.();
    repeatMessages();
  };
  // Used for the visible text and for the accessible name, which therefore stays the same while
  // the spinner hides the text.
  const label = isSentenceCase ? toSentenceCase(text) : text;

  return (
    <TouchableHighlight
      accessibilityLabel={joinList(label, subject)}
      accessibilityRole="button"
      accessibilityState={{ busy: showSpinner }}
      disabled={isDisabled}
      onPress={showSpinner ? ignoreTap : press}
      style={[styles.frame, outerStyle]}
      testID={tID(testID)}
      underlayColor={underlayColor}
    >
      <View style={[styles.box, style, isDisabled && styles.disabled]} testID={tID('button')}>
        {showSpinner ? (
          <LoadingSpinner backgroundColor="transparent" spinnerColor={spinnerColor} />
        ) : (
          <WholeWords style={[styles.label, textStyle]} testID={tID('buttonLabel')}>
            {label}
          </WholeWords>
        )}
      </View>
    </TouchableHighlight>
  );
};
