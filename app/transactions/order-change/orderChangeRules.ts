import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import {
  areStringifiedNumbersEqual,
  isJsonMoneyEqual,
  isJsonNumberPositive,
  type JsonNumber,
} from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import type { ValidateStep } from '../framework/pageErrors';
import { callSteps, stepsOf } from '../framework/steps';
import type { TxRpcState } from '../framework/txRpcState';
import type { WorkflowRecord } from '../framework/txWorkflowState';
import type { TxListItem } from '../history/list-item/txListItem';
import type { OrderAttributes, OrderSubType } from '../orders/orderAttributes';
import { getOrderErrors } from '../orders/orderErrors';
import {
  getOrderAttributes,
  getOrderRawData,
  type LimitOrderSelectionData,
  type OrderRawData,
} from '../orders/orderRawData';
import type { OrderChangeRequest } from './orderChangeRequest';

/** The open order, and what of it may be changed. */
export interface OrderChangeSelectionData {
  readonly existingOrderQuantity: JsonNumber;
  readonly existingOrderAttributes: OrderAttributes;
  readonly alreadyFilledOrderQuantity?: Maybe<JsonNumber>;
  readonly limitOrderSelectionData: LimitOrderSelectionData;
  readonly allowedOrderSubTypes: readonly OrderSubType[];
  readonly quantityChangeable?: Maybe<boolean>;
  readonly fmvDisplayed?: Maybe<boolean>;
  readonly simpleFundInfo: SimpleFundInfo;
}

/** The wish to change or cancel the open order of one transaction. */
export interface TxOrderChangeRecord extends WorkflowRecord {
  readonly employeePK: string;
  readonly txListItem: TxListItem;
  readonly changeType: OrderChangeRequest['type'] | null;
  /** The order as the participant wants it; it begins as the one that is open. */
  readonly changeOrderData: OrderRawData | null;
  readonly phoneNumber: string | null;
  readonly rpcPhoneNumbers: TxRpcState<{
    readonly phoneNumbers?: Maybe<readonly { readonly phoneNumber?: Maybe<string> }[]>;
  }>;
  readonly rpcOrderChangeSelectionData: TxRpcState<OrderChangeSelectionData>;
  readonly rpcSubmit: TxRpcState;
}

/** What the fund's prices are in. */
export const getOrderCurrency = (
  { fundCurrency }: TxListItem,
  { simpleFundInfo }: OrderChangeSelectionData,
): string => fundCurrency ?? simpleFundInfo.currency ?? 'USD';

/** The open order, ready to be edited. */
export const getOpenOrder = (
  txListItem: TxListItem,
  offer: OrderChangeSelectionData,
): OrderRawData =>
  getOrderRawData(
    offer.existingOrderQuantity,
    offer.existingOrderAttributes,
    offer.limitOrderSelectionData,
    getOrderCurrency(txListItem, offer),
  );

/** The wish as it is sent. */
export const getOrderChangeRequestApiVal = ({
  changeType,
  changeOrderData,
  phoneNumber,
}: TxOrderChangeRecord) => {
  const order = changeType === 'CHANGE_ORDER' ? changeOrderData : null;
  return {
    type: changeType,
    contactInfo: phoneNumber ?? '',
    orderQuantity: order?.orderQuantity?.value ?? null,
    orderAttributes: getOrderAttributes(order),
  };
};

export const getKnownSteps = ({
  changeType,
  rpcPhoneNumbers,
  rpcOrderChangeSelectionData,
  rpcSubmit,
}: TxOrderChangeRecord) =>
  stepsOf(
    // Whose numbers the service does not tell can still type one.
    () =>
      rpcPhoneNumbers.isError
        ? ['RPC_PHONE_NUMBERS', 'RPC_PHONE_NUMBERS_ERROR']
        : ['RPC_PHONE_NUMBERS'],
    () => ['STEP_ORDER_CHANGE_TYPE_CHOOSE'],
    () =>
      changeType === 'CHANGE_ORDER'
        ? callSteps('RPC_ORDER_CHANGE_SELECTION_DATA', rpcOrderChangeSelectionData)
        : [],
    () => {
      switch (changeType) {
        case 'CHANGE_ORDER':
          return ['STEP_ORDER_CHANGE_PARAMS', 'STEP_ORDER_CHANGE_VERIFY'];
        case 'CANCEL_ORDER':
          return ['STEP_ORDER_CANCEL_VERIFY'];
        case null:
          return null;
      }
    },
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => (rpcSubmit.payload ? ['STEP_COMPLETE'] : null),
  );

