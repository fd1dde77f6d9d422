import createStyle from 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle.js';
import { fontScale } from './phone';

type CreateStyle = typeof createStyle;

/** What grows with the text size that the phone's settings ask for. */
const SCALED = new Set(['fontSize', 'letterSpacing', 'lineHeight']);

const enlarge = (property: string, value: unknown): unknown => {
  if (SCALED.has(property) && typeof value === 'number') {
    return value * fontScale;
  }
  return property === 'font' && typeof value === 'string'
    ? value.replace(/^\d+(?=px)/, size => String(Number(size) * fontScale))
    : value;
};

const createReactDOMStyle: CreateStyle = (style, isInline) =>
  createStyle(
    Object.fromEntries(
      Object.entries(style).map(([property, value]) => [property, enlarge(property, value)]),
    ),
    isInline,
  );

/** A browser has no text size of its own that an app follows, so that every text is drawn larger. */
export default fontScale === 1 ? createStyle : createReactDOMStyle;
