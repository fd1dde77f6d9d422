/*
 * Holds the state of a workflow that changes an open order. A start gives a blank record around
 * the order's list item, and each entry under calls names the field where an answer is kept. Two
 * of the answers also pass through a take-over, which reads the payload from the record and
 * returns a copy with the phone number or the editable order filled in. The setters then write the
 * participant's choices to the same fields.
 */
import { isArrayEmpty } from '../../core/values/valueTests';
import { getInitialRpcState } from '../framework/txRpcState';
import { createWorkflowSlice } from '../framework/workflowSlice';
import type { TxListItem } from '../history/list-item/txListItem';
import { getKnownSteps, getOpenOrder, type TxOrderChangeRecord } from './orderChangeRules';

interface TxOrderChangeStart {
  readonly txListItem: TxListItem;
}

/** Who asks anew may have entered another one. */
const takePhoneNumber = (rawData: TxOrderChangeRecord): TxOrderChangeRecord => ({
  ...rawData,
  phoneNumber:
    rawData.phoneNumber ?? rawData.rpcPhoneNumbers.payload?.phoneNumbers?.[0]?.phoneNumber ?? '',
});

/**
 * The entered order wins over the open one only if it may have been sent before. Even then a null
 * entry falls through to the open order, so the result has an order to edit.
 */
const takeOpenOrder = (rawData: TxOrderChangeRecord): TxOrderChangeRecord => {
  const { payload } = rawData.rpcOrderChangeSelectionData;
  if (!payload?.existingOrderQuantity || isArrayEmpty(payload.allowedOrderSubTypes)) {
    throw new Error('Nothing tells the quantity of the order, or what it may become');
  }
  // What may have been asked for already is asked for again as it was entered.
  const entered = rawData.isPerhapsDone ? rawData.changeOrderData : null;
  return { ...rawData, changeOrderData: entered ?? getOpenOrder(rawData.txListItem, payload) };
};

export const txOrderChangeSlice = createWorkflowSlice({
  prefix: 'TX_ORDER_CHANGE_',
  begin: ({ txListItem }: TxOrderChangeStart, employeePK) => ({
    employeePK,
    txListItem,
    changeType: null,
    changeOrderData: null,
    phoneNumber: null,
    rpcPhoneNumbers: getInitialRpcState(),
    rpcOrderChangeSelectionData: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps,
  calls: {
    RPC_PHONE_NUMBERS: { record: 'rpcPhoneNumbers', takeOver: takePhoneNumber },
    RPC_ORDER_CHANGE_SELECTION_DATA: {
      record: 'rpcOrderChangeSelectionData',
      takeOver: takeOpenOrder,
    },
    RPC_SUBMIT: { record: 'rpcSubmit' },
  },
  setters: {
    SET_CHANGE_TYPE: 'changeType',
    SET_CHANGE_ORDER_DATA: 'changeOrderData',
    SET_PHONE_NUMBER: 'phoneNumber',
  },
});
