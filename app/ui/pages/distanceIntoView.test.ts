import { distanceIntoView } from './distanceIntoView';

test.each([
  ['in full view', 150, 194, 0],
  ['with its message hidden', 300, 344, 12],
  ['below the view', 500, 544, 212],
  ['with its label hidden', 120, 164, -12],
  ['above the view', 60, 104, -72],
  ['higher than the view', 160, 560, 28],
  ['almost as high as the view', 160, 450, 50],
])('a field %s, from %i to %i, is scrolled by %i', (_where, top, bottom, distance) => {
  expect(distanceIntoView({ top, bottom }, { top: 100, bottom: 400 })).toBe(distance);
});
