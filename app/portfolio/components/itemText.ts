import type { TextStyle } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';

/** Of the holdings and events in a list. */
export const itemText: TextStyle = {
  ...ovText(FontMetrics.largeFontSize, Colors.bodyText),
  lineHeight: 22,
};
