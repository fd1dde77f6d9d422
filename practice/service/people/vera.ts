/*
 * Builds awards that wait to be accepted, next to one ordinary grant. The helper marks a grant as
 * an offer and fills in common facts, which the facts passed to it replace. Since awardTypesOf
 * leaves offers out, only the Annual Award counts as held, and the type with the options drops out
 * there entirely.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { AwardType, Grant, Holdings } from '../holdings';
import { vestsEvery } from './vests';

/**
 * The key also makes the number, so 19402 becomes NEW-19402. Unless replaced, the vests fall 11,
 * 23, 35 and 47 months ahead.
 */
const offer = (employeeGrantPK: string, name: string, more: Partial<Grant>): Grant => ({
  employeeGrantPK,
  name,
  number: `NEW-${employeeGrantPK}`,
  date: inDays(-5),
  fund: 'larkmoor',
  vests: vestsEvery(12, { first: inMonths(11), count: 4, quantity: 100 }),
  acceptance: 'ONLINE',
  isOffer: true,
  ...more,
});

/**
 * Vests at -1, 11, 23 and 35 months replace the default ones, so 100 of the 400 options have
 * vested.
 */
const options = (): AwardType => ({
  awardTypePK: '691',
  name: 'Stock Options',
  unit: 'options',
  grants: [
    // Some of its options have vested while it waited to be accepted.
    offer('19301', 'Leadership Options', {
      date: inMonths(-13),
      vests: vestsEvery(12, { first: inMonths(-1), count: 4, quantity: 100 }),
      price: 82.5375,
      endsOn: inMonths(119),
      agreement: {
        method: 'AGREE_TO_EACH',
        declining: 'DECLINE_WITH_REASON',
        format: 'HTML',
        otherDocuments: [
          { name: 'Plan Rules', format: 'PDF' },
          { name: 'Tax Guide', format: 'DOCX' },
        ],
      },
    }),
  ],
});

/**
 * The Annual Award is written out because the helper would mark it as an offer. The offers differ
 * in how they are agreed to or accepted, and the last three carry no agreement.
 */
const shareUnits = (): AwardType => ({
  awardTypePK: '692',
  name: 'Restricted Share Units',
  unit: 'units',
  grants: [
    {
      employeeGrantPK: '19401',
      name: 'Annual Award',
      number: 'RSU-5102',
      date: inMonths(-14),
      fund: 'larkmoor',
      priceAtGrant: 74.1,
      vests: vestsEvery(12, { first: inMonths(-2), count: 3, quantity: 90 }),
    },
    offer('19406', 'Welcome Award', {
      agreement: { method: 'CANNOT_AGREE', format: 'PDF', otherDocuments: [] },
    }),
    offer('19402', 'Spring Award', {
      priceAtGrant: 84.12,
      agreement: {
        method: 'AGREE_TO_ALL',
        declining: 'DECLINE',
        format: 'PDF',
        otherDocuments: [{ name: 'Vesting Calendar', format: 'XLSX' }],
      },
    }),
    offer('19403', 'Signed Award', { acceptance: 'ELECTRONIC_SIGNATURE' }),
    offer('19404', 'Family Award', { acceptance: 'ELECTRONIC_SPOUSAL_SIGNATURE' }),
    offer('19405', 'Paper Award', { acceptance: 'PRINTED' }),
  ],
});

export const verasHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: [shareUnits(), options()],
});
