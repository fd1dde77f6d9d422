/*
 * Sets a title like `BasicHeader`, but puts no limit of its own on the width. `BarTitle` starts
 * from the size of 18 below: with room for 90 points and a longest word of 120, it draws at 18 *
 * 0.75 = 13.5.
 */
import { StyleSheet, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';
import { BarTitle } from './BarTitle';

const styles = StyleSheet.create({
  block: { alignItems: isPlatformAndroid() ? 'flex-start' : 'center' },
  title: {
    ...ovTypography('H6'),
    fontSize: 18,
    lineHeight: 21,
    color: Colors.navBarTitle,
    textAlign: isPlatformAndroid() ? 'left' : 'center',
  },
});

type BasicSingleLineHeaderProps = { readonly title?: string };

/** One line where it fits between the buttons of the bar, else two. */
export const BasicSingleLineHeader = ({ title = '' }: BasicSingleLineHeaderProps) => (
  <View style={styles.block}>
    <BarTitle style={styles.title}>{title}</BarTitle>
  </View>
);
