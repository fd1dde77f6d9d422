/*
 * Turns an acquisition of shares into labelled rows of text. The type of tranche selects which
 * dates and which price are shown, and any other type gives no rows. Parts without a value yield
 * empty lists that are spread into the result, so a missing date or price leaves out its row
 * instead of showing a blank one.
 */
import { inBrackets, joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount } from '../../core/values/formatNumbers';
import type { Maybe } from '../../core/values/valueTests';
import type { LaunchSavingsPlanFund, LaunchTranche } from './withdrawalAnswers';

type Row = readonly [label: string, value: string];

/**
 * Typed as unknown so that includes accepts a plan type that may be missing, which a list of
 * strings would not.
 */
const PLANS_WITH_RECENT_PURCHASES: readonly unknown[] = ['AU', 'AU_SDP', 'PTPM'];

/**
 * Terms other than these two, and a missing one, give an empty text.
 */
const termText = (term: Maybe<string>): string => {
  if (term === 'SHORT') {
    return inBrackets(strings.withdrawal_tranche_term_shortTerm);
  }
  return term === 'LONG' ? inBrackets(strings.withdrawal_tranche_term_longTerm) : '';
};

/** What the tax on the acquisition depends on. */
const remarkOf = (
  { within30Days, openTaxLotTerm, gainOrLossType }: LaunchTranche,
  savingsPlanType: Maybe<string>,
): string => {
  // For these plans the recent purchase is the only remark, and the term is not shown even if
  // there is one.
  if (PLANS_WITH_RECENT_PURCHASES.includes(savingsPlanType)) {
    return within30Days ? strings.withdrawal_tranche_within30Days : '';
  }
  // The term of the open tax lot goes first, and the gain or loss type only stands in when it is
  // missing.
  return termText(openTaxLotTerm ?? gainOrLossType);
};

/**
 * Gives one row or none, so callers can spread it without testing the date themselves.
 */
const dateRow = (label: string, date: Maybe<string>, remark = ''): readonly Row[] =>
  date ? [[label, joinPhrases(formatJsonLocalDate(date), remark)]] : [];

/** What tells an acquisition from the others of its plan. */
export const getTrancheRows = (
  tranche: LaunchTranche,
  { trancheType, savingsPlanType }: Pick<LaunchSavingsPlanFund, 'trancheType' | 'savingsPlanType'>,
): readonly Row[] => {
  const { holdDate, gainsKeeperCostBasisPerShare } = tranche;
  // The flags decide, not the dates: a vest date whose flag is not set gets no row.
  const futureRows = [
    ...(tranche.vestDateInFuture
      ? dateRow(strings.withdrawal_tranche_vested, tranche.vestDate)
      : []),
    ...(tranche.unrestrictedDateInFuture
      ? dateRow(strings.withdrawal_tranche_unrestricted, tranche.unrestrictedDate)
      : []),
  ];
  switch (trancheType ?? '') {
    case 'TRANCHE_BASED_PLAN': {
      // Where there are figures from gains keeping, they go before those of the plan, as the hold
      // date goes before the acquisition date below.
      const costBasis = gainsKeeperCostBasisPerShare ?? tranche.costBasisPerShare;
      return [
        ...dateRow(
          strings.withdrawal_tranche_acquired,
          holdDate ?? tranche.acquisitionDate,
          remarkOf(tranche, savingsPlanType),
        ),
        ...futureRows,
        ...(costBasis
          ? [
              [
                strings.withdrawal_tranche_costBasis,
                formatJsonMoneyAsPerShareAmount(costBasis),
              ] as const,
            ]
          : []),
      ];
    }
    case 'ALLOW_PURCHASE_TRANCHE_SELECTION': {
      // Chosen like the cost basis above, but with the purchase price to fall back on. Here the
      // price comes before the future dates, not after them.
      const price = gainsKeeperCostBasisPerShare ?? tranche.purchasePrice;
      return [
        ...(savingsPlanType === 'US_423'
          ? dateRow(strings.tranche_subscription_date, tranche.subscriptionDate)
          : []),
        ...dateRow(strings.tranche_purchase_date, holdDate ?? tranche.purchaseDate),
        ...(price
          ? [[strings.tranche_purchase_price, formatJsonMoneyAsPerShareAmount(price)] as const]
          : []),
        ...futureRows,
      ];
    }
    default:
      return [];
  }
};
