/*
 * Builds the summary of what a participant can do now: sell or transfer plan holdings, exercise
 * options, and elect how future vests are released. transactableSummary works out the blackout
 * flag, the words and the current award types once and hands them to one builder per section. The
 * tranche ids come from tranchesOf, which the election route also uses to find them again, so
 * offer and election agree on what a tranche is.
 */
import { today } from '../dates';
import { simpleFundInfo } from '../funds';
import { awardTypesOf, grantQuantities, vestedQuantity } from '../portfolio/grants';
import type { CurrentAwardType, CurrentGrant } from '../portfolio/grants';
import { groupBy } from '../groupBy';
import type { Holdings, Vest } from '../holdings';
import { sum } from '../money';
import { isInBlackout } from '../home/notices';
import { isRestricted, lotQuantity } from '../portfolio/purchasePlans';
import { counts } from '../transactions';
import type { ReleaseMethod } from '../transactions';
import { isFitFor, waysOfSale, withdrawablesOf } from './withdrawables';
import type { Withdrawable } from './withdrawables';
import type { Words } from '../words';
import { wordsIn } from '../words';
import type { Account } from '../world';

/** In which ways the shares of a vest may be released; the first is the company's own choice. */
export const RELEASE_METHODS = [
  'SELL_FOR_TXS',
  'SELL_ALL',
  'NO_TXS_WH',
] as const satisfies readonly ReleaseMethod[];

/**
 * The first flag tells whether the holdings offer the action at all, the second whether a blackout
 * forbids it, so an action can be possible and still not allowed.
 */
const availability = (isPossible: boolean, isAllowed: boolean) => ({
  possible: isPossible,
  allowed: isAllowed,
});

/**
 * Merges what several plans hold in the same fund. The two narrower quantities split the same
 * lots: 30 restricted and 70 unrestricted shares give 30, 70 and 100.
 */
const withdrawableFunds = (withdrawables: readonly Withdrawable[]) =>
  [...groupBy(withdrawables, ({ fund }) => fund)].map(([fund, ofFund]) => {
    const lots = ofFund.flatMap(({ lots: held }) => held);
    return {
      simpleFundInfo: simpleFundInfo(fund),
      withdrawableRestrictedOnly: lotQuantity(lots.filter(isRestricted)).toFixed(),
      withdrawableUnrestrictedOnly: lotQuantity(lots.filter(lot => !isRestricted(lot))).toFixed(),
      withdrawableIncludingRestricted: lotQuantity(lots).toFixed(),
    };
  });

const withdrawableSummary = (holdings: Holdings, isAllowed: boolean) => {
  const withdrawables = withdrawablesOf(holdings);
  const funds = withdrawableFunds(withdrawables);
  // Cash funds do not pass SELL_SHARES, so they never make a sale possible. The list may repeat a
  // way of sale, which does no harm as it is only searched.
  const sales = withdrawables
    .filter(isFitFor('SELL_SHARES'))
    .flatMap(({ plan, fund }) => waysOfSale(plan, fund));
  const hasShares = funds.some(({ simpleFundInfo: { cash } }) => !cash);
  const hasCash = funds.some(({ simpleFundInfo: { cash } }) => cash);
  return {
    sellSharesRealtime: availability(sales.includes('REALTIME'), isAllowed),
    sellSharesBulk: availability(sales.includes('BULK'), isAllowed),
    transferShares: availability(hasShares, isAllowed),
    transferCash: availability(hasCash, isAllowed),
    funds,
  };
};

/**
 * The pattern takes the space along with the letter after it, and upper-casing leaves the space as
 * it is: "stock options" becomes "Stock Options".
 */
const asTitle = (name: string): string => name.replace(/(^| )\S/g, letter => letter.toUpperCase());

/** One for each award type whose options can be exercised now. */
const exercises = (
  awardTypes: readonly CurrentAwardType[],
  isAllowed: boolean,
  words: Words,
): readonly object[] =>
  awardTypes.flatMap(({ grants, unit, isSaye }) => {
    // A grant needs both a price and something available. Grants that fail either test give
    // neither their key nor their quantity, so two ready grants with 100 and 50 available are
    // offered as one exercise of 150.
    const ready = grants.filter(
      grant => grant.price !== undefined && grantQuantities(grant).available.gt(0),
    );
    const quantity = sum(ready.map(grant => grantQuantities(grant).available));
    return ready.length > 0 && !isSaye
      ? {
          availability: availability(true, isAllowed),
          employeeGrantPKs: ready.map(({ employeeGrantPK }) => employeeGrantPK),
          label: words.exerciseUnits.replace('{0}', asTitle(unit)),
          components: [{ availableQuantity: quantity.toFixed(), awardNamePlural: unit }],
        }
      : [];
  });

