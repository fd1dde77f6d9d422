/*
 * Pins down how a knob position becomes an amount in steps, where a typed number puts the knob,
 * and how coarse the slider's own step gets. Amounts are compared as exact decimal text.
 */
import { UnparsedNumber } from '../../core/values/unparsed';
import { knobPosition, snapToStep, stepOfSlider } from './sliderSteps';

test.each([
  // position, maximum, step, amount, amount when the maximum is always allowed
  [44, '95', '10', '40', '40'],
  [45, '95', '10', '50', '50'],
  [94.95, '95', '10', '90', '95'],
  [94.905, '95', '10', '90', '90'],
  [490, 490, 20, '480', '490'],
  [0.30000000000000004, '1', '0.1', '0.3', '0.3'],
  [1234567.4, '1234567.5', '1', '1234567', '1234567.5'],
  [3, '0', '1', '0', '0'],
  [12.5, '100', '0', '12.5', '12.5'],
])('at %p of %p in steps of %p stands %s, or %s', (position, maxValue, step, amount, orMaximum) => {
  expect(snapToStep(position, { maxValue, step }).toFixed()).toBe(amount);
  const withMaximum = { maxValue, step, allowMaxEvenIfNotMultipleOfStep: true };
  expect(snapToStep(position, withMaximum).toFixed()).toBe(orMaximum);
});

// Here 12 rounds down to 10, below the minimum, and is lifted one step to 15.
test.each([
  [12, '12', '100', '15'],
  [17, '12', '100', '15'],
  [15, '15', '100', '15'],
])('at %p of %p to %p in steps of 5 stands %s', (position, minValue, maxValue, amount) => {
  expect(snapToStep(position, { minValue, maxValue, step: '5' }).toFixed()).toBe(amount);
});

test.each([
  ['', 5],
  ['abc', 5],
  ['7.5', 7.5],
  ['1,000', 95],
])('the knob for "%s" stands at %p', (text, position) => {
  expect(knobPosition(new UnparsedNumber(text), 5, 95)).toBe(position);
});

test.each([
  [10, 95, 10],
  [1, 1000, 1],
  [1, 5_000_000, 5000],
  [0, 95, 0],
])('steps of %p up to %p are %p for the slider', (step, maximum, ofSlider) => {
  expect(stepOfSlider(step, 0, maximum)).toBe(ofSlider);
});
