import { rawStrings_en_US } from './en_US';

const files: { readdirSync: (folder: string) => string[] } = require('fs');

const folder = expect.getState().testPath?.replace(/[^/\\]+$/, '') ?? '';
const dialects = files
  .readdirSync(folder)
  .filter(name => /^[a-z]{2}(_[A-Z]{2})?\.ts$/.test(name))
  .map(name => name.replace('.ts', ''));

const placeholders = (text: string): string[] => [...new Set(text.match(/\{\d*\}/g))].sort();

describe.each(dialects)('the texts in %s', dialect => {
  const module: Record<string, Record<string, string>> = require(`./${dialect}`);
  const texts = module[`rawStrings_${dialect}`] ?? {};

  test('have the keys of the US English table', () => {
    expect(Object.keys(texts).sort()).toEqual(Object.keys(rawStrings_en_US));
  });

  test('take the same values as in US English', () => {
    const expected = Object.entries(rawStrings_en_US).map(([key, text]) => [
      key,
      placeholders(text),
    ]);
    expect(Object.entries(texts).map(([key, text]) => [key, placeholders(text)])).toEqual(expected);
  });

  test('are never empty and hold no cutting mark of the styled templates', () => {
    const faulty = Object.keys(texts).filter(
      key => !texts[key]?.trim() || texts[key].includes('###'),
    );
    expect(faulty).toEqual([]);
  });
});
