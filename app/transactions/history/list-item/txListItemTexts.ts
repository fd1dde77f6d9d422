/*
 * Puts a transaction into words: its noun, its date, its detail rows and its proceeds.
 * getDetailRows picks a builder by the kind of the entry, and the builders put together small
 * lists of rows, where an empty list stands for a row that is left out. Status texts are chosen
 * from the most specific case to the most general, so the order of the tests matters. Everything
 * is computed from the item alone, without state, and missing data leads to shorter output.
 */
import { getAppName } from '../../../core/brand/brandIdentity';
import { asLabel, joinPhrases, withRemark } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatJsonInstantAsDate, formatJsonLocalDate } from '../../../core/values/formatDates';
import { formatJsonMoney, formatJsonNumber } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { toJsonMoney } from '../../../core/values/money';
import { isStringPresent } from '../../../core/values/valueTests';
import { isAccruedCashRelease, isCancelledOrExpired, type TxListItem } from './txListItem';

/** One line under the head of a transaction. */
export interface TxListItemDetailRow {
  readonly text: string;
  /** Cut instead of wrapped. */
  readonly oneLine?: boolean;
  /**
   * Set for a transaction that was cancelled or has expired.
   */
  readonly isFailure?: boolean;
  /** Flashes when the transaction has changed. */
  readonly animateHighlight?: boolean;
}

/**
 * An offering is headed as a release whatever noun came with it; for other kinds a missing noun
 * gives an empty text.
 */
export const getTxNoun = ({ txApiType, txNoun = '' }: TxListItem): string =>
  txApiType === 'OFFERING_RELEASE' ? strings.dashboard_timeline_title_release : txNoun;

/**
 * The two fields have different forms, a plain calendar day and a point in time, and need
 * different formatters. The creation time is only the fallback.
 */
export const getTxDate = ({ transactionDate, createdInstant }: TxListItem): string =>
  transactionDate ? formatJsonLocalDate(transactionDate) : formatJsonInstantAsDate(createdInstant);

/** Whether the service tells how much of the order is sold; "0" tells it too. */
const hasOrderProgress = ({
  pendingTxOrderFilledSoFar,
  pendingTxOrderMaximum,
}: TxListItem): boolean => !!pendingTxOrderFilledSoFar && !!pendingTxOrderMaximum;

/**
 * Any subtype but MARKET, even a missing one, is worded as a limit order. With "0" of "1000" and
 * MARKET this gives "Open market order: 0 of 1,000 shares sold".
 */
const getOrderOpenStatusDescription = (item: TxListItem): string =>
  formatString(
    item.pendingTxOrderSubType === 'MARKET'
      ? strings.txListItem_status_order_openMarket
      : strings.txListItem_status_order_openLimit,
    formatJsonNumber(item.pendingTxOrderFilledSoFar),
    formatJsonNumber(item.pendingTxOrderMaximum),
  );

/**
 * The date is passed to both templates; without one the wording is "(Pending settlement)".
 */
const getOrderPendingSettlementDescription = ({
  pendingTxOrderFilledSoFar,
  settlementDate,
}: TxListItem): string =>
  formatString(
    settlementDate
      ? strings.txListItem_status_order_pendingSettlementWithDate
      : strings.txListItem_status_order_pendingSettlement,
    formatJsonNumber(pendingTxOrderFilledSoFar),
    formatJsonLocalDate(settlementDate),
  );

const planRow = ({ awardTypeOrPlanNames = '' }: TxListItem): TxListItemDetailRow => ({
  text: awardTypeOrPlanNames,
  oneLine: true,
});

/** The service's own wording of where an unfinished transaction stands. */
const statusRows = (item: TxListItem): readonly TxListItemDetailRow[] =>
  item.statusComplete === false && isStringPresent(item.statusDescription)
    ? [{ text: item.statusDescription, isFailure: isCancelledOrExpired(item) }]
    : [];

/** "100 options", of what was not taken back. */
const awardRows = (item: TxListItem): readonly TxListItemDetailRow[] => {
  const { quantity, awardNamePlural, proceedsSummaries } = item;
  if (isCancelledOrExpired(item)) {
    return [];
  }
  // Ordinary awards end here; what follows is only for dividends released in cash.
  if (!isAccruedCashRelease(item)) {
    const text = formatString(
      strings.txListItem_summary_awardBased,
      formatJsonNumber(quantity),
      awardNamePlural,
    );
    return [{ text, oneLine: true }];
  }
  // Only the first summary is read. When it brings no money, the row is left out instead of
  // showing a gap.
  const dividends = formatJsonMoney(proceedsSummaries?.[0]?.moneyValue);
  return dividends
    ? [{ text: formatString(strings.txListItem_summary_accruedCash, dividends), oneLine: true }]
    : [];
};

