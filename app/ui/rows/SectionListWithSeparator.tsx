/*
 * The counterpart of FlatListWithSeparator for lists in sections: the rows are guarded and parted
 * in the same way, while section headers and footers pass through as the caller gives them.
 */
import { useMemo } from 'react';
import { type DefaultSectionT, SectionList, type SectionListProps } from 'react-native';
import { guardedRow } from '../pages/DrawingGuard';
import { ListRowSeparator } from './ListRowSeparator';

export const SectionListWithSeparator = <Item, Section = DefaultSectionT>({
  renderItem,
  ...props
}: SectionListProps<Item, Section>) => {
  // Keeps the same function between renders as long as `renderItem` does.
  const renderRow = useMemo(() => renderItem && guardedRow(renderItem), [renderItem]);

  return (
    <SectionList
      // Three screens ahead: more would hold up the scrolling itself.
      windowSize={7}
      {...props}
      ItemSeparatorComponent={ListRowSeparator}
      renderItem={renderRow}
    />
  );
};
