/*
 * Lists items in a column, each with an icon at the left and the caller's contents beside it. An
 * item's `type` picks the icon, and `InFirstLine` places that icon against a line of Body text.
 * The two icons are exported too, so they can be drawn outside a list.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import checkmarkIcon from '../../images/icon/checkmark.png';
import warningTriangleIcon from '../../images/icon/icon-warning-triangle.png';
import { Branding, Colors } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { growing } from '../theme/styles';

/**
 * The circle comes from a radius of 8, half the icon's side of 16; change one and the other must
 * follow. `contents` takes the width that is left, so long texts wrap beside the icon and not
 * under it.
 */
const styles = StyleSheet.create({
  column: { ...growing, marginBottom: 8 },
  item: { alignItems: 'flex-start', columnGap: 16, flexDirection: 'row', paddingBottom: 16 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    width: 16,
  },
  circle: { backgroundColor: Colors.successColor, borderRadius: 8 },
  checkmark: { height: 14, tintColor: 'white', width: 14 },
  triangle: {
    height: 16,
    marginTop: 1,
    tintColor: Branding.warning.dark.background,
    width: 16,
  },
  contents: { flex: 1 },
});

export const RoundedCheckIcon = () => (
  <View style={[styles.icon, styles.circle]}>
    <Image source={checkmarkIcon} style={styles.checkmark} />
  </View>
);

export const WarningIcon = () => (
  <View style={styles.icon}>
    <Image source={warningTriangleIcon} style={styles.triangle} />
  </View>
);

export const CHECKLIST_ITEM_NORMAL = 'NORMAL';
export const CHECKLIST_ITEM_WARNING = 'WARNING';

export type ChecklistItem = {
  readonly type: typeof CHECKLIST_ITEM_NORMAL | typeof CHECKLIST_ITEM_WARNING;
  readonly contents: ReactNode;
};

/**
 * Rows are keyed by position because items carry no key. If items are reordered, any state inside
 * their contents stays with the position.
 */
export const Checklist = ({ items }: { readonly items: readonly ChecklistItem[] }) => (
  <View style={styles.column}>
    {items.map(({ type, contents }, index) => (
      <View key={index} style={styles.item}>
        <InFirstLine of="Body">
          {type === CHECKLIST_ITEM_NORMAL ? <RoundedCheckIcon /> : <WarningIcon />}
        </InFirstLine>
        <View style={styles.contents}>{contents}</View>
      </View>
    ))}
  </View>
);
