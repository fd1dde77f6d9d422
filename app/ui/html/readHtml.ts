import { Parser } from 'htmlparser2';
import { BULLET_POINT } from '../../core/values/texts';
import { type HtmlScope, innerScope, wholeNumber } from './htmlScope';
import { listMarker } from './listMarker';

export type HtmlImage = {
  readonly source: string;
  readonly width: number | undefined;
  readonly height: number | undefined;
};

/** A piece of text under the same tags. The text of an image is its description. */
export type HtmlRun = Pick<HtmlScope, 'tags' | 'link'> & {
  readonly text: string;
  readonly image?: HtmlImage | undefined;
};

export type HtmlParagraph = Pick<HtmlScope, 'listDepth' | 'isCentred'> & {
  /** Line breaks between the paragraph before and this one; two leave an empty line. */
  readonly breaksBefore: number;
  /** The bullet or number of a list item, else empty. */
  readonly marker: string;
  readonly runs: readonly HtmlRun[];
};

const LINE_BLOCK =
  /^(address|article|aside|caption|center|dd|div|dt|fieldset|figcaption|figure|footer|form|header|li|main|nav|section|tr)$/;
const SPACED_BLOCK = /^(blockquote|dl|h[1-6]|hr|ol|p|pre|table|ul)$/;

const breaksAround = (name: string, outer: HtmlScope): number => {
  if (SPACED_BLOCK.test(name)) {
    const isInnerList = outer.listDepth > 0 && /^[ou]l$/.test(name);
    return isInnerList ? 1 : 2;
  }
  return LINE_BLOCK.test(name) ? 1 : 0;
};

const imageOf = ({ src, width, height }: Readonly<Record<string, string>>) =>
  src && /^(https:|data:image\/)/i.test(src)
    ? { source: src, width: wholeNumber(width), height: wholeNumber(height) }
    : undefined;

const SUPERSCRIPT_DIGITS = '⁰¹²³⁴⁵⁶⁷⁸⁹';

const drawnText = (source: string, { lineBreaks, isRaised }: HtmlScope): string => {
  // "$100" with the footnote 1 must not read as "$1001".
  const text = isRaised
    ? source.replace(/\d/g, digit => SUPERSCRIPT_DIGITS[Number(digit)] ?? digit)
    : source;
  switch (lineBreaks) {
    case 'preformatted':
      return text;
    case 'layout':
      return text.replace(/[ \t\r\n\f]+/g, ' ');
    case 'drawn':
      return text
        .replace(/[ \t\r\f]+/g, ' ')
        .replace(/ ?\n ?/g, '\n')
        .replace(/\n{3,}/g, '\n\n');
  }
};

const trimEnd = (runs: readonly HtmlRun[], keepsBlank: boolean): readonly HtmlRun[] => {
  const last = runs.at(-1);
  if (!last || last.image) return runs;
  const text = last.text.trimEnd() + (keepsBlank && last.text.endsWith(' ') ? ' ' : '');
  const others = runs.slice(0, -1);
  return text ? [...others, { ...last, text }] : trimEnd(others, keepsBlank);
};

/**
 * The paragraphs of an HTML text, to be drawn as native text. In a page, line breaks only lay out the
 * source; in a bare text they are drawn, since that is how the app's own texts are written.
 */
export const readHtml = (html: string): HtmlParagraph[] => {
  const paragraphs: HtmlParagraph[] = [];
  const outerScopes: HtmlScope[] = [];
  let scope: HtmlScope = { tags: [], listDepth: 0, lineBreaks: 'drawn' };
  let runs: HtmlRun[] = [];
  let breaksBefore = 0;
  let marker = '';

  const append = (text: string, image?: HtmlImage) => {
    const { tags, link, isHidden } = scope;
    if (isHidden || !(text || image)) return;
    const last = runs.at(-1);
    if (last?.tags === tags && !last.image && !image) {
      runs[runs.length - 1] = { ...last, text: last.text + text };
    } else {
      runs.push({ text, tags, link, image });
    }
  };

  const endParagraph = (breaksAfter: number, isEndOfText = false) => {
    if (runs.some(({ text, image }) => image || text.trim())) {
      const { listDepth, isCentred } = scope;
      // A bare text may go on with a link behind it, so a last blank counts.
      const ownRuns = trimEnd(runs, isEndOfText);
      paragraphs.push({ breaksBefore, marker, listDepth, isCentred, runs: ownRuns });
      breaksBefore = 0;
      marker = '';
    }
    runs = [];
    breaksBefore = Math.max(breaksBefore, breaksAfter);
  };

  const parser = new Parser({
    onopentag: (name, attributes) => {
      const breaks = breaksAround(name, scope);
      if (breaks > 0) endParagraph(breaks);

      if (name === 'li') {
        const { numbering } = scope;
        marker = numbering ? listMarker(numbering.type, numbering.next++) : BULLET_POINT;
      } else if (name === 'br' && runs.length > 0 && !runs.at(-1)?.text.endsWith('\n\n')) {
        append('\n');
      } else if (/^t[dh]$/.test(name) && runs.length > 0) {
        append('\u2003');
      } else if (name === 'img') {
        append(attributes.alt ?? '', imageOf(attributes));
      }

      outerScopes.push(scope);
      scope = innerScope(scope, name, attributes);
    },
    ontext: source => {
      const last = runs.at(-1);
      const followsBlank = !last || (!last.image && /\s$/.test(last.text));
      const text = drawnText(source, scope);
      const isPreformatted = scope.lineBreaks === 'preformatted';
      append(followsBlank && !isPreformatted ? text.replace(/^[ \n]+/, '') : text);
    },
    onclosetag: name => {
      const outer = outerScopes.pop() ?? scope;
      const breaks = breaksAround(name, outer);
      if (breaks > 0) endParagraph(breaks);
      scope = outer;
    },
  });
  parser.end(html);
  endParagraph(0, true);
  return paragraphs;
};
