import type { ListSelectChoice } from '../../ui/choices/ListSelectChoice';

const LONGEST_TEXT = 700;

/** With more to read than this about all choices, only the chosen one is described. */
export const isTooMuchToRead = (choices: readonly ListSelectChoice[]): boolean =>
  choices.reduce((sum, { label = '', details = '' }) => sum + label.length + details.length, 0) >
  LONGEST_TEXT;
