import type { BrandPalettes } from '../../../packages/utility/palettes';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_BRANDING_COLORS } from '../../core/navigation/routeNames';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PaletteSections } from './PaletteSections';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_BRANDING_COLORS]: { readonly palette: BrandPalettes };
  }
}

export const BrandColorsScreen = ({ route }: ScreenProps<typeof SCREEN_BRANDING_COLORS>) => (
  <OvOuterScrollView>
    <PaletteSections palette={getPassedNavigationProps(route).palette} />
  </OvOuterScrollView>
);
