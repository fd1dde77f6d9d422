/*
 * Lays out one task row: a title, a content line, a date and, when the row leads somewhere, a
 * chevron. The texts are built once and then placed either in a touchable or in a plain view,
 * depending on onPress.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import chevronIcon from '../../images/official/chevron-right.png';
import { TouchableHighlight } from '../../ui/buttons/touchables';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';

const styles = StyleSheet.create({
  row: {
    backgroundColor: Colors.contentBackground,
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  texts: { flex: 1 },
  title: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  content: { ...ovTypography('Small'), marginTop: 4 },
  date: { ...ovTypography('Tiny'), marginTop: 4 },
  indicator: { alignItems: 'flex-end', justifyContent: 'center', marginLeft: 16 },
  chevron: { tintColor: Colors.disclosureIndicatorTintColor },
});

type TaskItemProps = {
  readonly title: string;
  /**
   * Only an empty string leaves the line out; other content is wrapped in WholeWords.
   */
  readonly content: ReactNode;
  /**
   * Shown as it comes, so callers format it first. An empty string leaves the line out.
   */
  readonly date: string;
  /** Opens what does the task; without it the task is done elsewhere. */
  readonly onPress?: () => void;
  /**
   * Set on the touchable only, so a row without onPress does not carry it.
   */
  readonly testID?: string;
};

export const TaskItem = ({ title, content, date, onPress, testID }: TaskItemProps) => {
  const texts = (
    <View style={styles.texts}>
      <WholeWords style={styles.title}>{title}</WholeWords>
      {content !== '' && <WholeWords style={styles.content}>{content}</WholeWords>}
      {date !== '' && <Text style={styles.date}>{date}</Text>}
    </View>
  );

  // The button role and the chevron belong to the pressable form alone, so a row that does nothing
  // is not presented as a button.
  return onPress ? (
    <TouchableHighlight
      accessibilityRole="button"
      onPress={onPress}
      testID={testID}
      underlayColor={Colors.touchableUnderlayColor}
    >
      <View style={styles.row}>
        {texts}
        <View style={styles.indicator}>
          <Image source={chevronIcon} style={styles.chevron} />
        </View>
      </View>
    </TouchableHighlight>
  ) : (
    <View style={styles.row}>{texts}</View>
  );
};
