import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  fundName: {
    ...ovFontStyle('bold'),
    color: Colors.selectedItemColor,
    fontSize: 14,
    marginBottom: 4,
    textAlign: 'center',
  },
});

export const QuoteTitle = ({ fundName }: { readonly fundName: string }) => (
  <Text style={styles.fundName} testID="fundName">
    {fundName}
  </Text>
);
