/*
 * Ends a savings contract, either by cancelling it or by paying back its savings. Both ways go
 * through launch, verify and a final submit, and closingRoutes builds these routes from an entry
 * in WAYS. The first two only read and describe; close alone changes the account, first recording
 * a payment if there is a balance and then amending the contract. Each step looks the contract up
 * again and goes on only if contractTransactions says that this way is possible.
 */
import type Big from 'big.js';
import type { DeliveryInstructions } from '../../../app/transactions/delivery/deliveryRecords';
import type { TxBreakdown } from '../../../app/transactions/breakdown/breakdownRecords';
import { homeCurrency } from '../accountCurrency';
import { refusedFor, refusedPassword } from '../transactions/confirmations';
import { contractsOf } from '../portfolio/currentContracts';
import type { CurrentContract } from '../portfolio/currentContracts';
import { inDays, today } from '../dates';
import { deliveryOffer } from '../transactions/destinations';
import { fundCurrency } from '../funds';
import { jsonMoney, money } from '../money';
import { fieldOf, textOf } from '../record';
import { json } from '../routes';
import type { Answer, Route, SignedInCall } from '../routes';
import { interestOn, savedAmount } from './savingsContractEvents';
import { contractSummary, contractTransactions } from './savingsContractRecords';
import { amendContract } from './savingsContracts';
import { newKeys, record } from '../transactions';
import { wordsIn } from '../words';
import type { Words } from '../words';

/** The two ways to end a contract before its options are exercised. */
const WAYS = {
  contractCancel: {
    path: 'ov-ptpapi/v1/saye-contract-cancels',
    operation: 'cancel',
    endsAs: 'CANCELLED',
    warning: 'Your options will be cancelled along with the contract.',
    disclaimer: undefined,
  },
  savingsRefund: {
    path: 'ov-ptpapi/v1/saye-savings-refunds',
    operation: 'refund',
    endsAs: 'CLOSED_SAVINGS_RETURNED',
    warning: 'Once your savings are paid back, you can no longer buy shares with them.',
    disclaimer: '<p>I give up my options, and know that I cannot have them back.</p>',
  },
} as const;

/**
 * These keys also name the entry read from contractTransactions and the field of the submitted
 * body, so renaming one changes what clients have to send.
 */
type Way = keyof typeof WAYS;

/**
 * A refund is recorded as IN_PROGRESS and settles this many days from today.
 */
const DAYS_TO_PAY = 3;

/**
 * The launch flag, the verified proceeds, the breakdown and the recorded payment all use this sum,
 * so they agree with each other. It is not rounded here.
 */
const balanceOf = (contract: CurrentContract) => savedAmount(contract).plus(interestOn(contract));

const balanceBreakdown = (contract: CurrentContract, words: Words): TxBreakdown => {
  // more is spread last, so that a row can add fields of its own, such as an operator or a strong
  // style.
  const row = (labelText: string, amount: Big, more: object = {}) => ({
    rowType: 'DATA',
    labelText,
    valueMoney: jsonMoney(money(amount, fundCurrency(contract.fund))),
    ...more,
  });
  // Interest gets a row only when above zero. Savings of 100 with interest of 5 show 100, + 5 and
  // 105; without interest, just 100 and 100.
  const interest = interestOn(contract);
  return {
    blocks: [
      {
        headerText: words.savings,
        rows: [
          row('Contributions', savedAmount(contract)),
          ...(interest.gt(0) ? [row('Interest', interest, { operatorText: '+' })] : []),
          { rowType: 'LINE' },
          row('Paid back', balanceOf(contract), { strongStyle: true }),
        ],
      },
    ],
  };
};

const closingRoutes = (way: Way): readonly Route[] => {
  const { path, operation, endsAs, warning, disclaimer } = WAYS[way];

  const withContract = (
    { account }: SignedInCall,
    request: unknown,
    answer: (contract: CurrentContract) => Answer,
  ): Answer => {
    // A missing or unknown key finds no contract and gets the same refusal as one that cannot be
    // ended this way.
    const contract = contractsOf(account.holdings).find(
      ({ contractPK }) => contractPK === textOf(request, 'contractPK'),
    );
    return contract && contractTransactions(contract)[way].possible
      ? answer(contract)
      : refusedFor('This contract has ended already.');
  };

  const close = (contract: CurrentContract, { account, body }: SignedInCall): Answer => {
    const { contractPK } = contract;
    // The details lie under the name of the way, so a cancel reads them from body.contractCancel.
    const request = fieldOf(body, way);
    // Made before the balance is looked at, because the answer tells the reference even when
    // nothing is paid.
    const keys = newKeys(account, 'SR');
    const balance = balanceOf(contract);
    // With nothing saved no transaction is recorded, but the contract is still ended below.
    if (balance.gt(0)) {
      record(account, {
        ...keys,
        kind: 'SAVINGS_REFUND',
        fund: 'poundCash',
        date: today(),
        state: 'IN_PROGRESS',
        settlesOn: inDays(DAYS_TO_PAY),
        contractPK,
        amount: balance.toNumber(),
        delivery: fieldOf(request, 'deliveryInstructions') as DeliveryInstructions,
      });
    }
    amendContract(account, contractPK, { status: endsAs, endedOn: today() });
    // The placeholder is sent unfilled, with the number beside it in referenceNumber.
    return json({
      referenceNumber: keys.reference,
      completionHtml: `<p>${wordsIn(account.dialect).reference}: ###REFERENCE_NUMBER###</p>`,
    });
  };

  return [
    {
      method: 'POST',
      path: `${path}/${operation}-launch`,
      answer: call =>
        withContract(call, call.body, contract => {
          const { account } = call;
          // A way without a disclaimer has no template key either: && passes the undefined on, and
          // both fields are missing from the JSON.
          return json({
            hasOutstandingCash: balanceOf(contract).gt(0),
            deliveryInstructionsSelectionData: deliveryOffer(account),
            companyTransactionPasswordType: 'LOGIN_PASSWORD_IF_NOT_SSO',
            warningMessage: warning,
            transactionDisclaimerTemplatePK: disclaimer && '7003',
            transactionDisclaimerHtml: disclaimer,
            summary: {
              ...contractSummary(contract, homeCurrency(account)),
              contractStartDate: contract.start,
            },
          });
        }),
    },
    {
      method: 'POST',
      path: `${path}/${operation}-verify`,
      // Changes nothing, and tells the same balance twice, as the net proceeds and as the last row
      // of the breakdown.
      answer: call =>
        withContract(call, call.body, contract =>
          json({
            totalNetProceeds: jsonMoney(money(balanceOf(contract), fundCurrency(contract.fund))),
            estimatedBreakdown: balanceBreakdown(contract, wordsIn(call.account.dialect)),
          }),
        ),
    },
    {
      method: 'POST',
      path,
      // The password is judged before the contract is looked up, and ?? goes on only when there is
      // no refusal. The contract's key is read from the field named after the way, whereas launch
      // and verify take it from the body itself.
      answer: call =>
        refusedPassword(textOf(call.body, 'password')) ??
        withContract(call, fieldOf(call.body, way), contract => close(contract, call)),
    },
  ];
};

export const savingsContractClosingRoutes: readonly Route[] = [
  ...closingRoutes('contractCancel'),
  ...closingRoutes('savingsRefund'),
];
