import { StyleSheet } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';

const text = ovText(FontMetrics.quoteFontSize);

export const quoteStyles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row' },
  name: { ...text, color: Colors.bodyTextVeryDark, flex: 1, marginRight: 12 },
  price: { ...text, color: Colors.bodyText },
});
