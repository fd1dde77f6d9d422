/** A text that the company words for its plan; where it has none, the app's own stands in. */
export interface DictionaryTerm {
  readonly key: string;
  readonly value: string;
}

export const ENROLLMENT_TITLE = 'ENROLLMENT_TITLE';

export const getDictionaryTerm = (
  dictionary: readonly DictionaryTerm[] | undefined,
  key: string,
): string | undefined => dictionary?.find(term => term.key === key)?.value;
