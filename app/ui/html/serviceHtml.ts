import { removeAllNewLines } from '../../core/values/texts';
import { isStringPresent, type Maybe } from '../../core/values/valueTests';

// Each also takes longer tag names that start alike: <pre> counts as <p>.
const OPENING_PARAGRAPH = /<\s*p.*?>/g;
const CLOSING_PARAGRAPH = /<\s*\/p.*?>/g;
const IMAGE = /<\s*img.*?>/g;
const SPAN = /<\s*\/?span.*?>/g;
const LINE_BREAK = /<\s*br.*?>/g;

const withPlainLineBreaks = (html: string): string =>
  html.replace(SPAN, '').replace(LINE_BREAK, '\n').trim();

/** Bare paragraphs whose only line breaks are those that the text asks for. */
export const fixDictionaryTermHtml = (html: Maybe<string>): string =>
  withPlainLineBreaks(
    removeAllNewLines(html?.replace(OPENING_PARAGRAPH, '<p>').replace(CLOSING_PARAGRAPH, '</p>')),
  );

/** One paragraph without images. */
export const fixTemplateHtmlStripImages = (html: Maybe<string>): string =>
  isStringPresent(html)
    ? `<p>${withPlainLineBreaks(
        html.replace(OPENING_PARAGRAPH, '').replace(CLOSING_PARAGRAPH, '').replace(IMAGE, ''),
      )}</p>`
    : '';

/** A note that is shown as plain text, but comes with its quotes written as character references. */
export const withTypographicQuotes = (note: string): string =>
  note.replaceAll('&#8220;', '“').replaceAll('&#8221;', '”');