/** How the participant last chose to have a vest released, if they did. */
export const electedMethod = (
  { transactions }: Holdings,
  { employeeGrantPK }: CurrentGrant,
  { date }: Vest,
): ReleaseMethod | undefined =>
  transactions
    .filter(transaction => transaction.kind === 'RELEASE_ELECTION')
    .findLast(
      election =>
        counts(election) &&
        election.releasesOn === date &&
        election.grants.some(part => part.employeeGrantPK === employeeGrantPK),
    )?.method;

/**
 * Offers one election per grant, for a single future vest, where the grant is elected for as a
 * whole. Grants elected for by tranche are handled in trancheElections instead.
 */
const releaseElections = (
  awardTypes: readonly CurrentAwardType[],
  holdings: Holdings,
  isAllowed: boolean,
  words: Words,
): readonly object[] =>
  awardTypes.flatMap(({ grants, unit, isSaye }) =>
    grants
      .filter(({ releaseElection }) => releaseElection === 'GRANT' && !isSaye)
      .flatMap(grant => {
        // Takes the first match in stored order, which is the next vest only as long as the vests
        // are listed by date. A vest dated today no longer counts, and the date strings compare in
        // calendar order because they run from year to day.
        const vest = grant.vests.find(({ date }) => date > today());
        if (!vest) {
          return [];
        }
        const elected = electedMethod(holdings, grant, vest);
        // Without an election the first entry of RELEASE_METHODS applies, here SELL_FOR_TXS, so
        // reordering that list would change the default. methodSource tells the two cases apart.
        const method = elected ?? RELEASE_METHODS[0];
        const { employeeGrantPK, name, number } = grant;
        return {
          availability: availability(true, isAllowed),
          sotOrigins: [{ sotOriginKey: { employeeGrantPK }, grantName: name, grantNumber: number }],
          electLabel: words.chooseRelease,
          method,
          methodLabel: words[method],
          methodSource: elected ? 'ELECTED' : 'BSOT_CONFIG_DEFAULT',
          electionWindowEnd: `${vest.date}T12:00:00Z`,
          totalQuantity: vestedQuantity(vest).toFixed(),
          awardNamePlural: unit,
          eventDate: vest.date,
        };
      }),
  );

/** The future vests that are elected for one by one. */
export const tranchesOf = ({ releaseElection, releaseMethods, ...grant }: CurrentGrant) =>
  releaseElection === 'TRANCHE'
    ? grant.vests
        .filter(({ date }) => date > today())
        .map(vest => ({
          vest,
          // The date tells the vests of a grant apart.
          trancheId: `${grant.employeeGrantPK}_${vest.date}`,
          methods: releaseMethods ?? RELEASE_METHODS,
        }))
    : [];

const trancheElections = (
  awardTypes: readonly CurrentAwardType[],
  holdings: Holdings,
  words: Words,
) => {
  // A grant elected for by tranche is listed even when it has no future vest; its tranches are
  // then empty.
  const electionsByTranche = awardTypes.flatMap(({ grants, name }) =>
    grants
      .filter(({ releaseElection }) => releaseElection === 'TRANCHE')
      .map(grant => ({
        employeeGrantPK: grant.employeeGrantPK,
        grantLabel: grant.name,
        awardNamePlural: name,
        tranches: tranchesOf(grant).map(({ trancheId, vest, methods }) => {
          // Unlike the elections for whole grants, no default is filled in: the code stays
          // undefined and the description says that nothing was elected.
          const elected = electedMethod(holdings, grant, vest);
          return {
            trancheId,
            vestLocalDate: vest.date,
            quantity: vestedQuantity(vest).toFixed(),
            electedReleaseMethodCode: elected,
            electedReleaseMethodDescription: elected ? words[elected] : words.notElected,
            permittedReleaseMethods: methods,
          };
        }),
      })),
  );
  // The section is undefined, not empty, when no grant elects by tranche.
  return electionsByTranche.length > 0
    ? {
        electionsByTranche,
        releaseMethodDictionary: Object.fromEntries(
          RELEASE_METHODS.map(method => [method, words[method]]),
        ),
        disclaimer: `<p>${words.electionDisclaimer}</p>`,
        secondDisclaimer: `<p>${words.electionFootnote}</p>`,
        fractionalSettlementElectionEnabled: true,
      }
    : undefined;
};

/** All that a participant can do now with awards and plans. */
export const transactableSummary = ({ holdings, dialect, identity }: Account) => {
  // A blackout keeps the entries in the summary and only turns their allowed flag off. The tranche
  // elections carry no such flag and do not receive it.
  const isAllowed = !isInBlackout(identity.employeePK);
  const words = wordsIn(dialect);
  const awardTypes = awardTypesOf(holdings);
  return {
    withdrawableSummary: withdrawableSummary(holdings, isAllowed),
    isotCreates: exercises(awardTypes, isAllowed, words),
    bsotElections: releaseElections(awardTypes, holdings, isAllowed, words),
    trancheLevelBsotElections: trancheElections(awardTypes, holdings, words),
  };
};
