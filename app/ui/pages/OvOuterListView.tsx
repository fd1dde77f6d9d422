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

const renderPart = guardedRow(({ item }: { readonly item: ReactElement }) => item);

/**
 * A page like `OvOuterScrollView`, for parts that hold long lists: of those, only the rows near the
 * screen are drawn.
 */
export const OvOuterListView = ({ children, ...listProps }: OvOuterListViewProps) => (
  <FlatList
    style={CommonStyles.outsideContainer}
    {...listProps}
    data={Children.toArray(children).filter(isValidElement)}
    keyExtractor={part => String(part.key)}
    renderItem={renderPart}
  />
);
