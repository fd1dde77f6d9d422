/*
 * Lets the browser's date field do the work of the phone's date pickers, as a dialog for Android
 * and in place for an iPhone. Both check the allowed range first, hand the dates to the field as
 * text, and turn the chosen text back into a Date for onValueChange. No choice is kept here; the
 * app learns of it through its callbacks.
 */
import type { AndroidNativeProps, IOSNativeProps } from '@react-native-community/datetimepicker';
import { View } from 'react-native';
import { showAlert } from '../../host/dialogs';

type Options = Pick<
  AndroidNativeProps,
  'value' | 'minimumDate' | 'maximumDate' | 'onValueChange' | 'onDismiss'
>;

/**
 * The date field accepts only padded parts: 3 becomes "03".
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The browser's date fields speak "YYYY-MM-DD" of the local day. */
const toText = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/**
 * Undoes toText and tells the app, for the dialog and the field alike.
 */
const report = (text: string, { onValueChange }: Options) => {
  const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
  // Months count from 0 here, so "2025-03-09" becomes new Date(2025, 2, 9), midnight of the local
  // day. Parsing the text directly would mean midnight in UTC, which is still the day before west
  // of Greenwich.
  const date = new Date(year, month - 1, day);
  // getTimezoneOffset counts minutes from local time to UTC, so its sign is turned: two hours
  // ahead of UTC gives -120 there and 120 here.
  const nativeEvent = { timestamp: date.getTime(), utcOffset: -date.getTimezoneOffset() };
  onValueChange?.({ nativeEvent }, date);
};

/** The phone's picker fails, too, where no day is left to choose. */
const requireDays = ({ minimumDate, maximumDate }: Options) => {
  // With only one limit there is always a day left, and equal limits leave exactly one.
  if (minimumDate && maximumDate && minimumDate > maximumDate) {
    throw new Error('The earliest date is after the latest.');
  }
};

/** Android asks in a dialog. */
export const DateTimePickerAndroid = {
  open: (options: Options): void => {
    requireDays(options);
    // Shared by the Cancel button and by closing the dialog in another way, so the app hears
    // onDismiss in both cases.
    const dismiss = () => options.onDismiss?.();
    showAlert({
      title: 'Select date',
      message: '',
      input: {
        kind: 'date',
        value: toText(options.value),
        min: options.minimumDate && toText(options.minimumDate),
        max: options.maximumDate && toText(options.maximumDate),
      },
      buttons: [
        { text: 'Cancel', style: 'cancel', press: dismiss },
        { text: 'OK', style: 'default', press: (text = '') => report(text, options) },
      ],
      dismiss,
    });
  },
};

/** An iPhone shows the picker in its place. */
const DateTimePicker = ({ style, testID, ...options }: IOSNativeProps) => {
  requireDays(options);
  return (
    <View style={style} testID={testID}>
      <input
        type="date"
        required
        aria-label="Date"
        style={{ margin: 'auto', padding: 12, border: 0, font: 'inherit', fontSize: 22 }}
        defaultValue={toText(options.value)}
        min={options.minimumDate && toText(options.minimumDate)}
        max={options.maximumDate && toText(options.maximumDate)}
        onChange={({ target }) => {
          // A field that is emptied or out of range also reports a change; the app hears only of
          // dates that the field accepts.
          if (target.validity.valid) {
            report(target.value, options);
          }
        }}
      />
    </View>
  );
};

export default DateTimePicker;
