/*
 * Renders the heading above a block of figures, in capitals and announced as a header by screen
 * readers.
 */
import { StyleSheet, Text, View } from 'react-native';

import { KeyValueStyles } from '../../ui/rows/KeyValueStyles';
import { tID } from '../../ui/theme/testIds';

const styles = StyleSheet.create({ heading: { paddingBottom: 6 } });

/** Stands over a block of figures. */
export const BreakdownHeading = ({ text }: { readonly text: string }) => {
  // 'Net pay' is shown as 'NET PAY' and gives the test ID part 'blockHeadingNETPAY', without white
  // space.
  const heading = text.toUpperCase();
  return (
    <View style={[KeyValueStyles.header, KeyValueStyles.bordered, styles.heading]}>
      <Text
        accessibilityRole="header"
        style={KeyValueStyles.headerText}
        testID={tID(`blockHeading${heading.replace(/\s/g, '')}`)}
      >
        {heading}
      </Text>
    </View>
  );
};
