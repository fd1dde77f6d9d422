import type { ReactElement } from 'react';
import type { TouchableWithoutFeedbackProps, ViewStyle } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { TouchableNativeFeedback, TouchableOpacity } from './touchables';

type PlatformTouchableProps = Omit<TouchableWithoutFeedbackProps, 'children' | 'style'> & {
  /** One view; it carries the style, since Android draws the ripple on it. */
  readonly children: ReactElement;
  /** Of the frame that only iOS has around it. */
  readonly frameStyle?: ViewStyle;
};

/** Answers a press the way its phone does: a ripple on Android, a fade on iOS. */
export const PlatformTouchable = ({ children, frameStyle, ...props }: PlatformTouchableProps) =>
  isPlatformAndroid() ? (
    <TouchableNativeFeedback accessibilityRole="button" {...props}>
      {children}
    </TouchableNativeFeedback>
  ) : (
    <TouchableOpacity accessibilityRole="button" style={frameStyle} {...props}>
      {children}
    </TouchableOpacity>
  );
