/*
 * Shows a screen title at the left on Android and centred elsewhere. No line limit is set, so a
 * long title wraps.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';

const styles = StyleSheet.create({
  block: { alignItems: isPlatformAndroid() ? 'flex-start' : 'center' },
  title: { ...ovTypography('H6'), fontSize: 18, lineHeight: 21, color: Colors.navBarTitle },
  centred: { textAlign: 'center' },
});

type BasicSingleLineHeaderProps = { readonly title?: string };

export const BasicSingleLineHeader = ({ title }: BasicSingleLineHeaderProps) => {
  // Read at each rendering, so the width follows a rotation. Off Android the title gets 0.48 of
  // it, 192 for a window of 400.
  const { width } = useWindowDimensions();

  return (
    <View style={styles.block}>
      <Text
        style={[styles.title, !isPlatformAndroid() && [styles.centred, { width: 0.48 * width }]]}
      >
        {title}
      </Text>
    </View>
  );
};
