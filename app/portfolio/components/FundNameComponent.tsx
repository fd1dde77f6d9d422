/*
 * Writes a fund's name on one text line, the short name in bold followed by the long name in
 * parentheses, or the long name alone.
 */
import { StyleSheet, Text } from 'react-native';

import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  name: { ...ovTypography('Small'), color: Colors.bodyText },
  shortName: ovFontStyle('bold'),
  longName: { color: Colors.paragraphSubTextColour },
});

/** A fund as "ACME (Acme Corporation)". */
export const FundNameComponent = ({
  simpleFundInfo: { shortName, longName },
}: {
  readonly simpleFundInfo: SimpleFundInfo;
}) => {
  // The long name decides: without it nothing is drawn, even when there is a short name.
  if (!longName) {
    return null;
  }
  // The test ID 'fundName' marks the short name if there is one, otherwise the long name.
  return shortName ? (
    <Text style={styles.name}>
      <Text style={styles.shortName} testID={tID('fundName')}>
        {shortName}
      </Text>{' '}
      <Text style={styles.longName} testID={tID('fundNameSymbol')}>
        ({longName})
      </Text>
    </Text>
  ) : (
    <Text style={styles.name} testID={tID('fundName')}>
      {longName}
    </Text>
  );
};
