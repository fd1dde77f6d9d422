import type { ColorText } from '../../../packages/utility/colors';
import { ORVELLA, setBrand } from '../../core/brand/brandIdentity';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_BRANDING_COLORS,
  SCREEN_BRANDING_COMPONENTS,
  SCREEN_BRANDING_CUSTOM_COLORS,
  SCREEN_BRANDING_TYPOGRAPHY,
} from '../../core/navigation/routeNames';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { OvKeyValueSpacerRow } from '../../ui/rows/OvKeyValueSpacerRow';
import {
  DEFAULT_FENNICK_PRIMARY_COLOR,
  DEFAULT_PRIMARY_COLOR,
  DEFAULT_ZALBROOK_PRIMARY_COLOR,
  generatePalette,
} from '../../ui/theme/colors';

const showColors = (primaryColor: ColorText): void =>
  pushScreen(SCREEN_BRANDING_COLORS, { palette: generatePalette(primaryColor) });

/** For who develops the app: nothing in it leads here. */
export const BrandingList = () => (
  <OvOuterScrollView>
    <OvDisclosureRow leftText="Colors" onPress={() => showColors(DEFAULT_PRIMARY_COLOR)} />
    <OvDisclosureRow
      leftText="Components"
      onPress={() => pushScreen(SCREEN_BRANDING_COMPONENTS, {})}
    />
    <OvDisclosureRow
      leftText="Typography"
      onPress={() => pushScreen(SCREEN_BRANDING_TYPOGRAPHY, {})}
    />
    <OvKeyValueSpacerRow />
    <OvDisclosureRow leftText="Fennick" onPress={() => showColors(DEFAULT_FENNICK_PRIMARY_COLOR)} />
    <OvDisclosureRow
      leftText="Zalbrook"
      onPress={() => {
        // From here on the app is looked at as that of Orvella, also where it started as another's.
        setBrand(ORVELLA);
        showColors(DEFAULT_ZALBROOK_PRIMARY_COLOR);
      }}
    />
    <OvDisclosureRow
      leftText="Custom Colors"
      onPress={() => pushScreen(SCREEN_BRANDING_CUSTOM_COLORS, {})}
    />
  </OvOuterScrollView>
);
