/*
 * Draws a bordered block around any children, either as plain content or as something to press.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import chevronIcon from '../../images/icon/chevronForward21.png';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.contentBackground,
    borderColor: Colors.hairlineSeparator,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  content: { flex: 1 },
  chevron: { height: 21, marginRight: 6, opacity: 0.5, width: 21 },
});

interface ContentRowProps {
  readonly style?: StyleProp<ViewStyle>;
  /**
   * Its presence decides two things together: the chevron, and whether the block reacts to touch.
   */
  readonly onPress?: () => void;
  readonly children: ReactNode;
}

/** A block across the page. One that opens something says so by a chevron. */
export const ContentRow = ({ style, onPress, children }: ContentRowProps) => {
  // The inside is the same in both cases; only the wrapper differs. The content takes the free
  // width, which keeps the chevron at the right edge.
  const row = (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      {onPress && <Image source={chevronIcon} style={styles.chevron} />}
    </View>
  );
  // The caller's style goes on the wrapper, outside the borders, so a margin such as the one
  // ProfileHeader passes separates whole blocks.
  return onPress ? (
    <OvTouchFeedback onPress={onPress} style={style}>
      {row}
    </OvTouchFeedback>
  ) : (
    <View style={style}>{row}</View>
  );
};
