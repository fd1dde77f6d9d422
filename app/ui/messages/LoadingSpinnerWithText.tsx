/*
 * Shows a spinner with a line of text 16 points below it, or the spinner alone when there is no
 * text. The empty case returns early, so neither the column nor an empty line takes up room.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { ovTypography } from '../theme/typography';
import { LoadingSpinner } from './LoadingSpinner';

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  text: { ...ovTypography('Body'), marginTop: 16 },
});

type LoadingSpinnerWithTextProps = {
  readonly text?: string;
  readonly textAlign?: TextStyle['textAlign'];
};

export const LoadingSpinnerWithText = ({ text, textAlign = 'auto' }: LoadingSpinnerWithTextProps) =>
  isStringNullOrEmpty(text) ? (
    <LoadingSpinner />
  ) : (
    <View style={styles.column}>
      <LoadingSpinner />
      <Text style={[styles.text, { textAlign }]}>{text}</Text>
    </View>
  );
