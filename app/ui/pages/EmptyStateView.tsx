/*
 * Fills a page with a picture, a title and an optional second text, inside a scroll view so that
 * `refreshControl` has something to pull.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import teaImage from '../../images/branded/orvellan_tea.png';
import { CommonStyles, uncut } from '../theme/styles';
import { ovFontStyle } from '../theme/typography';

/**
 * `flexGrow` stretches the column to the height of the scroll view, which centres short content
 * and still lets taller content scroll.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  illustration: { height: 180, marginBottom: 24, width: 180 },
  // The padding above keeps them apart.
  text: { ...uncut, marginTop: 0, paddingHorizontal: 16 },
  title: ovFontStyle('bold'),
});

type EmptyStateViewProps = {
  readonly refreshControl?: ScrollViewProps['refreshControl'];
  /**
   * Stands above the picture.
   */
  readonly children?: ReactNode;
  readonly titleText?: string;
  /**
   * Left out when empty or absent, while the title's `Text` is drawn even without `titleText`.
   */
  readonly subText?: string;
};

export const EmptyStateView = ({
  refreshControl,
  children,
  titleText,
  subText,
}: EmptyStateViewProps) => (
  <View style={CommonStyles.basicContainer}>
    <ScrollView contentContainerStyle={styles.column} refreshControl={refreshControl}>
      {children}
      <Image source={teaImage} style={styles.illustration} />
      <Text style={[CommonStyles.emptyScreenMessageText, styles.text, styles.title]}>
        {titleText}
      </Text>
      {subText ? (
        <Text style={[CommonStyles.emptyScreenMessageText, styles.text]}>{subText}</Text>
      ) : null}
    </ScrollView>
  </View>
);
