import { getScreenWidth } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { addJsonMoney, ZERO_MONEY, type JsonMoney } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';

/** The most years that a chart shows. */
export const FUTURE_COLUMN_LIMIT = 4;

const NARROW_SCREEN = 320;

export const todayStringBasedOnScreenSize = (): string =>
  getScreenWidth() <= NARROW_SCREEN ? strings.general_today_chart_short : strings.general_today;

/** The service may tell the currency of an amount that it does not know. */
export const orZero = (money: Maybe<JsonMoney>, zero = ZERO_MONEY): JsonMoney =>
  money?.amount ? money : zero;

/** Of several currencies the first stays, so the order counts. */
export const sum = ([first = ZERO_MONEY, ...others]: readonly JsonMoney[]): JsonMoney =>
  others.reduce((total, value) => addJsonMoney(total, value), first);

export type YearValue = readonly [year: string, value: JsonMoney];

/** One value a year, in the order in which the years first appear. */
export const sumByYear = (values: Iterable<YearValue>): ReadonlyMap<string, JsonMoney> => {
  const totals = new Map<string, JsonMoney>();
  for (const [year, value] of values) {
    const total = totals.get(year);
    totals.set(year, total ? addJsonMoney(total, value) : value);
  }
  return totals;
};

/** What the service sends of the years, as far as it is complete. */
export const yearValues = (
  byYear: Maybe<readonly { readonly year?: number; readonly value?: JsonMoney }[]>,
): readonly YearValue[] =>
  (byYear ?? []).flatMap(({ year, value }) =>
    year && value?.amount ? [[String(year), value] as const] : [],
  );
