/*
 * Checks each language table beside this test against the US English one, which sets the keys,
 * placeholders, line breaks and tags. The tables are found by file name and loaded by dialect, and
 * most checks collect the faulty entries and expect none, so a failure names them.
 */
import { rawStrings_en_US } from './en_US';

const files: { readdirSync: (folder: string) => string[] } = require('fs');

const folder = expect.getState().testPath?.replace(/[^/\\]+$/, '') ?? '';
/**
 * "en_CA.ts" and "fr.ts" would match, "tables.test.ts" does not. A new table is thus tested
 * without being listed here.
 */
const dialects = files
  .readdirSync(folder)
  .filter(name => /^[a-z]{2}(_[A-Z]{2})?\.ts$/.test(name))
  .map(name => name.replace('.ts', ''));

const textsOf = (dialect: string): Record<string, string> =>
  require(`./${dialect}`)[`rawStrings_${dialect}`];

/**
 * Each placeholder counts once, in sorted order: "{1} of {0}, {1}" gives "{0}" and "{1}". A text
 * without any gives an empty list.
 */
const placeholders = (text: string): string[] => [...new Set(text.match(/\{[^}]*\}/g))].sort();

/** A language may phrase these without one of their values. */
const mayLeaveValuesOut = new Set([
  'important_notifications_tranche_level_election_multiple_vests_body',
  'txWorkflow_confirm_error_passwordExpired_message',
  'txWorkflow_confirm_error_passwordExpired_txMessage',
]);

test('US English numbers its placeholders from 0 without gaps', () => {
  const faulty = Object.values(rawStrings_en_US).filter(text =>
    placeholders(text).some((placeholder, index) => placeholder !== `{${index}}`),
  );
  expect(faulty).toEqual([]);
});

describe.each(dialects)('the texts in %s', dialect => {
  const texts = textsOf(dialect);

  test('have the keys of the US English table', () => {
    expect(Object.keys(texts).sort()).toEqual(Object.keys(rawStrings_en_US).sort());
  });

  test('show the values that their callers pass, and no others', () => {
    const faulty = Object.entries(rawStrings_en_US).filter(([key, english]) => {
      const passed = placeholders(english);
      const shown = placeholders(texts[key] ?? '');
      return (
        shown.some(placeholder => !passed.includes(placeholder)) ||
        (shown.length < passed.length && !mayLeaveValuesOut.has(key))
      );
    });
    expect(faulty.map(([key]) => key)).toEqual([]);
  });

  test('have the line breaks and tags of the English', () => {
    // Sorting lets a translation move its tags and breaks about, as long as it has the same ones
    // equally often.
    const form = (text = '') =>
      text
        .match(/\n|<[^>]+>/g)
        ?.sort()
        .join('') ?? '';
    const faulty = Object.entries(rawStrings_en_US).filter(
      ([key, english]) => form(texts[key]) !== form(english),
    );
    expect(faulty.map(([key]) => key)).toEqual([]);
  });

  test('are never empty and never hold "###", at which styled texts are cut', () => {
    const faulty = Object.entries(texts).filter(([, text]) => !text.trim() || text.includes('###'));
    expect(faulty).toEqual([]);
  });
});
