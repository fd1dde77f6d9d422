/*
 * Generates 40 award types of 5 grants each, and 92 releases, where the release at an index
 * belongs to the grant at the same index. The two sides meet through shared helpers: grantPK gives
 * them the same key, and releaseDate the same day for the vest and its release. Change either
 * helper and both sides follow.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { AwardType, Grant, Holdings } from '../holdings';
import type { Transaction } from '../transactions';

const AWARD_TYPES = 40;
const GRANTS_EACH = 5;

/** Four pages of history: over two years, each of the first grants released a few units as they vested. */
const RELEASES = 92;
/**
 * Used for the extra vest as well as for its release, so that what was released had vested.
 */
const RELEASED_EACH = 4;

/**
 * Index 0 lies 3 days back and index 91 lies 8 * 91 + 3 = 731 days back.
 */
const releaseDate = (index: number): string => inDays(-8 * index - 3);

const grantPK = (index: number): string => String(20001 + index);

/** Two or three vests in the last half year, so 500 of 200 grants, and three to come. */
const grant = (index: number): Grant => {
  // Runs from 0 to 49, so the oldest of these past vests is 120 + 49 = 169 days old.
  const day = index % 50;
  const pastDays = index % 2 === 0 ? [-5 - day, -65 - day] : [-5 - day, -65 - day, -120 - day];
  return {
    employeeGrantPK: grantPK(index),
    name: `Award ${index + 1}`,
    number: `AW-${1000 + index}`,
    date: inMonths(-30),
    fund: 'larkmoor',
    vests: [
      ...(index < RELEASES ? [{ date: releaseDate(index), quantity: RELEASED_EACH }] : []),
      ...[...pastDays, 60 + day, 420 + day, 790 + day].map(days => ({
        date: inDays(days),
        quantity: 10 + (index % 7),
      })),
    ],
  };
};

/**
 * Grants are counted on from type to type: the type at index 3 holds those at 15 to 19.
 */
const awardType = (index: number): AwardType => ({
  awardTypePK: String(2001 + index),
  name: `Share Units, Series ${index + 1}`,
  unit: 'units',
  grants: Array.from({ length: GRANTS_EACH }, (_, each) => grant(index * GRANTS_EACH + each)),
});

const release = (index: number): Transaction => {
  const date = releaseDate(index);
  // Prices fall by a quarter from 84 to 79.25, then start again after twenty releases.
  return {
    kind: 'RELEASE',
    key: String(87200 + index),
    reference: `RL-${9000 - index}`,
    fund: 'larkmoor',
    date,
    settlesOn: date,
    state: 'COMPLETE',
    method: 'SELL_ALL',
    grants: [{ employeeGrantPK: grantPK(index), quantity: RELEASED_EACH }],
    sold: RELEASED_EACH,
    price: 84 - (index % 20) / 4,
  };
};

export const paulsHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: Array.from({ length: AWARD_TYPES }, (_, index) => awardType(index)),
  transactions: Array.from({ length: RELEASES }, (_, index) => release(index)),
});
