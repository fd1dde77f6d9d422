import type { ComponentProps, ComponentType } from 'react';
/* oxlint-disable no-restricted-imports -- Only this file takes them as they are. */
import {
  type GestureResponderEvent,
  Pressable as AnyPressable,
  TouchableHighlight as AnyTouchableHighlight,
  TouchableNativeFeedback as AnyTouchableNativeFeedback,
  TouchableOpacity as AnyTouchableOpacity,
  TouchableWithoutFeedback as AnyTouchableWithoutFeedback,
} from 'react-native';
/* oxlint-enable no-restricted-imports */
import { onceSeen } from '../../core/navigation/tapsAndDialogs';

interface Touch {
  readonly onPress?: ((event: GestureResponderEvent) => void) | null;
}

/** Hears only those who can have seen what they tap, by finger, keyboard or screen reader. */
const onlyOnceSeen =
  <Props extends Touch>(Touchable: ComponentType<Props>) =>
  (props: Props) => <Touchable {...props} onPress={props.onPress && onceSeen(props.onPress)} />;

export const Pressable = onlyOnceSeen<ComponentProps<typeof AnyPressable>>(AnyPressable);
export const TouchableHighlight =
  onlyOnceSeen<ComponentProps<typeof AnyTouchableHighlight>>(AnyTouchableHighlight);
export const TouchableNativeFeedback = onlyOnceSeen<
  ComponentProps<typeof AnyTouchableNativeFeedback>
>(AnyTouchableNativeFeedback);
export const TouchableOpacity =
  onlyOnceSeen<ComponentProps<typeof AnyTouchableOpacity>>(AnyTouchableOpacity);
export const TouchableWithoutFeedback = onlyOnceSeen<
  ComponentProps<typeof AnyTouchableWithoutFeedback>
>(AnyTouchableWithoutFeedback);
