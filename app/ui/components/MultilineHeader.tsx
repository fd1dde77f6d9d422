/*
 * Shows a title of one line above a subtitle, at the left on Android and centred elsewhere. The
 * navigation is only asked whether this is the root screen of its stack, which decides the width
 * of the title. The light colours come last in the style lists and so replace the dark ones.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { isRootScreenInStack, type NavigationHandle } from '../../core/navigation/navigation';
import { Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';

const styles = StyleSheet.create({
  block: { alignItems: isPlatformAndroid() ? 'flex-start' : 'center' },
  title: {
    ...ovTypography('H6'),
    fontSize: 18,
    lineHeight: 21,
    color: Colors.navBarTitle,
    textAlign: isPlatformAndroid() ? 'left' : 'center',
  },
  subtitle: {
    ...ovTypography('Very Tiny'),
    lineHeight: 10,
    letterSpacing: 0,
    color: Colors.darkThemeNavBarSubtitleText,
  },
  titleOnLightBar: { color: Colors.lightThemeNavBarText },
  subtitleOnLightBar: { color: Colors.lightThemeNavBarSubtitleText },
});

type MultilineHeaderProps = {
  readonly title?: string;
  readonly subtitle?: string;
  readonly navigation: NavigationHandle;
  /** For a stack whose bar is white. */
  readonly forceLightTheme?: boolean;
  /**
   * Space to the left of the block, used on Android only.
   */
  readonly margin?: number;
  /**
   * A prefix for both texts: "quote" gives "quoteHeaderTitle" and "quoteHeaderSubtitle".
   */
  readonly testID?: string;
};

export const MultilineHeader = ({
  title = '',
  subtitle = '',
  navigation,
  forceLightTheme = false,
  margin,
  testID = '',
}: MultilineHeaderProps) => {
  const { width } = useWindowDimensions();
  // In a window 400 wide, the title gets all 400 on an Android root screen and 192 in every other
  // case.
  const hasWholeWidth = isPlatformAndroid() && isRootScreenInStack(navigation);

  return (
    <View style={[styles.block, isPlatformAndroid() && { marginLeft: margin }]}>
      <Text
        numberOfLines={1}
        style={[
          styles.title,
          { width: hasWholeWidth ? width : 0.48 * width },
          forceLightTheme && styles.titleOnLightBar,
        ]}
        testID={`${testID}HeaderTitle`}
      >
        {title}
      </Text>
      <Text
        style={[styles.subtitle, forceLightTheme && styles.subtitleOnLightBar]}
        testID={`${testID}HeaderSubtitle`}
      >
        {subtitle}
      </Text>
    </View>
  );
};
