import { createContext, use, type ComponentProps } from 'react';
import BrowserText from 'react-native-web/dist/exports/Text/index.js';
import { limitTextSize, type TextSizeLimits } from './textSize';

type Props = ComponentProps<typeof BrowserText> & TextSizeLimits;

const LimitOfOuterText = createContext<TextSizeLimits['maxFontSizeMultiplier']>(undefined);

/** A text within another one grows as far as that one, unless it has a limit of its own. */
const Text = ({ allowFontScaling, maxFontSizeMultiplier, ...props }: Props) => {
  const outerLimit = use(LimitOfOuterText);
  const limit = maxFontSizeMultiplier ?? outerLimit;
  return (
    <LimitOfOuterText value={limit}>
      <BrowserText
        {...props}
        style={limitTextSize(props.style, { allowFontScaling, maxFontSizeMultiplier: limit })}
      />
    </LimitOfOuterText>
  );
};

export default Text;