/**
 * Order progress is tested before the hold style, so an exercise that has both is described by its
 * order. No result means there is no status row.
 */
const getIsotStatus = (item: TxListItem): string | undefined => {
  const { status, openHoldStyleAmountPending } = item;
  const isHoldStyle = item.isotMethodStyle === 'HOLD_STYLE';
  if (status === 'OPEN' && hasOrderProgress(item)) {
    return getOrderOpenStatusDescription(item);
  }
  if (status === 'PROCESSED' && hasOrderProgress(item)) {
    return getOrderPendingSettlementDescription(item);
  }
  if (status === 'OPEN' && isHoldStyle) {
    // With $20.00 still open it reads "Awaiting receipt of $20.00", otherwise "Awaiting receipt of
    // funds".
    return openHoldStyleAmountPending
      ? formatString(
          strings.txListItem_status_openHoldExerciseWithAmount,
          formatJsonMoney(openHoldStyleAmountPending),
        )
      : strings.txListItem_status_openHoldExercise;
  }
  if (status === 'PROCESSED' && isHoldStyle) {
    return strings.txListItem_status_pendingShareIssuance;
  }
  // Compared with false on purpose of the missing flag: an entry that does not say whether it is
  // complete gets no general status.
  return item.statusComplete === false ? item.statusDescription : undefined;
};

const getDetailRowsForIsot = (item: TxListItem): readonly TxListItemDetailRow[] => {
  const text = getIsotStatus(item);
  // A cancelled exercise yields no award row, so its status may be the only one. The status is the
  // row that flashes.
  return [
    ...awardRows(item),
    ...(text ? [{ text, isFailure: isCancelledOrExpired(item), animateHighlight: true }] : []),
  ];
};

/**
 * Unlike the status of an exercise this is always a string, and the number of shares serves as the
 * general answer when no order progress is known.
 */
const getRealtimeWithdrawalStatus = (item: TxListItem): string => {
  const { status, statusDescription = '' } = item;
  if ((status === 'OPEN' || status === 'PROCESS') && hasOrderProgress(item)) {
    return getOrderOpenStatusDescription(item);
  }
  if (status === 'PENDDIST' && hasOrderProgress(item)) {
    return getOrderPendingSettlementDescription(item);
  }
  const sharesSold = formatString(
    strings.withdrawal_shortSummary_sharesSold,
    formatJsonNumber(item.quantity),
  );
  if (item.statusComplete) {
    return sharesSold;
  }
  // A failed sale shows just the service's words, since "50 Shares Sold" would be untrue.
  // Otherwise the description is added as a remark, and an empty one leaves "50 Shares Sold".
  return isCancelledOrExpired(item) ? statusDescription : withRemark(sharesSold, statusDescription);
};

const getDetailRowsForRealtimeWithdrawal = (item: TxListItem): readonly TxListItemDetailRow[] => [
  planRow(item),
  {
    text: getRealtimeWithdrawalStatus(item),
    isFailure: isCancelledOrExpired(item),
    animateHighlight: true,
  },
];

/** A share of the holding, money, or a number of shares or units. */
const getWithdrawalAmount = ({
  withdrawalQuantityType,
  fundType,
  quantity,
  fundCurrency = 'USD',
}: TxListItem): string => {
  // Tested first, so a percentage of a cash fund stays a percentage: 50 becomes "50%".
  if (withdrawalQuantityType === 'PERCENT') {
    return `${formatJsonNumber(quantity)}%`;
  }
  // A missing quantity counts as "0" for money, giving for example "£0.00". The default of USD
  // applies only when the currency is absent.
  return fundType === 'CASH' || withdrawalQuantityType === 'DOLLARS'
    ? formatJsonMoney(toJsonMoney(quantity || '0', fundCurrency))
    : formatJsonNumber(quantity);
};

/** What was withdrawn, and the wording before and after it has happened. */
const withdrawalTemplates = ({
  fundType = '',
  shareWithdrawal,
  withdrawalType,
}: TxListItem): readonly [future: string, past: string] => {
  const isInternal = withdrawalType === 'INTRPLAN';
  const isUnitBased = ['M_FUND', 'P_FUND'].includes(fundType);
  // Cash comes first because the share flag plays no part in its wording.
  if (fundType === 'CASH') {
    return isInternal
      ? [
          strings.withdrawal_shortSummary_amountTransferredFuture,
          strings.withdrawal_shortSummary_amountTransferred,
        ]
      : [
          strings.withdrawal_shortSummary_amountTransferredOutFuture,
          strings.withdrawal_shortSummary_amountTransferredOut,
        ];
  }
  // Not moved as shares or units means sold; whether the withdrawal is internal makes no
  // difference to these texts.
  if (!shareWithdrawal) {
    return isUnitBased
      ? [strings.withdrawal_shortSummary_unitsSoldFuture, strings.withdrawal_shortSummary_unitsSold]
      : [
          strings.withdrawal_shortSummary_sharesSoldFuture,
          strings.withdrawal_shortSummary_sharesSold,
        ];
  }
  if (isUnitBased) {
    return isInternal
      ? [
          strings.withdrawal_shortSummary_unitTransferredFuture,
          strings.withdrawal_shortSummary_unitTransferred,
        ]
      : [
          strings.withdrawal_shortSummary_unitTransferredOutFuture,
          strings.withdrawal_shortSummary_unitTransferredOut,
        ];
  }
  return isInternal
    ? [
        strings.withdrawal_shortSummary_sharesTransferredFuture,
        strings.withdrawal_shortSummary_sharesTransferred,
      ]
    : [
        strings.withdrawal_shortSummary_sharesTransferredOutFuture,
        strings.withdrawal_shortSummary_sharesTransferredOut,
      ];
};

