import { cloneElement, useState, type ReactElement } from 'react';
import type { StyleProp, TouchableNativeFeedbackProps, ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from 'react-native-web';

type Ripple = { readonly color?: string };

type Props = Omit<TouchableNativeFeedbackProps, 'background' | 'children'> & {
  readonly background?: Ripple;
  readonly children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
};

/** Colours its one child while it is pressed, where Android draws a ripple. */
export const TouchableNativeFeedback = ({
  background,
  children,
  onPressIn,
  onPressOut,
  ...rest
}: Props) => {
  const [pressed, setPressed] = useState(false);
  const ripple = { backgroundColor: background?.color ?? 'rgba(0, 0, 0, 0.12)' };

  return (
    <TouchableWithoutFeedback
      {...rest}
      onPressIn={event => {
        setPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={event => {
        setPressed(false);
        onPressOut?.(event);
      }}
    >
      {cloneElement(children, { style: [children.props.style, pressed && ripple] })}
    </TouchableWithoutFeedback>
  );
};

TouchableNativeFeedback.SelectableBackground = (): Ripple => ({});
TouchableNativeFeedback.SelectableBackgroundBorderless = (): Ripple => ({});
TouchableNativeFeedback.Ripple = (color: string): Ripple => ({ color });
TouchableNativeFeedback.canUseNativeForeground = () => true;
