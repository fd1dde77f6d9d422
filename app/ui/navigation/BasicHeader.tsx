/*
 * Sets a screen's title in the bar, at the left on Android and centred elsewhere. `BarTitle` does
 * the fitting: it shrinks the font until the longest word has room, starting from the `fontSize`
 * given here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HEADER_WIDTH_MULTIPLIER, isPlatformAndroid } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { growing } from '../theme/styles';
import { tID } from '../theme/testIds';
import { ovFontStyle } from '../theme/typography';
import { BarTitle } from './BarTitle';

const styles = StyleSheet.create({
  block: { alignItems: isPlatformAndroid() ? 'flex-start' : 'center' },
  title: {
    ...growing,
    ...ovFontStyle('bold'),
    fontSize: isPlatformAndroid() ? 20 : 18,
    lineHeight: isPlatformAndroid() ? 23 : 21,
    color: Colors.navBarTitle,
    textAlign: isPlatformAndroid() ? 'left' : 'center',
  },
});

type BasicHeaderProps = { readonly title?: string };

/** One line where it fits between the buttons of the bar, else two. */
export const BasicHeader = ({ title = '' }: BasicHeaderProps) => {
  // The hook draws the header anew when the window changes, so the widest the title may get
  // follows a turn of the phone.
  const { width } = useWindowDimensions();

  return (
    <View style={[styles.block, { maxWidth: width * HEADER_WIDTH_MULTIPLIER }]}>
      <BarTitle numberOfLines={2} style={styles.title} testID={tID('screenMainHeader')}>
        {title}
      </BarTitle>
    </View>
  );
};
