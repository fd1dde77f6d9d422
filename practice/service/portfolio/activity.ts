/*
 * Turns the happenings of a grant into the rows of its activity record. They are split by state
 * and sorted first, then grouped into rows, and the rows are not sorted again afterwards. What is
 * still under way goes with the past rows, as only upcoming happenings count as future.
 */
import Big from 'big.js';
import { convert } from '../exchangeRates';
import { groupBy } from '../groupBy';
import { newestFirst, oldestFirst } from './happenings';
import type { Happening } from './happenings';
import type { AwardType } from '../holdings';
import { jsonMoney, money, sum } from '../money';
import type { Words } from '../words';

/** What happened to several grants at once is one row. */
const activityRows = (happenings: readonly Happening[], currency: string, words: Words) =>
  [
    ...groupBy(happenings, ({ date, kind, reference }) => `${date} ${kind} ${reference}`).values(),
  ].flatMap(group => {
    const [first] = group;
    if (!first) {
      return [];
    }
    // Keeps the happenings that have cash, so that a row without any shows no amount instead of
    // zero.
    const cash = group.flatMap(happening => (happening.cash ? [happening.cash] : []));
    // Each part is converted before adding, since amounts in different currencies have no common
    // sum.
    const total = money(sum(cash.map(part => convert(part, currency).amount)), currency);
    // Two vests of 10 and 12 units on one day both lack a reference, so they become one row of 22.
    return {
      activityDate: first.date,
      activityDescription: words[first.kind],
      activityReferenceNumber: first.reference,
      primaryQuantity: sum(group.map(({ quantity }) => quantity ?? Big(0))).toFixed(),
      secondaryQuantity: sum(group.map(({ dividendUnits }) => dividendUnits ?? Big(0))).toFixed(),
      cashAmount: cash.length > 0 ? jsonMoney(total) : undefined,
      grants: group.map(({ grant }) => ({ grantName: grant?.name, grantNumber: grant?.number })),
    };
  });

/**
 * Empty text stays empty, which the missing name of a dividend unit relies on.
 */
const asLabel = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const activityRecord = (
  { unit, dividendUnitName }: AwardType,
  happenings: readonly Happening[],
  currency: string,
  words: Words,
) => ({
  futureRows: activityRows(
    oldestFirst(happenings.filter(({ state }) => state === 'UPCOMING')),
    currency,
    words,
  ),
  pastRows: activityRows(
    newestFirst(happenings.filter(({ state }) => state !== 'UPCOMING')),
    currency,
    words,
  ),
  hasVisibleSecondaryEntitlement: dividendUnitName !== undefined,
  primaryEntitlementName: asLabel(unit),
  secondaryEntitlementName: asLabel(dividendUnitName ?? ''),
});
