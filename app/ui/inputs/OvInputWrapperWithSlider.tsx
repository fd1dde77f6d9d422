/*
 * Puts a slider beside or under a field that the owner passes as children. The amount isn't kept
 * here: `value` places the knob, and a movement is snapped to a step, turned into typed text and
 * sent through `onChange`. One timer holds the report back until the drag pauses, while letting go
 * reports at once.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { typedForm } from '../../core/values/formatNumbers';
import { UnparsedNumber } from '../../core/values/unparsed';
import { useHasEnlargedTexts } from '../theme/useHasEnlargedTexts';
import { BrandedSlider } from './BrandedSlider';
import { knobPosition, type SliderSteps, snapToStep, stepOfSlider } from './sliderSteps';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  inputBeside: { flex: 1, justifyContent: 'center' },
  sliderBeside: { flex: 1, marginLeft: 10 },
});

/** The owner hears of a drag when it pauses for so long. */
const DRAG_PAUSE = 20;

type OvInputWrapperWithSliderProps = SliderSteps & {
  /** What is set, as the field beside it says. */
  readonly accessibilityLabel: string;
  readonly children: ReactNode;
  readonly value: UnparsedNumber;
  /** The slider under the field instead of beside it. */
  readonly vertical?: boolean;
  readonly onChange: (value: UnparsedNumber) => void;
};

export const OvInputWrapperWithSlider = ({
  accessibilityLabel,
  children,
  value,
  minValue = 0,
  maxValue,
  step,
  allowMaxEvenIfNotMultipleOfStep,
  vertical = false,
  onChange,
}: OvInputWrapperWithSliderProps) => {
  // Half a line is too short for an enlarged number.
  const isBelow = useHasEnlargedTexts() || vertical;
  // Both handlers share this timer, so at most one report is waiting. The cleanup drops it on
  // unmount, or the owner would hear from a slider that is gone.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // The slider takes plain numbers, but `apply` hands the limits to `snapToStep` as they came.
  const minimum = Number(minValue);
  const maximum = Number(maxValue);

  const apply = (position: number) => {
    const amount = snapToStep(position, {
      minValue,
      maxValue,
      step,
      allowMaxEvenIfNotMultipleOfStep,
    });
    onChange(new UnparsedNumber(typedForm(amount.toFixed())));
  };

  return (
    <View style={!isBelow && styles.row}>
      <View style={!isBelow && styles.inputBeside}>{children}</View>
      <View style={!isBelow && styles.sliderBeside}>
        <BrandedSlider
          accessibilityLabel={accessibilityLabel}
          maximumValue={maximum}
          minimumValue={minimum}
          onSlidingComplete={position => {
            // Without this, a waiting report would follow the final one with an older position.
            clearTimeout(timer.current);
            apply(position);
          }}
          onValueChange={position => {
            // Each movement restarts the wait: with positions at 0, 10 and 25 ms, the first two
            // are dropped and the third is applied at 45 ms.
            clearTimeout(timer.current);
            timer.current = setTimeout(() => apply(position), DRAG_PAUSE);
          }}
          step={stepOfSlider(Number(step), minimum, maximum)}
          testID="seekBar"
          value={knobPosition(value, minimum, maximum)}
        />
      </View>
    </View>
  );
};
