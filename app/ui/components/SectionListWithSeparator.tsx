/*
 * Draws a SectionList with ListRowSeparator between items; set after the spread, it overrides a
 * caller's own separator.
 */
import { type DefaultSectionT, SectionList, type SectionListProps } from 'react-native';
import { ListRowSeparator } from './ListRowSeparator';

export const SectionListWithSeparator = <Item, Section = DefaultSectionT>(
  props: SectionListProps<Item, Section>,
) => <SectionList {...props} ItemSeparatorComponent={ListRowSeparator} />;
