import Big from 'big.js';
import type { JsonNumber } from '../../core/values/money';
import { getFractionalDigitsInBig, MOST_FRACTION_DIGITS } from '../../core/values/numbers';
import type { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';

export type AmountRules<Typed> = {
  readonly disallowNegative?: boolean;
  readonly disallowZero?: boolean;
  readonly maxValue?: JsonNumber | number;
  /** The owner's own rule, asked last; true means wrong. */
  readonly validator?: (typed: Typed) => boolean;
};

const breaksLimits = (
  amount: Big,
  { disallowNegative, disallowZero, maxValue }: AmountRules<never>,
): boolean =>
  (disallowNegative === true && amount.lt(0)) ||
  (disallowZero === true && amount.eq(0)) ||
  (maxValue !== undefined && amount.gt(maxValue));

/** Nothing typed is never wrong. */
export const isNumberWrong = (typed: UnparsedNumber, rules: AmountRules<UnparsedNumber>) => {
  if (typed.value === null) {
    return !typed.isValid;
  }
  const amount = new Big(typed.value);
  // All that there is may be finer than what is typed.
  const isMaximum = rules.maxValue !== undefined && amount.eq(rules.maxValue);
  return (
    (getFractionalDigitsInBig(amount) > MOST_FRACTION_DIGITS && !isMaximum) ||
    breaksLimits(amount, rules) ||
    rules.validator?.(typed) === true
  );
};

/** Money may have any number of fraction digits. */
export const isMoneyWrong = (typed: UnparsedMoney, rules: AmountRules<UnparsedMoney>) =>
  typed.value === null
    ? !typed.isValid
    : breaksLimits(new Big(typed.value.amount), rules) || rules.validator?.(typed) === true;
