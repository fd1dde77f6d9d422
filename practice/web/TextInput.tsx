import type { ComponentProps } from 'react';
import BrowserTextInput from 'react-native-web/dist/exports/TextInput/index.js';

type Props = ComponentProps<typeof BrowserTextInput>;

/** Lets the page's keyboard know which keys the field asks for: a browser tells fewer kinds apart. */
const TextInputWithKeyboard = (props: Props) => (
  <BrowserTextInput {...props} dataSet={{ keyboard: props.keyboardType }} />
);

export const TextInput = Object.assign(TextInputWithKeyboard, { State: BrowserTextInput.State });