const getDetailRowsForWithdrawal = (item: TxListItem): readonly TxListItemDetailRow[] => {
  const [future, past] = withdrawalTemplates(item);
  // Sold but not yet paid out already counts as done, so "50 Units Sold" appears before the
  // transaction is complete.
  const hasHappened = item.statusComplete || item.statusPendingDistribution;
  // Both the amount and the app name go to whichever template was chosen; the wordings for a
  // transfer out name the app.
  return [
    planRow(item),
    { text: formatString(hasHappened ? past : future, getWithdrawalAmount(item), getAppName()) },
    ...statusRows(item),
  ];
};

/**
 * Without a quantity the middle row is dropped. With one, "Elected" and 50 make "Elected: 50", and
 * a missing description is replaced by the default word.
 */
const getDetailRowsGeneric = (item: TxListItem): readonly TxListItemDetailRow[] => [
  planRow(item),
  ...(item.quantity
    ? [
        {
          text:
            asLabel(item.actionDescription || strings.txHistoryList_actionDescriptionDefault) +
            formatJsonNumber(item.quantity),
        },
      ]
    : []),
  ...statusRows(item),
];

/** What became of a transaction, in the words for its kind. */
export const getDetailRows = (item: TxListItem): readonly TxListItemDetailRow[] => {
  switch (item.txApiType) {
    case 'ISOT':
      return getDetailRowsForIsot(item);
    case 'BSOT':
      return [...awardRows(item), ...statusRows(item)];
    case 'WITHDRAWAL_REALTIME_TRANSACTION':
      return getDetailRowsForRealtimeWithdrawal(item);
    case 'WITHDRAWAL':
      return getDetailRowsForWithdrawal(item);
    // These share the default branch, which also catches kinds that the type does not list, so an
    // unknown entry still gets readable rows.
    case 'BSOT_ELECTION':
    case 'OFFERING_RELEASE':
    default:
      // A move between plans is worded like a withdrawal even when the entry is of another kind.
      return item.withdrawalType === 'INTRPLAN'
        ? getDetailRowsForWithdrawal(item)
        : getDetailRowsGeneric(item);
  }
};

/** "Proceeds: 40 Shares & $120.00", or nothing before there are any. */
export const getProceedsText = (item: TxListItem): string => {
  const { proceedsSummaries = [], txApiType, status } = item;
  // The list may already be filled for such an exercise, but its amounts are held back.
  const isPendingExercise = txApiType === 'ISOT' && (status === 'OPEN' || status === 'PENDING_FMV');
  if (proceedsSummaries.length === 0 || isPendingExercise || isAccruedCashRelease(item)) {
    return '';
  }
  // Goes entry by entry, and within each by unvested shares, shares, ADRs and money. Entries of 2
  // unvested, 40 shares and $120.00, then 3 ADRs, give four parts in that order.
  const parts = proceedsSummaries.flatMap(
    ({ unvestedShareQuantity, shareQuantity, adrQuantity, moneyValue }) => [
      ...[
        [strings.txHistoryList_proceeds_unvestedShares, unvestedShareQuantity] as const,
        [strings.txHistoryList_proceeds_shares, shareQuantity] as const,
        [strings.txHistoryList_proceeds_adrs, adrQuantity] as const,
      ].flatMap(([template, quantity]) =>
        quantity ? [formatString(template, formatJsonNumber(quantity))] : [],
      ),
      ...(moneyValue ? [formatJsonMoney(moneyValue)] : []),
    ],
  );
  // Entries without any amount leave no parts, and then the label is dropped too. The non-breaking
  // spaces keep each "&" from being torn from its neighbours at a line end.
  return parts.length > 0
    ? joinPhrases(strings.txHistoryList_proceeds_label, parts.join('\u00a0\u00a0&\u00a0\u00a0'))
    : '';
};
