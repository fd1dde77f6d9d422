/*
 * Answers the calls by which the app leads a participant through an exercise, from the chosen
 * grants to the recorded transaction. The app sends the exercise as it stands with every call, and
 * each answer is built from that body and the account, so no draft is kept between calls. The
 * request is first matched with the holdings, then turned into a provisional transaction where
 * grants, method and quantities are known. Verifying and submitting share the same checks, and
 * submitting alone records something, after the password has been accepted.
 */
import Big from 'big.js';
import type { DeliveryInstructions } from '../../../app/transactions/delivery/deliveryRecords';
import type { OrderAttributes } from '../../../app/transactions/orders/orderAttributes';
import { soldByExercise } from './amounts';
import { breakdownOf, summaryOf } from './breakdowns';
import { refusedFor, refusedPassword } from './confirmations';
import { inDays, today } from '../dates';
import { deliveryOffer } from './destinations';
import { orderOffer, placeOrder, problemsOfOrder } from './exchange';
import { awaitedGrant, DISCOUNT, exercisableRecord, exercisablesOf } from './exercisable';
import type { Exercisable } from './exercisable';
import { methodRecords, methodWithCode } from './exerciseMethods';
import { fundCurrency, fundPKOf, isOnExchange, priceOf, simpleFundInfo } from '../funds';
import { grantQuantities } from '../portfolio/grants';
import { jsonMoney, money } from '../money';
import { costOfOptions, estimateOf } from './outcomes';
import { json } from '../routes';
import type { Answer, Route, SignedInCall } from '../routes';
import { newKeys, quantityOfAll, record } from '../transactions';
import type { Exercise } from '../transactions';
import { writeNumber, wordsIn } from '../words';

/** The exercise as the app sends it; at first only the grants are known. */
type ExerciseRequest = {
  readonly employeeGrantPKs?: readonly string[];
  readonly employeeGrants?: readonly {
    readonly employeeGrantPK: string;
    /**
     * Comes as text and is turned into a number when the transaction is drafted.
     */
    readonly quantity: string;
  }[];
  readonly method?: string | null;
  readonly useAdjustedGrantPrice?: boolean;
  /**
   * Read twice: a limit price goes into the drafted transaction, and on submission the attributes
   * decide whether an order is placed.
   */
  readonly orderAttributes?: OrderAttributes | null;
  readonly deliveryInstructions?: DeliveryInstructions;
  /**
   * The participant's own number of shares to sell. Null or an empty text means the least that the
   * method needs.
   */
  readonly increasedSellToCoverOrderQuantity?: string | null;
  readonly directionFormHtml?: string | null;
  readonly transactionDisclaimerHtml?: string;
};

/**
 * Keeps the raw request beside the grants found for it, since the checks compare what was asked
 * for with what is held.
 */
type Requested = {
  readonly request: ExerciseRequest;
  readonly exercisables: readonly Exercisable[];
  readonly call: SignedInCall;
};

/**
 * A plain list of keys wins over the grants with quantities, which serve as the source of keys
 * when the list is absent. With neither, the selection is empty and the routes have to cope with
 * that.
 */
const requestedIn = (request: ExerciseRequest, call: SignedInCall): Requested => {
  const keys =
    request.employeeGrantPKs ??
    request.employeeGrants?.map(({ employeeGrantPK }) => employeeGrantPK) ??
    [];
  return { request, exercisables: exercisablesOf(call.account.holdings, keys), call };
};

/** The fewest shares that the method sells, reckoned with a price that may still fall. */
const leastSold = (exercise: Exercise, { call }: Requested): Big =>
  soldByExercise(exercise.method, {
    quantity: quantityOfAll(exercise.grants),
    price: priceOf(exercise.fund).amount.times(Big(1).minus(DISCOUNT)),
    cost: costOfOptions(exercise, call.account.holdings),
  });

