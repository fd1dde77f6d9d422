/*
 * Gives detail pages one scroll view with 36 points of space under the last row. The style follows
 * the spread props, so nothing passed in can replace it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { OvOuterScrollView } from '../../../ui/pages/OvOuterScrollView';
import type { RefreshControlElement } from '../../../ui/pages/PageRefreshControl';

const styles = StyleSheet.create({ content: { paddingBottom: 36 } });

type DetailScrollViewProps = {
  readonly refreshControl?: RefreshControlElement;
  readonly children: ReactNode;
};

export const DetailScrollView = (props: DetailScrollViewProps) => (
  <OvOuterScrollView {...props} contentContainerStyle={styles.content} />
);
