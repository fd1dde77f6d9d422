/*
 * Draws a label with a switch at its right, and a spinner between them while a change is under
 * way. The row keeps no state: it shows `switchState` and passes each turn to `onToggle`, so the
 * caller has to hand the new value back.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { BrandedSwitch } from '../inputs/BrandedSwitch';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { FontMetrics, ovText } from '../theme/typography';

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  label: {
    ...ovText(FontMetrics.optionsCellFontSize),
    color: Colors.bodyTextVeryDark,
    flex: 1,
  },
  disabledLabel: { color: Colors.bodyTextLight },
  spinner: { marginRight: isPlatformIOS() ? 12 : 8 },
});

type OvSwitchRowProps = {
  /**
   * The start of two ids: "News" leads to "NewsText" for the label and "NewsSwitch" for the
   * switch, each passed through `tID`.
   */
  readonly testID: string;
  readonly label?: string;
  readonly switchState?: boolean;
  /**
   * Blocks the switch and pales the label; an activity in progress blocks the switch only, so the
   * label keeps its colour.
   */
  readonly disabled?: boolean;
  /** The last turn of the switch still takes effect; it waits for that. */
  readonly activityInProgress?: boolean;
  readonly onToggle?: (isOn: boolean) => void;
};

/**
 * The label also names the switch for screen readers, which would otherwise meet a switch without
 * a name.
 */
export const OvSwitchRow = ({
  testID,
  label = '',
  switchState = false,
  disabled = false,
  activityInProgress = false,
  onToggle,
}: OvSwitchRowProps) => (
  <View style={styles.row}>
    <Text style={[styles.label, disabled && styles.disabledLabel]} testID={tID(`${testID}Text`)}>
      {label}
    </Text>
    {activityInProgress && (
      <ActivityIndicator
        color={Colors.lightBackgroundInteractiveColor}
        size="small"
        style={styles.spinner}
      />
    )}
    <BrandedSwitch
      accessibilityLabel={label}
      disabled={disabled || activityInProgress}
      onValueChange={onToggle}
      switchState={switchState}
      testID={tID(`${testID}Switch`)}
    />
  </View>
);