const quantityErrors = (
  { orderQuantity }: OrderRawData,
  { existingOrderQuantity, alreadyFilledOrderQuantity: filled }: OrderChangeSelectionData,
): readonly string[] => {
  const { value = null, isValid = true } = orderQuantity ?? {};
  if (!isValid || (value !== null && !isJsonNumberPositive(value))) {
    return [strings.txChange_errorMessage_orderQuantity_invalid];
  }
  if (value === null) {
    return [strings.txChange_errorMessage_orderQuantity_missing];
  }
  if (new Big(value).gt(existingOrderQuantity)) {
    return [strings.txChange_errorMessage_orderQuantity_mayNotBeIncreased];
  }
  return filled && new Big(value).lt(filled)
    ? [
        formatString(
          strings.txChange_errorMessage_orderQuantity_alreadyFilledThatAmount,
          formatJsonNumber(filled),
        ),
      ]
    : [];
};

/** As it would be sent if it were left as it is, but for a day that is over by now. */
const getUnchangedOrder = (
  txListItem: TxListItem,
  offer: OrderChangeSelectionData,
): OrderRawData => ({
  ...getOpenOrder(txListItem, offer),
  goodTillDate: offer.existingOrderAttributes.goodTillDate,
});

/** Whether both would be sent alike: what an order does not need may differ. */
const areOrdersAlike = (one: OrderRawData, other: OrderRawData): boolean => {
  const first = getOrderAttributes(one);
  const second = getOrderAttributes(other);
  return (
    first?.orderSubType === second?.orderSubType &&
    isJsonMoneyEqual(first?.limitPrice, second?.limitPrice) &&
    first?.goodTillDate === second?.goodTillDate
  );
};

export const validateOrderChangeParams = ({
  txListItem,
  changeOrderData: order,
  rpcOrderChangeSelectionData: { payload: offer },
}: TxOrderChangeRecord): readonly string[] => {
  if (!order || !offer) {
    return [];
  }
  const errors = [
    ...quantityErrors(order, offer),
    ...getOrderErrors(order, offer.limitOrderSelectionData).map(({ errorMessage }) => errorMessage),
  ];
  if (errors.length > 0) {
    return errors;
  }
  const quantity = order.orderQuantity?.value;
  if (areStringifiedNumbersEqual(quantity, offer.existingOrderQuantity)) {
    return areOrdersAlike(order, getUnchangedOrder(txListItem, offer))
      ? [strings.txChange_errorMessage_noChanges]
      : [];
  }
  return quantity && !new Big(quantity).mod(1).eq(0)
    ? [strings.txWorkflow_errorMessage_quantityMustBeWhole]
    : [];
};

const LONGEST_PHONE_NUMBER = 64;

export const validateStep: ValidateStep<typeof getKnownSteps> = (step, rawData) => {
  switch (step) {
    case 'STEP_ORDER_CHANGE_TYPE_CHOOSE':
      return rawData.changeType ? [] : [strings.txChange_errorMessage_mustSelectChangeType];
    case 'STEP_ORDER_CHANGE_PARAMS':
      return validateOrderChangeParams(rawData);
    case 'STEP_ORDER_CHANGE_VERIFY':
    case 'STEP_ORDER_CANCEL_VERIFY':
      return (rawData.phoneNumber ?? '').length > LONGEST_PHONE_NUMBER
        ? [strings.txChange_errorMessage_phoneNumberInvalid]
        : [];
    default:
      return [];
  }
};
