/*
 * Turns savings contracts, offers and applications into HTML: fragments for an invitation or an
 * application, and a complete page for a document about a contract. A contract or an application
 * is first reduced to a record of labels and finished texts, which one shared table function
 * prints. Amounts are therefore formatted, with the fund's currency, before they reach the table.
 */
import type { CurrentContract } from '../portfolio/currentContracts';
import { fundCurrency } from '../funds';
import type { ContractOffer } from '../holdings';
import { html } from '../routes';
import type { Answer } from '../routes';

/** What the service words itself about savings contracts. */

type Facts = Readonly<Record<string, string>>;

/**
 * Rows appear in the order in which the labels were put into the record. Where two records are
 * spread together, a repeated label keeps its first place but takes the later value.
 */
const table = (facts: Facts): string => {
  const rows = Object.entries(facts).map(
    ([label, value]) =>
      `<tr><td class="newReportCellStyle">${label}</td><td class="newReportCellStyle"><b>${value}</b></td></tr>`,
  );
  return `<table class="ov-datatable">${rows.join('')}</table>`;
};

const ABOUT = '<p><a href="https://example.com/sharesave">About Sharesave</a></p>';

/**
 * With an appliedFor of 250 and a monthlyAmount of 150, the rows say that 250.00 was applied for
 * and that it was scaled back to 150.00. Without appliedFor the spread adds no row, and the same
 * 150.00 is labelled as the monthly contribution.
 */
const contractFacts = (contract: CurrentContract): Facts => {
  const currency = fundCurrency(contract.fund);
  const { appliedFor } = contract;
  return {
    Contract: contract.name,
    'Start date': contract.start,
    Term: `${contract.termInYears} years`,
    ...(appliedFor && { 'Applied for each month': `${appliedFor.toFixed(2)} ${currency}` }),
    [appliedFor ? 'Scaled back to' : 'Monthly contribution']:
      `${contract.monthlyAmount.toFixed(2)} ${currency}`,
    'Option price': `${contract.optionPrice.toFixed(2)} ${currency}`,
  };
};

const applicationText = (facts: Facts): string =>
  `<h2>Application to save</h2>${table(facts)}${ABOUT}`;

/** The application that has become the contract. */
export const contractApplicationHtml = (contract: CurrentContract): string =>
  applicationText(contractFacts(contract));

/**
 * The name, start and fund belong to the offer, while the term and amount belong to one
 * application under it. No option price is listed here, unlike for a contract.
 */
export const applicationHtml = (
  { name, start, fund }: ContractOffer,
  { termInYears, monthlyAmount }: ContractOffer['applications'][number],
): string =>
  applicationText({
    Contract: name,
    'Start date': start,
    Term: `${termInYears} years`,
    'Monthly contribution': `${monthlyAmount.toFixed(2)} ${fundCurrency(fund)}`,
  });

/**
 * Terms of 3 and 5 years read as "3 or 5 years".
 */
export const invitationHtml = ({ name, termsInYears }: ContractOffer): string =>
  `<h2>${name}</h2><p>You are invited to save for ${termsInYears.join(' or ')} years, and then to buy shares at a fixed price.</p>${ABOUT}`;

const PAGE_STYLE = `body { background: white; color: #17333a; font: 15px sans-serif; margin: 16px; }
h1 { font-size: 20px; }
td { border-bottom: 1px solid #dad8d6; padding: 8px 16px 8px 0; }`;

/** A page of its own, which the app shows as it is. */
export const documentPage = (title: string, contract: CurrentContract, facts: Facts): Answer =>
  html(
    `<!doctype html><html lang="en"><head><title>${title}</title><meta name="viewport" content="width=device-width"><style>${PAGE_STYLE}</style></head><body><h1>${title}</h1><p>${contract.number}</p>${table({ ...contractFacts(contract), ...facts })}</body></html>`,
  );
