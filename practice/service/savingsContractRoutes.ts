/*
 * Serves savings contracts and the stages before them: invitations, applications and the offers a
 * participant may take up. Contract requests share a lookup in the signed-in account, while
 * invitations and applications are searched for in its contract offers. Contract data goes out as
 * JSON and documents as complete HTML pages; invitation and application texts are HTML fragments
 * inside JSON. The one request that changes anything withdraws an application by replacing the
 * account's holdings.
 */
import { homeCurrency } from './accountCurrency';
import { contractOfferRecord } from './contractOffers';
import { contractsOf } from './currentContracts';
import type { CurrentContract } from './currentContracts';
import { fundCurrency } from './funds';
import type { ContractOffer, Holdings } from './holdings';
import { html, json, notFound } from './routes';
import type { Answer, Route, SignedInCall } from './routes';
import {
  contractSummary,
  contractTransactions,
  savingsContractRecord,
} from './savingsContractRecords';
import { expiryDate, maturityDate, optionsGranted } from './savingsContracts';

/**
 * The home currency applies only when the query names no display currency.
 */
const currencyOf = ({ account, query }: SignedInCall): string =>
  query.get('displayCurrency') ?? homeCurrency(account);

/**
 * Wraps an answer so that it runs only with a contract found by the contractPK in the path. The
 * search covers the signed-in account alone, and anything else is answered as not found.
 */
const withContract =
  (answer: (contract: CurrentContract, call: SignedInCall) => Answer) =>
  (call: SignedInCall): Answer => {
    const contract = contractsOf(call.account.holdings).find(
      ({ contractPK }) => contractPK === call.params.contractPK,
    );
    return contract ? answer(contract, call) : notFound();
  };

/**
 * Serves the application text and the document pages alike. Rows follow the order of the record's
 * labels, so callers set the layout by the order in which they write them.
 */
const table = (rows: Readonly<Record<string, string>>): string => {
  const cells = Object.entries(rows).map(
    ([label, value]) =>
      `<tr><td class="newReportCellStyle">${label}</td><td class="newReportCellStyle"><b>${value}</b></td></tr>`,
  );
  return `<table class="ov-datatable">${cells.join('')}</table>`;
};

/**
 * Has the same labels as applicationTerms plus the option price. Amounts are fixed to two decimals
 * and followed by the fund's currency, so 150 reads as 150.00 and the currency.
 */
const contractTerms = (contract: CurrentContract) => {
  const currency = fundCurrency(contract.fund);
  return {
    Contract: contract.name,
    'Start date': contract.start,
    Term: `${contract.termInYears} years`,
    'Monthly contribution': `${contract.monthlyAmount.toFixed(2)} ${currency}`,
    'Option price': `${contract.optionPrice.toFixed(2)} ${currency}`,
  };
};

/**
 * Takes the element type from the offer itself, so it follows changes to the holdings.
 */
type Application = ContractOffer['applications'][number];

/** Of an application that has not become a contract yet. */
const applicationTerms = ({ contractOffers }: Holdings, contractApplicationPK?: string) => {
  // Applications sit inside offers, and the name, start and fund are known only there. The loop
  // therefore keeps the offer at hand while it searches, and stops at the first match.
  for (const { name, start, fund, applications } of contractOffers) {
    const application = applications.find(
      one => one.contractApplicationPK === contractApplicationPK,
    );
    if (application) {
      return {
        Contract: name,
        'Start date': start,
        Term: `${application.termInYears} years`,
        'Monthly contribution': `${application.monthlyAmount.toFixed(2)} ${fundCurrency(fund)}`,
      };
    }
  }
  // Tells the caller that no offer holds the application, which the route turns into a not found
  // answer.
  return undefined;
};

/**
 * Written into the page itself, so the document needs no separate stylesheet.
 */
const PAGE_STYLE = `body { background: white; color: #17333a; font: 15px sans-serif; margin: 16px; }
h1 { font-size: 20px; }
td { border-bottom: 1px solid #dad8d6; padding: 8px 16px 8px 0; }`;

