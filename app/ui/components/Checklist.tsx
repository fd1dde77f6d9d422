/*
 * Lists contents of any kind in a column, each beside an icon chosen by its type. Only the normal
 * type gets the check mark; whatever else comes in gets the warning.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { growing } from '../theme/styles';
import { RoundedCheckIcon } from './RoundedCheckIcon';
import { WarningIcon } from './WarningIcon';

const styles = StyleSheet.create({
  column: { ...growing, marginBottom: 8 },
  item: { flexDirection: 'row', alignItems: 'flex-start', paddingBottom: 16 },
  contents: { flex: 1 },
});

export const CHECKLIST_ITEM_NORMAL = 'NORMAL';
export const CHECKLIST_ITEM_WARNING = 'WARNING';

export type ChecklistItem = {
  readonly type: typeof CHECKLIST_ITEM_NORMAL | typeof CHECKLIST_ITEM_WARNING;
  readonly contents: ReactNode;
};

/**
 * Rows are keyed by position, so if items are reordered, state held inside their contents stays
 * with the position and not with the item.
 */
export const Checklist = ({ items }: { readonly items: readonly ChecklistItem[] }) => (
  <View style={styles.column}>
    {items.map(({ type, contents }, index) => (
      <View key={index} style={styles.item}>
        {type === CHECKLIST_ITEM_NORMAL ? <RoundedCheckIcon /> : <WarningIcon />}
        <View style={styles.contents}>{contents}</View>
      </View>
    ))}
  </View>
);
