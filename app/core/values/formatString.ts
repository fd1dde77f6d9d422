import type { Maybe } from './valueTests';

/** Fills "{0}", "{1}" … of a template. A placeholder without an argument stays visible. */
export const formatString = (
  template: Maybe<string>,
  ...args: readonly Maybe<string | number>[]
): string =>
  args.reduce<string>(
    // A function, since "$1" in a plain replacement text would stand for a part of the match.
    (text, arg, index) => text.replaceAll(`{${index}}`, () => String(arg ?? '')),
    template ?? '',
  );

/** For a sentence that makes no sense without all its values: when one is missing there is none. */
export const formatSentence = (
  template: string,
  ...args: readonly Maybe<string | number>[]
): string => (args.some(arg => (arg ?? '') === '') ? '' : formatString(template, ...args));

/** "ACME:NYSE" or "ACME": what is missing leaves no separator behind. */
export const joinTexts = (separator: string, ...texts: readonly Maybe<string>[]): string =>
  texts.filter(text => text).join(separator);

/** For a date or an amount in a running text: the line may break before and after it. */
export const withoutBreaks = (text: string): string => text.replaceAll(' ', '\u00a0');