/** The transaction that submitting would record; nothing while there is no method or quantity. */
const exerciseFrom = (requested: Requested): Exercise | undefined => {
  const { request, exercisables } = requested;
  const { orderAttributes: order } = request;
  const method = methodWithCode(request.method);
  // The whole exercise takes its fund from the first grant in the order of the holdings, so price
  // and currency rest on the selection being of one fund.
  const [first] = exercisables;
  if (!first || !method || !request.employeeGrants) {
    return undefined;
  }
  // A draft with nothing sold yet. It has to exist before the sold quantity can be set, because
  // leastSold reckons from its method, grants and price choice. Key and reference stay empty until
  // submission supplies them.
  const exercise: Exercise = {
    kind: 'EXERCISE',
    key: '',
    reference: '',
    date: today(),
    state: 'PENDING',
    fund: first.grant.fund,
    method,
    grants: request.employeeGrants.map(({ employeeGrantPK, quantity }) => ({
      employeeGrantPK,
      quantity: Number(quantity),
    })),
    sold: 0,
    isAtAdjustedPrice: request.useAdjustedGrantPrice,
    order: order?.limitPrice
      ? { type: order.orderSubType, limitPrice: Number(order.limitPrice.amount), fills: [] }
      : undefined,
    delivery: request.deliveryInstructions,
    directionFormHtml: request.directionFormHtml ?? undefined,
    disclaimerHtml: request.transactionDisclaimerHtml,
  };
  const increased = request.increasedSellToCoverOrderQuantity;
  // A text of '0' is still a number that was asked for, so it is taken as 0 and left to the range
  // check. Null or an empty text falls back to the least quantity.
  return {
    ...exercise,
    sold: increased ? Number(increased) : leastSold(exercise, requested).toNumber(),
  };
};

/** What the participant has to mend before the exercise can be taken. */
const problemsOf = (exercise: Exercise, requested: Requested): readonly string[] => {
  const { exercisables, request, call } = requested;
  const { holdings, dialect } = call.account;
  const words = wordsIn(dialect);
  // Adds up all entries for a key, so a grant listed twice with 30 and 40 is checked as 70.
  const quantityOf = (key: string) =>
    quantityOfAll(exercise.grants.filter(({ employeeGrantPK }) => employeeGrantPK === key));

  const isTooMuch = exercisables.some(({ grant }) => {
    const { available, granted, vested } = grantQuantities(grant);
    // What has not vested counts only where the grant allows it. With 100 granted, 60 vested and
    // 50 available, the limit is 50 + 40 = 90 for such a grant and 50 for another.
    const early = grant.exercise?.canBeforeVesting ? granted.minus(vested) : 0;
    return quantityOf(grant.employeeGrantPK).gt(available.plus(early));
  });
  // An awaited grant does not block if this same exercise takes exactly what is available of it.
  // With 30 available there, asking for 30 lets the later grant through, while 20 does not.
  const isTooEarly = exercisables.some(({ grant }) => {
    const awaited = awaitedGrant(grant, holdings);
    return awaited && !quantityOf(awaited.employeeGrantPK).eq(grantQuantities(awaited).available);
  });
  const least = leastSold(exercise, requested);
  const most = quantityOfAll(exercise.grants);
  // Checked only when the participant set the number. Both ends are allowed: between a least of 40
  // and a most of 100, the values 40 and 100 pass, 39 and 101 do not.
  const isOutOfRange =
    !!request.increasedSellToCoverOrderQuantity &&
    (least.gt(exercise.sold) || most.lt(exercise.sold));
  const { orderAttributes: order } = request;
  // Grants without an end drop out. The later sort compares text, so its first entry is the
  // earliest day as long as dates are written year first; with no entry the limit is undefined.
  const lastDays = exercisables.flatMap(({ grant: { endsOn } }) => endsOn ?? []);
  return [
    ...(order ? problemsOfOrder(exercise.fund, order, words, lastDays.sort()[0]) : []),
    ...(isTooMuch ? [words.moreThanAvailable] : []),
    ...(isTooEarly ? [words.linkedGrantFirst] : []),
    ...(isOutOfRange
      ? [
          words.sellBetween
            .replace('{0}', writeNumber(dialect, least))
            .replace('{1}', writeNumber(dialect, most)),
        ]
      : []),
  ];
};

/** Every call but the last, whose body is the exercise as it stands. */
const exerciseRoute = (operation: string, answer: (requested: Requested) => object): Route => ({
  method: 'POST',
  path: `ov-ptpapi/v1/isots/${operation}`,
  answer: call => json(answer(requestedIn(call.body as ExerciseRequest, call))),
});

/**
 * The gate in front of verifying and submitting. A missing method, missing grants or an empty list
 * of quantities is refused before the checks run, and all problems found are then reported
 * together. The callback runs only for an exercise without problems, so it need not check again.
 */
