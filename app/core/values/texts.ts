import { isStringNullOrEmpty, type Maybe } from './valueTests';

/** Starts each item of a bullet list. */
export const BULLET_POINT = '•';

/** The first text that is not blank, as it is; else "". */
export const getFirstValidString = (...texts: Maybe<string>[]): string =>
  texts.find(text => !isStringNullOrEmpty(text)) ?? '';

export const removeAllNewLines = (text: Maybe<string>): string =>
  text?.replace(/[\r\n]/g, '') ?? '';

/** Only links on one line, written as `<a href="…">`: what the service puts into its messages. */
export const replaceHyperlinksWithTheirText = (text: Maybe<string>): string =>
  text?.trim() ? text.replace(/<a href=".*?">(.+?)<\/a>/g, '$1') : '';
