/*
 * Draws a switch with one palette for iOS and another for other platforms. It keeps no state: the
 * owner's value goes in, a turn goes out through onValueChange, and the switch stays turned only
 * if the owner passes the new value back. The thumb colour depends on the value, while the track
 * gets both of its colours at once and the platform picks one.
 */
import { Switch } from 'react-native';
import { setOpacity } from '../../../packages/utility/colors';
import { isPlatformIOS } from '../../core/device/device';
import { Colors } from '../theme/colors';

const PALE_GREY = '#eaeced';

const thumbColor = (isOn: boolean, isDisabled: boolean) => {
  // Undefined leaves the thumb to the platform's own look, so neither the value nor disabling
  // recolours it on iOS.
  if (isPlatformIOS()) {
    return undefined;
  }
  if (isDisabled) {
    return PALE_GREY;
  }
  return isOn ? Colors.lightBackgroundInteractiveColor : Colors.grayButtonUnderlay;
};

const trackColors = (isDisabled: boolean) => {
  // Also drawn as the iOS background behind the track.
  const off = isPlatformIOS() ? PALE_GREY : Colors.hairlineSeparator;
  const on = isPlatformIOS()
    ? Colors.lightBackgroundInteractiveColor
    : setOpacity(Colors.lightBackgroundInteractiveColor, 0.4);
  return isDisabled
    ? { false: setOpacity(off, 0.3), true: setOpacity(on, 0.3) }
    : { false: off, true: on };
};

type BrandedSwitchProps = {
  readonly switchState?: boolean;
  readonly onValueChange?: (isOn: boolean) => void;
  readonly disabled?: boolean;
  readonly testID?: string;
  /** What is switched, for those who do not see the text beside it. */
  readonly accessibilityLabel?: string;
};

/** Shows what its owner says: a turn only asks for the change. */
export const BrandedSwitch = ({
  switchState = false,
  onValueChange,
  disabled = false,
  testID,
  accessibilityLabel,
}: BrandedSwitchProps) => {
  const trackColor = trackColors(disabled);

  return (
    <Switch
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      ios_backgroundColor={trackColor.false}
      onValueChange={onValueChange}
      testID={testID}
      thumbColor={thumbColor(switchState, disabled)}
      trackColor={trackColor}
      value={switchState}
    />
  );
};
