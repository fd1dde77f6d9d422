/*
 * Draws a FlatList whose separator is fixed: it follows the spread props and replaces a caller's
 * own.
 */
import { FlatList, type FlatListProps } from 'react-native';
import { ListRowSeparator } from './ListRowSeparator';

export const FlatListWithSeparator = <Item,>(props: FlatListProps<Item>) => (
  <FlatList {...props} ItemSeparatorComponent={ListRowSeparator} />
);
