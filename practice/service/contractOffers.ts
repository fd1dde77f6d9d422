/*
 * Turns a savings contract offer into the record that is sent out for it. The window's two dates
 * are compared with today to give a status, and that status then decides both whether a new
 * application may be made and whether the present ones may be changed.
 */
import { today } from './dates';
import { fundCurrency } from './funds';
import type { ContractOffer } from './holdings';
import { jsonMoney, money } from './money';

const statusOf = ({ windowStart, windowEnd }: ContractOffer) => {
  if (windowStart > today()) {
    return 'INVITATION_ISSUED';
  }
  // Both ends count as open: a window that starts and ends today gives APPLICATIONS_OPEN. A later
  // start has already returned above, so only the end is left to check.
  return windowEnd >= today() ? 'APPLICATIONS_OPEN' : 'APPLICATIONS_CLOSED';
};

/** A savings contract that the participant may apply for, with their applications. */
export const contractOfferRecord = (offer: ContractOffer) => {
  const status = statusOf(offer);
  // One application for whatever term rules out a new one, yet it can itself be changed while the
  // window is open.
  const isOpen = status === 'APPLICATIONS_OPEN';
  return {
    contractDefinitionPK: offer.contractDefinitionPK,
    contractDefinitionName: offer.name,
    contractInvitationPK: offer.contractInvitationPK,
    contractStartDate: offer.start,
    status,
    newApplicationsAllowed: isOpen && offer.applications.length === 0,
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
          allowChange: isOpen,
          contractTermInYears,
          requestedAmount: jsonMoney(money(monthlyAmount, fundCurrency(offer.fund))),
        })),
    })),
  };
};
