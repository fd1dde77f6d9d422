/*
 * Checks the rules for dividing a grant among awards, from the limits of a single percentage to
 * the list of awards that goes back to the service. The three builders below fill in whatever a
 * test does not care about, so that a test names just the values it turns on. The rules take plain
 * data and give plain data, so nothing is mocked or rendered, and the tests share no state.
 */
import {
  chosenAwards,
  countedSteps,
  errorOfPercentage,
  errorOfTotal,
  findWrongAward,
  modellingUrl,
  withPercentage,
  type AwardPercentage,
} from './awardChoiceRules';
import type { AllowedAward, FlexibleGrantElection } from './flexibleGrantElectionApi';

/**
 * The overrides are spread last and win over the defaults. No limits are set by default, which the
 * rules read as 0 to 100.
 */
const award = (awardTypeId: number, more: Partial<AllowedAward> = {}): AllowedAward => ({
  awardTypeId,
  awardName: `Award ${awardTypeId}`,
  percentageSelected: 50,
  ...more,
});

const electionOf = (...allowedAwards: readonly AllowedAward[]): FlexibleGrantElection => ({
  employeePreGrantId: 1,
  setting: { grantElectionName: 'Next', expiresOn: '2027-01-01T12:00:00' },
  flexibleEquityMix: { allowedAwards, totalUnits: '600' },
});

/**
 * Ids follow the position and start at 1: chosen(70, 30) gives 70 to award 1 and 30 to award 2.
 */
const chosen = (...percentages: readonly number[]): readonly AwardPercentage[] =>
  percentages.map((percentage, index) => ({ awardTypeId: index + 1, percentage }));

test.each<[number, string | undefined]>([
  [10, undefined],
  [60, undefined],
  [65, 'Enter a whole number between 10% and 60%'],
  [33, 'Enter a number in an increment of 5'],
  // Both are wrong; the range is told.
  [7, 'Enter a whole number between 10% and 60%'],
])('%d of 10 to 60 in steps of 5', (percentage, message) => {
  const limited = award(1, { minimumValue: 10, maximumValue: 60 });
  expect(errorOfPercentage(limited, percentage, 5)).toBe(message);
});

test('an award without limits takes every whole number up to 100', () => {
  const unlimited = award(1, { minimumValue: null });
  expect([0, 33, 100].map(value => errorOfPercentage(unlimited, value, 1))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(errorOfPercentage(unlimited, 101, 1)).toMatch('between 0% and 100%');
});

test('of two awards the other one follows, not below 0 and past its own range', () => {
  expect(withPercentage(chosen(50, 50), 1, 70)).toEqual(chosen(70, 30));
  // The rest would be 100 - 150 = -50 and is held at 0, while the 150 itself is kept for the range
  // check to refuse.
  expect(withPercentage(chosen(50, 50), 2, 150)).toEqual(chosen(0, 150));
  // With three awards nobody can tell which one should give way, so the others stay and the total
  // may reach 110.
  expect(withPercentage(chosen(40, 40, 20), 3, 30)).toEqual(chosen(40, 40, 30));

  const range = { minimumValue: 20, maximumValue: 80 };
  const election = electionOf(award(1, range), award(2, range));
  expect(findWrongAward(election, chosen(70, 30))).toBeUndefined();
  // Award 1 with 60 lies within 20 to 80, so the search goes on to award 2, whose 90 does not.
  expect(findWrongAward(election, chosen(60, 90))?.awardTypeId).toBe(2);
});

test('a total other than 100 is told', () => {
  expect(errorOfTotal(chosen(50, 40, 10))).toBeUndefined();
  expect(errorOfTotal(chosen(50, 40, 0))).toMatch('Your total is 90%');
});

test('the awards go back as they came, with what was chosen', () => {
  const asSent = { ...award(2, { unitLabel: null }), planCode: 'X7' };
  const election = electionOf(asSent, award(1));
  // The election lists award 2 first and the percentages list award 1 first: they are matched by
  // id, and the order of the election is kept. The planCode, which the type does not know,
  // survives as well.
  expect(chosenAwards(election, chosen(30, 70))).toEqual([
    { ...asSent, percentageSelected: 70 },
    award(1, { percentageSelected: 30 }),
  ]);
});

test('one award leaves nothing to choose', () => {
  expect(countedSteps(electionOf(award(1)))).toHaveLength(2);
  expect(countedSteps(electionOf(award(1), award(2)))).toHaveLength(3);
});

test.each([
  ['https://service/', 'model', 'https://service/model'],
  ['https://service/', '/model', 'https://service/model'],
  ['https://service/base', 'model', 'https://service/base/model'],
])('%s and %s', (baseUrl, link, url) => {
  expect(modellingUrl(baseUrl, link)).toBe(url);
});
