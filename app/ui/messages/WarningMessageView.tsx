/*
 * Draws a rounded box with a small icon beside a message. The icon type is first turned into a
 * picture and a test name, and both then go into the one layout that all types share. The icon is
 * wrapped in `InFirstLine` with the same 'Tiny' that sets the message's type, so the two names
 * must change together.
 */
import { type ColorValue, Image, StyleSheet, View } from 'react-native';
import alertIcon from '../../images/icon/alertWhite.png';
import infoIcon from '../../images/icon/icon-info.png';
import warningTriangleIcon from '../../images/icon/icon-warning-triangle.png';
import { InFirstLine } from '../theme/InFirstLine';
import { growing } from '../theme/styles';
import { ovTypography } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';

/**
 * Without `flexShrink` a long message would keep its full width in the row and run out of the box
 * instead of wrapping.
 */
const styles = StyleSheet.create({
  box: { ...growing, flexDirection: 'row', borderRadius: 4, padding: 8 },
  icon: { height: 16, width: 16 },
  message: { ...ovTypography('Tiny'), flexShrink: 1, marginLeft: 8, marginRight: 12 },
});

export const WarningIconTypes = {
  infoCircle: 'INFO_CIRCLE',
  warningTriangle: 'WARNING_TRIANGLE',
  warningCircle: 'WARNING_CIRCLE',
} as const;

export type WarningIconType = (typeof WarningIconTypes)[keyof typeof WarningIconTypes];

/**
 * Anything but the two tested types, so also `undefined`, falls through to the info picture.
 */
const warningIcon = (iconType: WarningIconType | undefined) => {
  if (iconType === WarningIconTypes.warningTriangle) {
    return { image: warningTriangleIcon, testIDSuffix: 'WarningIconTriangle' };
  }
  if (iconType === WarningIconTypes.warningCircle) {
    return { image: alertIcon, testIDSuffix: 'AlertWhite' };
  }
  return { image: infoIcon, testIDSuffix: 'IconInfo' };
};

type WarningMessageViewProps = {
  readonly message?: string;
  readonly iconType?: WarningIconType;
  readonly iconTintColor?: ColorValue;
  readonly backgroundColor?: ColorValue;
  /**
   * A prefix for both parts: 'order' with the triangle gives 'orderWarningIconTriangle' and
   * 'orderWarningMessage', while without it the bare suffixes remain.
   */
  readonly testID?: string;
};

export const WarningMessageView = ({
  message,
  iconType,
  iconTintColor,
  backgroundColor = '#FDF4E9',
  testID = '',
}: WarningMessageViewProps) => {
  const icon = warningIcon(iconType);

  return (
    <View style={[styles.box, { backgroundColor }]}>
      <InFirstLine of="Tiny">
        <Image
          source={icon.image}
          style={styles.icon}
          testID={`${testID}${icon.testIDSuffix}`}
          tintColor={iconTintColor}
        />
      </InFirstLine>
      <WholeWords style={styles.message} testID={`${testID}WarningMessage`}>
        {message}
      </WholeWords>
    </View>
  );
};
