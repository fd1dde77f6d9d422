/*
 * Supplies components with the current theme through React context, either whole or already turned
 * into styles.
 */
import { createContext, useContext } from 'react';
import { isPlatformAndroid } from '../core/device/device';
import { setThemeBasedOnPlatform } from './setTheme';
import type { Theme } from './Theme';

export const runningPlatform = isPlatformAndroid() ? 'android' : 'ios';

/** Without a provider, components get the phone theme of the package's own brand colour. */
export const ThemeContext = createContext<Theme | undefined>(
  setThemeBasedOnPlatform(runningPlatform),
);

export const useTheme = (): Theme => {
  const theme = useContext(ThemeContext);
  if (!theme) {
    throw new Error('useTheme has to be used within <FernQuillProvider>');
  }
  return theme;
};

/**
 * Calls buildStyles on each render without caching, so a changed theme takes effect at once.
 */
export const useStyles = <Styles>(buildStyles: (theme: Theme) => Styles): Styles =>
  buildStyles(useTheme());
