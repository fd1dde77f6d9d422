/*
 * Lists option-like grants that differ in how they can be exercised, along with one exercise that
 * is still pending. The grant helper gives them a common shape, awardTypes sets the exceptions,
 * and lucsHoldings adds the exercise. Grants refer to one another by employeeGrantPK, so a key has
 * to change everywhere at once.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { AwardType, Grant, Holdings } from '../holdings';

/**
 * The extra fields are spread last and replace whole values, with no merging. Vests passed that
 * way take the place of the list made from vested, as they do for 18401.
 */
const grant = (
  employeeGrantPK: string,
  name: string,
  price: number,
  vested: number,
  more: Partial<Grant> = {},
): Grant => ({
  employeeGrantPK,
  name,
  number: `CR-${employeeGrantPK}`,
  date: inMonths(-40),
  fund: 'cranmere',
  price,
  vests: [{ date: inMonths(-28), quantity: vested }],
  endsOn: inMonths(80),
  ...more,
});

/**
 * waitsFor can point inside the same award type, as 18002 does to 18001, or into another one, as
 * 18301 does to 18302.
 */
const awardTypes = (): readonly AwardType[] => [
  {
    awardTypePK: '661',
    name: 'Stock Options',
    unit: 'options',
    grants: [
      grant('18001', 'Tax-Advantaged Options', 28.5, 600),
      grant('18002', 'Non-Qualified Options', 28.5, 250, { exercise: { waitsFor: '18001' } }),
      grant('18003', 'Merger Options', 30.2, 120, { exercise: { adjustedPrice: 26.4 } }),
    ],
  },
  {
    awardTypePK: '662',
    name: 'Share Appreciation Rights',
    unit: 'rights',
    grants: [grant('18101', 'Signal Rights', 33, 400, { exercise: { isSettledInCash: true } })],
  },
  {
    awardTypePK: '663',
    name: 'Performance Options',
    unit: 'performance options',
    grants: [
      grant('18201', 'Punctuality Options', 44.1, 300),
      grant('18202', 'Safety Options', 40.2, 200, { endsOn: inDays(40) }),
    ],
  },
  {
    awardTypePK: '664',
    name: 'Earlier Non-Qualified Options',
    unit: 'non-qualified options',
    grants: [grant('18301', 'Depot Options', 21.75, 80, { exercise: { waitsFor: '18302' } })],
  },
  {
    awardTypePK: '665',
    name: 'Earlier Tax-Advantaged Options',
    unit: 'tax-advantaged options',
    grants: [grant('18302', 'Depot Options', 21.75, 160)],
  },
  {
    awardTypePK: '666',
    name: 'Founders Options',
    unit: 'founders options',
    grants: [
      grant('18401', 'Line 4 Options', 12.6, 150, {
        vests: [
          { date: inMonths(-4), quantity: 150 },
          { date: inMonths(8), quantity: 300 },
        ],
        exercise: { canBeforeVesting: true },
      }),
    ],
  },
];

/**
 * The pending exercise takes all 160 options of 18302, the grant that 18301 waits for.
 */
export const lucsHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: awardTypes(),
  transactions: [
    {
      kind: 'EXERCISE',
      key: '88401',
      reference: 'EX-4410',
      fund: 'cranmere',
      date: inDays(-1),
      state: 'PENDING',
      method: 'HOLD',
      grants: [{ employeeGrantPK: '18302', quantity: 160 }],
      sold: 0,
    },
  ],
});
