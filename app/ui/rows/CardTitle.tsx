/*
 * Draws a heading in capitals through LargeText, which limits how far the phone enlarges it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Colors } from '../theme/colors';
import { LargeText } from '../theme/LargeText';
import { FontMetrics, ovFontStyle } from '../theme/typography';

const styles = StyleSheet.create({
  title: {
    ...ovFontStyle('bold'),
    color: Colors.cardTitle,
    fontSize: FontMetrics.normalFontSize,
    paddingTop: 4,
  },
});

type CardTitleProps = {
  readonly text?: string;
  readonly testID?: string;
  readonly textStyle?: StyleProp<TextStyle>;
};

/**
 * Without the empty defaults, a missing text would fail at `toUpperCase`, and a missing testID
 * would give "undefinedTitle" instead of "Title".
 */
export const CardTitle = ({ text = '', testID = '', textStyle }: CardTitleProps) => (
  <View>
    <LargeText
      accessibilityRole="header"
      style={[styles.title, textStyle]}
      testID={`${testID}Title`}
    >
      {text.toUpperCase()}
    </LargeText>
  </View>
);
