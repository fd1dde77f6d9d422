import type { ComponentProps } from 'react';
import BrowserText from 'react-native-web/dist/exports/Text/index.js';
import { limitTextSize, type TextSizeLimits } from './textSize';

type Props = ComponentProps<typeof BrowserText> & TextSizeLimits;

const Text = ({ allowFontScaling, maxFontSizeMultiplier, ...props }: Props) => (
  <BrowserText
    {...props}
    style={limitTextSize(props.style, { allowFontScaling, maxFontSizeMultiplier })}
  />
);

export default Text;
