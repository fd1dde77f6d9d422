import type { Maybe } from '../../../core/values/valueTests';

const ANCHOR = '<a\\b.*?</a>';
const BREAK = '<br\\s*/>';

/** What is removed from a disclaimer, in this order: links, with the lines that they leave empty. */
const REMOVALS: readonly (readonly [pattern: RegExp, replacement: string])[] = [
  [new RegExp(`${ANCHOR}\\s*${BREAK}\\s*${BREAK}`, 'gi'), ''],
  [new RegExp(`${ANCHOR}\\s*${BREAK}`, 'gi'), ''],
  [new RegExp(ANCHOR, 'gi'), ''],
  [/<p>\s*<\/p>/gi, ''],
  [new RegExp(`${BREAK}\\s*${BREAK}`, 'gi'), '<br/>'],
];

/** The disclaimer without its links, which would lead out of the transaction. */
export const withoutLinks = (html: Maybe<string>): string =>
  REMOVALS.reduce((text, [pattern, replacement]) => text.replace(pattern, replacement), html ?? '');
