/*
 * Draws one row of an option list, with a checkmark when it is chosen, and reports presses through
 * onPress. The row keeps no state: the mark follows showCheckmark. When its list is drawn again,
 * the row follows only if its key, its description or its mark has changed.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import checkmarkIcon from '../../images/icon/checkmark.png';
import { TouchableHighlight } from '../../ui/buttons/touchables';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: Colors.cardBorderColor,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  description: { ...ovTypography('Body'), flex: 1 },
});

interface CheckmarkListItemProps {
  readonly optionKey: string;
  readonly description: string;
  readonly showCheckmark: boolean;
  readonly canSelectMultiple?: boolean;
  /**
   * isChecked is the state before the press. A new function alone does not redraw the row, which
   * goes on calling the earlier one; so the key and the state come as arguments, and a handler
   * must not count on newer values that it closes over.
   */
  readonly onPress: (optionKey: string, isChecked: boolean) => void;
}

const Row = ({
  optionKey,
  description,
  showCheckmark,
  canSelectMultiple = false,
  onPress,
}: CheckmarkListItemProps) => (
  <TouchableHighlight
    accessibilityRole={canSelectMultiple ? 'checkbox' : 'radio'}
    accessibilityState={{ checked: showCheckmark }}
    onPress={() => onPress(optionKey, showCheckmark)}
    testID={tID(`touchableOption-${optionKey}`)}
    underlayColor={Colors.touchableUnderlayColor}
  >
    <View style={styles.row}>
      <WholeWords style={styles.description}>{description}</WholeWords>
      {showCheckmark && (
        <Image source={checkmarkIcon} tintColor={Colors.lightBackgroundInteractiveColor} />
      )}
    </View>
  </TouchableHighlight>
);

/** A list of all countries would be slow to follow each letter typed, were every row drawn again. */
export const CheckmarkListItem = memo(
  Row,
  (before, now) =>
    before.optionKey === now.optionKey &&
    before.description === now.description &&
    before.showCheckmark === now.showCheckmark,
);
