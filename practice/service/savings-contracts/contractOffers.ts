/*
 * Carries a savings contract offer from invitation through applications to the contracts they
 * become. Its status is not stored but derived from the window and today's date. Offers are not
 * edited in place: apply, withdrawApplication and letDaysPass build a new one, and replaceOffer
 * puts it into new holdings on the account, so an offer read before such a change is stale
 * afterwards. Whether an offer is open and an amount allowed is for callers to check first.
 */
import Big from 'big.js';
import { addDays, today } from '../dates';
import { fundCurrency, priceOf } from '../funds';
import type { ContractOffer, Holdings, SavingsContract } from '../holdings';
import { jsonMoney, money, sum } from '../money';
import { hasMatured } from './savingsContracts';
import type { Account } from '../world';
import { keptForAccount } from '../world';

export type Application = ContractOffer['applications'][number];

/**
 * Both ends of the window count as open: from 1 to 10 May, 30 April gives INVITATION_ISSUED, 10
 * May still APPLICATIONS_OPEN and 11 May APPLICATIONS_CLOSED.
 */
const statusOf = ({ windowStart, windowEnd }: ContractOffer) => {
  if (windowStart > today()) {
    return 'INVITATION_ISSUED';
  }
  return windowEnd >= today() ? 'APPLICATIONS_OPEN' : 'APPLICATIONS_CLOSED';
};

export const isOpen = (offer: ContractOffer): boolean => statusOf(offer) === 'APPLICATIONS_OPEN';

/** A savings contract that the participant may apply for, with their applications. */
export const contractOfferRecord = (offer: ContractOffer) => ({
  contractDefinitionPK: offer.contractDefinitionPK,
  contractDefinitionName: offer.name,
  contractInvitationPK: offer.contractInvitationPK,
  contractStartDate: offer.start,
  status: statusOf(offer),
  newApplicationsAllowed: isOpen(offer) && offer.applications.length === 0,
  invitationStartDateTime: `${offer.windowStart}T09:00:00`,
  invitationStartTzName: 'GMT',
  invitationEndDateTime: `${offer.windowEnd}T17:00:00`,
  invitationEndTzName: 'GMT',
  terms: offer.termsInYears.map(contractTermInYears => ({
    contractTermInYears,
    applications: offer.applications
      .filter(({ termInYears }) => termInYears === contractTermInYears)
      .map(({ contractApplicationPK, monthlyAmount }) => ({
        contractApplicationPK,
        allowChange: isOpen(offer),
        contractTermInYears,
        requestedAmount: jsonMoney(money(monthlyAmount, fundCurrency(offer.fund))),
      })),
  })),
});

/** What can be saved each month, in all contracts together. */
const MONTHLY = { min: 5, max: 500, step: 5 };

/** What an application can be for; one that is replaced makes room for the other. */
export const contributionLimits = (
  { savingsContracts, contractOffers }: Holdings,
  replacedPK: string | null | undefined,
) => {
  // A matured contract no longer takes up part of the limit, even while its status is still
  // ACTIVE.
  const saving = savingsContracts.filter(
    contract => contract.status === 'ACTIVE' && !hasMatured(contract),
  );
  // Applications of all offers count, closed ones included, since they can still become contracts.
  const applied = contractOffers
    .flatMap(({ applications }) => applications)
    .filter(({ contractApplicationPK }) => contractApplicationPK !== replacedPK);
  // Saving 200 and applying for 100 leaves a max of 200, while rawMax stays 500. The max can fall
  // below min, which callers must check for.
  const total = sum([...saving, ...applied].map(({ monthlyAmount }) => Big(monthlyAmount)));
  return { ...MONTHLY, rawMax: MONTHLY.max, max: Big(MONTHLY.max).minus(total).toNumber() };
};

/**
 * Matched by key, since the changed offer is a new object. It keeps its place in the list, and if
 * no key matches the offers stay as they were.
 */
const replaceOffer = (account: Account, changed: ContractOffer): void => {
  const contractOffers = account.holdings.contractOffers.map(offer =>
    offer.contractDefinitionPK === changed.contractDefinitionPK ? changed : offer,
  );
  account.holdings = { ...account.holdings, contractOffers };
};

const applicationsMade = keptForAccount(() => ({ count: 0 }));

export const apply = (
  account: Account,
  offer: ContractOffer,
  terms: Pick<Application, 'termInYears' | 'monthlyAmount'>,
  replacedPK: string | null | undefined,
): Application => {
  const made = applicationsMade(account);
  // The count does not go down on a withdrawal, so an account's keys are not used twice: its first
  // application gets 7601, the next 7602.
  made.count += 1;
  const application = { ...terms, contractApplicationPK: String(7600 + made.count) };
  const others = offer.applications.filter(
    ({ contractApplicationPK }) => contractApplicationPK !== replacedPK,
  );
  replaceOffer(account, { ...offer, applications: [...others, application] });
  return application;
};

/**
 * Compares by identity, so withdrawn must be the very object in offer.applications; an equal copy
 * would remove nothing.
 */
export const withdrawApplication = (
  account: Account,
  offer: ContractOffer,
  withdrawn: Application,
): void =>
  replaceOffer(account, {
    ...offer,
    applications: offer.applications.filter(application => application !== withdrawn),
  });

/**
 * An application for 300 that is scaled back to 200 saves 200 and keeps 300 as appliedFor, while
 * one for 150 saves 150 and has no appliedFor. Keys are derived from the application's: 7601 gives
 * contract 707601 and grant 157601.
 */
const contractFrom = (
  { name, start, fund, scaledBackTo = MONTHLY.max }: ContractOffer,
  { contractApplicationPK, termInYears, monthlyAmount }: Application,
): SavingsContract => ({
  contractPK: `70${contractApplicationPK}`,
  employeeGrantPK: `15${contractApplicationPK}`,
  contractApplicationPK,
  name,
  number: `SS-${contractApplicationPK}`,
  status: 'ACTIVE',
  start,
  termInYears,
  monthlyAmount: Math.min(monthlyAmount, scaledBackTo),
  appliedFor: monthlyAmount > scaledBackTo ? monthlyAmount : undefined,
  // With the usual discount.
  optionPrice: priceOf(fund).amount.times('0.8').round(2).toNumber(),
  fund,
});

/** As if it had been made so many days earlier: applications open, close, and become contracts. */
export const letDaysPass = (account: Account, offer: ContractOffer, days: number): void => {
  const moved: ContractOffer = {
    ...offer,
    windowStart: addDays(offer.windowStart, -days),
    windowEnd: addDays(offer.windowEnd, -days),
    start: addDays(offer.start, -days),
  };
  // Must come before the filter below, which finds the offer by identity: only now is moved itself
  // in the list.
  replaceOffer(account, moved);
  // A start of today counts as reached. The offer then leaves the list even if nobody applied, in
  // which case no contract is added.
  if (moved.start <= today()) {
    // Read only now, because replaceOffer has just put new holdings on the account.
    const { holdings } = account;
    account.holdings = {
      ...holdings,
      contractOffers: holdings.contractOffers.filter(one => one !== moved),
      savingsContracts: [
        ...holdings.savingsContracts,
        ...moved.applications.map(application => contractFrom(moved, application)),
      ],
    };
  }
};
