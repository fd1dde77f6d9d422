/*
 * Lets the user choose a date in Android's dialog or, on other platforms, with a wheel in a modal
 * at the bottom of the window. The owner holds the date as text; the only state here is whether
 * the wheel is open. A press on the field runs `openPicker`, and the outcome comes back through
 * `onChange` or `onCancel`.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { toDateText } from '../../core/values/localDates';
import { type DateRules, isDateWrong, toDate } from './dateRules';
import { DateWheel } from './DateWheel';
import { OpeningField } from './OpeningField';

const styles = StyleSheet.create({ bottomOfWindow: { flex: 1, justifyContent: 'flex-end' } });

type OvDateInputProps = DateRules & {
  readonly accessibilityLabel: string;
  readonly value?: string;
  /** Without a date when an empty field is confirmed as it was. */
  readonly onChange: (date: string | undefined) => void;
  readonly onCancel?: () => void;
};

export const OvDateInput = ({
  accessibilityLabel,
  value,
  minValue,
  maxValue,
  validator,
  onChange,
  onCancel,
}: OvDateInputProps) => {
  const [isWheelOpen, setIsWheelOpen] = useState(false);

  const hasError = isDateWrong(value, { minValue, maxValue, validator });

  const openPicker = () => {
    if (!isPlatformAndroid()) {
      setIsWheelOpen(true);
      return;
    }
    // This dialog is opened by a call instead of being rendered, so `isWheelOpen` stays false on
    // Android.
    DateTimePickerAndroid.open({
      maximumDate: maxValue ? toDate(maxValue) : undefined,
      minimumDate: minValue ? toDate(minValue) : undefined,
      mode: 'date',
      onDismiss: onCancel,
      onValueChange: (_event, date) => onChange(toDateText(date)),
      value: toDate(value),
    });
  };

  // Serves the wheel's own cancel and the modal's `onRequestClose`, so that both ways out close
  // the wheel and tell the owner.
  const cancelWheel = () => {
    setIsWheelOpen(false);
    onCancel?.();
  };

  // The key mounts a fresh wheel whenever the owner's date changes, so state inside it can't
  // outlive the date it started from.
  return (
    <>
      <OpeningField
        accessibilityLabel={accessibilityLabel}
        hasError={hasError}
        onPress={openPicker}
        testID="openDatePicker"
        text={formatJsonLocalDate(value)}
      />
      <Modal animationType="slide" onRequestClose={cancelWheel} transparent visible={isWheelOpen}>
        <View style={styles.bottomOfWindow}>
          <DateWheel
            key={value}
            maxValue={maxValue}
            minValue={minValue}
            onCancel={cancelWheel}
            onDone={date => {
              // The modal follows this state alone, so a new date from the owner wouldn't close
              // it.
              setIsWheelOpen(false);
              onChange(date);
            }}
            value={value}
          />
        </View>
      </Modal>
    </>
  );
};
