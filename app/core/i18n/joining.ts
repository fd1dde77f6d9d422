import { formatString } from '../values/formatString';
import type { Maybe } from '../values/valueTests';
import { dialectOfStrings, type DialectCode } from './strings';

/** The marks between texts that the app joins by itself, where a table has no text for the whole. */
interface Marks {
  readonly colon: string;
  readonly comma: string;
  readonly fullStop: string;
  readonly brackets: string;
}

const WESTERN: Marks = { colon: ': ', comma: ', ', fullStop: '.', brackets: '({0})' };
const FRENCH: Marks = { ...WESTERN, colon: '\u00a0: ' };
const CHINESE: Marks = { colon: '：', comma: '，', fullStop: '。', brackets: '（{0}）' };

const MARKS: Readonly<Record<DialectCode, Marks | undefined>> = {
  fr: FRENCH,
  fr_CA: FRENCH,
  ja: { ...CHINESE, colon: ': ', comma: '、' },
  zh_CN: CHINESE,
  zh_HK: CHINESE,
};

const marks = (): Marks => MARKS[dialectOfStrings] ?? WESTERN;

/** A full-width mark has its blank within, and Chinese and Japanese words have none between them. */
const WITHOUT_BLANK = /[\u3000-\u303f\uff00-\uffef]|[\u3040-\u9fff]{2}/;

const blankBetween = (before: string, after: string): string =>
  WITHOUT_BLANK.test(before.slice(-1) + after.charAt(0)) ? '' : ' ';

/** Between two sentences that are drawn apart. */
export const blankAfterSentence = (): string => blankBetween(marks().fullStop, '');

/** Sentences, or parts of one, that follow each other. What is missing leaves no blank behind. */
export const joinPhrases = (...phrases: readonly Maybe<string>[]): string =>
  phrases.reduce<string>(
    (text, phrase) =>
      text && phrase ? text + blankBetween(text, phrase) + phrase : text || (phrase ?? ''),
    '',
  );

/** "8 shares, good till cancel" */
export const joinList = (...texts: readonly Maybe<string>[]): string =>
  texts.filter(text => text).join(marks().comma);

/** "Total: ", to be followed by its value. */
export const asLabel = (text: Maybe<string>): string => (text ? text + marks().colon : '');

/** Where nothing follows on the same line: "Total:" */
export const asLabelAlone = (text: Maybe<string>): string => asLabel(text).trimEnd();

export const endSentence = (text: string): string => {
  const { fullStop } = marks();
  return text.endsWith(fullStop) ? text : text + fullStop;
};

export const inBrackets = (text: string): string => formatString(marks().brackets, text);

/** "Vest (SOT 12)", "Vest" or "(SOT 12)" */
export const withRemark = (text: Maybe<string>, remark: Maybe<string>): string =>
  joinPhrases(text, remark && inBrackets(remark));
