/*
 * Draws the way back as a vector in the colour of the bar, so that no picture is needed for each
 * tint. The platform picks the shape, and on iOS the word follows unless the title needs its room.
 * The label for screen readers sits on the touchable itself, so the button keeps its name where no
 * word is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { isPlatformIOS } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { LARGEST_SCALE_IN_BAR } from '../theme/barText';
import { tID } from '../theme/testIds';
import { ovFontStyle } from '../theme/typography';

/**
 * `StackHeader` counts on these widths in its `BACK`: on Android 16 + 24 + 16 for the arrow and 8
 * of padding make 64; on iOS 12 + 4 + 8 make 24, and the row's own padding and gap of 8 each bring
 * it to 40. Change one and the other must follow, or the title is fitted to the wrong room.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingRight: 8 },
  iosIcon: { marginRight: 4 },
  androidIcon: { marginHorizontal: 16 },
  title: { ...ovFontStyle('normal'), fontSize: 17 },
});

interface BackButtonProps {
  readonly color: string;
  readonly onPress: () => void;
  /** Leaves the room of the word on iOS to the title. */
  readonly isShort?: boolean;
}

/** The phone's own way back: an angle with its word on iOS, an arrow on Android. */
export const BackButton = ({ color, onPress, isShort = false }: BackButtonProps) => (
  <PlatformTouchable
    accessibilityLabel={strings.button_back}
    onPress={onPress}
    testID={tID('headerBackButton')}
  >
    {isPlatformIOS() ? (
      <View style={styles.box}>
        <Svg
          fill="none"
          height={21}
          stroke={color}
          strokeWidth={2.5}
          style={styles.iosIcon}
          width={12}
        >
          <Path d="M10.5 1.5 L2 10.5 L10.5 19.5" strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
        {!isShort && (
          <Text maxFontSizeMultiplier={LARGEST_SCALE_IN_BAR} style={[styles.title, { color }]}>
            {strings.button_back}
          </Text>
        )}
      </View>
    ) : (
      <View style={styles.box}>
        <Svg
          fill="none"
          height={24}
          stroke={color}
          strokeWidth={2}
          style={styles.androidIcon}
          width={24}
        >
          <Path d="M20 12 H5 M12 5 L5 12 L12 19" />
        </Svg>
      </View>
    )}
  </PlatformTouchable>
);
