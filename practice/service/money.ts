import Big from 'big.js';

/** An exact amount; it becomes text only when it is sent. */
export type Money = { readonly amount: Big; readonly currency: string };

export type JsonMoney = { readonly amount: string; readonly currency: string };

export const money = (amount: Big | number, currency: string): Money => ({
  amount: Big(amount),
  currency,
});

export const times = ({ amount, currency }: Money, factor: Big | number): Money =>
  money(amount.times(factor), currency);

export const sum = (amounts: readonly Big[]): Big =>
  amounts.reduce((total, amount) => total.plus(amount), Big(0));

const decimal = (amount: Big): string => {
  const exact = amount.toFixed();
  return (exact.split('.')[1] ?? '').length < 2 ? amount.toFixed(2) : exact;
};

export const jsonMoney = ({ amount, currency }: Money): JsonMoney => ({
  amount: decimal(amount),
  currency,
});

/** The form "1234.50 USD" that some records use instead. */
export const moneyText = ({ amount, currency }: Money): string => `${decimal(amount)} ${currency}`;
