/*
 * Turns an HTML string into native text. The string is read into a flat list of paragraphs, each
 * with its marker, list depth, centring and runs, and each is drawn as a row of its own. One set
 * of styles lays out the rows, another is keyed by tag and goes to drawHtmlRuns, with openLink to
 * handle links.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { drawHtmlRuns } from '../ui/html/drawHtmlRuns';
import { wrapHtmlIfNeeded } from '../ui/html/htmlPage';
import { openLink } from '../ui/html/openLink';
import { readHtml } from '../ui/html/readHtml';
import { ovFontStyle } from '../ui/theme/typography';
import type { Theme } from './Theme';
import { useStyles } from './ThemeContext';

/**
 * Serves as the least width of a marker and as the step for each list level: depth 1 starts at 0,
 * depth 3 at (3 - 1) * 24 = 48.
 */
const INDENT = 24;

/**
 * The marker has a minimum width and not a fixed one, so a long marker moves its text along
 * instead of being squeezed.
 */
const buildStyles = ({ spacing, typography }: Theme) =>
  StyleSheet.create({
    paragraph: { flexDirection: 'row' },
    spacedParagraph: { flexDirection: 'row', marginTop: spacing.l },
    marker: { ...typography.paragraph, minWidth: INDENT },
    text: { ...typography.paragraph, flex: 1 },
    centredText: { ...typography.paragraph, flex: 1, textAlign: 'center' },
  });

/**
 * The keys are the tag names in lower case. The const assertions keep values such as 'underline'
 * literal, as text styles require; a plain string would not type-check.
 */
const buildTagStyles = ({ colors, typography }: Theme) => {
  const bold = ovFontStyle('bold');
  const italic = ovFontStyle('italic');
  const struck = { textDecorationLine: 'line-through' } as const;
  return {
    h1: typography.heading4Bold,
    h2: typography.heading5Bold,
    h3: typography.heading6,
    h4: typography.paragraphBold,
    h5: typography.paragraphBold,
    h6: typography.paragraphBold,
    b: bold,
    strong: bold,
    th: bold,
    i: italic,
    em: italic,
    u: { textDecorationLine: 'underline' },
    del: struck,
    s: struck,
    strike: struck,
    a: { color: colors.link.defaultColor, textDecorationLine: 'underline' },
  } as const;
};

/** A whole HTML document, laid out as native text with its headings, lists and images. */
export const HtmlViewer = ({ html }: { readonly html: string }) => {
  const styles = useStyles(buildStyles);
  const tagStyles = useStyles(buildTagStyles);
  // Read as a page: the line breaks of its source only lay it out.
  const paragraphs = useMemo(() => readHtml(wrapHtmlIfNeeded(html)), [html]);

  // A gap needs more than one break before the paragraph, and the first never gets one:
  // breaksBefore 1 just starts a new row, 2 adds the spacing.
  return (
    <View>
      {paragraphs.map(({ breaksBefore, marker, listDepth, isCentred, runs }, index) => (
        <View
          key={`paragraph${index}`}
          style={index > 0 && breaksBefore > 1 ? styles.spacedParagraph : styles.paragraph}
        >
          {listDepth > 0 && (
            <Text style={[styles.marker, { marginLeft: (listDepth - 1) * INDENT }]}>{marker}</Text>
          )}
          <Text style={isCentred ? styles.centredText : styles.text}>
            {drawHtmlRuns(runs, { styles: tagStyles, linkHandler: openLink })}
          </Text>
        </View>
      ))}
    </View>
  );
};
