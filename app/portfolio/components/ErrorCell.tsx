/*
 * Gives the shared error tile the look of a list row, so that a message can take the place of rows
 * within a list.
 */
import { StyleSheet } from 'react-native';

import { ErrorTile } from '../../ui/messages/ErrorTile';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';

/**
 * Zero margins and square corners let the tile run to the edges like a row, and the hairline
 * closes it off below.
 */
const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderRadius: 0,
    flexDirection: 'column',
    margin: 0,
  },
  text: {
    ...ovFontStyle('italic'),
    marginLeft: 0,
    marginRight: 0,
    marginTop: 9,
    textAlign: 'center',
  },
});

/** Stands in for rows that cannot be shown, as wide as they are. */
export const ErrorCell = ({ errorMessage }: { readonly errorMessage: string }) => (
  <ErrorTile
    additionalContainerStyle={styles.cell}
    additionalTextStyle={styles.text}
    errorMessage={errorMessage}
  />
);
