import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { CommonStyles } from '../theme/styles';
import { guardedRow } from './DrawingGuard';

type OvOuterListViewProps = Omit<
  FlatListProps<ReactElement>,
  'data' | 'keyExtractor' | 'renderItem'
> & {
  readonly children: ReactNode;
};

const renderWhole = ({ item }: { readonly item: ReactElement }) => item;
const renderPart = guardedRow(renderWhole);

/**
 * A page like `OvOuterScrollView`, for parts that hold long lists: of those, only the rows near the
 * screen are drawn.
 */
export const OvOuterListView = ({ children, ...listProps }: OvOuterListViewProps) => {
  const parts = Children.toArray(children).filter(isValidElement);
  return (
    <FlatList
      style={CommonStyles.outsideContainer}
      {...listProps}
      data={parts}
      keyExtractor={part => String(part.key)}
      // Without its only part a page would be empty: it has to say that it failed.
      renderItem={parts.length > 1 ? renderPart : renderWhole}
    />
  );
};
