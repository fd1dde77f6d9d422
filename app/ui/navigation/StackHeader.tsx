import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isPlatformIOS } from '../../core/device/device';
import { DrawingGuard } from '../pages/DrawingGuard';
import { BUTTONS_WIDTH_IN_BAR, LARGEST_SCALE_IN_BAR, LETTER_WIDTH_IN_BAR } from '../theme/barText';
import { tID } from '../theme/testIds';
import { BackButton } from './BackButton';
import { BarTitle, TitleRoom } from './BarTitle';

const styles = StyleSheet.create(
  isPlatformIOS()
    ? {
        row: {
          flexDirection: 'row',
          alignItems: 'center',
          gap: 8,
          minHeight: 44,
          paddingHorizontal: 8,
        },
        left: { flexGrow: 1, alignItems: 'flex-start' },
        title: { flexShrink: 1, paddingVertical: 4 },
        titleAtEdge: {},
        right: { flexGrow: 1, alignItems: 'flex-end' },
        // Keeps the sides alike, so that the title stands in the middle; longer words widen theirs.
        usualWidth: { width: 72 },
        // A long title moves over a side without a button before it is cut. It must not give way itself
        // by a fraction of a point, or its last letters go.
        withoutButton: { flexShrink: 1_000_000 },
      }
    : {
        row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingRight: 8 },
        left: {},
        title: { flex: 1, paddingVertical: 4 },
        titleAtEdge: { marginLeft: 16 },
        right: { marginLeft: 8 },
        usualWidth: {},
        withoutButton: {},
      },
);

/** What stands beside the title: its distance from the edge, and from the way back but for its word. */
const EDGE = 16;
const BACK = isPlatformIOS() ? 40 : 64;

/** Of "Abbrechen", until the button has been measured. */
const LONGEST_BUTTON = 104;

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

/** Of a title that a screen draws by itself, and does not tell. */
const USUAL_LETTERS = 20;

/** The bar over every screen of a stack, drawn by the app so that it looks alike everywhere. */
export const StackHeader = ({ appearance, back, navigation, options }: StackHeaderProps) => {
  const { top } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const { headerTitle, headerLeft, headerRight, headerBackVisible, title } = options;
  const { tintColor, titleStyle } = appearance;
  const canGoBack = back !== undefined;
  const hasBackButton = canGoBack && headerBackVisible !== false;
  const right = headerRight?.({ tintColor, canGoBack });
  const scale = Math.min(fontScale, LARGEST_SCALE_IN_BAR);
  const besideBackWord = width - (right ? BUTTONS_WIDTH_IN_BAR : 104) * scale;
  const untoldLetters = typeof headerTitle === 'function' ? USUAL_LETTERS : 0;
  const letters = title ? title.length : untoldLetters;
  const isLong = isPlatformIOS() && letters * LETTER_WIDTH_IN_BAR * scale > besideBackWord;
  const left =
    headerLeft?.({ tintColor, canGoBack }) ??
    (hasBackButton && (
      <BackButton color={tintColor} isShort={isLong} onPress={() => navigation.goBack()} />
    ));
  const [buttonWidth, setButtonWidth] = useState(right ? LONGEST_BUTTON : 0);
  const room = width - (left ? BACK : EDGE) - buttonWidth - EDGE;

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
        <View style={[styles.left, !left && styles.withoutButton]}>
          {!(isLong && (left || right)) && <View style={styles.usualWidth} />}
          {left}
        </View>
        <View
          // Phones know a heading only by what they read as one.
          accessible={headerTitle !== ''}
          accessibilityRole="header"
          style={[styles.title, !left && styles.titleAtEdge]}
        >
          <TitleRoom value={room}>
            {typeof headerTitle === 'function' ? (
              <DrawingGuard subject={headerTitle}>
                {() => headerTitle({ children: title ?? '', tintColor })}
              </DrawingGuard>
            ) : (
              <BarTitle numberOfLines={2} style={titleStyle} testID={tID('screenMainHeader')}>
                {headerTitle ?? title ?? ''}
              </BarTitle>
            )}
          </TitleRoom>
        </View>
        <View style={[styles.right, !right && styles.withoutButton]}>
          <View style={styles.usualWidth} />
          <View onLayout={({ nativeEvent }) => setButtonWidth(nativeEvent.layout.width)}>
            {right}
          </View>
        </View>
      </View>
    </View>
  );
};
