import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import {
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../../core/values/formatNumbers';
import { isJsonNumberZero } from '../../../core/values/money';
import type { Maybe } from '../../../core/values/valueTests';
import { type PastOrder, pastOrderGoodTill, pastOrderInstruction } from '../../orders/pastOrder';
import { type DetailRow, filledRows } from './DetailRows';

/** What the participant asked for. */
export const orderRows = (
  order: PastOrder,
  orderReferenceNumber: Maybe<string>,
  settlementDate: Maybe<string>,
): readonly DetailRow[] => [
  ...filledRows({
    label: strings.txHistoryDetailOrder_instruction,
    value: order.orderQuantity && pastOrderInstruction(order),
  }),
  ...(order.orderQuantity && order.limitOrder
    ? [{ label: strings.txHistoryDetailOrder_goodTill, value: pastOrderGoodTill(order) }]
    : []),
  ...filledRows(
    { label: strings.txHistoryDetailOrder_symbol, value: order.formattedSymbolAndExchange },
    {
      label: strings.txHistoryDetailOrder_orderDate,
      value: formatJsonLocalDate(order.orderDate),
    },
    {
      label: strings.txHistoryDetailWithdrawal_settlementDate,
      value: formatJsonLocalDate(settlementDate),
    },
    { label: strings.txHistoryDetailOrder_status, value: order.orderStatusDescription },
    {
      label: strings.txHistoryDetailOrder_orderNumberLabel,
      value: orderReferenceNumber?.trim(),
    },
  ),
];

/** What became of it; nothing before a share is filled. */
export const fillSummaryRows = ({
  totalFillQuantity,
  weightedAverageFillPrice,
  uniqueFillDate,
}: PastOrder): readonly DetailRow[] =>
  totalFillQuantity
    ? filledRows(
        {
          label: strings.txHistoryDetailOrder_totalFillQuantity,
          value: formatJsonNumber(totalFillQuantity),
        },
        {
          label: strings.txHistoryDetailOrder_weightedAverageFillPrice,
          value: isJsonNumberZero(totalFillQuantity)
            ? ''
            : formatJsonMoneyAsPerShareAmount(weightedAverageFillPrice),
        },
        {
          label: strings.txHistoryDetailOrder_fillDate,
          value: formatJsonLocalDate(uniqueFillDate),
        },
      )
    : [];
