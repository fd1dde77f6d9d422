/*
 * Shows a screen title on one line, at the left on Android and centred elsewhere. A title wider
 * than the block is cut short.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  getScreenWidth,
  HEADER_WIDTH_MULTIPLIER,
  isPlatformAndroid,
} from '../../core/device/device';
import { Colors } from '../theme/colors';
import { growing } from '../theme/styles';
import { tID } from '../theme/testIds';
import { ovFontStyle } from '../theme/typography';

/**
 * These values are worked out once, when the module loads, so the greatest width does not follow a
 * later rotation or resizing.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: isPlatformAndroid() ? 'flex-start' : 'center',
    maxWidth: getScreenWidth() * HEADER_WIDTH_MULTIPLIER,
  },
  title: {
    ...growing,
    ...ovFontStyle('bold'),
    fontSize: isPlatformAndroid() ? 20 : 18,
    color: Colors.navBarTitle,
  },
});

type BasicHeaderProps = { readonly title?: string };

export const BasicHeader = ({ title }: BasicHeaderProps) => (
  <View style={styles.block}>
    <Text numberOfLines={1} style={styles.title} testID={tID('screenMainHeader')}>
      {title}
    </Text>
  </View>
);
