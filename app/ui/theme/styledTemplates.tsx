/*
 * Fills templates such as "Sell {0} of {1}" with styled texts or elements and returns a list of
 * runs for the caller to put inside a Text. The exported functions all end in fillWithRuns, which
 * cuts the template into pieces and leaves the drawing of an argument to a callback. Money takes
 * the longest way: it picks a template by the symbol's position, then goes through the emphasis
 * and style functions.
 */
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { getCurrencySymbolPosition } from '../../core/values/formatDialect';
import { type CurrencyDisplay, moneyParts } from '../../core/values/formatNumbers';
import type { JsonMoney } from '../../core/values/money';
import { closeUpChinese } from '../../core/values/formatString';
import type { Maybe } from '../../core/values/valueTests';
import { ovFontStyle } from './typography';

/** A text is drawn in the template's style, a record only when it is highlighted. */
export type StyledTextArgument = string | { readonly text: string; readonly highlight: boolean };

/**
 * Marks where to cut a template. It must not occur in a template itself, for it would be cut there
 * and the mark lost.
 */
const PIECE_END = '###';

/** The runs of a filled template, to be put inside one text. Unfilled placeholders stay visible. */
const fillWithRuns = <Argument,>(
  template: Maybe<string>,
  args: readonly Argument[],
  draw: (argument: NonNullable<Argument>) => ReactNode,
): ReactNode[] => {
  if (template === null || template === undefined) return [];
  // Only single digits count, so {0} to {9} are placeholders and {10} is plain text. "Sell {0}"
  // becomes "Sell ###{0}###" and splits into "Sell ", "{0}" and an empty piece.
  const pieces = template.replace(/\{\d\}/g, `${PIECE_END}$&${PIECE_END}`).split(PIECE_END);
  return pieces.map((piece, position) => {
    const key = `key_${position + 1}`;
    // Plain text has no digit to find and gets args.length, which sends it down the same path as a
    // placeholder without an argument: with two arguments, both "Sell " and "{2}" get 2 and are
    // drawn as they stand.
    const index = Number(/^\{(\d)\}$/.exec(piece)?.[1] ?? args.length);
    if (index >= args.length) return <Text key={key}>{piece}</Text>;
    const argument = args[index];
    // An argument that is null, undefined or an empty text draws nothing. The key sits on the
    // fragment, so draw need not set one.
    return argument ? <Fragment key={key}>{draw(argument)}</Fragment> : null;
  });
};

/**
 * Turns 0 into "0" before fillWithRuns sees it, where a bare 0 would count as missing.
 */
const numberAsText = (argument: Maybe<StyledTextArgument | number>) =>
  typeof argument === 'number' ? String(argument) : argument;

/**
 * Lays the style over highlighted arguments only; the template's own words keep the style of the
 * text around them.
 */
export const formatStringWithStyle = (
  style: StyleProp<TextStyle>,
  template: Maybe<string>,
  ...args: readonly Maybe<StyledTextArgument | number>[]
): ReactNode[] => {
  // The type of null is "object" too, hence the optional access to its text.
  const texts = args.map(argument => (typeof argument === 'object' ? argument?.text : argument));
  return fillWithRuns(
    template && closeUpChinese(template, texts),
    args.map(numberAsText),
    argument => {
      // A bare text, or a number made into one, counts as highlighted.
      const { text, highlight } =
        typeof argument === 'string' ? { text: argument, highlight: true } : argument;
      // Without highlight the style is false, which React Native ignores.
      return <Text style={highlight && style}>{text}</Text>;
    },
  );
};

export const formatStringWithEmphasis = (
  template: Maybe<string>,
  ...args: readonly Maybe<StyledTextArgument | number>[]
): ReactNode[] => formatStringWithStyle(ovFontStyle('bold'), template, ...args);

export const formatStringWithElements = (
  template: Maybe<string>,
  ...elements: readonly Maybe<ReactElement>[]
): ReactNode[] => fillWithRuns(template, elements, element => element);

/** The text of `formatJsonMoney` with the amount in bold and the symbol plain. */
export const formatJsonMoneyWithEmphasis = (
  money: Maybe<JsonMoney>,
  extraDigits?: number,
  display?: CurrencyDisplay,
): ReactNode[] => {
  // Money that is missing or has no amount gives no runs, not even the symbol.
  if (!money?.amount) return [];
  const { symbol, amount } = moneyParts(money, extraDigits, display);
  // The symbol is argument 0 and the amount argument 1 in both templates; only their order in the
  // sentence changes.
  const template = getCurrencySymbolPosition() === 'START' ? '{0}{1}' : '{1}{0}';
  return formatStringWithEmphasis(template, { text: symbol, highlight: false }, amount);
};
