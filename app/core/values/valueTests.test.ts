/*
 * Covers the small helpers that decide whether a value counts as there, and those built on them:
 * style merging, text cleaning, fund lookup and typed number fields. The cases sit on the borders,
 * such as blank text, empty lists and duplicate keys, where callers would otherwise have to guess.
 * Where identity matters the tests use toBe, elsewhere they compare contents.
 */
import type { ViewStyle } from 'react-native';
import { findSimpleFundInfo } from './simpleFundInfo';
import { getUnparsedMoneyFromNumber, UnparsedMoney, UnparsedNumber } from './unparsed';
import { getFirstValidString, removeAllNewLines, replaceHyperlinksWithTheirText } from './texts';
import {
  combineObjects,
  isArrayEmpty,
  isObjectEmpty,
  isObjectPresent,
  isPopulatedArray,
  isStringNullOrEmpty,
  isStringPresent,
} from './valueTests';

/**
 * Has no fields, yet its prototype is not Object.prototype, so it is no plain record.
 */
class WithoutFields {}

// Empty and present are not opposites: the class instance without fields is neither. An empty
// list, "" and 0 count as present, so this test cannot replace those for lists and texts.
test.each([
  [null, true, false],
  [undefined, true, false],
  [{}, true, false],
  [{ field: 1 }, false, true],
  [new WithoutFields(), false, false],
  [[], false, true],
  ['', false, true],
  [0, false, true],
])('%p is empty: %p, present: %p', (value, isEmpty, isPresent) => {
  expect(isObjectEmpty(value)).toBe(isEmpty);
  expect(isObjectPresent(value)).toBe(isPresent);
});

// Lists go by length alone, so [undefined] is populated; an object that merely has a length is no
// list and counts as empty.
test('texts of blanks count as none, lists only with an entry', () => {
  expect([null, '', '   ', '\t\n', '0'].map(isStringNullOrEmpty)).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
  expect([undefined, ' ', 'a'].map(isStringPresent)).toEqual([false, false, true]);
  expect(getFirstValidString(' ', undefined, ' 12 ')).toBe(' 12 ');
  expect(getFirstValidString(' ', '')).toBe('');
  expect([isPopulatedArray([]), isPopulatedArray([undefined])]).toEqual([false, true]);
  expect([isArrayEmpty({ length: 1 }), isArrayEmpty([0])]).toEqual([true, false]);
});

// toBe demands the very same object, not a copy, when the other side is empty. Only two filled
// styles make a new one.
test('an empty style leaves the other as it is', () => {
  const style: ViewStyle = { margin: 1, padding: 1 };
  expect(combineObjects({}, style)).toBe(style);
  expect(combineObjects(style, undefined)).toBe(style);
  expect(combineObjects(style, { margin: 2 })).toEqual({ margin: 2, padding: 1 });
  expect(combineObjects(null, null)).toEqual({});
});

test('line breaks and links leave a text', () => {
  expect(removeAllNewLines('a\r\nb\nc\rd')).toBe('abcd');
  expect(removeAllNewLines(null)).toBe('');
  // The match runs from href to the first closing quote followed by ">", so a later class
  // attribute goes too. It takes as little as possible, which keeps two links on one line apart.
  expect(
    replaceHyperlinksWithTheirText(
      '<b>See</b> <a href="x" class="y">here</a>, <a href="z">there</a>',
    ),
  ).toBe('<b>See</b> here, there');
  // Left untouched in turn for single quotes, an attribute before href, and a line break inside
  // the link's text.
  for (const kept of [
    "<a href='x'>here</a>",
    '<a id="i" href="x">here</a>',
    '<a href="x">he\nre</a>',
  ]) {
    expect(replaceHyperlinksWithTheirText(kept)).toBe(kept);
  }
});

test('a fund is found by its key, or missed loudly', () => {
  const fund = (fundPK: string, shortName: string) => ({
    fundPK,
    shortName,
    longName: shortName,
    cash: false,
    unitBased: false,
  });
  // Key 2 occurs twice, and the first entry must win.
  const funds = [fund('1', 'A'), fund('2', 'B'), fund('2', 'C')];
  expect(findSimpleFundInfo(funds, '2').shortName).toBe('B');
  // Both arguments are unusable here, which fixes the order of the checks: the key comes before
  // the list.
  expect(() => findSimpleFundInfo(undefined, '')).toThrow('Missing fund');
  expect(() => findSimpleFundInfo(undefined, '1')).toThrow('Missing simpleFundInfos');
  expect(() => findSimpleFundInfo([], '1')).toThrow('Cannot find fund: 1');
});

test('a field keeps what was typed beside the number that it reads as', () => {
  expect(new UnparsedNumber()).toMatchObject({ rawText: '', value: null, isValid: true });
  // With its group sign swapped for a space this reads "-1 234.50", which is well grouped. The
  // value loses the comma while the raw text keeps it.
  expect(new UnparsedMoney('USD', '-1,234.50')).toMatchObject({
    rawText: '-1,234.50',
    value: { amount: '-1234.50', currency: 'USD' },
    isValid: true,
  });
  // The conversion passes on the typed text and reads it again, so even an unreadable entry
  // survives a change from number to money.
  expect(getUnparsedMoneyFromNumber('USD', new UnparsedNumber('12a'))).toMatchObject({
    rawText: '12a',
    value: null,
    isValid: false,
  });
});
