/*
 * Answers the calls of a withdrawal from launch to submission. The launch lists what can leave;
 * the later calls each carry the request as it stands, and only submit records anything. Verifying
 * and submitting both pass through withRequested, which rebuilds the withdrawals from the current
 * holdings and refuses what does not fit, so an estimate rests on the same lots rules as the final
 * record. Funds of the request and their withdrawals are paired by position, so their order must
 * be kept throughout.
 */
import Big from 'big.js';
import type { DeliveryInstructions } from '../../../app/transactions/delivery/deliveryRecords';
import type { TxBreakdown } from '../../../app/transactions/breakdown/breakdownRecords';
import type { WithdrawalPreMode } from '../../../app/transactions/withdrawal/withdrawalRecord';
import type { OrderAttributes } from '../../../app/transactions/orders/orderAttributes';
import { breakdownOf, summaryOf } from './breakdowns';
import type { Outcome } from './breakdowns';
import { refusedFor, refusedPassword } from './confirmations';
import type { HeldLot } from '../portfolio/currentPlans';
import { inDays, today } from '../dates';
import { deliveryOffer } from './destinations';
import { placeOrder, problemsOfOrder } from './exchange';
import { fundCurrency, isCashFund, simpleFundInfo } from '../funds';
import { groupBy } from '../groupBy';
import { jsonMoney, money, sum } from '../money';
import { estimateOf } from './outcomes';
import { isFreeFromTax, isRestricted } from '../portfolio/purchasePlans';
import { json } from '../routes';
import type { Answer, Route, SignedInCall } from '../routes';
import { newKeys, quantityOfAll, record, transactionQuantity } from '../transactions';
import type { LotQuantity, Withdrawal } from '../transactions';
import {
  codeOfSource,
  isFitFor,
  keyOf,
  type Withdrawable,
  withdrawableRecord,
  withdrawablesOf,
} from './withdrawables';
import { wordsIn } from '../words';
import type { Words } from '../words';

/** The withdrawal as the app sends it. */
type WithdrawalRequest = {
  /**
   * SPECIE asks for a transfer instead of a sale. For a cash fund the method makes no difference
   * to the kind of transaction, as kindOf shows.
   */
  readonly withdrawalMethod: 'REALTIME_SALE' | 'BULK_SALE' | 'SPECIE';
  readonly savingsPlanFunds: readonly {
    /**
     * Has to equal what keyOf gives for a withdrawable of the account.
     */
    readonly savingsPlanFundPK: string;
    readonly moneySources: readonly {
      readonly moneySource: string;
      readonly quantity: string;
      /**
       * When there are entries here, their quantities decide and the quantity of the money source
       * is not read.
       */
      readonly specifiedTranches: readonly {
        readonly acquisitionDate: string;
        readonly quantity: string;
      }[];
    }[];
    readonly orderAttributes: OrderAttributes | null;
    readonly sipSubType: string | null;
  }[];
  readonly deliveryInstructions: DeliveryInstructions;
  readonly directionFormHtml: string | null;
  readonly transactionDisclaimerHtml?: string;
};

type FundRequest = WithdrawalRequest['savingsPlanFunds'][number];

/** So many shares of the lots, one lot after the other; nothing when they do not suffice. */
const takeFrom = (lots: readonly HeldLot[], wanted: string): readonly LotQuantity[] | undefined => {
  // Counts down what is still wanted. Lots of 40 and 60 with 50 wanted give 40 and 10; with 120
  // wanted, 20 is left over and the result is undefined. Big keeps fractions exact, and throws on
  // text that is not a number.
  let left = Big(wanted);
  // Each step depends on what the lots before it left over, so the lots must be walked in order.
  // Once nothing is left, the remaining lots give no entry.
  const taken = lots.flatMap(({ date, moneySource, quantity }) => {
    const part = left.lt(quantity) ? left : Big(quantity);
    left = left.minus(part);
    return part.gt(0) ? [{ date, moneySource, quantity: part.toNumber() }] : [];
  });
  return left.gt(0) ? undefined : taken;
};

/** Of an incentive plan the participant may ask only for shares that are free of something. */
const isAskedFor =
  (sipSubType: string | null) =>
  (lot: HeldLot): boolean =>
    (sipSubType !== 'TAX_AND_NIC_FREE' || isFreeFromTax(lot)) &&
    (sipSubType !== 'NOT_INCUR_FORFEITURE' || !isRestricted(lot));

