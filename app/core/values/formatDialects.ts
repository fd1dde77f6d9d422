import type { DialectCode } from '../i18n/strings';
import type { Maybe } from './valueTests';

/** What the app takes of a locale's number data; scripts/cutCldr.ts writes it. */
export type NumberFormatData = {
  readonly decimal: string;
  readonly group: string;
  readonly symbolPosition: 'START' | 'END';
  /** Only of the currencies whose symbol is not their code. */
  readonly currencySymbols: Readonly<Record<string, string>>;
};

type FormatDialect = { readonly dateLocale: string; readonly numbers: () => NumberFormatData };

// Data loads at its first `require`: when a dialect is chosen.

const formatDialects: Readonly<Record<string, FormatDialect>> = {
  cs: { dateLocale: 'cs', numbers: () => require('./cldr/cs.json') },
  de: { dateLocale: 'de', numbers: () => require('./cldr/de.json') },
  en_AU: { dateLocale: 'en-au', numbers: () => require('./cldr/en-AU.json') },
  en_CA: { dateLocale: 'en-ca', numbers: () => require('./cldr/en-CA.json') },
  en_GB: { dateLocale: 'en-gb', numbers: () => require('./cldr/en-GB.json') },
  es: { dateLocale: 'es', numbers: () => require('./cldr/es.json') },
  fi: { dateLocale: 'fi', numbers: () => require('./cldr/fi.json') },
  fr: { dateLocale: 'fr', numbers: () => require('./cldr/fr.json') },
  fr_CA: { dateLocale: 'fr-ca', numbers: () => require('./cldr/fr-CA.json') },
  it: { dateLocale: 'it', numbers: () => require('./cldr/it.json') },
  ja: { dateLocale: 'ja', numbers: () => require('./cldr/ja.json') },
  ko: { dateLocale: 'ko', numbers: () => require('./cldr/ko.json') },
  ms: { dateLocale: 'ms', numbers: () => require('./cldr/ms.json') },
  nl: { dateLocale: 'nl', numbers: () => require('./cldr/nl.json') },
  pl: { dateLocale: 'pl', numbers: () => require('./cldr/pl.json') },
  pt: { dateLocale: 'pt-br', numbers: () => require('./cldr/pt.json') },
  ru: { dateLocale: 'ru', numbers: () => require('./cldr/ru.json') },
  sv: { dateLocale: 'sv', numbers: () => require('./cldr/sv.json') },
  zh_CN: { dateLocale: 'zh-cn', numbers: () => require('./cldr/zh-Hans.json') },
  zh_HK: { dateLocale: 'zh-tw', numbers: () => require('./cldr/zh-Hant.json') },
  zh_TW: { dateLocale: 'zh-tw', numbers: () => require('./cldr/zh-Hant.json') },
};

/** Loaders of the date library's locales. It brings English itself. */
const dateLocales: Readonly<Record<string, () => unknown>> = {
  cs: () => require('moment/locale/cs'),
  de: () => require('moment/locale/de'),
  'en-au': () => require('moment/locale/en-au'),
  'en-ca': () => require('moment/locale/en-ca'),
  'en-gb': () => require('moment/locale/en-gb'),
  es: () => require('moment/locale/es'),
  fi: () => require('moment/locale/fi'),
  fr: () => require('moment/locale/fr'),
  'fr-ca': () => require('moment/locale/fr-ca'),
  it: () => require('moment/locale/it'),
  ja: () => require('moment/locale/ja'),
  ko: () => require('moment/locale/ko'),
  ms: () => require('moment/locale/ms'),
  nl: () => require('moment/locale/nl'),
  pl: () => require('moment/locale/pl'),
  'pt-br': () => require('moment/locale/pt-br'),
  ru: () => require('moment/locale/ru'),
  sv: () => require('moment/locale/sv'),
  'zh-cn': () => require('moment/locale/zh-cn'),
  'zh-tw': () => require('moment/locale/zh-tw'),
};

/** Currencies offered first where one is chosen. */
const priorityCurrencies: Readonly<Record<string, readonly string[]>> = {
  en_AU: ['AUD', 'USD', 'EUR', 'GBP', 'JPY', 'CAD'],
  en_CA: ['CAD', 'USD', 'GBP', 'EUR', 'AUD', 'JPY'],
  en_GB: ['GBP', 'EUR', 'CHF', 'USD', 'CAD', 'AUD', 'JPY'],
  fr_CA: ['CAD', 'USD', 'GBP', 'EUR', 'AUD', 'JPY'],
  ru: ['RUB', 'CNY', 'EUR', 'USD', 'JPY', 'GBP', 'CAD'],
  sv: ['SEK', 'EUR', 'USD', 'GBP', 'CNY', 'JPY'],
  zh_CN: ['CNY', 'HKD', 'TWD', 'JPY', 'USD', 'EUR', 'GBP'],
  zh_HK: ['HKD', 'TWD', 'CNY', 'JPY', 'USD', 'EUR', 'GBP'],
  zh_TW: ['HKD', 'TWD', 'CNY', 'JPY', 'USD', 'EUR', 'GBP'],
};

const english: FormatDialect = { dateLocale: 'en', numbers: () => require('./cldr/en.json') };

const getFormatDialect = (code: Maybe<DialectCode>): FormatDialect =>
  formatDialects[code ?? ''] ?? english;

export const loadNumberFormat = (code: Maybe<DialectCode>): NumberFormatData =>
  getFormatDialect(code).numbers();

/** Loads the dialect's date locale and gives its name. */
export const loadDateLocale = (code: Maybe<DialectCode>): string => {
  const { dateLocale } = getFormatDialect(code);
  dateLocales[dateLocale]?.();
  return dateLocale;
};

export const priorityCurrenciesOf = (code: Maybe<DialectCode>): readonly string[] =>
  priorityCurrencies[code ?? ''] ?? ['USD', 'EUR', 'GBP', 'JPY', 'CAD', 'AUD'];
