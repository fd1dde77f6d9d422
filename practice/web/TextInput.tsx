import type { ComponentProps } from 'react';
import BrowserTextInput from 'react-native-web/dist/exports/TextInput/index.js';
import { limitTextSize, type TextSizeLimits } from './textSize';

type Props = ComponentProps<typeof BrowserTextInput> & TextSizeLimits;

/** Lets the page's keyboard know which keys the field asks for: a browser tells fewer kinds apart. */
const TextInputWithKeyboard = ({ allowFontScaling, maxFontSizeMultiplier, ...props }: Props) => (
  <BrowserTextInput
    {...props}
    dataSet={{ keyboard: props.keyboardType }}
    style={limitTextSize(props.style, { allowFontScaling, maxFontSizeMultiplier })}
  />
);

export const TextInput = Object.assign(TextInputWithKeyboard, { State: BrowserTextInput.State });
