import { Image, type ImageSourcePropType } from 'react-native';
import { isBrand, ORVELLA } from '../../core/brand/brandIdentity';
import { Colors } from './colors';

/** Every brand but the product's own shows it on its dark brand colour. */
export const BrandedImage = ({ image }: { readonly image: ImageSourcePropType }) => (
  <Image
    source={image}
    tintColor={
      isBrand(ORVELLA) ? Colors.lightBackgroundInteractiveColor : Colors.darkestForegroundColor
    }
  />
);
