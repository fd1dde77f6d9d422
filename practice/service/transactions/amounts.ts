import Big from 'big.js';
import { sum } from '../money';
import type { ExerciseMethod, ReleaseMethod } from '../transactions';

/** The arithmetic of a sale, for what was done as well as for every estimate. */

export type Charge = {
  readonly name: 'incomeTax' | 'socialSecurity' | 'commission' | 'exchangeFee';
  readonly amount: Big;
};

export type Amounts = {
  readonly gross: Big;
  /** The worth of shares that the company keeps for the taxes. */
  readonly withheld: Big;
  /** What the options cost. */
  readonly cost: Big;
  readonly taxes: readonly Charge[];
  readonly fees: readonly Charge[];
  /** What remains: it is paid out, or when below zero still to be paid. */
  readonly net: Big;
};

const TAX_RATES = [
  ['incomeTax', '0.22'],
  ['socialSecurity', '0.0765'],
] as const;

const LOWEST_COMMISSION = 15;

const smaller = (a: Big, b: Big): Big => (a.lt(b) ? a : b);

const larger = (a: Big, b: Big): Big => (a.gt(b) ? a : b);

export const totalOf = (charges: readonly Charge[]): Big =>
  sum(charges.map(({ amount }) => amount));

const taxesOn = (income: Big): readonly Charge[] =>
  income.gt(0)
    ? TAX_RATES.map(([name, rate]) => ({ name, amount: income.times(rate).round(2) }))
    : [];

const feesOn = (gross: Big): readonly Charge[] =>
  gross.gt(0)
    ? [
        {
          name: 'commission',
          amount: larger(Big(LOWEST_COMMISSION), gross.times('0.002')).round(2),
        },
        { name: 'exchangeFee', amount: gross.times('0.00003').round(2, Big.roundUp) },
      ]
    : [];

/** `income` is what the participant has to pay taxes on. */
export const amountsFrom = ({
  gross,
  withheld = Big(0),
  cost = Big(0),
  income = Big(0),
}: {
  readonly gross: Big;
  readonly withheld?: Big;
  readonly cost?: Big;
  readonly income?: Big;
}): Amounts => {
  const taxes = taxesOn(income);
  const fees = feesOn(gross);
  const net = gross.plus(withheld).minus(cost).minus(totalOf(taxes)).minus(totalOf(fees)).round(2);
  return { gross, withheld, cost, taxes, fees, net };
};

/** The fewest whole shares whose sale pays for the options, the taxes and its own fees. */
const sharesToCover = (price: Big, cost: Big, income: Big): Big => {
  const due = cost.plus(totalOf(taxesOn(income)));
  let shares = due.div(price).round(0, Big.roundUp);
  while (amountsFrom({ gross: price.times(shares), cost, income }).net.lt(0)) {
    shares = shares.plus(1);
  }
  return shares;
};

type Units = { readonly quantity: Big; readonly price: Big };

/** How many of the shares of exercised options a method sells. */
export const soldByExercise = (
  method: ExerciseMethod,
  { quantity, price, cost }: Units & { readonly cost: Big },
): Big => {
  switch (method) {
    case 'HOLD':
      return Big(0);
    case 'SELL_ALL':
    case 'CASH_SETTLED_SAR':
      return quantity;
    case 'SELL_TO_COVER':
      return smaller(quantity, sharesToCover(price, cost, price.times(quantity).minus(cost)));
  }
};

/** How many of released shares a method sells, and how many the company keeps for the taxes. */
export const usedByRelease = (method: ReleaseMethod, { quantity, price }: Units) => {
  const income = price.times(quantity);
  switch (method) {
    case 'NO_TXS_WH':
      return { sold: Big(0), withheld: Big(0) };
    case 'SELL_ALL':
      return { sold: quantity, withheld: Big(0) };
    case 'SELL_FOR_TXS':
      return { sold: smaller(quantity, sharesToCover(price, Big(0), income)), withheld: Big(0) };
    case 'WH_FOR_TXS_KEEP_BLNC_PAY_FEES_SPRT':
      return {
        sold: Big(0),
        withheld: totalOf(taxesOn(income)).div(price).round(0, Big.roundUp),
      };
  }
};
