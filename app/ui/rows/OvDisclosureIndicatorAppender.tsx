/*
 * Puts a chevron, or a spinner while something is in progress, to the right of its children. The
 * children take all the width that the indicator leaves them. It handles no presses itself:
 * whatever wraps it has to do that.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import darkChevronIcon from '../../images/icon/chevronForward17.png';
import whiteChevronIcon from '../../images/icon/chevronForwardWhite17.png';
import { Colors } from '../theme/colors';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  content: { flex: 1 },
  indicator: { justifyContent: 'center', marginLeft: 8 },
  chevron: { opacity: 0.7 },
});

type OvDisclosureIndicatorAppenderProps = {
  readonly children?: ReactNode;
  readonly showInProgress?: boolean;
  /**
   * Chooses between the two chevron pictures; the spinner has one colour for both.
   */
  readonly color?: 'white' | 'dark';
  readonly style?: StyleProp<ViewStyle>;
  /**
   * Goes on the box around the chevron or the spinner, after its own margin and centring, and so
   * can replace them.
   */
  readonly indicatorStyle?: StyleProp<ViewStyle>;
};

export const OvDisclosureIndicatorAppender = ({
  children,
  showInProgress = false,
  color = 'dark',
  style,
  indicatorStyle,
}: OvDisclosureIndicatorAppenderProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.content}>{children}</View>
    <View style={[styles.indicator, indicatorStyle]}>
      {showInProgress ? (
        <ActivityIndicator color={Colors.baseBackgroundColor} size="small" />
      ) : (
        <Image
          source={color === 'white' ? whiteChevronIcon : darkChevronIcon}
          style={styles.chevron}
        />
      )}
    </View>
  </View>
);
