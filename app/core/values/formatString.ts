import type { Maybe } from './valueTests';

type Argument = Maybe<string | number>;

/** Chinese has a blank beside Latin words and numbers, and none between its own words. */
export const closeUpChinese = (template: string, args: readonly Argument[]): string => {
  const valueOf = (index: string) => String(args[Number(index)]);
  return template
    .replace(/([一-鿿]) \{(\d)\}/g, (found, before: string, index: string) =>
      /^[一-鿿]/.test(valueOf(index)) ? `${before}{${index}}` : found,
    )
    .replace(/\{(\d)\} (?=[一-鿿])/g, (found, index: string) =>
      /[一-鿿]$/.test(valueOf(index)) ? found.trimEnd() : found,
    );
};

/** Fills "{0}", "{1}" … of a template. A placeholder without an argument stays visible. */
export const formatString = (template: Maybe<string>, ...args: readonly Argument[]): string =>
  args.reduce<string>(
    // A function, since "$1" in a plain replacement text would stand for a part of the match.
    (text, arg, index) => text.replaceAll(`{${index}}`, () => String(arg ?? '')),
    closeUpChinese(template ?? '', args),
  );

/** For a sentence that makes no sense without all its values: when one is missing there is none. */
export const formatSentence = (template: string, ...args: readonly Argument[]): string =>
  args.some(arg => (arg ?? '') === '') ? '' : formatString(template, ...args);

/** "ACME:NYSE" or "ACME": what is missing leaves no separator behind. */
export const joinTexts = (separator: string, ...texts: readonly Maybe<string>[]): string =>
  texts.filter(text => text).join(separator);

/** For a date or an amount in a running text: the line may break before and after it. */
export const withoutBreaks = (text: string): string => text.replaceAll(' ', '\u00a0');
