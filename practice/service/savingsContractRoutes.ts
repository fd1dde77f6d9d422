import { homeCurrency } from './accountCurrency';
import { html, json, notFound } from './routes';
import type { Answer, Route, SignedInCall } from './routes';
import type { SavingsContract } from './holdings';
import {
  contractSummary,
  contractTransactions,
  savingsContractRecord,
} from './savingsContractRecords';

const currencyOf = ({ account, query }: SignedInCall): string =>
  query.get('displayCurrency') ?? homeCurrency(account);

const withContract =
  (answer: (contract: SavingsContract, call: SignedInCall) => Answer) =>
  (call: SignedInCall): Answer => {
    const contract = call.account.holdings.savingsContracts.find(
      ({ contractPK }) => contractPK === call.params.contractPK,
    );
    return contract ? answer(contract, call) : notFound();
  };

const documentPage = (title: string, { name, number }: SavingsContract): Answer =>
  html(
    `<!doctype html><html><head><title>${title}</title></head><body><h1>${title}</h1><p>${name}, ${number}</p></body></html>`,
  );

export const savingsContractRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/saye-contract-summary-txs',
    answer: call =>
      json({
        summaryTxs: call.account.holdings.savingsContracts.map(contract => ({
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
    answer: withContract(contract => documentPage('Option certificate', contract)),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contracts/:contractPK/maturity-statement',
    answer: withContract(contract => documentPage('Maturity statement', contract)),
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/saye-contract-applications/:contractApplicationPK',
    answer: ({ account, params }) => {
      const contract = account.holdings.savingsContracts.find(
        ({ contractApplicationPK }) => contractApplicationPK === params.contractApplicationPK,
      );
      return contract
        ? json({
            applicationHtml: `<h2>Application to save</h2><table class="ov-datatable"><tr><td>Contract</td><td>${contract.name}</td></tr><tr><td>Term</td><td>${contract.termInYears} years</td></tr></table><p><a href="https://example.com/sharesave">About Sharesave</a></p>`,
          })
        : notFound();
    },
  },
];
