/*
 * Builds the theme for the running platform, with a brand colour if one is given, and provides it
 * to the components below through ThemeContext.
 */
import type { ReactNode } from 'react';
import type { ColorText } from '../../packages/utility/colors';
import { setThemeBasedOnPlatform } from './setTheme';
import { runningPlatform, ThemeContext } from './ThemeContext';

type FernQuillProviderProps = {
  readonly baseBrandColour?: ColorText;
  readonly children?: ReactNode;
};

export const FernQuillProvider = ({ baseBrandColour, children }: FernQuillProviderProps) => (
  <ThemeContext value={setThemeBasedOnPlatform(runningPlatform, baseBrandColour)}>
    {children}
  </ThemeContext>
);
