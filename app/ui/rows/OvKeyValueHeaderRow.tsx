/*
 * Draws the heading above a group of key-value rows, with an optional smaller text after it. The
 * two share a baseline, and the smaller one moves to the next line when there is no room. With
 * neither text, the padded bar is still drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { ovText } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { KeyValueStyles } from './KeyValueStyles';

const styles = StyleSheet.create({
  row: { alignItems: 'baseline', columnGap: 6, flexWrap: 'wrap' },
  suffix: {
    ...ovText(14, Colors.outsideHeadingTextColor),
    flexShrink: 1,
    lineHeight: 16,
    textAlign: 'left',
  },
});

type OvKeyValueHeaderRowProps = {
  readonly testID?: string;
  readonly headerText?: string | null;
  readonly headerSmallSuffixText?: string | null;
};

export const OvKeyValueHeaderRow = ({
  testID,
  headerText,
  headerSmallSuffixText,
}: OvKeyValueHeaderRowProps) => {
  // Null and undefined become an empty title, which is not drawn. The testID is built from the
  // capitals without their spaces: "Plan details" gives "subtitlePLANDETAILS".
  const title = (headerText ?? '').toUpperCase();

  return (
    <View style={[KeyValueStyles.header, styles.row]} testID={testID}>
      {title !== '' && (
        <WholeWords
          accessibilityRole="header"
          style={KeyValueStyles.headerText}
          testID={tID(`subtitle${title.replace(/\s/g, '')}`)}
        >
          {title}
        </WholeWords>
      )}
      {headerSmallSuffixText ? <Text style={styles.suffix}>{headerSmallSuffixText}</Text> : null}
    </View>
  );
};
