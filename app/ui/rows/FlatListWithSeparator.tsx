/*
 * A FlatList whose rows are wrapped by `guardedRow` and parted by ListRowSeparator. Callers may
 * override the window size, which stands before their props, but not the separator.
 */
import { useMemo } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { guardedRow } from '../pages/DrawingGuard';
import { ListRowSeparator } from './ListRowSeparator';

export const FlatListWithSeparator = <Item,>({ renderItem, ...props }: FlatListProps<Item>) => {
  // Wrapped again only when `renderItem` changes; a missing one stays missing.
  const renderRow = useMemo(() => renderItem && guardedRow(renderItem), [renderItem]);

  return (
    <FlatList
      // Three screens ahead: more would hold up the scrolling itself.
      windowSize={7}
      {...props}
      ItemSeparatorComponent={ListRowSeparator}
      renderItem={renderRow}
    />
  );
};
