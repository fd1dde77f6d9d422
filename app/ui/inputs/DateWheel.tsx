/*
 * Shows a spinning date picker below a Cancel and a Done button. Turning the wheel only changes a
 * pending date held here; Done hands that date to the owner, and Cancel calls back without one.
 * Dates are kept as text and become Date objects just for the picker.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getSafeAreaBottomPadding } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { toDateText } from '../../core/values/localDates';
import { TouchableOpacity } from '../buttons/touchables';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';
import { toDate } from './dateRules';

const styles = StyleSheet.create({
  box: { backgroundColor: 'white', paddingBottom: getSafeAreaBottomPadding() },
  bar: {
    borderTopColor: 'lightgrey',
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 10,
  },
  button: { ...ovTypography('Body'), color: Colors.lightBackgroundInteractiveColor },
});

/**
 * Widens each button's touch area by 12 on every side without moving the text.
 */
const TOUCH_AREA = 12;

/**
 * These bounds apply when the owner gives none. They are text, like the props that they stand in
 * for, since both go through toDate.
 */
const EARLIEST = '1900-02-01';
const LATEST = '2100-02-01';

type DateWheelProps = {
  /**
   * May be missing: the pending date is then undefined until the wheel is turned, and Done hands
   * on that undefined.
   */
  readonly value?: string;
  readonly minValue?: string;
  readonly maxValue?: string;
  /** Called with the value itself when the wheel was not turned. */
  readonly onDone: (date: string | undefined) => void;
  readonly onCancel: () => void;
};

/** The iPhone's date wheel, under a bar that takes over or drops what it was turned to. */
export const DateWheel = ({
  value,
  minValue = EARLIEST,
  maxValue = LATEST,
  onDone,
  onCancel,
}: DateWheelProps) => {
  // Seeded once, so a new value from the owner does not move a wheel that is already open.
  // Mounting it anew starts from the current value and forgets a turn that was not confirmed.
  const [pendingDate, setPendingDate] = useState(value);

  return (
    <View style={styles.box}>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={TOUCH_AREA}
          onPress={onCancel}
          testID="cancelButton"
        >
          <Text style={styles.button}>{strings.button_cancel}</Text>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={TOUCH_AREA}
          onPress={() => onDone(pendingDate)}
          testID="doneButton"
        >
          <Text style={styles.button}>{strings.button_done}</Text>
        </TouchableOpacity>
      </View>
      <DateTimePicker
        display="spinner"
        maximumDate={toDate(maxValue)}
        minimumDate={toDate(minValue)}
        mode="date"
        onValueChange={(_event, date) => setPendingDate(toDateText(date))}
        // On a phone in dark mode the digits would be white on white.
        themeVariant="light"
        value={toDate(pendingDate)}
      />
    </View>
  );
};