const withExercise = (requested: Requested, answer: (exercise: Exercise) => Answer): Answer => {
  const exercise = exerciseFrom(requested);
  const { moreThanAvailable } = wordsIn(requested.call.account.dialect);
  if (!exercise || exercise.grants.length === 0) {
    return refusedFor(moreThanAvailable);
  }
  const problems = problemsOf(exercise, requested);
  return problems.length > 0 ? refusedFor(...problems) : answer(exercise);
};

/**
 * In days, counted from today.
 */
const DAYS_OF_WARNING = 60;

/** What becomes of it at once. What is kept waits until the participant has paid for it. */
const placement = (
  exercise: Exercise,
  { request, call }: Requested,
): Partial<Pick<Exercise, 'order' | 'state' | 'settlesOn' | 'price'>> => {
  const { fund, method, sold } = exercise;
  const { orderAttributes: order } = request;
  // Without an order, an exchange or shares to sell there is nothing to place. The explicit
  // undefined matters: spread over the draft, it removes a limit order taken from the request, and
  // the state stays PENDING.
  if (!order || !isOnExchange(fund) || sold === 0) {
    return { order: undefined };
  }
  // Rights settled in cash at the market need no buyer, so the current price is fixed at once and
  // the transaction starts as IN_PROGRESS. With a limit they go through the exchange like any
  // sale, since the price has yet to be reached.
  return method === 'CASH_SETTLED_SAR' && order.orderSubType === 'MARKET'
    ? { state: 'IN_PROGRESS', price: priceOf(fund).amount.toNumber(), settlesOn: inDays(2) }
    : placeOrder(call.world.exchange, fund, sold, order);
};

