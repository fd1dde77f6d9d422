import { StyleSheet, Text, View } from 'react-native';

import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  name: { ...ovTypography('Small'), color: Colors.bodyText },
  shortName: ovFontStyle('bold'),
  longName: {
    ...ovTypography('Small'),
    color: Colors.paragraphSubTextColour,
    flexShrink: 1,
    marginLeft: 4,
  },
});

/** A fund as "ACME (Acme Corporation)". */
export const FundNameComponent = ({
  simpleFundInfo: { shortName, longName },
}: {
  readonly simpleFundInfo: SimpleFundInfo;
}) => {
  if (!longName) {
    return null;
  }
  return shortName ? (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.name, styles.shortName]} testID={tID('fundName')}>
        {shortName}
      </Text>
      <Text numberOfLines={1} style={styles.longName} testID={tID('fundNameSymbol')}>
        ({longName})
      </Text>
    </View>
  ) : (
    <Text numberOfLines={1} style={styles.name} testID={tID('fundName')}>
      {longName}
    </Text>
  );
};
