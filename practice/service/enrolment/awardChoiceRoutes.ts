/*
 * Lets a participant divide a coming grant among several kinds of award. One route sends the
 * election, one works out the quantities for a proposed split, and one stores the split. Both POST
 * routes are made by choiceRoute, so they accept the same bodies: the awards as they were sent,
 * with percentages that add up to 100. The elections of an account sit in one map that the tasks
 * read too, so a stored choice also changes the task.
 */
import { isDeepStrictEqual } from 'node:util';
import Big from 'big.js';
import { inDays, inMonths } from '../dates';
import { money, moneyText, sum } from '../money';
import { fieldOf, numberOf } from '../record';
import { json, notFound, refusal } from '../routes';
import type { Answer, Route, SignedInCall } from '../routes';
import { keptForAccount } from '../world';
import type { Account } from '../world';

/** A kind of award among which a coming grant is divided, as the service sends it and wants it back. */
type AllowedAward = {
  readonly awardTypeId: number;
  readonly awardName: string;
  readonly percentageSelected: number;
  readonly minimumValue?: number;
  readonly maximumValue?: number;
  readonly unitLabel: string;
  /** How many of them are worth one share. */
  readonly conversionRatio: number;
};

type Election = {
  readonly employeePreGrantId: number;
  readonly name: string;
  readonly totalUnits: number;
  /**
   * Without it the overview has an empty disclaimer and null as the amount.
   */
  readonly worth?: number;
  readonly increment?: number;
  readonly modellingPath: string;
  readonly awards: readonly AllowedAward[];
  readonly pastElections: readonly object[];
  readonly isElected?: boolean;
};

const OPTIONS: AllowedAward = {
  awardTypeId: 31,
  awardName: 'Stock Options',
  percentageSelected: 50,
  unitLabel: 'options',
  conversionRatio: 4,
};

const UNITS: AllowedAward = {
  awardTypeId: 32,
  awardName: 'Restricted Share Units',
  percentageSelected: 50,
  unitLabel: 'units',
  conversionRatio: 1,
};

/**
 * A function and not a constant, so that the dates of the past elections are counted when the
 * elections are built. The ratio of 0 for Deferred Cash matters: it makes the quantity route
 * answer null instead of a number of units.
 */
const threeAwards = (): Election => ({
  employeePreGrantId: 901,
  name: 'Next Annual Award',
  totalUnits: 600,
  worth: 50_000,
  increment: 5,
  modellingPath: 'modelling/awards',
  awards: [
    { ...OPTIONS, percentageSelected: 40, maximumValue: 60 },
    { ...UNITS, percentageSelected: 40, minimumValue: 10 },
    {
      awardTypeId: 33,
      awardName: 'Deferred Cash',
      percentageSelected: 20,
      unitLabel: '',
      conversionRatio: 0,
    },
  ],
  pastElections: [
    {
      selectedDate: inMonths(-12),
      pastElectionAwards: [
        { awardName: OPTIONS.awardName, awardPercentageSelected: 25 },
        { awardName: UNITS.awardName, awardPercentageSelected: 75 },
      ],
    },
    {
      selectedDate: inMonths(-24),
      pastElectionAwards: [{ awardName: UNITS.awardName, awardPercentageSelected: 100 }],
    },
  ],
});

const twoAwards = (): Election => ({
  employeePreGrantId: 902,
  name: 'Autumn Award',
  totalUnits: 400,
  modellingPath: '',
  awards: [{ ...OPTIONS, minimumValue: 20, maximumValue: 80 }, UNITS],
  pastElections: [],
});

const oneAward = (): Election => ({
  employeePreGrantId: 903,
  name: 'Project Award',
  totalUnits: 50,
  modellingPath: '',
  awards: [{ ...UNITS, percentageSelected: 100 }],
  pastElections: [],
});

/**
 * Keyed by employeePK. An account that is not listed has no elections, hence no tasks, and its
 * overview is not found.
 */
const ELECTIONS: Readonly<Record<string, () => readonly Election[]>> = {
  '1001': () => [threeAwards()],
  '1041': () => [twoAwards(), oneAward()],
};

/**
 * Storing a choice writes into this map, so it relies on keptForAccount handing out the same map
 * for the same account each time. The keys are numbers, not the text of a route parameter.
 */
const electionsOf = keptForAccount(({ identity }) => {
  const elections = ELECTIONS[identity.employeePK]?.() ?? [];
  return new Map(elections.map(election => [election.employeePreGrantId, election]));
});

/**
 * In days from today. The task and the overview both use it, so that they name the same last day.
 */
const LAST_DAY = 16;

