import { fontScale } from '../web/phone';
import type { View } from './views';

type Run = {
  readonly text: string;
  readonly fontSize: number;
  readonly lineHeight?: number;
  /** How far the phone's setting may enlarge it. */
  readonly largestScale: number;
};

type Line = { width: number; height: number };

const numberOr = <Else>(value: unknown, otherwise: Else): number | Else =>
  typeof value === 'number' ? value : otherwise;

/** The pieces of a text, each with the style that it has of its own or from the text around it. */
const runsOf = ({ kind, props, children }: View, around: Run): readonly Run[] => {
  const run = {
    text: props.text ?? '',
    fontSize: numberOr(props.fontSize, around.fontSize),
    lineHeight: numberOr(props.lineHeight, around.lineHeight),
    largestScale:
      props.allowFontScaling === false
        ? 1
        : numberOr(props.maxFontSizeMultiplier, 0) || around.largestScale,
  };
  return kind === 'RCTRawText' ? [run] : children.flatMap(child => runsOf(child, run));
};

/** Near enough to see what stands beside and below what: all letters are equally wide, Asian ones square. */
const widthOf = (text: string, fontSize: number): number =>
  Array.from(text.replace(/[\u00ad\u200b]/g, '')).reduce(
    (width, letter) => width + (letter > '\u2e80' ? 1 : 0.52) * fontSize,
    0,
  );

/** A new line may begin after a blank, a hyphen or a slash, and beside Asian letters. */
const BREAKS = /(?<=[\s\u00ad\u200b/-]|[\u2e80-\uffff])/;

/** A text has just the room that it asked for, in whole pixels. */
const ROUNDING = 0.5;

/** The room that a text takes where this width is left for it. */
export const measureText = (text: View, available: number): Line => {
  const lines: Line[] = [{ width: 0, height: 0 }];
  const plain = { text: '', fontSize: 14, largestScale: Infinity };
  for (const { text: words, largestScale, ...run } of runsOf(text, plain)) {
    const scale = Math.min(fontScale, largestScale);
    const fontSize = run.fontSize * scale;
    for (const word of words.split(BREAKS)) {
      const width = widthOf(word, fontSize);
      let line = lines.at(-1) ?? { width: 0, height: 0 };
      if (line.width > 0 && line.width + widthOf(word.trimEnd(), fontSize) > available + ROUNDING) {
        line = { width: 0, height: 0 };
        lines.push(line);
      }
      line.width += width;
      line.height = Math.max(line.height, run.lineHeight ? run.lineHeight * scale : fontSize * 1.2);
      if (word.endsWith('\n')) {
        lines.push({ width: 0, height: line.height });
      }
    }
  }
  const shown = lines.slice(0, numberOr(text.props.numberOfLines, 0) || undefined);
  return {
    width: Math.min(available, Math.max(...shown.map(({ width }) => width))),
    height: shown.reduce((sum, { height }) => sum + height, 0),
  };
};
