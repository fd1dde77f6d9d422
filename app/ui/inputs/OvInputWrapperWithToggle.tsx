/*
 * Sets a number field, passed as children, beside a switch that fills in the maximum or empties
 * the field. The switch position is derived from `value`, so typing the maximum turns it on too. A
 * press leaves a mark in a ref and sends new text to the owner; once that text comes back, an
 * effect asks for validation if the field now holds the maximum, and removes the mark.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { typedForm } from '../../core/values/formatNumbers';
import type { JsonNumber } from '../../core/values/money';
import { UnparsedNumber } from '../../core/values/unparsed';
import { Branding } from '../theme/colors';
import { FontMetrics, ovText } from '../theme/typography';
import { useHasEnlargedTexts } from '../theme/useHasEnlargedTexts';
import { BrandedSwitch } from './BrandedSwitch';

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  input: { width: '40%' },
  // The switch has the next line.
  enlargedRow: { flexWrap: 'wrap', rowGap: 8 },
  enlargedInput: { width: '100%' },
  choice: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
  label: {
    ...ovText(FontMetrics.mediumFontSize, Branding.base.foregroundDark1),
    flexShrink: 1,
  },
  switch: { marginLeft: isPlatformIOS() ? 5 : 0 },
});

type OvInputWrapperWithToggleProps = {
  readonly children: ReactNode;
  readonly value: UnparsedNumber;
  readonly maxValue: JsonNumber;
  readonly label: string;
  readonly testID: string;
  readonly onChange: (value: UnparsedNumber) => void;
  /** Called once the field holds the maximum that the switch has filled in. */
  readonly handleInlineErrorsValidation?: () => void;
};

/** A number field with a switch that fills in the maximum, and is on while the field holds it. */
export const OvInputWrapperWithToggle = ({
  children,
  value,
  maxValue,
  label,
  testID,
  onChange,
  handleInlineErrorsValidation,
}: OvInputWrapperWithToggleProps) => {
  const isEnlarged = useHasEnlargedTexts();
  // Tells a press from typing. Nothing drawn depends on it, so a ref spares a render.
  const isChangedBySwitch = useRef(false);
  const isOn = value.value === maxValue;

  // Reads `isOn` and the callback of the latest render without making them triggers of the effect.
  // Validating during the press would be too early, as the owner hasn't passed the new value back
  // yet.
  const valueArrived = useEffectEvent(() => {
    if (isChangedBySwitch.current && isOn) {
      handleInlineErrorsValidation?.();
    }
    // Removed after emptying as well, or a maximum typed later would count as a press.
    isChangedBySwitch.current = false;
  });
  // Also runs on mount, where the mark is still false and nothing is validated.
  useEffect(() => valueArrived(), [value.rawText]);

  return (
    <View style={[styles.row, isEnlarged && styles.enlargedRow]}>
      <View style={[styles.input, isEnlarged && styles.enlargedInput]}>{children}</View>
      <View style={styles.choice}>
        <Text style={styles.label} testID={`${testID}Text`}>
          {label}
        </Text>
        <View style={styles.switch}>
          <BrandedSwitch
            accessibilityLabel={label}
            onValueChange={() => {
              isChangedBySwitch.current = true;
              onChange(new UnparsedNumber(isOn ? '' : typedForm(maxValue)));
            }}
            switchState={isOn}
            testID={`${testID}Switch`}
          />
        </View>
      </View>
    </View>
  );
};
