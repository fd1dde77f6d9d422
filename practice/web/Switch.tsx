/*
 * Draws a switch from a track and a knob, and lays a checkbox without a look of its own over the
 * whole box to take the input. The checkbox is controlled: a press only calls `onValueChange`, and
 * the knob moves once the parent passes the new `value`. Focus is kept as state because the ring
 * is drawn on the surrounding box.
 */
import { useState } from 'react';
import type { SwitchProps } from 'react-native';
import { View } from 'react-native-web';
import { phone } from './phone';

/**
 * `edge` is the gap between the knob and the side of the box. The knob's left goes from 2 to 51 -
 * 27 - 2 = 22 on iOS, and from 6 to 48 - 20 - 6 = 22 on Android.
 */
const SIZES = {
  ios: { width: 51, height: 31, track: 31, knob: 27, edge: 2 },
  android: { width: 48, height: 28, track: 14, knob: 20, edge: 6 },
};

const { width, height, track, knob, edge } = SIZES[phone];

const styles = {
  box: { width, height, justifyContent: 'center' },
  focused: { borderRadius: height / 2, boxShadow: '0 0 0 3px #66b2d1' },
  track: { height: track, marginHorizontal: edge - 2, borderRadius: track / 2 },
  knob: {
    position: 'absolute',
    width: knob,
    height: knob,
    borderRadius: knob / 2,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.4)',
  },
} as const;

/** Looks like the phone's own, and is the browser's checkbox underneath. */
export const Switch = ({
  value = false,
  disabled = false,
  onValueChange,
  thumbColor,
  trackColor,
  accessibilityLabel,
  style,
  testID,
}: SwitchProps) => {
  const [hasFocus, setHasFocus] = useState(false);

  return (
    <View style={[styles.box, hasFocus && styles.focused, style]} testID={testID}>
      <View
        style={[
          styles.track,
          { backgroundColor: (value ? trackColor?.true : trackColor?.false) ?? '#c8c7cc' },
        ]}
      />
      <View
        style={[
          styles.knob,
          { left: value ? width - knob - edge : edge, backgroundColor: thumbColor ?? 'white' },
        ]}
      />
      <input
        type="checkbox"
        role="switch"
        aria-label={accessibilityLabel}
        checked={value}
        disabled={disabled}
        onBlur={() => setHasFocus(false)}
        // On phones only fields have the focus, and tell of it.
        onFocus={event => {
          // React's focus events bubble, so a parent's `onFocus` would otherwise run as well.
          event.stopPropagation();
          // Lets the browser decide whether a ring is due, as it is after moving here by keyboard.
          setHasFocus(event.target.matches(':focus-visible'));
        }}
        onChange={({ target }) => void onValueChange?.(target.checked)}
        style={{
          position: 'absolute',
          inset: 0,
          width: '100%',
          height: '100%',
          margin: 0,
          appearance: 'none',
        }}
      />
    </View>
  );
};
