/**
 * Cuts the Unicode number and currency data down to what the app formats with, one small file for
 * each locale. After an update of `cldr-numbers-full` run `npx tsx scripts/cutCldr.ts` and commit
 * the result.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { NumberFormatData } from '../app/core/values/formatDialects';

/**
 * Each name is used three times: as a folder of the CLDR package, as the key inside its files, and
 * as the name of the file written.
 */
const LOCALES =
  'cs de en en-AU en-CA en-GB es fi fr fr-CA it ja ko ms nl pl pt ru sv zh-Hans zh-Hant'.split(' ');

type Cldr = {
  readonly main: Readonly<
    Record<
      string,
      {
        readonly numbers: {
          readonly 'symbols-numberSystem-latn': {
            readonly decimal: string;
            readonly group: string;
          };
          readonly 'currencyFormats-numberSystem-latn': { readonly standard: string };
          readonly currencies: Readonly<Record<string, { readonly symbol?: string }>>;
        };
      }
    >
  >;
};

const root = join(__dirname, '..');

const read = (locale: string, file: string) => {
  const path = join(root, 'node_modules/cldr-numbers-full/main', locale, file);
  const data: Cldr = JSON.parse(readFileSync(path, 'utf8'));
  const numbers = data.main[locale]?.numbers;
  if (!numbers) throw new Error(`${path} holds nothing for ${locale}`);
  return numbers;
};

/**
 * `¤` stands where the currency symbol goes: `¤#,##0.00` gives START, `#,##0.00 ¤` gives END. Only
 * the two ends of the pattern are looked at; with the sign at neither, a warning is printed and
 * START is taken.
 */
const symbolPosition = (pattern: string): NumberFormatData['symbolPosition'] => {
  if (pattern.startsWith('¤')) return 'START';
  if (pattern.endsWith('¤')) return 'END';
  console.warn(`Unparsable currency format: ${pattern}`);
  return 'START';
};

// Runs in order and synchronously: when a locale's data is missing, the error ends the run there,
// with the files of the locales before it already written.
for (const locale of LOCALES) {
  const numbers = read(locale, 'numbers.json');
  const { decimal, group } = numbers['symbols-numberSystem-latn'];
  // A currency without a symbol, or whose symbol merely repeats its code, such as `CHF` for CHF,
  // is left out to keep the file small. Readers of the file therefore have to expect codes that it
  // doesn't list.
  const symbols = Object.entries(read(locale, 'currencies.json').currencies).flatMap(
    ([code, { symbol }]) => (symbol && symbol !== code ? [[code, symbol]] : []),
  );
  const data: NumberFormatData = {
    decimal,
    group,
    symbolPosition: symbolPosition(numbers['currencyFormats-numberSystem-latn'].standard),
    currencySymbols: Object.fromEntries(symbols),
  };
  // Blanks that look alike are written by their number.
  const text = JSON.stringify(data, null, 2).replace(
    /[\u00a0\u202f]/g,
    blank => `\\u${blank.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  const folder = join(root, 'app/core/values/cldr');
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, `${locale}.json`), `${text}\n`);
}
