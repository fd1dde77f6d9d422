/*
 * Draws one choice of a list as a pressable row, with its text at the left and a chevron or a lock
 * at the right. The row keeps no state: a press hands the text and the index it was given back to
 * the caller, so one handler can serve a whole list.
 */
import { Image, StyleSheet, View } from 'react-native';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import chevronIcon from '../../images/icon/chevronForwardWhite17.png';
import lockIcon from '../../images/icon/icon-lock.png';
import { TouchableHighlight } from '../buttons/touchables';
import { Colors } from '../theme/colors';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomColor: Colors.cardBorderColor,
    borderBottomWidth: 1,
    marginHorizontal: 16,
    paddingVertical: 12,
  },
  text: { ...ovTypography('Body'), ...ovFontStyle('bold'), flex: 1 },
  iconBox: { marginLeft: 16 },
  icon: { tintColor: '#5b6f73' },
});

export const ICON_TYPE_CHEVRON = 'CHEVRON';
export const ICON_TYPE_LOCK = 'LOCK';

type ChoiceListItemProps = {
  readonly listItem: string;
  readonly index: number;
  /**
   * Changes the picture only: a row with a lock still reports its press.
   */
  readonly iconType?: typeof ICON_TYPE_CHEVRON | typeof ICON_TYPE_LOCK | '';
  readonly onPress?: (listItem: string, index: number) => void;
};

export const ChoiceListItem = ({ listItem, index, iconType, onPress }: ChoiceListItemProps) => {
  // The chevron is the default, for a missing type as well as for an empty one; the lock has to be
  // asked for.
  const hasChevron = isStringNullOrEmpty(iconType) || iconType === ICON_TYPE_CHEVRON;

  return (
    <TouchableHighlight
      accessibilityRole="button"
      onPress={() => onPress?.(listItem, index)}
      underlayColor={Colors.touchableUnderlayColor}
    >
      <View style={styles.row}>
        <WholeWords style={styles.text}>{listItem}</WholeWords>
        <View style={styles.iconBox}>
          <Image source={hasChevron ? chevronIcon : lockIcon} style={styles.icon} />
        </View>
      </View>
    </TouchableHighlight>
  );
};
