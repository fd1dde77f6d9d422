/*
 * Builds the rows that lead from a transaction to its deliveries and its order. The functions
 * return arrays, empty when the data is absent, so callers can spread them side by side without
 * checks. Rows with open push a further screen and hand it data already loaded; the delivery to
 * the company has just its method as text and opens nothing.
 */
import { strings } from '../../../core/i18n/strings';
import { pushScreen } from '../../../core/navigation/navigation';
import {
  SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS,
  SCREEN_TX_HISTORY_DETAIL_ORDER,
} from '../../../core/navigation/routeNames';
import type { PropsOf } from '../../../core/navigation/routeProps';
import { isObjectPresent } from '../../../core/values/valueTests';
import type { PastOrder } from '../../orders/pastOrder';
import type { DeliveryInstructionsDisplay, TxHistoryDetail } from './detailRecords';
import type { DetailRow } from './DetailRows';

/**
 * Absent instructions give no row, so none leads to an empty page. The share delivery arrives here
 * as a copy with currencyControlMessage cleared. Its caller tests for presence before copying,
 * because spreading undefined would still yield an object.
 */
const deliveryLink = (
  label: string,
  deliveryInstructionsDisplay: DeliveryInstructionsDisplay | undefined,
): readonly DetailRow[] =>
  isObjectPresent(deliveryInstructionsDisplay)
    ? [
        {
          label,
          // Runs on the press, with the instructions the row was built from.
          open: () =>
            pushScreen(SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS, {
              deliveryInstructionsDisplay,
            }),
        },
      ]
    : [];

/** Where the shares and the cash of a transaction went. */
export const deliveryLinks = ({
  shareDeliveryInstructions,
  cashDeliveryInstructions,
  companyExecDeliveryInstructions,
  soldShareDeliveryInstructions,
}: TxHistoryDetail): readonly DetailRow[] => [
  ...deliveryLink(
    strings.deliveryInstructions_shareDeliveryInstructions,
    // The control of currencies concerns the proceeds alone.
    isObjectPresent(shareDeliveryInstructions)
      ? { ...shareDeliveryInstructions, currencyControlMessage: undefined }
      : undefined,
  ),
  ...deliveryLink(strings.deliveryInstructions_cashDeliveryInstructions, cashDeliveryInstructions),
  ...(isObjectPresent(companyExecDeliveryInstructions)
    ? [
        {
          label: strings.deliveryInstructions_companyExecDeliveryInstructions,
          value: companyExecDeliveryInstructions.deliveryMethodLabel,
        },
      ]
    : []),
  ...deliveryLink(
    strings.deliveryInstructions_soldShareDeliveryInstructions,
    soldShareDeliveryInstructions,
  ),
];

/** How the shares were sold. */
export const orderLinks = (
  txHistoryDetailOrder: PastOrder | undefined,
  value: string,
  more: Omit<PropsOf<typeof SCREEN_TX_HISTORY_DETAIL_ORDER>, 'txHistoryDetailOrder'>,
): readonly DetailRow[] =>
  isObjectPresent(txHistoryDetailOrder)
    ? [
        {
          label: strings.txHistoryDetailSot_order,
          value,
          // The spread of more comes last but is not meant to replace the order: its type omits
          // txHistoryDetailOrder.
          open: () => pushScreen(SCREEN_TX_HISTORY_DETAIL_ORDER, { txHistoryDetailOrder, ...more }),
        },
      ]
    : [];
