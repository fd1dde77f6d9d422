import {
  ovGetWorkflowRequest,
  ovPostJsonRequest,
  pathSegment,
} from '../../core/net/participantApi';
import { loadAfter } from '../../core/store/loadAfter';
import { createWorkflow } from '../framework/workflow';
import type { TxListItem } from '../history/list-item/txListItem';
import { getOrderChangeRequestApiVal } from './orderChangeRules';
import { txOrderChangeSlice } from './txOrderChangeSlice';

/** Where the service keeps the order: with an exercise, or with a sale out of a plan. */
const orderPath = ({ txApiType, isotGroupPK, realtimeTransactionPK }: TxListItem): string => {
  switch (txApiType) {
    case 'ISOT':
      return `ov-ptpapi/v1/isots/${pathSegment(isotGroupPK ?? '')}`;
    case 'WITHDRAWAL_REALTIME_TRANSACTION':
      return `ov-ptpapi/v1/withdrawals/realtime-transactions/${pathSegment(realtimeTransactionPK ?? '')}`;
    case 'BSOT':
    case 'BSOT_ELECTION':
    case 'OFFERING_RELEASE':
    case 'WITHDRAWAL':
      throw new Error(`Invalid txApiType:${txApiType}`);
  }
};

/** The participant asks to change or cancel an order that is still open. */
export const txOrderChange = createWorkflow(txOrderChangeSlice, {
  select: state => state.txOrderChange,
  requests: {
    RPC_PHONE_NUMBERS: (launchData, { employeePK }) =>
      ovGetWorkflowRequest(
        launchData,
        `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/phone-numbers`,
      ),
    RPC_ORDER_CHANGE_SELECTION_DATA: (launchData, { txListItem }) =>
      ovGetWorkflowRequest(launchData, `${orderPath(txListItem)}/order-change-selection-data`),
    RPC_SUBMIT: (launchData, rawData) =>
      ovPostJsonRequest(
        launchData,
        `${orderPath(rawData.txListItem)}/order-change-request`,
        getOrderChangeRequestApiVal(rawData),
      ),
  },
  loadAfterwards: loadAfter('ORDER_CHANGE'),
});
