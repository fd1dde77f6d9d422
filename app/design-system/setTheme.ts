import type { ColorText } from '../../packages/utility/colors';
import { createGlenmossTheme } from './glenmossTheme';
import { createMobileTheme } from './mobileTheme';
import type { Theme } from './Theme';

const DEFAULT_BRAND_COLOR = '#E40482';

/** Every name but "Glenmoss" means the theme of phones. */
export const setTheme = (themeName: string, brandColor?: ColorText): Theme => {
  const color = brandColor || DEFAULT_BRAND_COLOR;
  return themeName === 'Glenmoss' ? createGlenmossTheme(color) : createMobileTheme(color);
};

export const setThemeBasedOnPlatform = (platform: string, brandColor?: ColorText): Theme => {
  switch (platform) {
    case 'web':
      return setTheme('Glenmoss', brandColor);
    case 'android':
    case 'ios':
      return setTheme('Mobile', brandColor);
    default:
      // A theme of its own never came; the brand colour is dropped with it.
      return setTheme('Mobile');
  }
};
