/*
 * Answers the app's requests about savings contracts: the list, one full record, two HTML
 * documents, and suspending or resuming contributions. Requests for a single contract pass through
 * a wrapper that finds it in the signed-in account or answers not found. The two contribution
 * operations add a second wrapper that asks contractTransactions whether the step is possible at
 * that moment. A change is written to the account's holdings, and later requests read it from
 * there.
 */
import { homeCurrency } from '../accountCurrency';
import { refusedFor } from '../transactions/confirmations';
import { contractsOf } from '../portfolio/currentContracts';
import type { CurrentContract } from '../portfolio/currentContracts';
import { json, notFound } from '../routes';
import type { Answer, Route, SignedInCall } from '../routes';
import { documentPage } from './savingsContractDocuments';
import {
  contractSummary,
  contractTransactions,
  savingsContractRecord,
} from './savingsContractRecords';
import { amendContract, expiryDate, maturityDate, optionsGranted } from './savingsContracts';

/**
 * The currency asked for in the query comes first; the account's home currency stands in when
 * there is none.
 */
const currencyOf = ({ account, query }: SignedInCall): string =>
  query.get('displayCurrency') ?? homeCurrency(account);

/**
 * Looks only in the holdings of the signed-in account, so a key from another account is answered
 * like an unknown one. The inner answer can rely on having a contract.
 */
const withContract =
  (answer: (contract: CurrentContract, call: SignedInCall) => Answer) =>
  (call: SignedInCall): Answer => {
    const contract = contractsOf(call.account.holdings).find(
      ({ contractPK }) => contractPK === call.params.contractPK,
    );
    return contract ? answer(contract, call) : notFound();
  };

const CONTRACT = 'ov-ptpapi/v1/saye-contracts/:contractPK';

/** To stop saving for a while, or to go on. */
const contributionRoutes = (
  operation: 'suspendContributions' | 'resumeContributions',
  path: string,
): readonly Route[] => {
  // The check runs on both the launch and the change itself, because the state may alter between
  // them. A second suspension in a row, for example, is refused, since a suspended contract no
  // longer offers it.
  const withOperation = (answer: (contract: CurrentContract, call: SignedInCall) => Answer) =>
    withContract((contract, call) =>
      contractTransactions(contract)[operation].possible
        ? answer(contract, call)
        : refusedFor('The contributions to this contract can no longer be changed so.'),
    );
  return [
    {
      method: 'GET',
      path: `${path}/launch`,
      answer: withOperation((contract, call) => {
        // The launch data uses the home currency and ignores displayCurrency.
        const summary = contractSummary(contract, homeCurrency(call.account));
        return json({
          contractDefName: summary.contractDefName,
          monthlyContributionAmount: summary.monthlyContributionAmount,
          missedContributionsSoFar: summary.missedContributionsSoFar,
          missedContributionsAllowed: summary.missedContributionsAllowed,
        });
      }),
    },
    {
      method: 'POST',
      path,
      answer: withOperation(({ contractPK }, { account }) => {
        // Sets the flag to true for suspending and false for resuming. amendContract replaces
        // account.holdings with a new object, so a contract fetched before this call still shows
        // the old flag.
        amendContract(account, contractPK, { isSuspended: operation === 'suspendContributions' });
        return json({});
      }),
    },
  ];
};

/**
 * The contribution routes are made twice by the same function, and the operation name passed in
 * must match the path beside it.
 */
export const savingsContractRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/saye-contract-summary-txs',
    // The contracts come from the signed-in account; the employeePK in the path is not read.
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
    path: CONTRACT,
    answer: withContract((contract, call) =>
      json(savingsContractRecord(contract, currencyOf(call))),
    ),
  },
  {
    method: 'GET',
    path: `${CONTRACT}/option-certificate`,
    answer: withContract(contract =>
      documentPage('Option certificate', contract, {
        'Options granted': String(optionsGranted(contract)),
      }),
    ),
  },
  {
    method: 'GET',
    path: `${CONTRACT}/maturity-statement`,
    answer: withContract(contract =>
      documentPage('Maturity statement', contract, {
        'Matured on': maturityDate(contract),
        'Options lapse on': expiryDate(contract),
      }),
    ),
  },
  ...contributionRoutes('suspendContributions', `${CONTRACT}/suspend-contributions`),
  ...contributionRoutes('resumeContributions', `${CONTRACT}/resume-contributions`),
];
