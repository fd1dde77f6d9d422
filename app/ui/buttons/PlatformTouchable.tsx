import type { ReactElement } from 'react';
import { type TouchableWithoutFeedbackProps } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { TouchableNativeFeedback, TouchableOpacity } from './touchables';

type PlatformTouchableProps = Omit<TouchableWithoutFeedbackProps, 'children' | 'style'> & {
  /** One view; it carries the style, since Android draws the ripple on it. */
  readonly children: ReactElement;
};

/** Answers a press the way its phone does: a ripple on Android, a fade on iOS. */
export const PlatformTouchable = ({ children, ...touchableProps }: PlatformTouchableProps) =>
  isPlatformAndroid() ? (
    <TouchableNativeFeedback accessibilityRole="button" {...touchableProps}>
      {children}
    </TouchableNativeFeedback>
  ) : (
    <TouchableOpacity accessibilityRole="button" {...touchableProps}>
      {children}
    </TouchableOpacity>
  );
