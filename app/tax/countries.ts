import { getCountryDescription, getProvinceDescription } from '../core/i18n/codeTexts';
import { strings } from '../core/i18n/strings';
import { compareTexts } from '../core/values/compareTexts';
import { isStringNullOrEmpty } from '../core/values/valueTests';

const FIRST_OFFERED = ['CA', 'US', 'GB', 'AU'];

/** What follows the prefix in the keys of the texts: every code that has a name. */
const namedCodes = (keyPrefix: string): string[] =>
  Object.keys(strings)
    .filter(key => key.startsWith(keyPrefix))
    .map(key => key.slice(keyPrefix.length));

/** The most frequent ones, then all others in the order of their codes. */
export const getAllCountries = (): readonly string[] => [
  ...FIRST_OFFERED,
  ...namedCodes('_CountryCode_')
    .filter(code => code.length === 2 && !FIRST_OFFERED.includes(code))
    .sort(compareTexts),
];

/** "CA_AB" and so on. Only six countries have provinces in their addresses. */
export const getProvincesForCountry = (country: string | undefined): readonly string[] =>
  country ? namedCodes(`_ProvinceCode_${country}_`).map(code => `${country}_${code}`) : [];

/** What the country calls its provinces. */
export const getProvinceWord = (country: string | undefined): 'state' | 'canton' | 'province' => {
  if (country === 'CH') {
    return 'canton';
  }
  return country && ['AU', 'DE', 'US'].includes(country) ? 'state' : 'province';
};

/** By name, in the order of the reader's language. */
export const sortProvinces = (codes: readonly string[]): readonly string[] =>
  [...codes].sort((a, b) => getProvinceDescription(a).localeCompare(getProvinceDescription(b)));

/** The two letters of the code, as the symbols that phones draw as a flag. */
const flagOf = (code: string): string =>
  String.fromCodePoint(
    ...Array.from(code, letter => 0x1f1e6 + letter.charCodeAt(0) - 'A'.charCodeAt(0)),
  );

export const describeCountry = (code: string): string =>
  `${flagOf(code)} ${getCountryDescription(code)}`;

/** The search forgives one wrong letter in four, and finds less what stands far from the beginning. */
const HIGHEST_SCORE = 0.25;
const FARTHEST = 128;

/**
 * How well a text holds the wanted one: 0 at its very beginning, 1 not at all. Counts the letters to
 * change, add or leave out for each place where the wanted text could end.
 */
const scoreOf = (wanted: string, text: string): number => {
  let best = 1;
  // For each length of the wanted text, the fewest changes and where in the text it then begins.
  let column = Array.from({ length: wanted.length + 1 }, (_, changes) => ({ changes, start: 0 }));
  for (let end = 1; end <= text.length; end += 1) {
    const next = [{ changes: 0, start: end }];
    for (let length = 1; length <= wanted.length; length += 1) {
      const isSame = wanted[length - 1] === text[end - 1];
      const candidates = [
        { ...column[length - 1]!, by: isSame ? 0 : 1 },
        { ...column[length]!, by: 1 },
        { ...next[length - 1]!, by: 1 },
      ].map(({ changes, start, by }) => ({ changes: changes + by, start }));
      next.push(candidates.reduce((a, b) => (b.changes < a.changes ? b : a)));
    }
    column = next;
    const { changes, start } = column[wanted.length]!;
    best = Math.min(best, changes / wanted.length + start / FARTHEST);
  }
  return best;
};

/** What people write for a country besides its code and name. */
const TAGS: Readonly<Record<string, string>> = { GB: 'UK' };

/** The countries that a search text means, the best match first; a blank one leaves the list as it is. */
export const searchCountries = (
  countries: readonly string[],
  searchText: string,
): readonly string[] => {
  if (isStringNullOrEmpty(searchText)) {
    return countries;
  }
  const wanted = searchText.trim().toLowerCase();
  const scoreOfCountry = (code: string) =>
    Math.min(
      ...[code, getCountryDescription(code), TAGS[code] ?? ''].map(text =>
        scoreOf(wanted, text.toLowerCase()),
      ),
    );
  return countries
    .map(code => ({ code, score: scoreOfCountry(code) }))
    .filter(({ score }) => score <= HIGHEST_SCORE)
    .sort((a, b) => a.score - b.score)
    .map(({ code }) => code);
};
