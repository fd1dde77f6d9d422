/*
 * Pins down the colour arithmetic and the palettes built on it, from single blends up to whole
 * scales. The two palette modules both have a generateBrandPalettes, so one of them is imported
 * under the name scale. Most results are compared as exact texts, in which the case of letters
 * counts: computed colours print in lower case, while fixed ones keep their own spelling.
 */
import { blend, contrastRatio, mostContrastingTextFor, setOpacity } from './colors';
import {
  generateBrandPalettes,
  generateColorPalette,
  getInteractiveColors,
  mostContrastingColorPair,
} from './palettes';
import * as scale from './scalePalettes';

// In the second row 126 × 0.8 = 100.8 rounds to 101, which is 65 in hex. The third also covers the
// short form and an opaque rgba.
test.each([
  ['#007EB3', 'white', 0.4, '#66b2d1'],
  ['#007EB3', '#000000', 0.2, '#00658f'],
  ['#fff', 'rgba(0, 0, 0, 1)', 1, '#000000'],
  ['#10161a', '#ffffff', 0, '#10161a'],
])('%s moved towards %s by %d is %s', (color, other, fraction, mixed) => {
  expect(blend(color, other, fraction)).toBe(mixed);
});

test('a translucent colour prints so that it can be read again', () => {
  const translucent = setOpacity('#007EB3', 0.25);
  expect(translucent).toBe('rgba(0, 126, 179, 0.25)');
  // Reads back what setOpacity itself has printed.
  expect(setOpacity(translucent, 1)).toBe('#007eb3');
});

test('contrast is the same in either order', () => {
  expect(contrastRatio('#ffffff', '#000000')).toBeCloseTo(21);
  expect(contrastRatio('#000000', '#ffffff')).toBeCloseTo(21);
  expect(contrastRatio('#009DA7', '#009DA7')).toBe(1);
  expect(contrastRatio('#009DA7', '#ffffff')).toBeCloseTo(3.29, 2);
});

// White reaches only about 3.3 on the first colour, the dark grey about 4.3.
test.each([
  ['#009DA7', '#1F2D31'],
  ['#007EB3', '#ffffff'],
])('text on %s is %s', (background, text) => {
  expect(mostContrastingTextFor(background)).toBe(text);
});

// The first two backgrounds are darkened, by 0.2 and 0.4 towards black, to carry white text. The
// second would get dark text if it were left as it is. The last two stay unchanged.
test.each([
  ['#007EB3', '#ffffff', '#00658f'],
  ['#009DA7', '#ffffff', '#005e64'],
  ['#ffb366', '#1F2D31', '#ffb366'],
  ['#334b51', '#ffffff', '#334b51'],
])('the readable pair of %s is %s on %s', (color, foreground, background) => {
  expect(mostContrastingColorPair(color)).toEqual({ foreground, background });
});

test('a button that is already at the darkest shade does not darken when pressed', () => {
  const { base, hover, active } = getInteractiveColors(generateColorPalette('#009DA7'));
  expect(base.background).toBe('#005e64');
  // Pressing cannot go any darker, so only hovering changes the look, by becoming lighter.
  expect(active).toEqual(base);
  expect(hover.background).toBe(blend('#005e64', 'white', 0.2));
});

test('each set has its own default primary colour', () => {
  expect(generateBrandPalettes().primary.base.background).toBe('#19b3c8');
  expect(scale.generateBrandPalettes().primary[500].background).toBe('#009DA7');
});

describe('scales of the design-system themes', () => {
  // The orange is recognised by its exact spelling. In lower case it gets a computed shade
  // instead: 250 × 0.4 = 100, which is 64 in hex.
  test('the default orange has a scale of its own, other spellings of it do not', () => {
    const orange = scale.generatePrimaryColorPalette('#FA9C66');
    expect(orange[700].background).toBe('#BD5A0F');
    expect(orange[500].foreground).toBe('#000000');
    expect(scale.generatePrimaryColorPalette('#fa9c66')[700].background).toBe('#643e29');
  });

  // Danger is a scale with numbered shades, while warning and success are single pairs.
  test('status colours', () => {
    const { danger, warning, success } = scale.generateStatusColorPalette();
    expect(danger[500]).toEqual({ background: '#CC0000', foreground: '#fff' });
    expect(danger[600].background).toBe('#ad0000');
    expect(warning.foreground).toBe('#000000');
    expect(success.foreground).toBe('#fff');
  });

  test('greys keep a trace of the hue', () => {
    const neutral = scale.generateNeutralColorPalette('#009DA7');
    expect(neutral.white.background).toBe('#ffffff');
    expect(neutral.black).toEqual({ background: '#2f3232', foreground: '#ffffff' });
    expect(neutral[500]).toEqual({ background: '#727879', foreground: '#000000' });
  });

  // Magenta comes to −60 degrees by the usual formula and has to wrap round to 300. Grey has no
  // hue and must give 0, not NaN. The tolerance is for 150.1 in the third row.
  test.each([
    ['#ff0000', 0],
    ['#ff00ff', 300],
    ['#00ff80', 150],
    ['#0000ff', 240],
    ['#808080', 0],
  ])('the hue of %s is %d', (color, hue) => {
    expect(scale.getHue(color)).toBeCloseTo(hue, 0);
  });
});
