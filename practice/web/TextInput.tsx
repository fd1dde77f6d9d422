import {
  type ComponentProps,
  type ComponentRef,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import BrowserTextInput from 'react-native-web/dist/exports/TextInput/index.js';
import { limitTextSize, type TextSizeLimits } from './textSize';

type Props = ComponentProps<typeof BrowserTextInput> & TextSizeLimits;

/** Lets the page's keyboard know which keys the field asks for: a browser tells fewer kinds apart. */
const TextInputWithKeyboard = ({
  allowFontScaling,
  maxFontSizeMultiplier,
  autoFocus,
  ref,
  ...props
}: Props) => {
  const field = useRef<ComponentRef<typeof BrowserTextInput>>(null);
  useImperativeHandle(ref, () => field.current!);
  // On phones, a field takes the focus only once it can be measured.
  const focusAtFirst = useRef(autoFocus);
  useLayoutEffect(() => {
    if (focusAtFirst.current) {
      field.current?.focus();
    }
  }, []);

  return (
    <BrowserTextInput
      {...props}
      dataSet={{ keyboard: props.keyboardType }}
      ref={field}
      style={limitTextSize(props.style, { allowFontScaling, maxFontSizeMultiplier })}
    />
  );
};

export const TextInput = Object.assign(TextInputWithKeyboard, { State: BrowserTextInput.State });
