import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isPlatformIOS } from '../../core/device/device';
import { tID } from '../theme/testIds';
import { BackButton } from './BackButton';

const styles = StyleSheet.create(
  isPlatformIOS()
    ? {
        row: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 8 },
        // Both sides take the same room, so that the title stands in the middle of the bar.
        left: { flex: 1, alignItems: 'flex-start' },
        title: { flexShrink: 1, height: 22, justifyContent: 'center' },
        titleAtEdge: {},
        right: { flex: 1, alignItems: 'flex-end' },
        // A long title leaves the buttons room, and moves out of the middle for it.
        withButton: { minWidth: 72 },
      }
    : {
        row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingRight: 8 },
        left: {},
        title: { flex: 1, height: 25, justifyContent: 'center' },
        titleAtEdge: { marginLeft: 16 },
        right: {},
        withButton: {},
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
  const right = headerRight?.({ tintColor, canGoBack });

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
        <View style={[styles.left, Boolean(left) && styles.withButton]}>{left}</View>
        <View accessibilityRole="header" style={[styles.title, !left && styles.titleAtEdge]}>
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title ?? '', tintColor })
          ) : (
            <Text numberOfLines={1} style={titleStyle} testID={tID('screenMainHeader')}>
              {headerTitle ?? title}
            </Text>
          )}
        </View>
        <View style={[styles.right, Boolean(right) && styles.withButton]}>{right}</View>
      </View>
    </View>
  );
};
