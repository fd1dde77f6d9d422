/*
 * Draws full-width bars that carry one message. Two general bars, one plain and one with an icon,
 * take their colours and size from outside; the error and warning bars only fill these in. An
 * error goes through the bar with the icon, which hands its message to `AnnouncedView` besides
 * drawing it, while a warning goes through the plain one in a simple `View`.
 */
import { type ColorValue, Image, StyleSheet, View } from 'react-native';
import alertIcon from '../../images/icon/alertWhite.png';
import { Colors } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { tID } from '../theme/testIds';
import { ovTypography } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { AnnouncedView } from './AnnouncedView';

/**
 * Later styles in a list win, so the order in the bars counts: `barWithIcon` raises the side
 * padding from 12 to 16, and `narrow` must follow `bar` to bring the vertical padding from 16 down
 * to 8.
 */
const styles = StyleSheet.create({
  bar: {
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 12,
    paddingVertical: 16,
  },
  barWithIcon: { flexDirection: 'row', paddingHorizontal: 16 },
  narrow: { paddingVertical: 8 },
  icon: { height: 16, width: 16 },
  message: ovTypography('Body'),
  messageBesideIcon: { flex: 1, paddingLeft: 8 },
});

type MessageBarProps = {
  readonly message?: string;
  readonly backgroundColor?: ColorValue;
  /**
   * Only 'narrow' is tested for, so 'regular' and no size at all look the same.
   */
  readonly size?: 'narrow' | 'regular';
};

type MessageBarWithIconProps = MessageBarProps & {
  readonly iconColor?: ColorValue;
  readonly testID?: string;
};

export const GenericMessageBar = ({ message, backgroundColor, size }: MessageBarProps) => (
  <View style={[styles.bar, size === 'narrow' && styles.narrow, { backgroundColor }]}>
    <WholeWords style={styles.message}>{message}</WholeWords>
  </View>
);

/**
 * The message is needed twice: as a prop of `AnnouncedView` and as the visible text, which takes
 * the width left beside the icon.
 */
export const GenericMessageBarWithIcon = ({
  message,
  backgroundColor,
  iconColor,
  size,
  testID,
}: MessageBarWithIconProps) => (
  <AnnouncedView
    message={message}
    style={[
      styles.bar,
      styles.barWithIcon,
      size === 'narrow' && styles.narrow,
      { backgroundColor },
    ]}
    testID={testID}
  >
    <InFirstLine of="Body">
      <Image source={alertIcon} style={styles.icon} tintColor={iconColor} />
    </InFirstLine>
    <WholeWords style={[styles.message, styles.messageBesideIcon]}>{message}</WholeWords>
  </AnnouncedView>
);

export const ErrorBar = ({ message }: Pick<MessageBarProps, 'message'>) => (
  <GenericMessageBarWithIcon
    backgroundColor={Colors.genericErrorBackground}
    iconColor={Colors.errorIconColor}
    message={message}
    size="regular"
    testID={tID('errorBar')}
  />
);

export const WarningBar = ({ message }: Pick<MessageBarProps, 'message'>) => (
  <GenericMessageBar
    backgroundColor={Colors.warningBackgroundColor}
    message={message}
    size="narrow"
  />
);
