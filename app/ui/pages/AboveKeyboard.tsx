import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useKeyboardTop } from '../../core/device/keyboard';
import { AboveEdge } from './AboveEdge';

const styles = StyleSheet.create({ box: { flex: 1 } });

type AboveKeyboardProps = {
  readonly children: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
};

/**
 * Ends where the open keyboard begins. It measures where it stands, so it needs no offset for the bars
 * above and below it, and does nothing on a phone that makes the window smaller.
 */
export const AboveKeyboard = ({ children, style }: AboveKeyboardProps) => {
  const keyboardTop = useKeyboardTop();
  const box = useRef<View>(null);
  const [bottom, setBottom] = useState(0);

  const isKeyboardOpen = keyboardTop !== undefined;
  const measure = useCallback(() => {
    if (isKeyboardOpen) {
      box.current?.measureInWindow((_left, top, _width, height) => setBottom(top + height));
    }
  }, [isKeyboardOpen]);
  useEffect(measure, [measure]);

  const covered = isKeyboardOpen ? Math.max(0, bottom - keyboardTop) : 0;

  return (
    <View onLayout={measure} ref={box} style={[styles.box, style, { paddingBottom: covered }]}>
      <AboveEdge isParted={covered > 0}>{children}</AboveEdge>
    </View>
  );
};
