/*
 * Checks in which stage of a period a given moment falls, for ends written as whole days and as
 * exact moments. The clock is faked and set before each look, since the functions read the present
 * time themselves. Days are tested with local dates and moments with fixed offsets, so the results
 * hold in whatever time zone the tests run.
 */
import { isOver, isWithin, isYetToStart } from './periods';
import { whereMidnightIsSkipped } from './testClock';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

const [START, END] = ['2024-06-01', '2024-06-20'];
/** The same moment everywhere, and on another day in many places. */
const MIDNIGHT_IN_NEW_YORK = '2024-06-21T00:00:00-04:00';

type Stage = 'to come' | 'open' | 'over' | 'none';

// That midnight is 04:00 UTC, so one second before is still open and one second after is over. An
// end that is missing or unreadable gives NaN, for which every comparison is false.
test.each<[Stage, now: Date, start: string | undefined, end: string | undefined]>([
  ['to come', new Date(2024, 4, 31, 23, 59), START, END],
  ['open', new Date(2024, 5, 1), START, END],
  ['open', new Date(2024, 5, 20, 23, 59), START, END],
  ['over', new Date(2024, 5, 21), START, END],
  ['open', new Date('2024-06-21T03:59:59Z'), START, MIDNIGHT_IN_NEW_YORK],
  ['over', new Date('2024-06-21T04:00:01Z'), START, MIDNIGHT_IN_NEW_YORK],
  ['to come', new Date('2024-06-21T03:59:59Z'), MIDNIGHT_IN_NEW_YORK, '2024-06-30'],
  ['none', new Date(2024, 5, 10), undefined, END],
  ['none', new Date(2024, 5, 10), START, undefined],
  ['none', new Date(2024, 5, 10), START, ''],
  ['none', new Date(2024, 5, 10), START, 'soon'],
])('%s on %s, from %s to %s', (stage, now, start, end) => {
  jest.setSystemTime(now);
  expect([isYetToStart(start), isWithin(start, end), isOver(end)]).toEqual([
    stage === 'to come',
    stage === 'open',
    stage === 'over',
  ]);
});

// Here local midnight of 1 June would come out as 23:00 on 31 May. Comparing with it would call
// 23:30 that evening open already, and 23:30 on the last day over.
test.each<[Stage, now: Date]>([
  ['to come', new Date(2024, 4, 31, 23, 30)],
  ['open', new Date(2024, 5, 20, 12)],
  ['open', new Date(2024, 5, 20, 23, 30)],
])('%s on %s, also where the next midnight is skipped', (stage, now) => {
  jest.setSystemTime(now);
  expect(whereMidnightIsSkipped(() => [isYetToStart(START), isWithin(START, END)])).toEqual([
    stage === 'to come',
    stage === 'open',
  ]);
});
