/*
 * Draws a white button with a coloured border and a bold, centred label in sentence case.
 * `PlatformTouchable` handles the press and the box inside it carries the look. The growth is
 * asked for twice: `growing` goes to the frame that exists on iOS, and the box has its own
 * `flexGrow`.
 */
import { StyleSheet, View } from 'react-native';
import { toSentenceCase } from '../../core/i18n/strings';
import { Colors } from '../theme/colors';
import { growing } from '../theme/styles';
import { tID } from '../theme/testIds';
import { FontMetrics, ovFontStyle } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { PlatformTouchable } from './PlatformTouchable';

/**
 * The height of 44 is a minimum, so a label that wraps makes the box taller. `disabled` is laid
 * over `box` and changes just the border colour and the opacity.
 */
const styles = StyleSheet.create({
  box: {
    // As high as the one beside it whose label wraps.
    flexGrow: 1,
    justifyContent: 'center',
    backgroundColor: 'white',
    borderColor: Colors.buttonTintColor,
    borderRadius: 4,
    borderWidth: 1,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  disabled: { borderColor: Colors.disableButtonBorderColor, opacity: 0.5 },
  label: {
    ...ovFontStyle('bold'),
    color: Colors.buttonTintColor,
    fontSize: FontMetrics.normalFontSize,
    margin: 2,
    textAlign: 'center',
  },
});

export type OutlinedButtonProps = {
  readonly label?: string;
  readonly onPress?: () => void;
  /**
   * Marks the touchable; the label inside has a fixed ID of its own.
   */
  readonly testID?: string;
  readonly isDisabled?: boolean;
};

/** Fills the width of what it stands in. */
export const OutlinedButton = ({
  label,
  onPress,
  testID,
  isDisabled = false,
}: OutlinedButtonProps) => (
  <PlatformTouchable disabled={isDisabled} frameStyle={growing} onPress={onPress} testID={testID}>
    <View style={[styles.box, isDisabled && styles.disabled]}>
      <WholeWords style={styles.label} testID={tID('buttonText')}>
        {toSentenceCase(label)}
      </WholeWords>
    </View>
  </PlatformTouchable>
);
