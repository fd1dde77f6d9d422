import type { AndroidNativeProps, IOSNativeProps } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { showAlert } from '../../host/dialogs';
import { phone } from '../../web/phone';

type Options = Pick<
  AndroidNativeProps,
  'value' | 'minimumDate' | 'maximumDate' | 'onChange' | 'onValueChange' | 'onDismiss'
>;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The browser's date fields speak "YYYY-MM-DD" of the local day. */
const toText = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

const report = (text: string, { onChange, onValueChange }: Options) => {
  const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
  const date = new Date(year, month - 1, day);
  const nativeEvent = { timestamp: date.getTime(), utcOffset: -date.getTimezoneOffset() };
  if (onValueChange) {
    onValueChange({ nativeEvent }, date);
  } else {
    onChange?.({ type: 'set', nativeEvent }, date);
  }
};

const reportDismissal = ({ value, onChange, onDismiss }: Options) => {
  if (onDismiss) {
    onDismiss();
  } else {
    const nativeEvent = { timestamp: value.getTime(), utcOffset: 0 };
    onChange?.({ type: 'dismissed', nativeEvent }, value);
  }
};

export const DateTimePickerAndroid = {
  open: (options: Options): void =>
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
        { text: 'Cancel', style: 'cancel', press: () => reportDismissal(options) },
        { text: 'OK', style: 'default', press: (text = '') => report(text, options) },
      ],
      dismiss: () => reportDismissal(options),
    }),
};

/** An iPhone shows the picker in its place. */
const PickerInPlace = ({ style, testID, ...options }: IOSNativeProps) => (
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
        if (target.validity.valid) {
          report(target.value, options);
        }
      }}
    />
  </View>
);

/** Android opens its dialog as soon as the picker is drawn. */
const PickerInDialog = (options: Options) => {
  const open = useEffectEvent(() => DateTimePickerAndroid.open(options));
  useEffect(() => open(), []);
  return null;
};

export default phone === 'ios' ? PickerInPlace : PickerInDialog;
