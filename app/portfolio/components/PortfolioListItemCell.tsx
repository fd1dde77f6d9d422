/*
 * Draws a pressable row with a date and a name on one line, an optional description below and a
 * disclosure indicator. A press calls onSelect. When the pressed look appears or goes away, the
 * row reports it through onHighlight and onUnhighlight, by which the list can hide and restore the
 * separators around it.
 */
import { StyleSheet, Text, type TextStyle, View, type StyleProp } from 'react-native';

import { OvDisclosureIndicatorAppender } from '../../ui/rows/OvDisclosureIndicatorAppender';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { sideBySide } from '../../ui/theme/sideBySide';
import { ovFontStyle } from '../../ui/theme/typography';
import { itemText } from './itemText';

/**
 * The later paddingRight overrides the general padding, so the row has 8 at the right and 12 on
 * the other sides.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: Colors.contentBackground, padding: 12, paddingRight: 8 },
  date: { ...itemText, ...ovFontStyle('bold'), color: Colors.bodyTextVeryDark },
  name: { ...itemText, ...sideBySide.right },
  description: itemText,
});

/** What a list passes on to its rows: the lines beside a pressed row disappear. */
export type ListItemCellHandlers = {
  readonly onSelect: () => void;
  /**
   * Has to be paired with onUnhighlight, or the separators would stay hidden after the press.
   */
  readonly onHighlight: () => void;
  readonly onUnhighlight: () => void;
};

type PortfolioListItemCellProps = ListItemCellHandlers & {
  /**
   * May be undefined but can't be left out, so each caller has to decide on it.
   */
  readonly testID: string | undefined;
  readonly date: string;
  readonly name: string;
  /**
   * Applied after the row's own name style, so its values win, such as the warning colour of a
   * cancelled certificate's number.
   */
  readonly nameStyle?: StyleProp<TextStyle>;
  /**
   * Missing or empty, it leaves out the second line altogether.
   */
  readonly description?: string;
};

/** A holding that its date tells apart, with its name at the right; opens its details. */
export const PortfolioListItemCell = ({
  testID,
  date,
  name,
  nameStyle,
  description,
  onSelect,
  onHighlight,
  onUnhighlight,
}: PortfolioListItemCellProps) => (
  <OvTouchFeedback
    onHideUnderlay={onUnhighlight}
    onPress={onSelect}
    onShowUnderlay={onHighlight}
    testID={testID}
  >
    <OvDisclosureIndicatorAppender style={styles.row}>
      <View style={sideBySide.line}>
        <Text style={styles.date}>{date}</Text>
        <Text style={[styles.name, nameStyle]}>{name}</Text>
      </View>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </OvDisclosureIndicatorAppender>
  </OvTouchFeedback>
);
