/*
 * Arranges the outcome of a transaction in two forms: a table that leads from the gross proceeds
 * down to what remains, and a summary of quantities and proportions. Both take their amounts as
 * already worked out by `amountsFrom` and only format, add up or divide them. Whether anything was
 * sold is judged by the gross being above zero, in the table as well as in the summary.
 */
import type Big from 'big.js';
import type {
  TxBreakdown,
  TxBreakdownRow,
  TxSummary,
} from '../../../app/transactions/breakdown/breakdownRecords';
import { totalOf } from './amounts';
import type { Amounts } from './amounts';
import { jsonMoney, money } from '../money';
import type { Words } from '../words';

/** What is sold, kept and withheld, with the money that comes of it: done, or as an estimate. */
export type Outcome = {
  readonly sold: Big;
  readonly held: Big;
  /**
   * A number of shares, whereas `amounts.withheld` is their worth in money.
   */
  readonly withheld: Big;
  readonly price: Big;
  readonly amounts: Amounts;
  readonly currency: string;
};

export const breakdownOf = (outcome: Outcome, words: Words): TxBreakdown => {
  const { sold, price, amounts, currency } = outcome;
  const { gross, withheld, cost, taxes, fees, net } = amounts;
  const inMoney = (amount: Big) => jsonMoney(money(amount, currency));
  const row = (labelText: string, value: Partial<TxBreakdownRow>): TxBreakdownRow => ({
    rowType: 'DATA',
    labelText,
    ...value,
  });
  // The amount stays positive; the minus is only the operator beside it.
  const deduction = (labelText: string, amount: Big) =>
    row(labelText, { valueMoney: inMoney(amount), operatorText: '−' });
  const line = { rowType: 'LINE' };
  // Without gross or withheld shares the first block has no rows and is filtered out; the second
  // remains, as it ends with the net in every case. A net of −18.39 appears as 18.39 still due.
  // The fractional digits follow the quantity: 12.5 shares give 1, 12 give 0.
  return {
    showAmountDue: false,
    blocks: [
      {
        headerText: words.proceeds,
        maxFractionalDigitsForNumberFP: sold.toFixed().split('.')[1]?.length ?? 0,
        rows: [
          ...(gross.gt(0)
            ? [
                row(words.sharesSold, { valueNumberFP: sold.toFixed() }),
                row(words.pricePerShare, {
                  valueMoney: inMoney(price),
                  valueMoneyIsPerUnitAmount: true,
                  operatorText: '×',
                }),
                line,
                row(words.grossProceeds, { valueMoney: inMoney(gross), strongStyle: true }),
              ]
            : []),
          ...(withheld.gt(0)
            ? [row(words.sharesWithheld, { valueMoney: inMoney(withheld), strongStyle: true })]
            : []),
        ],
      },
      {
        headerText: words.deductions,
        rows: [
          ...(cost.gt(0) ? [deduction(words.costOfOptions, cost)] : []),
          ...[...taxes, ...fees].map(({ name, amount }) => deduction(words[name], amount)),
          line,
          row(net.lt(0) ? words.stillDue : words.netProceeds, {
            valueMoney: inMoney(net.abs()),
            strongStyle: true,
          }),
        ],
      },
    ].filter(({ rows }) => rows.length > 0),
    footnotes: [],
  };
};

export const summaryOf = ({ sold, held, withheld, amounts, currency }: Outcome): TxSummary => {
  const { gross, cost, taxes, fees, net } = amounts;
  const inMoney = (amount: Big) => jsonMoney(money(amount, currency));
  // A part of the gross, so 300 of 900 gives 0.333333. The check for zero comes first because Big
  // throws on a division by zero.
  const ratio = (amount: Big) => (gross.gt(0) ? amount.div(gross).round(6).toNumber() : 0);
  const fills = [
    { fillType: 'SOLD', quantity: sold },
    { fillType: 'HELD', quantity: held },
    { fillType: 'NET_WITHHELD', quantity: withheld },
  ];
  // Quantities of zero are left out, and without a sale `summarySold` is undefined, which readers
  // must expect. Withheld shares are no part of the ratios' base.
  return {
    fillAmounts: fills
      .filter(({ quantity }) => quantity.gt(0))
      .map(({ fillType, quantity }) => ({ fillType, quantity: quantity.toFixed() })),
    summarySold: gross.gt(0)
      ? {
          netProceeds: inMoney(net),
          netProceedsRatio: ratio(net),
          companyProceeds: inMoney(cost),
          companyProceedsRatio: ratio(cost),
          taxes: inMoney(totalOf(taxes)),
          taxesRatio: ratio(totalOf(taxes)),
          fees: inMoney(totalOf(fees)),
          feesRatio: ratio(totalOf(fees)),
        }
      : undefined,
  };
};