export const awardElectionTasks = (account: Account): readonly object[] =>
  [...electionsOf(account).values()].map(({ name, employeePreGrantId, isElected }) => ({
    type: 'FLEXIBLE_GRANT_ELECTION',
    grantElectionName: name,
    employeePreGrantId,
    status: isElected ? 'ELECTED' : 'NOT_ELECTED',
    expiresOn: inDays(LAST_DAY),
  }));

const overviewOf = (election: Election) => ({
  employeePreGrantId: election.employeePreGrantId,
  setting: {
    grantElectionName: election.name,
    urlLink: election.modellingPath,
    sliderIncrement: election.increment,
    preamble:
      '<p>You decide in which kinds of award your next grant is paid.<br/><br/>' +
      '<b>Options</b> gain when the share rises. <b>Units</b> are shares that you receive later.</p>',
    disclaimer: election.worth
      ? '<p>The numbers are estimates until the day of the grant.</p>'
      : '',
    expiresOn: `${inDays(LAST_DAY)}T17:00:00`,
  },
  flexibleEquityMix: {
    allowedAwards: election.awards,
    totalUnits: election.totalUnits,
    incentiveAwardAmount: election.worth ? moneyText(money(election.worth, 'USD')) : null,
    pastElections: election.pastElections,
  },
});

/** The awards with what was chosen, if everything else came back as it was sent. */
const chosenIn = (election: Election, body: unknown): readonly AllowedAward[] | undefined => {
  // Anything but a list is turned away here, before its entries are read by position.
  const sent = fieldOf(body, 'allowedAwards');
  if (!Array.isArray(sent)) {
    return undefined;
  }
  // Starts from the stored awards and takes nothing but the percentage from the body, matched by
  // position. The body must therefore keep the order of the awards; a percentage that is missing
  // counts as 0.
  const chosen = election.awards.map((award, index) => ({
    ...award,
    percentageSelected: numberOf(sent[index], 'percentageSelected') ?? 0,
  }));
  // Added as decimals, so that fractions such as 0.1 and 0.2 leave no rounding error that would
  // spoil the comparison. 40, 40 and 20 pass; 40, 40 and 10 do not.
  const isWhole = sum(chosen.map(award => Big(award.percentageSelected))).eq(100);
  // The strict comparison catches what the copy above would hide: a changed name, ratio or limit,
  // an award too many or too few, or a percentage sent as text.
  return isWhole && isDeepStrictEqual(chosen, sent) ? chosen : undefined;
};

/**
 * Wraps an answer so that it runs only with an election that exists and a split that has passed
 * chosenIn. What the answer receives needs no further check of its own.
 */
const choiceRoute = (
  path: string,
  answer: (election: Election, chosen: readonly AllowedAward[], call: SignedInCall) => Answer,
): Route => ({
  method: 'POST',
  path: `rest/participant/v2/grant-election/flexible/${path}`,
  answer: call => {
    // No election has the number 0, so a body without a number ends in the same refusal as an
    // unknown election or a wrong split.
    const key = numberOf(call.body, 'employeePreGrantId') ?? 0;
    const election = electionsOf(call.account).get(key);
    const chosen = election && chosenIn(election, call.body);
    return chosen ? answer(election, chosen, call) : refusal(422, 'NO_SUCH_CHOICE');
  },
});

/**
 * The quantity is total units times ratio times percentage, divided by 100. With 600 units, 40
 * percent in options at 4 to a share gives 960 options, and 40 percent in units at 1 to a share
 * gives 240.
 */
export const awardChoiceRoutes: readonly Route[] = [
  choiceRoute('quantity', ({ totalUnits }, chosen) =>
    json({
      data: {
        electedAwards: chosen.map(({ awardTypeId, conversionRatio, percentageSelected }) => ({
          awardTypeId,
          quantity: conversionRatio
            ? Big(totalUnits).times(conversionRatio).times(percentageSelected).div(100).toNumber()
            : null,
        })),
      },
    }),
  ),
  choiceRoute('', (election, awards, { account }) => {
    // Replaces the entry with a copy. The chosen percentages become the ones that the next
    // overview sends, and a later choice may replace them again, since isElected is not looked at
    // before storing.
    electionsOf(account).set(election.employeePreGrantId, { ...election, awards, isElected: true });
    return json({ data: {} });
  }),
  {
    method: 'GET',
    path: 'rest/participant/v2/grant-election/flexible/:employeePreGrantId',
    answer: ({ account, params }) => {
      // The parameter is text and has to become a number to match a key. Text that is no number
      // gives NaN, which finds nothing.
      const election = electionsOf(account).get(Number(params.employeePreGrantId));
      return election ? json({ data: overviewOf(election) }) : notFound();
    },
  },
];
