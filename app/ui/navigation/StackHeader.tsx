import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isPlatformIOS } from '../../core/device/device';
import { tID } from '../theme/testIds';
import { BackButton } from './BackButton';

const styles = StyleSheet.create(
  isPlatformIOS()
    ? {
        row: {
          flexDirection: 'row',
          alignItems: 'center',
          gap: 8,
          height: 44,
          paddingHorizontal: 8,
        },
        // Both sides take the same room, so that the title stands in the middle of the bar.
        left: { flex: 1, alignItems: 'flex-start' },
        // Wider than any words, which would break before they are measured.
        leftButtons: { width: 200, alignItems: 'flex-start' },
        title: { flexShrink: 1, height: 22, justifyContent: 'center' },
        titleAtEdge: {},
        right: { flex: 1, alignItems: 'flex-end' },
        rightButtons: { width: 200, alignItems: 'flex-end' },
      }
    : {
        row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingRight: 8 },
        left: {},
        leftButtons: {},
        title: { flex: 1, height: 25, justifyContent: 'center' },
        titleAtEdge: { marginLeft: 16 },
        right: {},
        rightButtons: {},
      },
);

export interface HeaderAppearance {
  readonly background: string;
  readonly hairlineColor: string;
  readonly hairlineWidth: number;
  readonly tintColor: string;
  readonly titleStyle: TextStyle;
}

interface StackHeaderProps extends NativeStackHeaderProps {
  readonly appearance: HeaderAppearance;
}

interface ButtonsProps {
  readonly side: 'left' | 'right';
  readonly children: ReactNode;
}

/** A long title leaves the buttons as much room as their words need, and moves out of the middle for it. */
const Buttons = ({ side, children }: ButtonsProps) => {
  const [minWidth, setMinWidth] = useState(0);

  return (
    <View style={[styles[side], { minWidth }]}>
      <View pointerEvents="box-none" style={styles[`${side}Buttons`]}>
        <View onLayout={({ nativeEvent }) => setMinWidth(nativeEvent.layout.width)}>
          {children}
        </View>
      </View>
    </View>
  );
};

/** The bar over every screen of a stack, drawn by the app so that it looks alike everywhere. */
export const StackHeader = ({ appearance, back, navigation, options }: StackHeaderProps) => {
  const { top } = useSafeAreaInsets();
  const { headerTitle, headerLeft, headerRight, headerBackVisible, title } = options;
  const { tintColor, titleStyle } = appearance;
  const canGoBack = back !== undefined;
  const hasBackButton = canGoBack && headerBackVisible !== false;
  const left =
    headerLeft?.({ tintColor, canGoBack }) ??
    (hasBackButton && <BackButton color={tintColor} onPress={() => navigation.goBack()} />);

  return (
    <View
      style={{
        paddingTop: top,
        backgroundColor: appearance.background,
        borderBottomColor: appearance.hairlineColor,
        borderBottomWidth: appearance.hairlineWidth,
      }}
    >
      <View style={styles.row}>
        <Buttons side="left">{left}</Buttons>
        <View accessibilityRole="header" style={[styles.title, !left && styles.titleAtEdge]}>
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title ?? '', tintColor })
          ) : (
            <Text numberOfLines={1} style={titleStyle} testID={tID('screenMainHeader')}>
              {headerTitle ?? title}
            </Text>
          )}
        </View>
        <Buttons side="right">{headerRight?.({ tintColor, canGoBack })}</Buttons>
      </View>
    </View>
  );
};
