/*
 * Shows a date in a box that opens a picker: the system dialog on Android, a wheel in a modal
 * elsewhere. Both ways end in onChange with the date as text, or in onCancel. The chosen date is
 * not kept here, so the box changes only when the owner passes the new value back.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { Colors } from '../theme/colors';
import { FontMetrics } from '../theme/typography';
import { type DateRules, isDateWrong, toDate, toDateText } from './dateRules';
import { DateWheel } from './DateWheel';
import { InputBox } from './InputBox';

const styles = StyleSheet.create({
  box: { height: 36 },
  date: {
    color: Colors.bodyTextVeryDark,
    fontFamily: FontMetrics.normalFont,
    fontSize: FontMetrics.mediumFontSize,
    marginTop: 8 + StyleSheet.hairlineWidth,
  },
  wrong: { color: Colors.inputErrorText },
  bottomOfWindow: { flex: 1, justifyContent: 'flex-end' },
});

type OvDateInputProps = DateRules & {
  readonly value?: string;
  /** Without a date when an empty field is confirmed as it was. */
  readonly onChange: (date: string | undefined) => void;
  /**
   * Called when the picker is left without a choice.
   */
  readonly onCancel?: () => void;
};

export const OvDateInput = ({
  value,
  minValue,
  maxValue,
  validator,
  onChange,
  onCancel,
}: OvDateInputProps) => {
  // Stays false on Android, where the dialog opens and closes by itself.
  const [isWheelOpen, setIsWheelOpen] = useState(false);

  // Judged afresh at each rendering, and only for the look: a wrong date is marked but still
  // reported.
  const hasError = isDateWrong(value, { minValue, maxValue, validator });

  const openPicker = () => {
    if (!isPlatformAndroid()) {
      setIsWheelOpen(true);
      return;
    }
    // A missing limit stays undefined, which leaves that side open. The value may be missing too,
    // and toDate then has to supply the day the dialog starts on.
    DateTimePickerAndroid.open({
      maximumDate: maxValue ? toDate(maxValue) : undefined,
      minimumDate: minValue ? toDate(minValue) : undefined,
      mode: 'date',
      onDismiss: onCancel,
      onValueChange: (_event, date) => onChange(toDateText(date)),
      value: toDate(value),
    });
  };

  const cancelWheel = () => {
    setIsWheelOpen(false);
    onCancel?.();
  };

  // The wheel is keyed by value, so a new date from the owner brings a fresh wheel rather than one
  // with state from the old date.
  return (
    <>
      <Pressable accessibilityRole="button" onPress={openPicker} style={styles.box}>
        <InputBox hasError={hasError}>
          <Text
            numberOfLines={1}
            style={[styles.date, hasError && styles.wrong]}
            testID="openDatePicker"
          >
            {formatJsonLocalDate(value)}
          </Text>
        </InputBox>
      </Pressable>
      <Modal animationType="slide" onRequestClose={cancelWheel} transparent visible={isWheelOpen}>
        <View style={styles.bottomOfWindow}>
          <DateWheel
            key={value}
            maxValue={maxValue}
            minValue={minValue}
            onCancel={cancelWheel}
            onDone={date => {
              // The modal is closed here because nothing else does it once a date is confirmed.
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
