/*
 * Builds savings contracts, and offers of new ones, from short lists of facts. Each list is mapped
 * over common defaults, and the facts are spread last so that they win. Keys and numbers come from
 * the position in the list, so a fact inserted in the middle renumbers those after it.
 */
import { addMonths, inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { ContractOffer, Holdings, SavingsContract } from '../holdings';

/**
 * Name and start have no default below, so each contract must state them.
 */
type Facts = Pick<SavingsContract, 'name' | 'start'> & Partial<SavingsContract>;

/** One to pause or cancel, one without savings yet, and one whose options are worth nothing. */
const contracts = (): readonly SavingsContract[] => {
  // The third began 38 months ago, beyond its term of 36, and its price of 7.2 replaces the
  // default of 4.4.
  const facts: readonly Facts[] = [
    { name: 'Sharesave, running', start: inMonths(-14) },
    { name: 'Sharesave, about to start', start: inDays(12), monthlyAmount: 50, appliedFor: 80 },
    { name: 'Sharesave, underwater', start: inMonths(-38), optionPrice: 7.2 },
  ];
  return facts.map((contract, index) => ({
    contractPK: String(7021 + index),
    employeeGrantPK: String(15021 + index),
    contractApplicationPK: String(7121 + index),
    number: `SS-${5120 + index}`,
    status: 'ACTIVE',
    termInYears: 3,
    monthlyAmount: 100,
    optionPrice: 4.4,
    fund: 'tesselby',
    ...contract,
  }));
};

/** Two to apply for, and one whose window has yet to open. */
const contractOffers = (): readonly ContractOffer[] => {
  const facts = [
    { name: 'Sharesave, spring', windowStart: inDays(-4), termsInYears: [3, 5], scaledBackTo: 120 },
    { name: 'Sharesave, five years', windowStart: inDays(-2), termsInYears: [5] },
    { name: 'Sharesave, autumn', windowStart: inDays(30), termsInYears: [3, 5] },
  ];
  return facts.map((offer, index) => {
    // Needed before the rest, as the start builds on it: a window that opened four days ago closes
    // a month after its opening, and the contract starts a month later still.
    const windowEnd = addMonths(offer.windowStart, 1);
    return {
      contractDefinitionPK: String(7321 + index),
      contractInvitationPK: String(7421 + index),
      windowEnd,
      start: addMonths(windowEnd, 1),
      fund: 'tesselby',
      applications: [],
      ...offer,
    };
  });
};

export const sallysHoldings = (): Holdings => ({
  ...NOTHING,
  savingsContracts: contracts(),
  contractOffers: contractOffers(),
});