/** A page of its own, which the app shows as it is. */
const documentPage = (
  title: string,
  contract: CurrentContract,
  facts: Readonly<Record<string, string>>,
): Answer =>
  html(
    `<!doctype html><html lang="en"><head><title>${title}</title><meta name="viewport" content="width=device-width"><style>${PAGE_STYLE}</style></head><body><h1>${title}</h1><p>${contract.number}</p>${table({ ...contractTerms(contract), ...facts })}</body></html>`,
  );

/**
 * A document page puts the contract's terms first and the facts given here after them. A fact with
 * the same label as a term would replace its value.
 */
export const savingsContractRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/saye-contract-summary-txs',
    // Each contract yields its summary and its possible operations as a pair. The account, not the
    // employeePK in the path, decides whose contracts are listed.
    answer: call =>
      json({
        summaryTxs: contractsOf(call.account.holdings).map(contract => ({
          summary: contractSummary(contract, currencyOf(call)),
          tx: contractTransactions(contract),
        })),
      }),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contracts/:contractPK',
    answer: withContract((contract, call) =>
      json(savingsContractRecord(contract, currencyOf(call))),
    ),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contracts/:contractPK/option-certificate',
    answer: withContract(contract =>
      documentPage('Option certificate', contract, {
        'Options granted': String(optionsGranted(contract)),
      }),
    ),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contracts/:contractPK/maturity-statement',
    answer: withContract(contract =>
      documentPage('Maturity statement', contract, {
        'Matured on': maturityDate(contract),
        'Options lapse on': expiryDate(contract),
      }),
    ),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/eligible-saye-contracts',
    // Lists the offers of the account through contractOfferRecord, with no filtering at this
    // point.
    answer: ({ account }) =>
      json({ eligibleSayeContracts: account.holdings.contractOffers.map(contractOfferRecord) }),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contract-invitations/:contractInvitationPK',
    answer: ({ account, params }) => {
      // Invitations have no store of their own: the key in the path is matched against the offers.
      const offer = account.holdings.contractOffers.find(
        ({ contractInvitationPK }) => contractInvitationPK === params.contractInvitationPK,
      );
      // The terms are joined with "or", so an offer of 3 and 5 years invites to save for "3 or 5
      // years".
      return offer
        ? json({
            invitationHtml: `<h2>${offer.name}</h2><p>You are invited to save for ${offer.termsInYears.join(' or ')} years, and then to buy shares at a fixed price.</p><p><a href="https://example.com/sharesave">About Sharesave</a></p>`,
          })
        : notFound();
    },
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contract-applications/:contractApplicationPK',
    answer: ({ account, params }) => {
      // An application that has become a contract is found through the contract, which keeps the
      // application's key.
      const contract = contractsOf(account.holdings).find(
        ({ contractApplicationPK }) => contractApplicationPK === params.contractApplicationPK,
      );
      // The contract comes first, so its text includes the option price. Only if there is none are
      // the open applications searched, and their text has no such row.
      const terms = contract
        ? contractTerms(contract)
        : applicationTerms(account.holdings, params.contractApplicationPK);
      return terms
        ? json({
            applicationHtml: `<h2>Application to save</h2>${table(terms)}<p><a href="https://example.com/sharesave">About Sharesave</a></p>`,
          })
        : notFound();
    },
  },
  {
    method: 'DELETE',
    path: 'ov-ptpapi/v1/saye-contract-applications/:contractApplicationPK',
    // Withdraws an application that is still listed under an offer. One that exists only as a
    // contract is not found here, because contracts are not searched.
    answer: ({ account, params }) => {
      const { holdings } = account;
      const isMeant = (application: Application) =>
        application.contractApplicationPK === params.contractApplicationPK;
      // This has to come before the change: filtering alone would succeed silently for an unknown
      // key. It also means that repeating a successful withdrawal is answered as not found.
      if (!holdings.contractOffers.some(({ applications }) => applications.some(isMeant))) {
        return notFound();
      }
      // The offer itself stays, even with no applications left, so its invitation can still be
      // opened.
      const contractOffers = holdings.contractOffers.map(offer => ({
        ...offer,
        applications: offer.applications.filter(application => !isMeant(application)),
      }));
      // New objects are built and swapped in at once, so the earlier holdings object is not
      // altered. Later requests see the change through the account.
      account.holdings = { ...holdings, contractOffers };
      return json({});
    },
  },
];
