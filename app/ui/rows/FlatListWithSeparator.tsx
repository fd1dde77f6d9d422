import { useMemo } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { guardedRow } from '../pages/DrawingGuard';
import { ListRowSeparator } from './ListRowSeparator';

export const FlatListWithSeparator = <Item,>({ renderItem, ...props }: FlatListProps<Item>) => {
  const renderRow = useMemo(() => renderItem && guardedRow(renderItem), [renderItem]);

  return <FlatList {...props} ItemSeparatorComponent={ListRowSeparator} renderItem={renderRow} />;
};
