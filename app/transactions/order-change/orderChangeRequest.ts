/*
 * Puts the last request to change or cancel an order into words. Type and status together pick a
 * heading; for a change in full detail, the new order follows on a second line. A missing request
 * gives an empty text.
 */
import { joinList } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import type { JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import {
  formatGoodTill,
  formatOrder,
  isLimitOrder,
  type OrderAttributes,
} from '../orders/orderAttributes';

/** The last wish to change or cancel an order; the service may still refuse it. */
export interface OrderChangeRequest {
  /**
   * Joined with the status by an underscore to find the heading, so a new value needs an entry
   * there for each status.
   */
  readonly type: 'CHANGE_ORDER' | 'CANCEL_ORDER';
  readonly status: 'PENDING' | 'REJECTED' | 'APPROVED';
  readonly orderQuantity?: JsonNumber;
  readonly orderAttributes?: OrderAttributes;
}

/** By type and status; a code that the app does not know has none. */
const headings = (fullDetail: boolean): Readonly<Record<string, string | undefined>> => ({
  CANCEL_ORDER_PENDING: strings.txChange_view_pending_cancelOrder,
  CANCEL_ORDER_REJECTED: strings.txChange_view_rejected_cancelOrder,
  CANCEL_ORDER_APPROVED: strings.txChange_view_accepted_cancelOrder,
  ...(fullDetail
    ? {
        CHANGE_ORDER_PENDING: strings.txChange_view_pending_changeOrder_detail,
        CHANGE_ORDER_REJECTED: strings.txChange_view_rejected_changeOrder_detail,
        CHANGE_ORDER_APPROVED: strings.txChange_view_accepted_changeOrder_detail,
      }
    : {
        CHANGE_ORDER_PENDING: strings.txChange_view_pending_changeOrder,
        CHANGE_ORDER_REJECTED: strings.txChange_view_rejected_changeOrder,
        CHANGE_ORDER_APPROVED: strings.txChange_view_accepted_changeOrder,
      }),
});

/**
 * Without attributes there is no detail, even if a quantity is given.
 */
const getOrderChangeDetail = ({ orderAttributes, orderQuantity }: OrderChangeRequest): string => {
  if (!orderAttributes) {
    return '';
  }
  const { orderSubType, limitPrice, goodTillDate } = orderAttributes;
  const isLimit = isLimitOrder(orderSubType);
  const instruction = formatOrder(orderQuantity, isLimit, limitPrice);
  // A market order has no term. Its empty part leaves no comma behind: 1200 shares become "Sell
  // 1,200 shares @ market".
  return joinList(instruction, isLimit ? formatGoodTill(orderSubType, goodTillDate) : '');
};

/** What was asked for and what became of it; with `fullDetail` the new order too. */
export const getOrderChangeRequestDescription = (
  request: Maybe<OrderChangeRequest>,
  fullDetail = true,
): string => {
  if (!request) {
    return '';
  }
  const { type, status } = request;
  // `CHANGE_ORDER` and `APPROVED` look up `CHANGE_ORDER_APPROVED`; an unknown pair gives an empty
  // heading instead of "undefined".
  const heading = headings(fullDetail)[`${type}_${status}`] ?? '';
  const detail = fullDetail && type === 'CHANGE_ORDER' ? getOrderChangeDetail(request) : '';
  // The line break is added only when something follows it.
  return detail ? `${heading}\n${detail}` : heading;
};
