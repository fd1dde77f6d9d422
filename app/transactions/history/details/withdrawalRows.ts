/*
 * Describes a withdrawal from a plan or a realtime sale in three parts: a quantity summary, the
 * detail rows and the links. The kind of record decides where the quantities go: a realtime sale
 * lists them per money source in the summary, while a withdrawal has them among its rows and gets
 * a summary only if a total of shares makes sense. Cash funds are told in money where possible and
 * without book values.
 */
import Big from 'big.js';

import { inBrackets, joinList, joinPhrases, withRemark } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import {
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../../core/values/formatNumbers';
import { isJsonNumberPositive, toJsonMoney } from '../../../core/values/money';
import { isPopulatedArray } from '../../../core/values/valueTests';
import { isCancelledOrExpired } from '../list-item/txListItem';
import { deliveryLinks, orderLinks } from './detailLinks';
import type { WithdrawalMoneySource, WithdrawalRead } from './detailRecords';
import { type DetailRow, filledRows } from './DetailRows';

const isRealtimeSale = ({ txApiType }: WithdrawalRead): boolean =>
  txApiType === 'WITHDRAWAL_REALTIME_TRANSACTION';

/**
 * The heading changes with the state of a sale, so it travels with the rows. Where there is
 * nothing to sum up, the whole summary is undefined rather than empty.
 */
interface QuantitySummary {
  readonly heading: string;
  readonly rows: readonly DetailRow[];
}

/** How much was withdrawn, as far as one number tells it. */
export const withdrawalQuantitySummary = (
  withdrawal: WithdrawalRead,
): QuantitySummary | undefined => {
  const { moneySources, listItem, simpleFundInfo, status, historical } = withdrawal;
  // Without this check an empty list would pass the tests below and be reported as a total of 0.
  if (!isPopulatedArray(moneySources)) {
    return undefined;
  }
  // Realtime sales are settled here, before the checks for cancelled, historical and cash records,
  // which therefore do not affect them.
  if (isRealtimeSale(withdrawal)) {
    // Any other status, a missing one included, counts as not yet sold and keeps the heading for
    // requested shares.
    const isSold = status === 'PENDDIST' || status === 'COMPLETE';
    return {
      heading: isSold
        ? strings.txHistoryDetailWithdrawal_quantity
        : strings.txHistoryDetailWithdrawal_totalSharesRequested,
      rows: moneySources.map(({ moneySourceLabel = '', quantity }) => ({
        label: moneySourceLabel,
        value: formatJsonNumber(quantity),
      })),
    };
  }
  // One source that is a percentage or has no quantity is enough to drop the summary, since a
  // total of the rest would be misleading. A quantity of '0' is a non-empty string and does not
  // count as missing.
  const isWithoutShares =
    (listItem && isCancelledOrExpired(listItem)) ||
    historical ||
    simpleFundInfo?.cash ||
    moneySources.some(({ quantity, quantityType }) => !quantity || quantityType === 'PERCENT');
  if (isWithoutShares) {
    return undefined;
  }
  // Big adds the decimal strings exactly: 394.75, 0.1 and 237.3 give 632.15, where binary floating
  // point could leave a residue. The fallback to 0 only satisfies the types, as missing quantities
  // were turned away above. Called without an argument, toFixed keeps all decimals and avoids
  // exponent notation.
  const total = moneySources.reduce((sum, { quantity }) => sum.plus(quantity ?? 0), new Big(0));
  return {
    heading: strings.txHistoryDetailWithdrawal_summaryHeader,
    rows: [
      {
        label: strings.txHistoryDetailWithdrawal_totalSharesRequested,
        value: formatJsonNumber(total.toFixed()),
      },
    ],
  };
};

/**
 * Writes one source in one of three forms: money as "£25.00 (Employee)", a percentage as "25%
 * (Employee, 40 Shares)", and anything else as "25 Employee Units".
 */
const requestedQuantity = (
  source: WithdrawalMoneySource,
  { simpleFundInfo }: WithdrawalRead,
): string => {
  const { moneySourceLabel = '', quantityType, requestedWithdrawalQuantity = '' } = source;
  // Both conditions are needed: a percentage of a cash fund is still told as a percentage. A fund
  // that names no currency is taken to be in USD.
  if (simpleFundInfo?.cash && quantityType === 'DOLLARS') {
    const money = toJsonMoney(requestedWithdrawalQuantity, simpleFundInfo.currency ?? 'USD');
    return withRemark(formatJsonMoney(money), moneySourceLabel);
  }
  const quantity = formatJsonNumber(requestedWithdrawalQuantity);
  if (quantityType === 'PERCENT') {
    const units = formatJsonNumber(source.unitsForPercentageWithdrawal);
    return withRemark(
      `${quantity}%`,
      joinList(moneySourceLabel, joinPhrases(units, strings.withdrawal_withdrawalQuantity_shares)),
    );
  }
  // Empty parts are removed before joining, so a missing label leaves no double space.
  return [quantity, moneySourceLabel, source.quantityTypeDescription].filter(Boolean).join(' ');
};

const typeText = ({ subTypeDescription, typeDescription, listItem }: WithdrawalRead) => {
  // These two kinds only suppress the general description. A subtype is told even for them, and if
  // nothing is left the row is dropped by filledRows.
  const isOfNoKind = ['ADHOC', 'HISWITHD'].includes(listItem?.withdrawalType ?? '');
  return subTypeDescription || (isOfNoKind ? '' : typeDescription);
};

/**
 * The entry date is written directly into the list and so stays even when empty, as does the
 * blackout row, which has no value. Quantities come one row per money source. Book values are
 * skipped for cash funds even if the record has them, and forfeited shares are told only when
 * above zero.
 */
export const withdrawalRows = (withdrawal: WithdrawalRead): readonly DetailRow[] => {
  const { moneySources = [], simpleFundInfo, sharesForfeited } = withdrawal;
  return [
    ...filledRows({
      label: strings.txHistoryDetailWithdrawal_transactionType,
      value: typeText(withdrawal),
    }),
    {
      label: strings.txHistoryDetailWithdrawal_transactionEntryDate,
      value: formatJsonLocalDate(withdrawal.withdrawalDate),
    },
    ...(isRealtimeSale(withdrawal)
      ? []
      : moneySources.map(source => ({
          label: strings.txHistoryDetailWithdrawal_quantity,
          value: requestedQuantity(source, withdrawal),
        }))),
    ...(simpleFundInfo?.cash
      ? []
      : filledRows(
          {
            label: strings.txHistoryDetailWithdrawal_bookValuePerUnit,
            value: formatJsonMoneyAsPerShareAmount(withdrawal.bookValuePerUnit),
          },
          {
            label: strings.txHistoryDetailWithdrawal_totalBookValue,
            value: formatJsonMoney(withdrawal.totalBookValue),
          },
        )),
    ...filledRows(
      {
        label: strings.txHistoryDetailWithdrawal_settlementDate,
        value: formatJsonLocalDate(withdrawal.settlementDate),
      },
      {
        label: strings.txHistoryDetailWithdrawal_sharesForfeited,
        value: isJsonNumberPositive(sharesForfeited) ? formatJsonNumber(sharesForfeited) : '',
      },
    ),
    ...(withdrawal.enteredDuringBlackout
      ? [
          {
            label: inBrackets(strings.txHistoryDetailWithdrawal_occurredDuringBlackout),
            preferLabelWrap: true,
          },
        ]
      : []),
  ];
};

/** What belongs to a withdrawal and has a page of its own. */
export const withdrawalLinks = (
  withdrawal: WithdrawalRead,
  orderReferenceNumber: string | undefined,
): readonly DetailRow[] =>
  withdrawal.historical
    ? []
    : [...deliveryLinks(withdrawal), ...orderLinks(withdrawal.order, '', { orderReferenceNumber })];
