const letter = (number: number): string =>
  'abcdefghijklmnopqrstuvwxyz'[number - 1] ?? String(number);

const ROMAN_SIGNS = [
  ['x', 10],
  ['ix', 9],
  ['v', 5],
  ['iv', 4],
  ['i', 1],
] as const;

const roman = (number: number): string => {
  let rest = number;
  return ROMAN_SIGNS.map(([sign, value]) => {
    const count = Math.floor(rest / value);
    rest %= value;
    return sign.repeat(count);
  }).join('');
};

const NUMBERINGS: Readonly<Record<string, (number: number) => string>> = {
  a: letter,
  A: number => letter(number).toUpperCase(),
  i: roman,
  I: number => roman(number).toUpperCase(),
};

/** What stands before an item of a numbered list: terms refer to their items by it. */
export const listMarker = (type: string | undefined, number: number): string =>
  `${(NUMBERINGS[type ?? ''] ?? String)(number)}.`;
