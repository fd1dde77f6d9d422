/*
 * Turns the runs of a paragraph into native text. Neighbouring runs with the same link are grouped
 * first, so that a link is pressed as one piece. Each run is then offered to the custom renderer,
 * and drawn here as an image or a styled text if that gives nothing.
 */
import { Fragment, type ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { LargeText } from '../theme/LargeText';
import { HtmlImage } from './HtmlImage';
import type { HtmlRun } from './readHtml';

export type HtmlTagStyles = Readonly<Record<string, TextStyle>>;

export type HtmlDrawing = {
  readonly styles: HtmlTagStyles;
  readonly linkHandler: (url: string) => unknown;
  /** Draws a run in its own way, or nothing to leave it as it is. */
  readonly customRenderer?: ((run: HtmlRun) => ReactNode) | undefined;
};

const isHeading = (tag: string): boolean => /^h[1-6]$/.test(tag);
const isLinkOrHeading = (tag: string): boolean => tag === 'a' || isHeading(tag);

// A link that holds bold text still looks like a link, and a heading keeps its size.
const runStyles = (tags: readonly string[], styles: HtmlTagStyles) =>
  [...tags.filter(tag => !isLinkOrHeading(tag)), ...tags.filter(isLinkOrHeading)].map(
    tag => styles[tag],
  );

/**
 * Joins neighbours only, which keeps the order of the text: links x, x, none, x make three groups.
 * Runs without a link equal each other too and share a group.
 */
const groupByLink = (runs: readonly HtmlRun[]): HtmlRun[][] => {
  const groups: HtmlRun[][] = [];
  for (const run of runs) {
    const group = groups.at(-1);
    if (group && group[0]?.link === run.link) group.push(run);
    else groups.push([run]);
  }
  return groups;
};

const drawRun = ({ text, tags, image }: HtmlRun, styles: HtmlTagStyles) => {
  // The text of an image run serves as its description.
  if (image) {
    return <HtmlImage description={text} image={image} />;
  }
  const RunText = tags.some(isHeading) ? LargeText : Text;
  return <RunText style={runStyles(tags, styles)}>{text}</RunText>;
};

export const drawHtmlRuns = (
  runs: readonly HtmlRun[],
  { styles, linkHandler, customRenderer }: HtmlDrawing,
): ReactNode =>
  groupByLink(runs).map((group, groupIndex) => {
    // The runs of a group share their link and a group is never empty, so the first one speaks for
    // all.
    const link = group[0]?.link;
    const texts = group.map((run, index) => (
      <Fragment key={`run${index}`}>{customRenderer?.(run) ?? drawRun(run, styles)}</Fragment>
    ));
    const key = `group${groupIndex}`;
    return link ? (
      <Text accessibilityRole="link" key={key} onPress={() => linkHandler(link)}>
        {texts}
      </Text>
    ) : (
      <Fragment key={key}>{texts}</Fragment>
    );
  });
