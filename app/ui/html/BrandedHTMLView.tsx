import { StyleSheet } from 'react-native';
import type { Maybe } from '../../core/values/valueTests';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { HtmlView } from './HtmlView';

const body = ovTypography('Body');
const italic = { ...body, ...ovFontStyle('italic') };
const bold = { ...body, ...ovFontStyle('bold') };

const tagStyles = StyleSheet.create({
  body,
  p: body,
  i: italic,
  em: italic,
  b: bold,
  strong: bold,
  u: { ...body, textDecorationLine: 'underline' },
});

/** A short HTML text that reads like the text around it. */
export const BrandedHTMLView = ({ html }: { readonly html: Maybe<string> }) => (
  <HtmlView rootTextStyle={body} stylesheet={tagStyles} value={html} />
);
