import Slider, { type SliderProps } from '@react-native-community/slider';
import { Image, StyleSheet, View } from 'react-native';
import knob from '../../images/icon/knob.png';
import { Branding } from '../theme/colors';

const styles = StyleSheet.create({ slider: { height: 36 } });

/** Stands beside a field for the same value. */
export const BrandedSlider = (props: Omit<SliderProps, 'style'>) => (
  // A screen reader on an iPhone could tell only its name, and not move it: there, the field does for both.
  <View accessibilityElementsHidden>
    <Slider
      {...props}
      minimumTrackTintColor={Branding.primary.base.background}
      style={styles.slider}
      thumbImage={Image.resolveAssetSource(knob)}
    />
  </View>
);
