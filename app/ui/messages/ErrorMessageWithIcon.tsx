/*
 * Shows a small message beside an icon that the caller picks, and has it announced through
 * AnnouncedView. A missing or blank message draws nothing at all, so no empty row takes up space.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import { isStringPresent } from '../../core/values/valueTests';
import { Colors } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { growing } from '../theme/styles';
import { tID } from '../theme/testIds';
import { ovTypography } from '../theme/typography';
import { AnnouncedView } from './AnnouncedView';

const styles = StyleSheet.create({
  row: { ...growing, flexDirection: 'row' },
  icon: { tintColor: Colors.badgeTextColor },
  message: {
    ...ovTypography('Small'),
    color: Colors.badgeTextColor,
    flexShrink: 1,
    marginLeft: 8,
  },
});

type ErrorMessageWithIconProps = {
  readonly message?: string | null;
  readonly imageSource: ImageSourcePropType;
  /**
   * Applied after the row's own icon style, so a tintColor given here replaces the default.
   */
  readonly iconStyleProps?: StyleProp<ImageStyle>;
  readonly otherStyleProps?: StyleProp<ViewStyle>;
};

/**
 * A blank message removes the announcing view along with its memory of what was said. The same
 * text coming back afterwards therefore counts as new, not as repeated.
 */
export const ErrorMessageWithIcon = ({
  message,
  imageSource,
  iconStyleProps,
  otherStyleProps,
}: ErrorMessageWithIconProps) =>
  isStringPresent(message) ? (
    <AnnouncedView message={message} style={[styles.row, otherStyleProps]}>
      <InFirstLine of="Small">
        <Image
          source={imageSource}
          style={[styles.icon, iconStyleProps]}
          testID={tID('errorMessageIcon')}
        />
      </InFirstLine>
      <Text style={styles.message} testID={tID('errorMessageText')}>
        {message}
      </Text>
    </AnnouncedView>
  ) : null;
