import type { SliderProps } from '@react-native-community/slider';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  box: { height: 40, flexDirection: 'row', alignItems: 'center' },
  track: { height: 4, borderRadius: 2 },
  // The track ends under the rim of the knob, whose picture leaves room for its shadow.
  knob: { zIndex: 1, width: 24, height: 24, borderRadius: 12, marginHorizontal: -2 },
  thumb: { width: 24, height: 24 },
  focused: { boxShadow: '0 0 0 3px #66b2d1' },
});

/** Stops of a slider without steps; each is one press of an arrow key. */
const STOPS = 100;

/** The browser's own slider lies invisibly over the drawn one, so that keys move it too. */
const Slider = ({
  accessibilityLabel,
  value = 0,
  minimumValue = 0,
  maximumValue = 1,
  step = 0,
  minimumTrackTintColor = 'gray',
  maximumTrackTintColor = '#c8c7cc',
  thumbImage,
  disabled,
  onValueChange,
  onSlidingComplete,
  style,
  testID,
}: SliderProps) => {
  const input = useRef<HTMLInputElement>(null);
  const [slidTo, setSlidTo] = useState<number>();
  const [hasFocus, setHasFocus] = useState(false);

  const range = maximumValue - minimumValue;
  const stride = step || range / STOPS || 1;
  // The last stop is the maximum, also when it is less than a whole step away.
  const valueAt = (stop: number) => Math.min(maximumValue, minimumValue + stop * stride);
  const shown = slidTo ?? value;
  const share = range === 0 ? 0 : (shown - minimumValue) / range;

  const letGo = useEffectEvent(() => {
    setSlidTo(undefined);
    onSlidingComplete?.(valueAt(Number(input.current?.value)));
  });
  useEffect(() => {
    // React's own change event comes with every move.
    const element = input.current;
    const report = () => letGo();
    element?.addEventListener('change', report);
    return () => element?.removeEventListener('change', report);
  }, []);

  return (
    <View style={[styles.box, style]} testID={testID}>
      <View style={[styles.track, { flex: share, backgroundColor: minimumTrackTintColor }]} />
      <View style={[styles.knob, hasFocus && styles.focused]}>
        {thumbImage && <Image source={thumbImage} style={styles.thumb} />}
      </View>
      <View style={[styles.track, { flex: 1 - share, backgroundColor: maximumTrackTintColor }]} />
      <input
        ref={input}
        type="range"
        aria-label={accessibilityLabel}
        aria-valuetext={String(shown)}
        disabled={disabled}
        min={0}
        max={Math.ceil(range / stride)}
        value={Math.ceil((shown - minimumValue) / stride)}
        onChange={({ target }) => {
          const position = valueAt(Number(target.value));
          setSlidTo(position);
          onValueChange?.(position);
        }}
        onFocus={event => {
          // To the app it never has the focus, as on a phone.
          event.stopPropagation();
          setHasFocus(event.target.matches(':focus-visible'));
        }}
        onBlur={() => setHasFocus(false)}
        style={{ position: 'absolute', inset: 0, width: '100%', margin: 0, opacity: 0 }}
      />
    </View>
  );
};

export default Slider;
