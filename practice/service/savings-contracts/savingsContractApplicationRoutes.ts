/*
 * Lets a participant see offers of savings contracts and make, change or withdraw applications for
 * them. Applying takes two posts: launch tells the limits and any earlier choice, and submit
 * checks the request afresh before storing it. Both run inside withOpenOffer, which finds the
 * offer and makes sure that an application to be replaced exists. A change is a submit that names
 * the old application's key, not a route of its own.
 */
import {
  apply,
  contractOfferRecord,
  contributionLimits,
  isOpen,
  withdrawApplication,
} from './contractOffers';
import type { Application } from './contractOffers';
import { refusedFor } from '../transactions/confirmations';
import { contractsOf } from '../portfolio/currentContracts';
import { fundCurrency } from '../funds';
import type { ContractOffer, Holdings } from '../holdings';
import { jsonMoney, money } from '../money';
import { fieldOf, numberOf, textOf } from '../record';
import { json, notFound } from '../routes';
import type { Answer, Route, SignedInCall } from '../routes';
import {
  applicationHtml,
  contractApplicationHtml,
  invitationHtml,
} from './savingsContractDocuments';

/**
 * Gives the offer along with the application, since callers need it to check the window, to
 * withdraw or to write the document. A missing key finds nothing.
 */
const findApplication = (
  { contractOffers }: Holdings,
  key: string | undefined,
): { readonly offer: ContractOffer; readonly application: Application } | undefined =>
  contractOffers
    .flatMap(offer => offer.applications.map(application => ({ offer, application })))
    .find(({ application }) => application.contractApplicationPK === key);

/** The application that the new one takes the place of. */
const replacedKey = (body: unknown) => textOf(body, 'replaceContractApplicationPK');

/**
 * Calls answer only with an open offer. An unknown key to replace gives a 404 before the window is
 * looked at, and an unknown offer gets the same refusal as a closed one.
 */
const withOpenOffer = (
  { account, body }: SignedInCall,
  answer: (offer: ContractOffer) => Answer,
): Answer => {
  const offer = account.holdings.contractOffers.find(
    ({ contractDefinitionPK }) => contractDefinitionPK === textOf(body, 'contractDefinitionPK'),
  );
  const replaced = replacedKey(body);
  if (replaced && !findApplication(account.holdings, replaced)) {
    return notFound();
  }
  return offer && isOpen(offer) ? answer(offer) : refusedFor('Applications have closed.');
};

const launch = (call: SignedInCall): Answer =>
  withOpenOffer(call, offer => {
    const { account, body } = call;
    const currency = fundCurrency(offer.fund);
    const inMoney = (amount: number) => jsonMoney(money(amount, currency));
    // The application to be replaced is left out of the limits, so its own amount can be chosen
    // again.
    const { min, max, rawMax, step } = contributionLimits(account.holdings, replacedKey(body));
    // Undefined for a first application, and initialData is then missing from the JSON.
    const replaced = findApplication(account.holdings, replacedKey(body))?.application;
    // With all 500 a month in use the max is 0, below the min of 5, so there is no amount to offer
    // and the launch is refused.
    return max < min
      ? refusedFor('You already save as much each month as you may.')
      : json({
          contributionConstraints: {
            currency,
            min: inMoney(min),
            max: inMoney(max),
            rawMax: inMoney(rawMax),
            increment: inMoney(step),
          },
          eligibleSayeContract: contractOfferRecord(offer),
          initialData: replaced && {
            contractTermInYears: replaced.termInYears,
            monthlyContributionAmount: inMoney(replaced.monthlyAmount),
          },
        });
  });

const submit = (call: SignedInCall): Answer =>
  withOpenOffer(call, offer => {
    const { account, body } = call;
    const replaced = replacedKey(body);
    // An offer that has an application accepts another only from a request that names one to
    // replace.
    if (!replaced && !contractOfferRecord(offer).newApplicationsAllowed) {
      return refusedFor('You have applied for this contract already.');
    }
    // A missing term becomes 0, which is refused below unless the offer lists a term of 0 years.
    const termInYears = numberOf(body, 'contractTermInYears') ?? 0;
    // The amount comes as text inside an object. When it is missing, Number gives NaN, and since
    // comparisons with NaN are false, isPossible turns out false without a check of its own.
    const monthlyAmount = Number(textOf(fieldOf(body, 'monthlyContributionAmount'), 'amount'));
    // Worked out again and not taken from the launch, as the holdings may have changed in between
    // and the request can name any amount.
    const { min, max, step } = contributionLimits(account.holdings, replaced);
    // With a max of 420, an amount of 100 passes, 102 fails the step of 5 and 425 is above the
    // max.
    const isPossible =
      offer.termsInYears.includes(termInYears) &&
      monthlyAmount >= min &&
      monthlyAmount <= max &&
      monthlyAmount % step === 0;
    // apply changes the account while the answer is being built. The offer at hand still lacks the
    // new application, which is why that is passed on beside it.
    return isPossible
      ? json({
          applicationHtml: applicationHtml(
            offer,
            apply(account, offer, { termInYears, monthlyAmount }, replaced),
          ),
        })
      : refusedFor('This amount cannot be saved each month.');
  });

const APPLICATIONS = 'ov-ptpapi/v1/saye-contract-applications';

export const savingsContractApplicationRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/eligible-saye-contracts',
    answer: ({ account }) =>
      json({ eligibleSayeContracts: account.holdings.contractOffers.map(contractOfferRecord) }),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contract-invitations/:contractInvitationPK',
    answer: ({ account, params }) => {
      const offer = account.holdings.contractOffers.find(
        ({ contractInvitationPK }) => contractInvitationPK === params.contractInvitationPK,
      );
      return offer ? json({ invitationHtml: invitationHtml(offer) }) : notFound();
    },
  },
  { method: 'POST', path: `${APPLICATIONS}/apply-launch`, answer: launch },
  { method: 'POST', path: APPLICATIONS, answer: submit },
  {
    method: 'GET',
    path: `${APPLICATIONS}/:contractApplicationPK`,
    // Contracts come first: once an offer has turned into contracts it is gone from the list, but
    // they keep the key of their application, so the same path still finds a document.
    answer: ({ account: { holdings }, params: { contractApplicationPK } }) => {
      const contract = contractsOf(holdings).find(
        one => one.contractApplicationPK === contractApplicationPK,
      );
      if (contract) {
        return json({ applicationHtml: contractApplicationHtml(contract) });
      }
      const found = findApplication(holdings, contractApplicationPK);
      return found
        ? json({ applicationHtml: applicationHtml(found.offer, found.application) })
        : notFound();
    },
  },
  {
    method: 'DELETE',
    path: `${APPLICATIONS}/:contractApplicationPK`,
    answer: ({ account, params }) => {
      const found = findApplication(account.holdings, params.contractApplicationPK);
      if (!found) {
        return notFound();
      }
      // The search also finds applications of closed offers, so the window needs a check of its
      // own.
      if (!isOpen(found.offer)) {
        return refusedFor('Applications have closed.');
      }
      // Passes on the object found in the holdings, as withdrawApplication compares by identity.
      withdrawApplication(account, found.offer, found.application);
      return json({});
    },
  },
];