const lotsTaken = (
  { lots }: Withdrawable,
  { moneySources, sipSubType }: FundRequest,
): readonly LotQuantity[] | undefined => {
  const parts = moneySources.flatMap(({ moneySource, quantity, specifiedTranches }) => {
    // The request names the money by its code, so the lot's name is converted before comparing.
    // Lots that sipSubType rules out are dropped before counting, so they cannot help to reach the
    // quantity.
    const ofSource = lots
      .filter(lot => codeOfSource(lot.moneySource) === moneySource)
      .filter(isAskedFor(sipSubType));
    // A chosen tranche draws only on lots of its own acquisition date: a surplus on one date does
    // not make up for a shortfall on another. Without chosen tranches the oldest lots go first.
    return specifiedTranches.length > 0
      ? specifiedTranches.map(chosen =>
          takeFrom(
            ofSource.filter(({ date }) => date === chosen.acquisitionDate),
            chosen.quantity,
          ),
        )
      : [takeFrom(ofSource, quantity)];
  });
  const taken = parts.flatMap(part => part ?? []);
  // One part that falls short fails the whole fund, as does a fund without money sources. The
  // check needs parts, because the flattened list no longer shows which part was missing.
  return parts.length > 0 && parts.every(part => part) ? taken : undefined;
};

/**
 * What the fund is comes before what was asked: a cash fund gives CASH_WITHDRAWAL even under
 * SPECIE.
 */
const kindOf = ({ withdrawalMethod }: WithdrawalRequest, { fund }: Withdrawable) => {
  if (isCashFund(fund)) {
    return 'CASH_WITHDRAWAL';
  }
  return withdrawalMethod === 'SPECIE' ? 'TRANSFER' : 'SALE';
};

/**
 * Keeps the holding beside the transaction made from it, since the lots of the transaction no
 * longer tell whether they are restricted.
 */
type Requested = { readonly withdrawable: Withdrawable; readonly withdrawal: Withdrawal };

/** The transactions that submitting would record, one a fund; nothing when there is not enough. */
const withdrawalsFrom = (
  request: WithdrawalRequest,
  { account }: SignedInCall,
): readonly Requested[] | undefined => {
  const withdrawables = withdrawablesOf(account.holdings);
  const requested = request.savingsPlanFunds.map((ofFund): Requested | undefined => {
    // A key that matches nothing leaves both this and the lots undefined, which counts as a fund
    // that cannot be served.
    const withdrawable = withdrawables.find(one => keyOf(one) === ofFund.savingsPlanFundPK);
    const lots = withdrawable && lotsTaken(withdrawable, ofFund);
    const limitPrice = ofFund.orderAttributes?.limitPrice;
    // The key and reference get their real values only in submit, so verifying draws no new keys.
    // An order starts without fills.
    return (
      lots && {
        withdrawable,
        withdrawal: {
          kind: kindOf(request, withdrawable),
          key: '',
          reference: '',
          date: today(),
          state: 'PENDING',
          fund: withdrawable.fund,
          savingsPlanId: withdrawable.plan.savingsPlanId,
          lots,
          order: ofFund.orderAttributes
            ? {
                type: ofFund.orderAttributes.orderSubType,
                limitPrice: limitPrice ? Number(limitPrice.amount) : undefined,
                fills: [],
              }
            : undefined,
          delivery: request.deliveryInstructions,
          directionFormHtml: request.directionFormHtml ?? undefined,
          disclaimerHtml: request.transactionDisclaimerHtml,
        },
      }
    );
  });
  const found = requested.flatMap(one => one ?? []);
  // One fund that cannot be served fails the request as a whole. This also keeps the result the
  // same length and order as the funds of the request, which the callers rely on when they pair
  // the two by index.
  return found.length === requested.length && found.length > 0 ? found : undefined;
};

/** All funds of one sale together. */
const combine = (outcomes: readonly Outcome[]): Outcome | undefined => {
  // The first outcome supplies the currency and whatever else is not added up below. Nothing is
  // converted, so the outcomes have to share one currency. An empty list gives undefined.
  const [first] = outcomes;
  const total = (field: 'gross' | 'withheld' | 'cost' | 'net') =>
    sum(outcomes.map(({ amounts }) => amounts[field]));
  return (
    first && {
      ...first,
      sold: sum(outcomes.map(({ sold }) => sold)),
      held: sum(outcomes.map(({ held }) => held)),
      amounts: {
        gross: total('gross'),
        withheld: total('withheld'),
        cost: total('cost'),
        net: total('net'),
        taxes: outcomes.flatMap(({ amounts }) => amounts.taxes),
        fees: outcomes.flatMap(({ amounts }) => amounts.fees),
      },
    }
  );
};

