import Big from 'big.js';
import type { JsonNumber } from '../../core/values/money';
import type { UnparsedNumber } from '../../core/values/unparsed';

export type SliderSteps = {
  readonly minValue?: JsonNumber | number;
  readonly maxValue: JsonNumber | number;
  readonly step: JsonNumber | number;
  readonly allowMaxEvenIfNotMultipleOfStep?: boolean;
};

/** The amount that a place of the knob stands for. Close to the maximum, it is the maximum. */
export const snapToStep = (
  position: number,
  { minValue = 0, maxValue, step, allowMaxEvenIfNotMultipleOfStep = false }: SliderSteps,
): Big => {
  const maximum = new Big(maxValue);
  if (maximum.eq(0)) {
    return maximum;
  }
  const distance = maximum.minus(position).abs();
  const isMaximum = distance.lt(maximum.times('0.001'));
  const amount = isMaximum ? maximum : new Big(position);
  if (new Big(step).eq(0) || (isMaximum && allowMaxEvenIfNotMultipleOfStep)) {
    return amount;
  }
  const rounded = amount.div(step).round(0, Big.roundHalfUp).times(step);
  if (rounded.gt(maximum)) {
    return rounded.minus(step);
  }
  return rounded.lt(minValue) ? rounded.plus(step) : rounded;
};

/** Where the knob stands; at the start while no number is typed. */
export const knobPosition = ({ value }: UnparsedNumber, minimum: number, maximum: number): number =>
  Math.max(minimum, Math.min(maximum, Number(value ?? 0)));

const MOST_STEPS = 1000;

/**
 * The step for the slider itself. It lists all its steps at every draw, which takes long or fails for
 * millions of shares, so steps too fine for a finger are put together.
 */
export const stepOfSlider = (step: number, minimum: number, maximum: number): number =>
  step && step * Math.max(1, Math.ceil((maximum - minimum) / step / MOST_STEPS));
