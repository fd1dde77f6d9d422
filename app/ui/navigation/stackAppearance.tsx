/*
 * Builds the options that give a native stack its bar. Each config fills a `HeaderAppearance` with
 * colours, a hairline and a title style, and `withHeader` turns that into a `header` function that
 * draws `StackHeader`. The default and light configs also take the screen's navigation handle, to
 * hide the back button on the root screen of a stack; the third depends on the brand handed to it.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { TextStyle } from 'react-native';

import { FENNICK, isBrand, KIVUNA } from '../../core/brand/brandIdentity';
import { isPlatformAndroid } from '../../core/device/device';
import { isRootScreenInStack, type NavigationHandle } from '../../core/navigation/navigation';
import { Branding, Colors } from '../theme/colors';
import { ovFontStyle } from '../theme/typography';
import { StackHeader, type HeaderAppearance } from './StackHeader';

/**
 * The title is 20 on Android and 18 elsewhere; `color` comes last, so the font style cannot
 * override it.
 */
const titleStyle = (color: string): TextStyle => ({
  ...ovFontStyle('bold'),
  fontSize: isPlatformAndroid() ? 20 : 18,
  color,
});

const withHeader = (appearance: HeaderAppearance): NativeStackNavigationOptions => ({
  // `appearance` follows the spread, so nothing in the navigator's own props can replace it.
  header: props => <StackHeader {...props} appearance={appearance} />,
});

/** The edition's coloured bar, over most stacks. */
export const defaultStackNavigatorConfig = ({
  navigation,
}: {
  readonly navigation: NavigationHandle;
}): NativeStackNavigationOptions => ({
  ...withHeader({
    background: Colors.navBarBackground,
    hairlineColor: Colors.navBarHairline,
    hairlineWidth: isBrand(KIVUNA) ? 2 : 1,
    tintColor: Colors.navBarButton,
    titleStyle: titleStyle(Colors.navBarTitle),
  }),
  headerBackVisible: !isRootScreenInStack(navigation),
});

/** A white bar, for pages that look the same in every edition. */
export const lightStackNavigatorConfig = ({
  navigation,
}: {
  readonly navigation: NavigationHandle;
}): NativeStackNavigationOptions => ({
  ...withHeader({
    background: Colors.contentBackground,
    hairlineColor: Colors.hairlineSeparator,
    hairlineWidth: 1,
    tintColor: Branding.primary.base.background,
    titleStyle: titleStyle(Colors.lightThemeNavBarText),
  }),
  headerBackVisible: !isRootScreenInStack(navigation),
});

/** The bar of the multi-factor stack: white, but for the brand that keeps its colour there too. */
export const getIdpStackNavigatorConfig = (
  brand: string | undefined,
): NativeStackNavigationOptions => {
  const { base, darkest } = Branding.primary;
  // An undefined brand takes the second branch, with a hairline of 1; KIVUNA takes it too, with 2.
  const appearance =
    brand === FENNICK
      ? {
          background: base.background,
          hairlineWidth: 1,
          tintColor: base.foreground,
          titleStyle: titleStyle(base.foreground),
        }
      : {
          background: Branding.navigation.background,
          hairlineWidth: brand === KIVUNA ? 2 : 1,
          tintColor: base.background,
          titleStyle: titleStyle(darkest.background),
        };

  // Both branches share this hairline colour. Unlike the other configs, this one leaves
  // `headerBackVisible` unset.
  return withHeader({ ...appearance, hairlineColor: Colors.navBarHairline });
};
