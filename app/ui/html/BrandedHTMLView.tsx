/*
 * Draws HTML through HtmlView in the app's body typography.
 */
import { StyleSheet } from 'react-native';
import type { Maybe } from '../../core/values/valueTests';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { HtmlView } from './HtmlView';

const italic = ovFontStyle('italic');
const bold = ovFontStyle('bold');

/**
 * These entries replace the base styles HtmlView has for the same tags, while its links, headings
 * and struck text keep theirs; `u` has no base style there.
 */
const tagStyles = StyleSheet.create({
  i: italic,
  em: italic,
  b: bold,
  strong: bold,
  u: { textDecorationLine: 'underline' },
});

/** A short HTML text that reads like the text around it. */
export const BrandedHTMLView = ({ html }: { readonly html: Maybe<string> }) => (
  <HtmlView rootTextStyle={ovTypography('Body')} stylesheet={tagStyles} value={html} />
);
