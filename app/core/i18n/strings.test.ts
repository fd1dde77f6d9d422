/*
 * Checks which table of texts a dialect reads, when that table loads, and how dialect codes and
 * button titles are converted. The dialect in force is module state, so tests that change it
 * return to US English, and the first test must run before any other has chosen one. `strings` is
 * read through the namespace because `setStringsDialect` replaces the exported binding.
 */
import * as catalogue from './strings';
import {
  convertDialectToLanguageCodeCompatibleWithExternalLink,
  getStringsForDialect,
  mapRestParticipantAPILocaleToOvPtpApiLocale,
  setStringsDialect,
  toSentenceCase,
} from './strings';

test('the texts are US English before a dialect is chosen, and change with it', () => {
  // This read goes through the proxy, which puts the US English table in its own place.
  expect(catalogue.strings.enrollScreen_enrollment).toBe('Enrollment');
  setStringsDialect('en_GB');
  expect(catalogue.strings.enrollScreen_enrollment).toBe('Enrolment');
  setStringsDialect('en_US');
  expect(catalogue.strings.enrollScreen_enrollment).toBe('Enrollment');
});

test('dialects share a table, and those without one read US English', () => {
  const canadian = getStringsForDialect('en_CA');
  expect(canadian).not.toBe(getStringsForDialect('en_US'));
  expect(getStringsForDialect('en_AU')).toBe(canadian);
  expect(getStringsForDialect('en_GB')).toBe(canadian);
  // Only an exact entry counts: "fr_BE" does not fall back to "fr", nor "zh_TW" to "zh_HK".
  for (const dialect of ['en', 'zh_TW', 'fr_BE', 'de_AT', '', undefined]) {
    expect(getStringsForDialect(dialect)).toBe(getStringsForDialect('en_US'));
  }
});

test('no table is evaluated before a text is read, and then only that of the dialect', () => {
  // Needs a fresh copy of the module, since the tests above have already loaded tables in the
  // shared one.
  jest.isolateModules(() => {
    const evaluated: string[] = [];
    // Unlike `jest.mock`, `doMock` is not hoisted, so the factory can use `evaluated`. It runs at
    // the first `require` of the table, and must be registered before that.
    jest.doMock('../../strings/en_US', () => {
      evaluated.push('en_US');
      return { rawStrings_en_US: { button_ok: 'OK' } };
    });
    jest.doMock('../../strings/en_CA', () => {
      evaluated.push('en_CA');
      return { rawStrings_en_CA: { button_ok: 'OK' } };
    });
    const fresh: typeof catalogue = require('./strings');
    expect(evaluated).toEqual([]);
    fresh.setStringsDialect('en_CA');
    expect(fresh.strings.button_ok).toBe('OK');
    expect(evaluated).toEqual(['en_CA']);
  });
});

// French turns to "fr_fr" for the region "FR" alone. Chinese without a known region gets the
// English pages.
test.each([
  ['fr_FR', 'fr_fr'],
  ['fr_CA', 'fr'],
  ['fr', 'fr'],
  ['zh_TW', 'zh_hk'],
  ['zh_HK', 'zh_hk'],
  ['zh_CN', 'zh_cn'],
  ['zh', 'en'],
  ['pt_BR', 'pt'],
  ['de', 'de'],
  ['ja', 'en'],
  ['en_GB', 'en'],
])('web pages know %s as %s', (dialect, code) => {
  expect(convertDialectToLanguageCodeCompatibleWithExternalLink(dialect)).toBe(code);
});

test('only the first hyphen of a locale of the service changes', () => {
  expect(mapRestParticipantAPILocaleToOvPtpApiLocale('fr-CA')).toBe('fr_CA');
  expect(mapRestParticipantAPILocaleToOvPtpApiLocale('zh-Hant-TW')).toBe('zh_Hant-TW');
});

// A later word all in small letters marks a sentence: " by" keeps "Contact Orvella by phone" as it
// is. In "cONTINUE nOW" the "n" is followed by a capital, so no such word is found and the text is
// rewritten.
test.each([
  ['en_US', 'cONTINUE nOW', 'Continue now'],
  ['en_CA', 'View All Events', 'View all events'],
  ['en_US', 'Contact Orvella by phone', 'Contact Orvella by phone'],
  ['de', 'Alle Ereignisse anzeigen', 'Alle Ereignisse anzeigen'],
  ['es', '¿No tiene acceso?', '¿No tiene acceso?'],
  ['en_US', '', ''],
  ['en_US', null, ''],
])('a button in %s shows "%s" as "%s"', (dialect, text, shown) => {
  setStringsDialect(dialect);
  expect(toSentenceCase(text)).toBe(shown);
  setStringsDialect('en_US');
});
