/*
 * Lets the user choose one of several items, by a dropdown on Android and by an action sheet
 * elsewhere. Either way the key goes to onChange, and the choice shown is the item whose key
 * equals value, so the owner must pass the new key back.
 */
import { Picker } from '@react-native-picker/picker';
import { ActionSheetIOS, Pressable, StyleSheet, Text, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { Colors } from '../theme/colors';
import { FontMetrics } from '../theme/typography';
import { InputBox } from './InputBox';

const styles = StyleSheet.create({
  box: { height: 36 },
  choice: {
    color: Colors.bodyText,
    fontFamily: FontMetrics.normalFont,
    fontSize: FontMetrics.mediumFontSize,
    marginTop: 8 + StyleSheet.hairlineWidth,
  },
  dropdown: { color: Colors.bodyText, height: 36 },
  wrong: { color: Colors.inputErrorText },
});

/**
 * Keys must be unique within a list, as they identify both the rendered rows and the chosen item.
 */
export type PickerItem = { readonly key: string; readonly label: string };

type OvPickerProps = {
  readonly items: readonly PickerItem[];
  /** The key of the chosen item. */
  readonly value?: string;
  readonly onChange: (key: string) => void;
  /** True means wrong. */
  readonly validator?: (key: string) => boolean;
};

export const OvPicker = ({ items, value = '', onChange, validator }: OvPickerProps) => {
  // With no value the validator is asked about the empty string, so it can mark a missing choice
  // as wrong. Without a validator nothing is.
  const hasError = validator?.(value) === true;

  if (isPlatformAndroid()) {
    // The dropdown may hand over null, which is reported as an empty string.
    return (
      <View style={styles.box}>
        <InputBox hasError={hasError}>
          <Picker<string>
            mode="dropdown"
            onValueChange={(key: string | null) => onChange(key ?? '')}
            selectedValue={value}
            style={[styles.dropdown, hasError && styles.wrong]}
          >
            {items.map(({ key, label }) => (
              <Picker.Item key={key} label={label} value={key} />
            ))}
          </Picker>
        </InputBox>
      </View>
    );
  }

  // Cancel is appended after the items, so its index equals their number: with 3 items they are 0
  // to 2 and cancel is 3.
  const openSheet = () =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        cancelButtonIndex: items.length,
        options: [...items.map(({ label }) => label), strings.button_cancel],
      },
      index => {
        // For cancel this finds nothing, so no change is reported.
        const chosen = items[index];
        if (chosen) {
          onChange(chosen.key);
        }
      },
    );

  // A value that matches no item leaves the box without text.
  return (
    <Pressable accessibilityRole="button" onPress={openSheet} style={styles.box}>
      <InputBox hasError={hasError}>
        <Text numberOfLines={1} style={[styles.choice, hasError && styles.wrong]}>
          {items.find(({ key }) => key === value)?.label}
        </Text>
      </InputBox>
    </Pressable>
  );
};
