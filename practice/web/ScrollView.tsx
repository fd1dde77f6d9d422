/*
 * Wraps the browser's scroll view and puts its keyboard settings into `dataSet`, which stands
 * after the spread props and so replaces one that the caller passes.
 */
import type { ComponentProps } from 'react';
import BrowserScrollView from 'react-native-web/dist/exports/ScrollView/index.js';

type Props = ComponentProps<typeof BrowserScrollView> & {
  readonly automaticallyAdjustKeyboardInsets?: boolean;
};

/** Tells `keyboardTouches` what this scroll view does while the keyboard is open. */
const ScrollView = ({
  automaticallyAdjustKeyboardInsets,
  keyboardShouldPersistTaps = 'never',
  ...props
}: Props) => (
  <BrowserScrollView
    {...props}
    dataSet={{
      keyboardTaps: String(keyboardShouldPersistTaps),
      keyboardInsets: automaticallyAdjustKeyboardInsets ? '' : null,
    }}
  />
);

export default ScrollView;
