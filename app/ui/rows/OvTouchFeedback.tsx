/*
 * Makes its children pressable as one button that reacts at once, without a delay. The View around
 * them gives the touchable a single child, however many are passed.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type TouchableHighlightProps, View } from 'react-native';
import { TouchableHighlight } from '../buttons/touchables';
import { tID } from '../theme/testIds';

type OvTouchFeedbackProps = Omit<TouchableHighlightProps, 'children'> & {
  readonly pressColor?: ColorValue;
  readonly children?: ReactNode;
};

/**
 * Callers may replace the role and the opacity, which stand before their props, but not the delay.
 */
export const OvTouchFeedback = ({
  testID,
  pressColor,
  children,
  ...touchableProps
}: OvTouchFeedbackProps) => (
  <TouchableHighlight
    accessibilityRole="button"
    // Rows are white, and a light colour would hardly show through them.
    activeOpacity={pressColor === undefined ? undefined : 0.5}
    {...touchableProps}
    delayPressIn={0}
    testID={testID}
    underlayColor={pressColor}
  >
    <View testID={tID(`subContainer-${testID ?? ''}`)}>{children}</View>
  </TouchableHighlight>
);
