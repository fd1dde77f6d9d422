/*
 * Draws one award's row: its name, a box for typing a percentage, a slider with its two ends, and
 * an error message. The row keeps neither value nor focus state; both come in as props and changes
 * go out through callbacks, so the parent decides what is drawn next. The box passes on what was
 * typed even outside the award's range, while the slider is held to it.
 */
import { useRef } from 'react';
import { StyleSheet, Text, TextInput, useWindowDimensions, View } from 'react-native';

import { isPlatformIOS } from '../../core/device/device';
import { toAsciiDigits } from '../../core/values/digits';
import { Pressable } from '../../ui/buttons/touchables';
import { BrandedSlider } from '../../ui/inputs/BrandedSlider';
import { ErrorMessage } from '../../ui/inputs/ErrorMessage';
import { Branding, Colors } from '../../ui/theme/colors';
import { sideBySide } from '../../ui/theme/sideBySide';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { rangeOf } from './awardChoiceRules';
import type { AllowedAward } from './flexibleGrantElectionApi';

const styles = StyleSheet.create({
  row: { paddingVertical: 16 },
  line: { alignItems: 'center', marginBottom: 8, rowGap: 4 },
  name: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  box: {
    alignItems: 'center',
    borderColor: Colors.cardBorderColor,
    borderRadius: 4,
    borderWidth: 1,
    flexDirection: 'row',
    marginLeft: 'auto',
    minHeight: 44,
    paddingHorizontal: 12,
  },
  focused: { borderColor: Branding.primary.base.background },
  wrong: { borderColor: Branding.danger.base.background },
  input: { ...ovTypography('Body'), padding: 0, textAlign: 'right' },
  sign: ovTypography('Body'),
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  tick: { backgroundColor: Colors.descriptionTextColor, height: 6, width: 1 },
  lowEnd: { alignItems: 'flex-start' },
  highEnd: { alignItems: 'flex-end' },
  endText: { ...ovTypography('Tiny'), color: Colors.descriptionTextColor },
});

/** Of three digits, at the phone's usual size of texts. */
const DIGITS_WIDTH = 32;

const NAME = 'flexibleGrantElectionChooseAwards';

type AwardSliderProps = {
  readonly award: AllowedAward;
  /**
   * Shown in the box as it is, but clamped for the slider: with a range of 10 to 50, a typed 5
   * stays 5 in the box and puts the slider at 10.
   */
  readonly percentage: number;
  /**
   * Binds the slider only; with steps of 5, a 12 can still be typed.
   */
  readonly increment: number;
  readonly isFocused: boolean;
  readonly isDisabled: boolean;
  /**
   * Also colours the border of the box, where it wins over the focus colour because its style
   * comes later.
   */
  readonly errorMessage: string | undefined;
  readonly onFocus: () => void;
  /**
   * Gets the row's top edge within its parent view, again whenever the layout changes.
   */
  readonly onLayout: (top: number) => void;
  /**
   * Gets 0 to 999, not checked against the range: three characters at most, stripped of all but
   * digits. A cleared box gives 0, and 07 gives 7.
   */
  readonly onType: (percentage: number) => void;
  /**
   * Called when the box loses focus, without a value; the last one went through onType.
   */
  readonly onLeave: () => void;
  readonly onSlide: (percentage: number) => void;
};

/** One award: typed into the box, or set by the slider, which cannot leave the award's range. */
export const AwardSlider = ({
  award,
  percentage,
  increment,
  isFocused,
  isDisabled,
  errorMessage,
  onFocus,
  onLayout,
  onType,
  onLeave,
  onSlide,
}: AwardSliderProps) => {
  const { awardName } = award;
  // The input widens with the phone's text size: at a scale of 1.5 it is 48 wide instead of 32, so
  // that three digits still fit.
  const { fontScale } = useWindowDimensions();
  // Lets a press anywhere in the box, such as on the percent sign, put the cursor into the input.
  const input = useRef<TextInput>(null);
  const { minimum, maximum } = rangeOf(award);

  // The Pressable around the input is no stop for screen readers or the tab key, so that the input
  // is not met twice. The slider's spoken texts are listed from 0, not from minimum, so that
  // position and percentage agree: a maximum of 50 gives 51 texts, and the one at 30 is 30.
  return (
    <View onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.y)} style={styles.row}>
      <View style={[sideBySide.line, styles.line]}>
        <Text style={[sideBySide.left, styles.name]} testID={tID(`${NAME}NameLabel`)}>
          {awardName}
        </Text>
        <Pressable
          accessible={false}
          onPress={() => input.current?.focus()}
          style={[styles.box, isFocused && styles.focused, errorMessage && styles.wrong]}
          tabIndex={-1}
        >
          <TextInput
            accessibilityLabel={awardName}
            editable={!isDisabled}
            keyboardType={isPlatformIOS() ? 'number-pad' : 'numeric'}
            maxLength={3}
            onBlur={onLeave}
            onChangeText={text => onType(Number(toAsciiDigits(text).replace(/\D/g, '')))}
            onFocus={onFocus}
            ref={input}
            selectTextOnFocus
            style={[styles.input, { width: DIGITS_WIDTH * fontScale }]}
            testID={tID(`${NAME}PercentageValueInsideTextbox`)}
            value={String(percentage)}
          />
          <Text style={styles.sign} testID={tID(`${NAME}PercentageSignInsideTextbox`)}>
            {' %'}
          </Text>
        </Pressable>
      </View>
      <BrandedSlider
        // Else a screen reader tells how far along the slider it is, which is no share of the grant.
        accessibilityIncrements={Array.from({ length: maximum + 1 }, (_, value) => String(value))}
        accessibilityLabel={awardName}
        accessibilityUnits="%"
        disabled={isDisabled}
        maximumValue={maximum}
        minimumValue={minimum}
        onValueChange={onSlide}
        step={increment}
        testID={tID(`${NAME}Slider`)}
        value={Math.max(minimum, Math.min(maximum, percentage))}
      />
      <View style={styles.ends}>
        <View style={styles.lowEnd}>
          <View style={styles.tick} />
          <Text style={styles.endText} testID={tID(`${NAME}SliderMinimumPercetage`)}>
            {`${minimum}%`}
          </Text>
        </View>
        <View style={styles.highEnd}>
          <View style={styles.tick} />
          <Text style={styles.endText} testID={tID(`${NAME}SliderMaximumPercetage`)}>
            {`${maximum}%`}
          </Text>
        </View>
      </View>
      <ErrorMessage message={errorMessage} />
    </View>
  );
};
