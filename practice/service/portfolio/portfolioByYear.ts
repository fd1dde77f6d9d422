/*
 * Regroups the pieces of a portfolio by time, for three answers: by year and fund, by type and
 * fund with months, and by type within each category. It holds no state and reads no holdings; the
 * caller passes in the parts and the currency. Whatever is not AVAILABLE, including what is in
 * progress, counts here as still to come. Amounts and quantities are summed through worthOf and
 * quantityOf, so the answers agree as long as they are given the same parts.
 */
import { monthIndexOf, yearOf } from '../dates';
import { fundPKOf, isCashFund } from '../funds';
import { groupBy } from '../groupBy';
import { jsonMoney, moneyText } from '../money';
import { inState, quantityOf, worthOf } from './portfolioParts';
import type { Part } from './portfolioParts';

const isAvailable = ({ state }: Part): boolean => state === 'AVAILABLE';

/**
 * Years come in ascending order and a year without parts is left out, so parts of 2027 and 2025
 * give two entries, 2025 first. Readers of the cumulative form rely on this order, since the last
 * entry then holds everything.
 */
const byYear = (parts: readonly Part[]): readonly (readonly [number, readonly Part[]])[] =>
  [
    ...groupBy(
      parts.filter(part => !isAvailable(part)),
      ({ availableFrom }) => yearOf(availableFrom),
    ),
  ].toSorted(([a], [b]) => a - b);

/** What becomes available in each year; cumulative: all that is available at the year's end. */
export const unavailableYears = (parts: readonly Part[], currency: string, isCumulative: boolean) =>
  byYear(parts).map(([year, ofYear]) => {
    // The cumulative form goes back to all parts, not just those of the year. With 100 available,
    // 50 due in 2025 and 25 in 2026, it tells 150 and 175; the plain form tells 50 and 25.
    const told = isCumulative
      ? parts.filter(part => isAvailable(part) || yearOf(part.availableFrom) <= year)
      : ofYear;
    return {
      year,
      value: jsonMoney(worthOf(told, currency)),
      quantity: quantityOf(told).toFixed(),
      funds: [...groupBy(told, ({ fund }) => fund)].map(([fund, ofFund]) => ({
        fundId: fundPKOf(fund),
        quantity: quantityOf(ofFund).toFixed(),
        value: jsonMoney(worthOf(ofFund, currency)),
        isCash: isCashFund(fund),
      })),
    };
  });

/** One entry for each type and fund, with what it brings month by month. */
export const portfolioModel = (parts: readonly Part[], currency: string) =>
  [...groupBy(parts, ({ typeName, fund }) => `${typeName} ${fund}`).values()].flatMap(group => {
    // Type name and fund form the group's key, so the first part can speak for the others on both.
    const [first] = group;
    if (!first) {
      return [];
    }
    const available = inState(group, 'AVAILABLE');
    // The first seven characters are year and month, so 2025-03-15 falls under 2025-03. Keys of
    // this form sort by time when compared as text.
    const months = groupBy(
      group.filter(part => !isAvailable(part)),
      ({ availableFrom }) => availableFrom.slice(0, 7),
    );
    // The cash is already contained in availableValue and must not be added to it: shares worth
    // 900 and 100 of cash give 1000 and 100. Only cash parts lack a quantity; a Big of zero is
    // still an object and so counts as shares.
    return {
      typeName: first.typeName,
      modellingCategory: first.category,
      fundId: fundPKOf(first.fund),
      availableValue: moneyText(worthOf(available, currency)),
      totalCashValue: moneyText(
        worthOf(
          available.filter(({ quantity }) => !quantity),
          currency,
        ),
      ),
      futureData: [...months]
        .toSorted(([a], [b]) => a.localeCompare(b))
        .map(([month, ofMonth]) => ({
          year: yearOf(month),
          monthIndex: monthIndexOf(month),
          quantity: quantityOf(ofMonth).toFixed(),
          value: moneyText(worthOf(ofMonth, currency)),
        })),
    };
  });

/** The same by type, in the older form. */
export const yearlySummary = (parts: readonly Part[], currency: string) => {
  const typesOf = (category: Part['category']) =>
    [
      ...groupBy(
        parts.filter(part => part.category === category),
        ({ typeName }) => typeName,
      ),
    ].map(([name, ofType]) => {
      const shares = ofType.filter(({ quantity }) => quantity);
      const cash = ofType.filter(({ quantity }) => !quantity);
      // Here the two amounts do not overlap, unlike in portfolioModel: a reader has to add value
      // and cashValue to get the whole.
      const split = (some: readonly Part[], money: readonly Part[]) => ({
        value: jsonMoney(worthOf(some, currency)),
        cashValue: jsonMoney(worthOf(money, currency)),
      });
      // Waiting cash is put under available without looking at its state, which fits because
      // planFundParts makes it AVAILABLE from the start.
      return {
        name,
        available: split(inState(shares, 'AVAILABLE'), cash),
        future: {
          byYear: byYear(ofType).map(([year, ofYear]) => ({
            year,
            value: jsonMoney(worthOf(ofYear, currency)),
          })),
        },
        total: split(shares, cash),
      };
    });
  // Securities tell only their total, since certificateParts makes every certificate available at
  // once and there is no future to list.
  return {
    valueCurrency: currency,
    awardTypes: typesOf('AWARD').map(({ name, ...rest }) => ({ awardTypeName: name, ...rest })),
    savingsPlans: typesOf('SAVINGS_PLAN').map(({ name, ...rest }) => ({
      savingsPlanName: name,
      ...rest,
    })),
    securities: typesOf('SECURITY').map(({ name, total }) => ({ stockBaseTypeName: name, total })),
  };
};
