import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { AwardType, Grant, Holdings } from '../holdings';

const AWARD_TYPES = 40;
const GRANTS_EACH = 5;

/** Two or three vests in the last half year, so 500 of 200 grants, and three to come. */
const grant = (index: number): Grant => {
  const day = index % 50;
  const pastDays = index % 2 === 0 ? [-5 - day, -65 - day] : [-5 - day, -65 - day, -120 - day];
  return {
    employeeGrantPK: String(20001 + index),
    name: `Award ${index + 1}`,
    number: `AW-${1000 + index}`,
    date: inMonths(-18),
    fund: 'larkmoor',
    vests: [...pastDays, 60 + day, 420 + day, 790 + day].map(days => ({
      date: inDays(days),
      quantity: 10 + (index % 7),
    })),
    movements: [],
  };
};

const awardType = (index: number): AwardType => ({
  awardTypePK: String(2001 + index),
  name: `Share Units, Series ${index + 1}`,
  unit: 'units',
  grants: Array.from({ length: GRANTS_EACH }, (_, each) => grant(index * GRANTS_EACH + each)),
});

export const paulsHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: Array.from({ length: AWARD_TYPES }, (_, index) => awardType(index)),
});
