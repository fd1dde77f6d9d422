/*
 * These tests check the choice of phone numbers through getPhoneSections alone, first under the
 * Orvella brand by code, then under Zalbrook by company id. The brand is state that the tests
 * share, so it is put back after each one.
 */
import { setBrand } from '../../core/brand/brandIdentity';
import { getPhoneSections } from './phoneSections';

// Without this the Zalbrook brand set in the last tests would carry over to whatever runs next.
afterEach(() => setBrand('Orvella'));

test.each<[string | undefined, readonly string[]]>([
  [undefined, ['North America', 'Australia', 'International']],
  ['OF_NEXT_YEAR', ['North America', 'Australia', 'International']],
  ['KESTRANE_NORTH_AMERICA_PYL', ['Australia', 'North America', 'International']],
  [
    'KESTRANE_UK',
    [
      'Free Phone - United Kingdom',
      'Direct Dial - United Kingdom',
      'Free Phone - North America',
      'Direct Dial - North America',
      'Free Phone - Australia',
      'Orvella UK (International)',
      'International',
    ],
  ],
])('who is helped under %s calls', (code, descriptions) => {
  // The company id is one that has its own numbers at Zalbrook. Passing it here shows that it has
  // no effect under another brand.
  const [section] = getPhoneSections(code, 'corp-304');
  expect(section?.rows.map(({ description }) => description)).toEqual(descriptions);
});

test('a company without numbers has no section, and one may have a bare number', () => {
  expect(getPhoneSections('BRISKWELL_NORTH_AMERICA', undefined)).toEqual([]);
  expect(getPhoneSections('HUV', undefined)[0]?.rows).toEqual([
    { phoneNumber: expect.any(String) },
  ]);
});

test('a number with an extension is dialled without it', () => {
  // The third row of the PELLAMY list is the German one.
  const germany = getPhoneSections('PELLAMY', undefined)[0]?.rows[2];
  expect(germany?.phoneNumber).toContain('ext.');
  expect(germany?.phoneUrlOverride).toMatch(/^\d+$/);
});

// Each number is the row count of one section. A known company gets three regions of three
// sections, where 0 is the region's title; any other id, or none, gets one section with the two
// default numbers.
test.each<[string | undefined, readonly number[]]>([
  [undefined, [2]],
  ['corp-301', [2]],
  ['corp-304', [0, 7, 2, 0, 10, 2, 0, 9, 2]],
])('at Zalbrook the company %s counts, not its code', (corpId, rowCounts) => {
  // Under another brand the code passed below would give no section, so a result with rows proves
  // that it is ignored here.
  setBrand('Zalbrook');
  const sections = getPhoneSections('BRISKWELL_NORTH_AMERICA', corpId);
  expect(sections.map(({ rows }) => rows.length)).toEqual(rowCounts);
});