/** What leaves without being sold. */
const transferBreakdown = (withdrawal: Withdrawal, words: Words): TxBreakdown => {
  // For a cash fund the quantity is itself the amount: 250 in a fund kept in EUR is shown as 250
  // EUR, while other funds show a number of shares.
  const quantity = transactionQuantity(withdrawal);
  const { fund } = withdrawal;
  return {
    blocks: [
      {
        headerText: words[withdrawal.kind],
        rows: [
          isCashFund(fund)
            ? {
                rowType: 'DATA',
                labelText: words.amount,
                valueMoney: jsonMoney(money(quantity, fundCurrency(fund))),
                strongStyle: true,
              }
            : {
                rowType: 'DATA',
                labelText: words.sharesTransferred,
                valueNumberFP: quantity.toFixed(),
                strongStyle: true,
              },
        ],
      },
    ],
  };
};

/**
 * Looks the taken lots up again by date and kind of money, as only the held lots know their
 * restriction. One restricted lot is enough, and the warning is given once however many there are.
 * It informs but does not refuse.
 */
const warningsOf = ({ withdrawable, withdrawal }: Requested, words: Words): readonly string[] =>
  withdrawal.lots.some(({ date, moneySource }) =>
    withdrawable.lots.some(
      lot => lot.date === date && lot.moneySource === moneySource && isRestricted(lot),
    ),
  )
    ? [words.stillRestricted]
    : [];

/**
 * Stands before both verify and submit. The checks run in order, first delivery, then holdings,
 * then orders, and the answer is called only when all of them pass.
 */
const withRequested = (
  request: WithdrawalRequest,
  call: SignedInCall,
  answer: (requested: readonly Requested[]) => Answer,
): Answer => {
  const { shareDeliveryMethod, cashDeliveryMethod } = request.deliveryInstructions;
  // Either method will do. Having neither is thrown as an error instead of being answered with a
  // refusal.
  if (!shareDeliveryMethod && !cashDeliveryMethod) {
    throw new Error('Nobody knows how to send it.');
  }
  const words = wordsIn(call.account.dialect);
  const requested = withdrawalsFrom(request, call);
  if (!requested) {
    return refusedFor(words.moreThanHeld);
  }
  // The index finds the right order because withdrawalsFrom returns all funds in their order or
  // nothing. Problems of all funds are gathered, so that one refusal names them together.
  const problems = requested.flatMap(({ withdrawable }, index) => {
    const order = request.savingsPlanFunds[index]?.orderAttributes;
    return order ? problemsOfOrder(withdrawable.fund, order, words) : [];
  });
  return problems.length > 0 ? refusedFor(...problems) : answer(requested);
};

const verify = (requested: readonly Requested[], { account }: SignedInCall): Answer => {
  const words = wordsIn(account.dialect);
  // Transfers and cash withdrawals keep an undefined place in the list, so that the index still
  // matches the requested funds further down.
  const estimates = requested.map(({ withdrawal }) =>
    withdrawal.kind === 'SALE' ? estimateOf(withdrawal, account.holdings) : undefined,
  );
  // Only here are the empty places dropped. Without any sale the total stays undefined, and with
  // it the proceeds, the summary and the disclaimer.
  const all = combine(estimates.flatMap(estimate => estimate ?? []));
  return json({
    totalNetProceeds: all && jsonMoney(money(all.amounts.net, all.currency)),
    summary: all && summaryOf(all),
    savingsPlanFunds: requested.map(({ withdrawable, withdrawal }, index) => {
      const estimate = estimates[index];
      return {
        savingsPlanFundPK: keyOf(withdrawable),
        estimatedBreakdown: estimate
          ? breakdownOf(estimate, words)
          : transferBreakdown(withdrawal, words),
        warningMessages: warningsOf({ withdrawable, withdrawal }, words),
      };
    }),
    globalWarningMessages: [],
    transactionDisclaimerHtml: all && `<p>${words.saleDisclaimer}</p>`,
  });
};

/** Shares that are sold together go with the next bulk sale. */
const DAYS_TO_BULK_SALE = 5;

/**
 * The type demands a prefix for each kind of withdrawal, so a new kind does not compile without
 * one. That is why OFFERING_RELEASE is here although kindOf does not return it.
 */
const PREFIXES = {
  SALE: 'SL',
  TRANSFER: 'TR',
  CASH_WITHDRAWAL: 'CW',
  OFFERING_RELEASE: 'OR',
} as const satisfies Record<Withdrawal['kind'], string>;

