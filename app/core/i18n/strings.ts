import type { rawStrings_en_US } from '../../strings/en_US';

/** A language, mostly with a region: "en_US", "fr_CA", "de". The host and the service may send any. */
export type DialectCode = string;

export type StringCatalogueTable = typeof rawStrings_en_US;

const usEnglish = (): StringCatalogueTable => require('../../strings/en_US').rawStrings_en_US;
const canadianEnglish = (): StringCatalogueTable => require('../../strings/en_CA').rawStrings_en_CA;

/** A table loads at its first `require`: never import one, or every start pays for it. */
const tableLoaders: ReadonlyMap<DialectCode, () => StringCatalogueTable> = new Map([
  ['cs', () => require('../../strings/cs').rawStrings_cs],
  ['de', () => require('../../strings/de').rawStrings_de],
  ['en_AU', canadianEnglish],
  ['en_CA', canadianEnglish],
  ['en_GB', canadianEnglish],
  ['en_US', usEnglish],
  ['es', () => require('../../strings/es').rawStrings_es],
  ['fi', () => require('../../strings/fi').rawStrings_fi],
  ['fr', () => require('../../strings/fr').rawStrings_fr],
  ['fr_CA', () => require('../../strings/fr_CA').rawStrings_fr_CA],
  ['it', () => require('../../strings/it').rawStrings_it],
  ['ja', () => require('../../strings/ja').rawStrings_ja],
  ['ko', () => require('../../strings/ko').rawStrings_ko],
  ['ms', () => require('../../strings/ms').rawStrings_ms],
  ['nl', () => require('../../strings/nl').rawStrings_nl],
  ['pl', () => require('../../strings/pl').rawStrings_pl],
  ['pt', () => require('../../strings/pt').rawStrings_pt],
  ['ru', () => require('../../strings/ru').rawStrings_ru],
  ['sv', () => require('../../strings/sv').rawStrings_sv],
  ['zh_CN', () => require('../../strings/zh_CN').rawStrings_zh_CN],
  ['zh_HK', () => require('../../strings/zh_HK').rawStrings_zh_HK],
]);

/** The whole table of exactly this dialect, else the US English one. */
export const getStringsForDialect = (dialect: DialectCode | undefined): StringCatalogueTable =>
  (tableLoaders.get(dialect ?? '') ?? usEnglish)();

/**
 * The texts of the dialect in force. Read them while drawing, as `strings.button_ok`: another
 * dialect replaces the whole table. Until one is chosen, US English loads when a text is read.
 */
export let strings: StringCatalogueTable = new Proxy<StringCatalogueTable>(Object.create(null), {
  get: (_, key) => {
    setStringsDialect('en_US');
    return Reflect.get(strings, key);
  },
  ownKeys: () => {
    setStringsDialect('en_US');
    return Reflect.ownKeys(strings);
  },
  getOwnPropertyDescriptor: (_, key) => Reflect.getOwnPropertyDescriptor(strings, key),
});

/** The dialect that `strings` are written in, which may not be the one that was asked for. */
export let dialectOfStrings: DialectCode = 'en_US';

export const setStringsDialect = (dialect: DialectCode | undefined): void => {
  strings = getStringsForDialect(dialect);
  dialectOfStrings = dialect && tableLoaders.has(dialect) ? dialect : 'en_US';
};

const LATER_WORD_WITHOUT_CAPITAL = / [a-z]+(?![A-Za-z])/;

/**
 * "Change Password" to "Change password". Only English writes titles with capitals. A sentence
 * stays as it is, for its capitals belong to names: "Contact Orvella".
 */
export const toSentenceCase = (text: string | null | undefined): string => {
  if (!text) {
    return '';
  }
  return dialectOfStrings.startsWith('en') && !LATER_WORD_WITHOUT_CAPITAL.test(text)
    ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()
    : text;
};

/** The languages of the web pages with the general conditions and the privacy policy. */
export const convertDialectToLanguageCodeCompatibleWithExternalLink = (
  dialect: DialectCode,
): string => {
  const [language = '', region] = dialect.split('_');
  switch (language) {
    case 'de':
    case 'es':
    case 'it':
    case 'nl':
    case 'pt':
      return language;
    case 'fr':
      return region === 'FR' ? 'fr_fr' : 'fr';
    case 'zh':
      if (region === 'CN') return 'zh_cn';
      return region === 'TW' || region === 'HK' ? 'zh_hk' : 'en';
    default:
      return 'en';
  }
};

/** "fr-CA" to "fr_CA". */
export const mapRestParticipantAPILocaleToOvPtpApiLocale = (locale: string): DialectCode =>
  locale.replace('-', '_');
