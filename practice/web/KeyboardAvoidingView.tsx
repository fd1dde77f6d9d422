/*
 * Makes room for the open keyboard by shrinking, padding or shifting its content. Layout events
 * record the view's frame; keyboard changes and new heights recompute the overlap into
 * `state.bottom`, which `render` applies according to `behavior`.
 */
import { Component } from 'react';
import type { KeyboardAvoidingViewProps, LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { View } from 'react-native-web';
import { keyboardHeight, onKeyboardChange, phoneScreen } from './hostBridge';

/**
 * Gives way by as much as the keyboard covers. It knows its place in its parent alone, as on the
 * phones: whoever stands below a header passes the offset.
 */
export class KeyboardAvoidingView extends Component<KeyboardAvoidingViewProps> {
  override state = { bottom: 0 };
  #frame?: LayoutRectangle;
  #firstHeight?: number;
  #stopListening?: () => void;

  override componentDidMount(): void {
    this.#stopListening = onKeyboardChange(this.#update);
  }

  override componentWillUnmount(): void {
    this.#stopListening?.();
  }

  #update = (): void => this.setState({ bottom: this.#coveredHeight() });

  /**
   * A frame at y 100 with height 600 ends at 700. On a screen 800 high, a keyboard of 300 begins
   * at 500, so 200 are covered; an offset of 50 makes it 250.
   */
  #coveredHeight(): number {
    const height = keyboardHeight();
    if (!this.#frame || height === 0) {
      return 0;
    }
    const { behavior, keyboardVerticalOffset = 0 } = this.props;
    const keyboardTop = (phoneScreen()?.element.clientHeight ?? 0) - height;
    // Under 'height' the measured frame is already shorter by this much. Without adding it back,
    // the shrunken view would find nothing covered, grow again and keep switching between both
    // sizes.
    const alreadyGiven = behavior === 'height' ? this.state.bottom : 0;
    const bottom = this.#frame.y + this.#frame.height + alreadyGiven;
    return Math.max(0, bottom - keyboardTop + keyboardVerticalOffset);
  }

  #measure = (event: LayoutChangeEvent): void => {
    const { layout } = event.nativeEvent;
    // Has to be compared before the frame is replaced below.
    const isNewHeight = layout.height !== this.#frame?.height;
    this.#frame = layout;
    // Kept from the first layout, since later ones may already be reduced by the keyboard.
    this.#firstHeight ??= layout.height;
    if (isNewHeight) {
      this.#update();
    }
    this.props.onLayout?.(event);
  };

  override render() {
    const {
      behavior,
      children,
      contentContainerStyle,
      enabled = true,
      keyboardVerticalOffset: _,
      style,
      ...props
    } = this.props;
    const bottom = enabled ? this.state.bottom : 0;
    const given = {
      height: bottom > 0 && { height: (this.#firstHeight ?? 0) - bottom, flex: -1 },
      padding: { paddingBottom: bottom },
      position: undefined,
    };

    return (
      <View {...props} onLayout={this.#measure} style={[style, behavior && given[behavior]]}>
        {behavior === 'position' ? (
          <View style={[contentContainerStyle, { bottom }]}>{children}</View>
        ) : (
          children
        )}
      </View>
    );
  }
}
