import type { ReactNode } from 'react';
import { isValidElement } from 'react';

/** About how wide a letter of a word is drawn, as a share of its size. */
const letterWidth = (letter: string): number => {
  if (/[fijlrtI]/.test(letter)) return 0.36;
  if (/[mw]/i.test(letter)) return 0.9;
  return letter === letter.toLowerCase() ? 0.6 : 0.66;
};

/** Chinese and Japanese lines may end after any sign. */
const WORD = /[^ \n\u2010-\u2014\u3000-\u9fff\uff00-\uffef-]+/g;

const widthOf = (word: string): number =>
  Array.from(word, letterWidth).reduce((width, letter) => width + letter, 0);

export const widestWord = (text: string, fontSize: number): number =>
  Math.max(0, ...(text.match(WORD) ?? []).map(widthOf)) * fontSize;

/** What is read of a text and the runs in it, without the soft hyphens that nobody sees in a whole word. */
export const textOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(textOf).join('');
  if (isValidElement<{ readonly children?: ReactNode }>(node)) return textOf(node.props.children);
  return typeof node === 'string' ? node.replaceAll('\u00AD', '') : '';
};
