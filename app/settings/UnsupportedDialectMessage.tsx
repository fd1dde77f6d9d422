/*
 * Shows a message with the supported languages below it as bullet points, all in a single text
 * block.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BULLET_POINT } from '../core/values/texts';
import { Colors } from '../ui/theme/colors';
import { ovTypography } from '../ui/theme/typography';

const styles = StyleSheet.create({
  block: { padding: 12, backgroundColor: Colors.outsideBackground },
  text: ovTypography('Small'),
});

interface UnsupportedDialectMessageProps {
  readonly message: string;
  readonly supportedLanguages: readonly string[];
}

/**
 * Message and languages are joined by line breaks: "M" with ["A", "B"] gives three lines, the last
 * two with bullets. An empty list leaves the message alone, without a trailing break.
 */
export const UnsupportedDialectMessage = ({
  message,
  supportedLanguages,
}: UnsupportedDialectMessageProps) => (
  <View style={styles.block}>
    <Text style={styles.text}>
      {[message, ...supportedLanguages.map(language => `${BULLET_POINT} ${language}`)].join('\n')}
    </Text>
  </View>
);