export const exerciseRoutes: readonly Route[] = [
  exerciseRoute('create-launch', ({ exercisables, call: { account } }) => {
    const words = wordsIn(account.dialect);
    // Several grants may be of one fund; the set makes sure that each fund is described once.
    const funds = new Set(exercisables.map(({ grant }) => grant.fund));
    return {
      employeeGrants: exercisables.map(one => exercisableRecord(one, account.holdings, words)),
      simpleFundInfos: [...funds].map(simpleFundInfo),
      minimalPreclearanceDisclaimerHtml: exercisables.some(
        ({ grant }) => grant.exercise?.isSettledInCash,
      )
        ? words.preclearance
        : undefined,
      companyTransactionPasswordType: 'TRANSACTION_PASSWORD',
      transactionDisclaimerTemplatePK: '7002',
      transactionDisclaimerHtml: `<p>${words.exerciseDisclaimer}</p>`,
      privateCompany: exercisables.some(({ grant }) => !isOnExchange(grant.fund)),
    };
  }),
  exerciseRoute('create-post-grant-selection-data', ({ exercisables, call: { account } }) => {
    const words = wordsIn(account.dialect);
    // With an empty selection the company's own fund stands in, so that the fund fields can still
    // be filled.
    const fund = exercisables[0]?.grant.fund ?? account.identity.company;
    const isSettledInCash = exercisables.some(({ grant }) => grant.exercise?.isSettledInCash);
    return {
      methods: methodRecords(exercisables, words),
      saye: exercisables.some(({ awardType }) => awardType.isSaye),
      adjustedGrantPriceAllowed: exercisables.some(({ grant }) => grant.exercise?.adjustedPrice),
      adjustedGrantPriceForced: false,
      // Of rights the company has the last word anyway.
      passwordRequired: !isSettledInCash,
      fundPK: fundPKOf(fund),
      defaultSellToCoverDiscountFactor: DISCOUNT,
      allowSellToCoverOrderSizeIncrease: true,
      netWithheldStockSettledSarWithheldPricingIsEstimate: false,
      allowCashSarThresholdExercises: true,
      cashSarMarketPriceCaptureDescription: words.closingPrice,
      anyMethodsDisallowedByBlackout: false,
      fmvDisplayedDuringExercise: isOnExchange(fund),
      dictionaryEntries: [
        { key: 'EXERCISE_SUBHEADING_SELECT_METHOD', value: words.chooseExercise },
        { key: 'EXERCISE_CASH_SAR_PRICING', value: words.cashSettledPricing },
        { key: 'EXERCISE_GRANT_PRICE_SELECTION', value: words.grantPrice },
        { key: 'EXERCISE_GRANT_PRICE_SELECTION_ADJUSTED', value: words.adjustedGrantPrice },
        { key: 'EXERCISE_GRANT_PRICE_SELECTION_ORIGINAL', value: words.originalGrantPrice },
        { key: 'AVAILABLE_FOR_EXERCISE', value: words.available },
        { key: 'AVAILABLE_FOR_EXERCISE_UNVESTED', value: words.availableUnvested },
        { key: 'EXERCISE_HEADING_ORDER_QUANTITY', value: words.sharesToSell },
      ],
    };
  }),
  exerciseRoute('create-order-params', requested => {
    // Undefined until a method and quantities are known. The answer then falls back to the
    // company's fund and '0' shares sold.
    const exercise = exerciseFrom(requested);
    const { exchange } = requested.call.world;
    const fund = exercise?.fund ?? requested.call.account.identity.company;
    return {
      ...(isOnExchange(fund)
        ? orderOffer(exchange, fund)
        : { allowedOrderSubTypes: ['MARKET'], limitOrderSelectionData: null }),
      // Rights are not sold: their order is a price to wait for.
      ...(exercise?.method === 'CASH_SETTLED_SAR' && { allowedOrderSubTypes: ['MARKET', 'LIMIT'] }),
      numSharesSold: String(exercise?.sold ?? 0),
    };
  }),
  exerciseRoute('create-sell-to-cover-style-quantity-params', requested => {
    // Offers the same bounds that problemsOf enforces later, so a quantity chosen within them is
    // not refused for its range. Without a drafted exercise there are no bounds to give.
    const exercise = exerciseFrom(requested);
    return exercise
      ? {
          baseSellToCoverQuantity: leastSold(exercise, requested).toFixed(),
          maxSellToCoverQuantity: quantityOfAll(exercise.grants).toFixed(),
        }
      : {};
  }),
  exerciseRoute('create-delivery-instructions-selection-data', ({ call }) =>
    deliveryOffer(call.account),
  ),
  exerciseRoute('create-direction-form', ({ call: { account } }) => {
    const words = wordsIn(account.dialect);
    return { directionFormHtml: `<h2>${words.EXERCISE}</h2><p>${words.directionForm}</p>` };
  }),
  {
    method: 'POST',
    path: 'ov-ptpapi/v1/isots/create-verify',
    answer: call => {
      const requested = requestedIn(call.body as ExerciseRequest, call);
      const { holdings, dialect } = call.account;
      const words = wordsIn(dialect);
      return withExercise(requested, exercise => {
        // May be undefined, in which case summary, breakdown and proceeds are all left out.
        const outcome = estimateOf(exercise, holdings);
        const net = outcome?.amounts.net;
        // Compares dates as text. The bound is exclusive: a grant that ends in 59 days brings the
        // warning, one that ends in exactly 60 does not.
        const endsSoon = requested.exercisables.some(
          ({ grant: { endsOn } }) => endsOn && endsOn < inDays(DAYS_OF_WARNING),
        );
        // Proceeds are named only when something is left over. A net amount of zero or below, as
        // when the participant has to pay in, leaves the field out.
        return json({
          globalWarningMessageHtmls: endsSoon ? [words.endsSoon] : [],
          totalNetProceeds: net?.gt(0)
            ? jsonMoney(money(net, fundCurrency(exercise.fund)))
            : undefined,
          summary: outcome && summaryOf(outcome),
          estimatedBreakdown: outcome && breakdownOf(outcome, words),
        });
      });
    },
  },
  {
    method: 'POST',
    path: 'ov-ptpapi/v1/isots',
    answer: call => {
      const { isotCreate, password } = call.body as {
        readonly isotCreate: ExerciseRequest;
        readonly password: string | null;
      };
      const { account } = call;
      // Built anew from the submitted body, so the checks run again here and do not depend on an
      // earlier call to create-verify.
      const requested = requestedIn(isotCreate, call);
      return (
        refusedPassword(password) ??
        withExercise(requested, exercise => {
          // Made only after password and checks have passed, so a refused exercise uses up no
          // keys. The reference recorded is the one answered below.
          const keys = newKeys(account, 'EX');
          // The order of the spreads matters: the keys replace the empty ones of the draft, and
          // the placement comes last so that its order, state and price win.
          record(account, { ...exercise, ...keys, ...placement(exercise, requested) });
          return json({
            referenceNumber: keys.reference,
            completionHtml: `<p>${wordsIn(account.dialect).reference}: ###REFERENCE_NUMBER###</p>`,
          });
        })
      );
    },
  },
];
