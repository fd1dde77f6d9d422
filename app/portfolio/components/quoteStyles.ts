import { StyleSheet } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { sideBySide } from '../../ui/theme/sideBySide';
import { FontMetrics, ovText } from '../../ui/theme/typography';

const text = ovText(FontMetrics.quoteFontSize);

export const quoteStyles = StyleSheet.create({
  line: { ...sideBySide.line, alignItems: 'center' },
  name: { ...text, color: Colors.bodyTextVeryDark, ...sideBySide.left },
  price: { ...text, color: Colors.bodyText, marginLeft: 'auto' },
});
