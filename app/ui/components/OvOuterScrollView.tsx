/*
 * Puts an optional footer under a ScrollView. The background lies on the View around both, so it
 * also shows behind the footer where that is see-through.
 */
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { type ColorValue, ScrollView, View } from 'react-native';
import { Colors } from '../theme/colors';
import { CommonStyles } from '../theme/styles';

/**
 * All ScrollView props pass through, except that automatic content insets stay off whatever the
 * caller says.
 */
type OvOuterScrollViewProps = ComponentPropsWithRef<typeof ScrollView> & {
  readonly backgroundColor?: ColorValue;
  /** Stays below the scrolling part. */
  readonly footer?: ReactNode;
};

export const OvOuterScrollView = ({
  backgroundColor = Colors.outsideBackground,
  footer,
  ...scrollViewProps
}: OvOuterScrollViewProps) => (
  <View style={[CommonStyles.flexContainer, { backgroundColor }]}>
    <ScrollView {...scrollViewProps} automaticallyAdjustContentInsets={false} />
    {footer}
  </View>
);
