/*
 * Offers a list of items as a dropdown on Android and as an action sheet elsewhere. The owner
 * holds the key of the choice, and its label is looked up among the items on each render. Both
 * forms report a key through `onChange`.
 */
import { Picker } from '@react-native-picker/picker';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { showActionSheet } from '../../core/device/actionSheet';
import { isPlatformAndroid } from '../../core/device/device';
import { joinList } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { Colors } from '../theme/colors';
import { InputBox } from './InputBox';
import { OpeningField } from './OpeningField';

const styles = StyleSheet.create({
  dropdown: { color: Colors.bodyTextVeryDark },
  wrong: { color: Colors.inputErrorText },
});

/**
 * Keys have to be unique: the lookup stops at the first match, and React tells the dropdown's
 * entries apart by them.
 */
export type PickerItem = { readonly key: string; readonly label: string };

type OvPickerProps = {
  readonly accessibilityLabel: string;
  readonly items: readonly PickerItem[];
  /** The key of the chosen item. */
  readonly value?: string;
  /**
   * Gets an empty string when the dropdown reports null.
   */
  readonly onChange: (key: string) => void;
  /** True means wrong. */
  readonly validator?: (key: string) => boolean;
};

export const OvPicker = ({
  accessibilityLabel,
  items,
  value = '',
  onChange,
  validator,
}: OvPickerProps) => {
  // Enlarges the dropdown with the text but never shrinks it: a scale of 1.5 gives a height of 54,
  // and 0.8 still gives 36.
  const { fontScale } = useWindowDimensions();
  // Asked without a choice too, and then given an empty string.
  const hasError = validator?.(value) === true;
  // Undefined when no item has the key, be it empty or no longer offered. The dropdown then gets
  // an extra empty entry.
  const chosen = items.find(({ key }) => key === value);

  if (isPlatformAndroid()) {
    return (
      <InputBox hasError={hasError}>
        <Picker<string>
          // Android reads the label instead of the choice, not before it.
          accessibilityLabel={joinList(accessibilityLabel, chosen?.label)}
          mode="dropdown"
          onValueChange={(key: string | null) => onChange(key ?? '')}
          selectedValue={chosen?.key ?? ''}
          style={[
            styles.dropdown,
            { height: 36 * Math.max(1, fontScale) },
            hasError && styles.wrong,
          ]}
        >
          {/* Without it, the first item would show as chosen. */}
          {!chosen && <Picker.Item label="" value="" />}
          {items.map(({ key, label }) => (
            <Picker.Item key={key} label={label} value={key} />
          ))}
        </Picker>
      </InputBox>
    );
  }

  // Only the items carry a callback, so cancelling leaves the choice alone.
  const openSheet = () =>
    showActionSheet(
      items.map(({ key, label }) => ({ text: label, onPress: () => onChange(key) })),
      strings.button_cancel,
    );

  return (
    <OpeningField
      accessibilityLabel={accessibilityLabel}
      hasError={hasError}
      onPress={openSheet}
      text={chosen?.label ?? ''}
    />
  );
};
