import type { FormFieldOption } from './formRecords';

/** 0 is a text that begins with what is searched for; 1 would be any text. */
const WORST_SCORE = 0.25;

/** So far from its beginning, even the exact text counts as any. */
const DISTANCE = 128;

/** How badly the closest passage of a text fits: its share of wrong letters, and how late it begins. */
const scoreOf = (text: string, wanted: string): number => {
  const letters = Array.from(text.toLowerCase());
  const wantedLetters = Array.from(wanted.toLowerCase());
  const mistake = 1 / wantedLetters.length;
  // For each place in the text: what the passage costs that ends there with the letters so far.
  let costs = Array.from({ length: letters.length + 1 }, (_, start) => start / DISTANCE);
  for (const wantedLetter of wantedLetters) {
    let previous = (costs[0] ?? 0) + mistake;
    const next = [previous];
    for (const [index, letter] of letters.entries()) {
      const before = costs[index] ?? 0;
      const missing = (costs[index + 1] ?? 0) + mistake;
      const exchanged = before + (letter === wantedLetter ? 0 : mistake);
      previous = Math.min(exchanged, missing, previous + mistake);
      next.push(previous);
    }
    costs = next;
  }
  return Math.min(...costs);
};

/** The options that a text finds, also when it is misspelt; the best first. */
export const searchOptions = (
  options: readonly FormFieldOption[],
  searchFilter: string,
  extraFilterKeys: readonly 'countryCode'[] = [],
): readonly FormFieldOption[] => {
  const wanted = searchFilter.trim();
  if (wanted === '') {
    return options;
  }
  return options
    .map(option => {
      const texts = [option.key, option.description, ...extraFilterKeys.map(key => option[key])];
      return { option, score: Math.min(...texts.map(text => (text ? scoreOf(text, wanted) : 1))) };
    })
    .filter(({ score }) => score <= WORST_SCORE)
    .sort((one, other) => one.score - other.score)
    .map(({ option }) => option);
};
