import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { HEADER_WIDTH_MULTIPLIER, isPlatformAndroid } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { growing } from '../theme/styles';
import { tID } from '../theme/testIds';
import { ovFontStyle } from '../theme/typography';

const styles = StyleSheet.create({
  block: { alignItems: isPlatformAndroid() ? 'flex-start' : 'center' },
  title: {
    ...growing,
    ...ovFontStyle('bold'),
    fontSize: isPlatformAndroid() ? 20 : 18,
    color: Colors.navBarTitle,
  },
});

type BasicHeaderProps = { readonly title?: string };

export const BasicHeader = ({ title }: BasicHeaderProps) => {
  const { width } = useWindowDimensions();

  return (
    <View style={[styles.block, { maxWidth: width * HEADER_WIDTH_MULTIPLIER }]}>
      <Text numberOfLines={1} style={styles.title} testID={tID('screenMainHeader')}>
        {title}
      </Text>
    </View>
  );
};