const submit = (
  requested: readonly Requested[],
  { savingsPlanFunds }: WithdrawalRequest,
  { account, world }: SignedInCall,
): Answer => {
  const references = requested.map(({ withdrawal }, index) => {
    const keys = newKeys(account, PREFIXES[withdrawal.kind]);
    const order = savingsPlanFunds[index]?.orderAttributes;
    const quantity = quantityOfAll(withdrawal.lots).toNumber();
    // The order of the spreads matters. The new keys must follow the withdrawal to replace its
    // own, and whatever placeOrder returns comes last, so it wins over settlesOn and other fields
    // of the same name.
    record(account, {
      ...withdrawal,
      ...keys,
      settlesOn: inDays(DAYS_TO_BULK_SALE),
      ...(order ? placeOrder(world.exchange, withdrawal.fund, quantity, order) : {}),
    });
    return keys.reference;
  });
  // Each fund has its own reference; several are joined into one text, separated by commas.
  return json({ withdrawalReferenceNumberBase: references.join(', ') });
};

const PATH = 'ov-ptpapi/v1/withdrawals';

/** The body of each call but the first and the last is the withdrawal as it stands. */
const withdrawalRoute = (
  operation: string,
  answer: (request: WithdrawalRequest, call: SignedInCall) => Answer,
): Route => ({
  method: 'POST',
  path: `${PATH}/${operation}`,
  answer: call => answer(call.body as WithdrawalRequest, call),
});

export const withdrawalRoutes: readonly Route[] = [
  {
    method: 'POST',
    path: `${PATH}/create-launch`,
    answer: ({ account, body, world }) => {
      const { preMode } = body as { readonly preMode: WithdrawalPreMode };
      const words = wordsIn(account.dialect);
      const { leaving } = account.holdings;
      // TRANSFER_CASH leaves only cash funds, and the other modes only funds that are not cash.
      const withdrawables = withdrawablesOf(account.holdings).filter(isFitFor(preMode));
      // Funds are grouped under the plan object they share, and a plan with nothing fit for the
      // mode does not appear. The set lists a fund once even when several plans hold it.
      return json({
        savingsPlans: [...groupBy(withdrawables, ({ plan }) => plan)].map(([plan, ofPlan]) => ({
          savingsPlanPK: String(plan.savingsPlanId),
          savingsPlanName: plan.name,
          funds: ofPlan.map(one => withdrawableRecord(one, world.exchange, words)),
        })),
        simpleFundInfos: [...new Set(withdrawables.map(({ fund }) => fund))].map(simpleFundInfo),
        companyTransactionPasswordType: 'TRANSACTION_PASSWORD',
        leaverType: leaving?.isAfterEmployment ? 'RETIRED' : undefined,
        minimalPreclearanceDisclaimerHtml: leaving?.needsPreclearance
          ? `<p>${words.preclearance}</p>`
          : undefined,
        directionFormEnabled: !!leaving?.needsDirectionForm,
        transactionDisclaimerTemplatePK: '7002',
        transactionDisclaimerHtml: `<p>${words.saleDisclaimer}</p>`,
      });
    },
  },
  withdrawalRoute('create-delivery-instructions-selection-data', (request, { account }) =>
    json({
      ...deliveryOffer(account),
      // The fractions that an incentive plan cannot transfer are paid out.
      bothDeliveryMethodsEnabledForWithdrawal:
        request.withdrawalMethod === 'SPECIE' &&
        request.savingsPlanFunds.some(({ sipSubType }) => sipSubType),
    }),
  ),
  withdrawalRoute('create-direction-form', (_request, { account }) =>
    json({ directionFormHtml: `<p>${wordsIn(account.dialect).directionForm}</p>` }),
  ),
  withdrawalRoute('create-verify', (request, call) =>
    withRequested(request, call, requested => verify(requested, call)),
  ),
  {
    method: 'POST',
    path: PATH,
    answer: call => {
      const { withdrawalCreate, password } = call.body as {
        readonly withdrawalCreate: WithdrawalRequest;
        readonly password: string | null;
      };
      // The password comes first: when it is refused, nothing after it runs and nothing is
      // recorded. The holdings and orders are then checked again, since they may have changed
      // after verifying.
      return (
        refusedPassword(password) ??
        withRequested(withdrawalCreate, call, requested =>
          submit(requested, withdrawalCreate, call),
        )
      );
    },
  },
];
