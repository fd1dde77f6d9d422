/*
 * Builds the raw data of an exercise for tests, from small pieces that each have usable defaults.
 * testExercise puts them together: the grants become the answer to the launch call and the
 * selection, and the method becomes both the one on offer and the one chosen. Overrides are spread
 * last and are shallow, so an override replaces a whole field and not parts of it.
 */
import { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';
import { getInitialRpcState, type TxRpcState } from '../framework/txRpcState';
import type { OrderSubType } from '../orders/orderAttributes';
import type { LimitOrderSelectionData } from '../orders/orderRawData';
import type { IsotCreateRawData } from './isotCreateRawData';
import type {
  IsotCreateLaunch,
  IsotEmployeeGrant,
  IsotMethod,
  IsotOrderParams,
  PostGrantSelectionData,
} from './isotCreateRecords';

/**
 * Starts from the initial state so that the other fields are filled, then sets status and payload,
 * which must come after the spread to win.
 */
export const answered = <Payload>(payload: Payload): TxRpcState<Payload> => ({
  ...getInitialRpcState(),
  status: 200,
  payload,
});

export const usd = (amount: string) => ({ amount, currency: 'USD' });

/**
 * The key is the only thing a test has to give. Tests with several grants need a different key for
 * each, because quantities are stored by key.
 */
export const testGrant = (
  employeeGrantPK: string,
  more: Partial<IsotEmployeeGrant> = {},
): IsotEmployeeGrant => ({
  employeeGrantPK,
  multiSelectKey: 'k',
  pendingQuantity: '0',
  availableQuantityVested: '100',
  grantPrice: usd('10'),
  ...more,
});

export const SALE: IsotMethod = {
  method: 'CASHLESS_SALE',
  methodStyle: 'SELL_STYLE',
  quantityStep: '1',
};

export const testLimits: LimitOrderSelectionData = {
  minGoodTillDate: '2030-01-02',
  maxGoodTillDate: '2030-06-28',
  goodTillDateEditable: true,
  holidays: ['2030-01-21'],
  defaultGoodTillDate: '2030-01-02',
};

/**
 * The default day is one day after the earliest day in testLimits and is not its holiday, so a
 * test about bad dates has to pass its own.
 */
export const limitOrder = (
  price: string,
  goodTillDate = '2030-01-03',
  orderSubType: OrderSubType = 'LIMIT',
) => ({ orderSubType, limitPrice: new UnparsedMoney('USD', price), goodTillDate });

interface TestExercise {
  readonly grants?: readonly IsotEmployeeGrant[];
  readonly launch?: Partial<IsotCreateLaunch>;
  readonly method?: Partial<IsotMethod>;
  readonly offer?: Partial<PostGrantSelectionData>;
  /**
   * When left out, the call stays in its initial state instead of being answered with nothing.
   */
  readonly orderParams?: IsotOrderParams;
  /** What was typed, by grant. */
  readonly quantities?: Readonly<Record<string, string>>;
}

/** An exercise of all grants by the one method on offer, answered as far as the order. */
export const testExercise = (
  { grants = [testGrant('1')], launch, method, offer, orderParams, quantities }: TestExercise = {},
  more: Partial<IsotCreateRawData> = {},
): IsotCreateRawData => {
  // Overrides only the given fields: passing just another method keeps SELL_STYLE and a step of
  // '1'.
  const option = { ...SALE, ...method };
  // The default fits the default grant: 10 typed for grant '1', of 100 vested. Other grants need
  // their own quantities, or the 10 stays under key '1'. An empty object is kept as it is and
  // means that nothing was typed.
  const typed = Object.entries(quantities ?? { '1': '10' });
  return {
    currentStep: null,
    awaitedCall: null,
    employeePK: '7',
    employeeGrantPKs: [],
    selectedEmployeeGrantPKs: grants.map(({ employeeGrantPK }) => employeeGrantPK),
    useAdjustedGrantPrice: null,
    method: option.method,
    employeeGrantMap: Object.fromEntries(
      typed.map(([key, text]) => [key, new UnparsedNumber(text)]),
    ),
    orderData: null,
    deliveryInstructions: {},
    increasedSellToCoverOrderQuantity: null,
    disclaimerChecked: false,
    minimalPreClearanceDisclaimerChecked: false,
    rpcLaunch: answered({ employeeGrants: grants, ...launch }),
    rpcPostGrantSelectionData: answered({ methods: [option], ...offer }),
    rpcOrderParams: orderParams ? answered(orderParams) : getInitialRpcState(),
    rpcSellToCoverStyleQuantityParams: getInitialRpcState(),
    rpcDeliveryInstructionsSelectionData: getInitialRpcState(),
    rpcDirectionForm: getInitialRpcState(),
    rpcVerify: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
    ...more,
  };
};
