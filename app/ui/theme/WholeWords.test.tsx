/*
 * Checks how far labels and titles may grow on a small phone set to twice the text size. Nothing
 * is really laid out here: the window and the size of the drawn text are made up, and the limit is
 * read from the props of the rendered Text.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, Platform, Text } from 'react-native';

import { LargeText } from './LargeText';
import { WholeWords } from './WholeWords';

beforeEach(() =>
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 2 }),
);
// This also puts back the platform that the last test replaces.
afterEach(() => jest.restoreAllMocks());

/** A text of two lines in a card, on an Android that enlarges large letters less than small ones. */
beforeAll(() => Object.assign(Text.prototype, { offsetHeight: 73, offsetWidth: 224 }));

/** How large the phone draws it whose settings ask for twice its size. */
const scaleOf = (text: string) =>
  Math.min(2, screen.getByText(text).props.maxFontSizeMultiplier ?? Infinity);

// At size 16, one line would be lower than 1.75 × 16 × 2 = 56, so the height of 73 counts as two
// lines and the width of 224 as the room for the longest word. Nine sentences and the word make
// 322 characters, and the limit holds from 4/3 on; twelve make 424, where it has to reach 1.6, so
// "Angebotszeitraum" is left to break.
test.each([
  ['Sell shares now', 2, 2],
  ['bis zum Angebotszeitraum', 1.4, 1.7],
  ['Steueridentifikationsnummer', 1, 1.1],
  ['Steuer\u00ADidentifikations\u00ADnummer', 1, 1.1],
  ['Bitte geben Sie die Steueridentifikationsnummer ein.', 2, 2],
  ['Bis zum Ende des Monats läuft der Angebotszeitraum.', 1.4, 1.7],
  [`${'Bis zum Ende des Monats läuft er. '.repeat(9)}Angebotszeitraum`, 1.4, 1.7],
  [`${'Bis zum Ende des Monats läuft er. '.repeat(12)}Angebotszeitraum`, 2, 2],
  [`${'Bis zum Ende des Monats läuft er. '.repeat(12)}Auslandskonto`, 1.6, 1.9],
  ['您的供款将在下一个供款期开始时用于购买公司的股票', 2, 2],
])('a card draws "%s" between %s and %s times as large', (text, least, most) => {
  render(<WholeWords style={{ fontSize: 16 }}>{text}</WholeWords>);
  expect(scaleOf(text)).toBeGreaterThanOrEqual(least);
  expect(scaleOf(text)).toBeLessThanOrEqual(most);
});

test('the card keeps the words of its own title whole, too', () => {
  render(<WholeWords style={{ fontSize: 20 }}>Angebotszeitraum</WholeWords>);
  expect(scaleOf('Angebotszeitraum')).toBeLessThan(1.5);
});

// At size 24 a title may grow 36 / 24 = 1.5 times, or less if its longest word needs more than the
// 320 - 48 = 272 there are.
test.each([
  ['Portfolio', 1.5],
  ['ご自身のアカウントを選択してください', 1.5],
  ['Steueridentifikationsnummer', 1],
])('the title "%s" is drawn %s times as large', (text, scale) => {
  render(<LargeText style={{ fontSize: 24 }}>{text}</LargeText>);
  expect(scaleOf(text)).toBe(scale);
});

// The word allows no growth, so Android gets 30 × 1 / 2 = 15, which the phone doubles again.
test.each([
  ['ios', 30],
  ['android', 15],
] as const)('on %s, the lines of a title grow no further than its letters', (os, lineHeight) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(
    <LargeText style={{ fontSize: 24, lineHeight: 30 }}>Steueridentifikationsnummer</LargeText>,
  );
  expect(screen.getByText('Steueridentifikationsnummer')).toHaveStyle({ lineHeight });
});
