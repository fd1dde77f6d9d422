import { getCountryDescription } from '../core/i18n/codeTexts';
import type { Maybe } from '../core/values/valueTests';

const REGIONAL_INDICATOR_A = 0x1f1e6;

/** No country, but its currency has a flag too. */
const EUROPEAN_UNION = 'EU';

const flagOf = (code: string): string =>
  String.fromCodePoint(
    ...Array.from(code, letter => REGIONAL_INDICATOR_A + letter.charCodeAt(0) - 'A'.charCodeAt(0)),
  );

/** A country or currency behind its flag. A code that the app has no country for has no flag either. */
export const getEmojiFlagDescription = (code: Maybe<string>, description = ''): string =>
  code &&
  /^[A-Z]{2}$/.test(code) &&
  (code === EUROPEAN_UNION || getCountryDescription(code) !== code)
    ? `${flagOf(code)} ${description}`
    : description;
