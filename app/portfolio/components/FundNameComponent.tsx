import { StyleSheet, Text, View } from 'react-native';

import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovFontStyle } from '../../ui/theme/typography';

const text = {
  fontFamily: FontMetrics.normalFont,
  fontSize: FontMetrics.normalFontSize,
  lineHeight: 20,
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  name: { ...text, color: Colors.bodyText },
  shortName: ovFontStyle('bold'),
  longName: { ...text, color: Colors.paragraphSubTextColour, flexShrink: 1, marginLeft: 4 },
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
