/*
 * Keeps a pressed flag and tints its child while the flag is set. The caller's press handlers are
 * taken out of the other props and called from the wrappers, so they still run. The tint stands
 * last in the style list and thus covers the child's own background colour.
 */
import { cloneElement, useState, type ReactElement } from 'react';
import type { StyleProp, TouchableNativeFeedbackProps, ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from 'react-native-web';

const ripple = { backgroundColor: 'rgba(0, 0, 0, 0.12)' };

type Props = Omit<TouchableNativeFeedbackProps, 'children'> & {
  readonly children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
};

/** Colours its one child while it is pressed, where Android draws a ripple. */
export const TouchableNativeFeedback = ({ children, onPressIn, onPressOut, ...rest }: Props) => {
  const [pressed, setPressed] = useState(false);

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
