import { joinPhrases, withRemark } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { compareTexts } from '../../core/values/compareTexts';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import {
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { formatSentence } from '../../core/values/formatString';
import {
  isJsonMoneyPositive,
  isJsonMoneyZero,
  isJsonNumberPositive,
  jsonMoneyAbs,
  jsonNumberAbs,
  type JsonMoney,
} from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import type {
  SayeContract,
  SayeContractEvent,
  SayeContractSummary,
  TxProceedsSummary,
} from './sayeContractRecords';

/** One row of a contract's timeline. */
export interface SayeContractEventItem extends Pick<
  SayeContractEvent,
  'eventType' | 'isotGroupPK' | 'bsotPK' | 'spfWithdrawalPK'
> {
  /** Null when the row above shows the same date. */
  readonly date: string | null;
  readonly description: string;
  readonly details: string;
}

export const getEventDescription = ({ eventType }: SayeContractEvent): string => {
  switch (eventType) {
    case 'CONTRACT_START':
      return strings.sayeContract_eventDescription_savingsContractStart;
    case 'CONTRACT_CANCEL':
      return strings.sayeContract_eventDescription_savingsContractCancel;
    case 'MISSED_CONTRIBUTION':
      return strings.sayeContract_eventDescription_missedContribution;
    case 'FEEDER_DEPOSIT':
      return strings.sayeContract_eventDescription_feederDeposit;
    case 'FEEDER_ADJUSTMENT_POSITIVE':
    case 'FEEDER_ADJUSTMENT_NEGATIVE':
    case 'ADJUSTMENT_POSITIVE':
    case 'ADJUSTMENT_NEGATIVE':
      return strings.sayeContract_eventDescription_adjustment;
    case 'CONTRIBUTION':
    case 'CONTRIBUTION_WITH_MATCHED_DEPOSIT':
    case 'CONTRIBUTION_WITH_UNMATCHED_DEPOSIT':
    case 'DEPOSIT_WITH_CONTRIBUTION':
      return strings.sayeContract_eventDescription_contribution;
    case 'BONUS':
      return strings.sayeContract_eventDescription_bonus;
    case 'INTEREST':
      return strings.sayeContract_eventDescription_interest;
    case 'COST_OF_OPTIONS':
      return strings.sayeContract_eventDescription_costOfOptions;
    case 'SAVINGS_REFUND':
      return strings.sayeContract_eventDescription_savingsRefund;
    case 'SAVINGS_REFUND_TO_CHARITY':
      return strings.sayeContract_eventDescription_savingsRefundToCharity;
    case 'SAVINGS_RESUBMIT':
      return strings.sayeContract_eventDescription_savingsResubmit;
    case 'GRANT':
      return strings.sayeContract_eventDescription_grant;
    case 'VEST':
      return strings.sayeContract_eventDescription_vest;
    case 'EXERCISE':
      return strings.sayeContract_eventDescription_exercise;
    case 'EXPIRY':
      return strings.sayeContract_eventDescription_lapse;
    case 'GRANT_CANCEL':
      return strings.sayeContract_eventDescription_cancel;
    default:
      return eventType;
  }
};

const getProceedsSummaryText = (proceeds: TxProceedsSummary | undefined): string => {
  const { shares, unvestedShares, adrs, cash } = proceeds ?? {};
  const hasCash = isJsonMoneyPositive(cash);
  const hasUnvestedShares = isJsonNumberPositive(unvestedShares);
  if (isJsonNumberPositive(shares)) {
    if (hasCash) {
      return formatSentence(
        strings.txProceedsSummary_received_sharesAndCash,
        formatJsonNumber(shares),
        formatJsonMoney(cash),
      );
    }
    return hasUnvestedShares
      ? formatSentence(
          strings.txProceedsSummary_received_sharesAndUnvestedShares,
          formatJsonNumber(shares),
          formatJsonNumber(unvestedShares),
        )
      : formatSentence(strings.txProceedsSummary_received_shares, formatJsonNumber(shares));
  }
  if (hasUnvestedShares) {
    return formatSentence(
      strings.txProceedsSummary_received_unvestedShares,
      formatJsonNumber(unvestedShares),
    );
  }
  if (isJsonNumberPositive(adrs)) {
    return formatSentence(strings.txProceedsSummary_received_adrs, formatJsonNumber(adrs));
  }
  return hasCash
    ? formatSentence(strings.txProceedsSummary_received_cash, formatJsonMoney(cash))
    : '';
};

/** The sentence already says which way the money goes. */
const unsignedMoneyText = (money: Maybe<JsonMoney>): string => formatJsonMoney(jsonMoneyAbs(money));

export const getEventDetail = (summary: SayeContractSummary, event: SayeContractEvent): string => {
  const { eventType, future, withdrawalFees } = event;
  const term = summary.contractTermInYears;
  const cash = unsignedMoneyText(event.cash);
  const options = formatJsonNumber(jsonNumberAbs(event.options));
  const fees =
    withdrawalFees && !isJsonMoneyZero(withdrawalFees) ? unsignedMoneyText(withdrawalFees) : '';

  switch (eventType) {
    case 'CONTRACT_START':
      return formatSentence(strings.sayeContract_eventDetail_savingsContractStart, term);
    case 'CONTRACT_CANCEL':
      return options
        ? formatSentence(
            strings.sayeContract_eventDetail_savingsContractCancel_withOptions,
            term,
            options,
          )
        : formatSentence(strings.sayeContract_eventDetail_savingsContractCancel, term);
    case 'MISSED_CONTRIBUTION':
      return strings.sayeContract_eventDetail_missedContribution;
    case 'FEEDER_DEPOSIT':
      return formatSentence(strings.sayeContract_eventDetail_feederDeposit, cash);
    case 'FEEDER_ADJUSTMENT_POSITIVE':
      return formatSentence(strings.sayeContract_eventDetail_feederAdjustmentPositive, cash);
    case 'FEEDER_ADJUSTMENT_NEGATIVE':
      return formatSentence(strings.sayeContract_eventDetail_feederAdjustmentNegative, cash);
    case 'CONTRIBUTION':
      return formatSentence(strings.sayeContract_eventDetail_contribution, cash);
    case 'BONUS':
      return formatSentence(strings.sayeContract_eventDetail_bonusAllocation, cash);
    case 'INTEREST':
      return formatSentence(strings.sayeContract_eventDetail_interest, cash);
    case 'COST_OF_OPTIONS':
      return formatSentence(strings.sayeContract_eventDetail_costOfOptions, cash);
    case 'SAVINGS_REFUND':
      return fees
        ? formatSentence(strings.sayeContract_eventDetail_savingsRefund_withFees, cash, fees)
        : formatSentence(strings.sayeContract_eventDetail_savingsRefund, cash);
    case 'SAVINGS_REFUND_TO_CHARITY':
      return fees
        ? formatSentence(
            strings.sayeContract_eventDetail_savingsRefundToCharity_withFees,
            cash,
            fees,
          )
        : formatSentence(strings.sayeContract_eventDetail_savingsRefundToCharity, cash);
    case 'SAVINGS_RESUBMIT':
      return formatSentence(strings.sayeContract_eventDetail_savingsResubmit, cash);
    case 'ADJUSTMENT_POSITIVE':
      return formatSentence(strings.sayeContract_eventDetail_adjustmentPositive, cash);
    case 'ADJUSTMENT_NEGATIVE':
      return formatSentence(strings.sayeContract_eventDetail_adjustmentNegative, cash);
    case 'CONTRIBUTION_WITH_MATCHED_DEPOSIT':
    case 'DEPOSIT_WITH_CONTRIBUTION':
      return formatSentence(
        strings.sayeContract_eventDetail_contributionWithMatchedDeposit,
        cash,
        formatJsonLocalDate(event.feederDepositDate),
      );
    case 'CONTRIBUTION_WITH_UNMATCHED_DEPOSIT':
      return formatSentence(
        strings.sayeContract_eventDetail_contributionWithUnmatchedDeposit,
        cash,
      );
    case 'GRANT':
      return formatSentence(
        strings.sayeContract_eventDetail_grant,
        options,
        formatJsonMoneyAsPerShareAmount(
          summary.grantPriceInGrantCurrency ?? summary.grantPriceInFundCurrency,
        ),
      );
    case 'VEST':
      return future
        ? strings.sayeContract_eventDetail_vest_future
        : strings.sayeContract_eventDetail_vest;
    case 'EXERCISE': {
      const exercised = cash
        ? formatSentence(strings.sayeContract_eventDetail_exercise_withCostOfOptions, options, cash)
        : formatSentence(strings.sayeContract_eventDetail_exercise, options);
      return joinPhrases(exercised, getProceedsSummaryText(event.proceedsSummary));
    }
    case 'EXPIRY':
      return future
        ? formatSentence(strings.sayeContract_eventDetail_expiry_future, options)
        : formatSentence(strings.sayeContract_eventDetail_expiry, options);
    case 'GRANT_CANCEL':
      return formatSentence(strings.sayeContract_eventDetail_cancel, options);
    default:
      return withRemark(
        withRemark(eventType, cash),
        options && formatSentence(strings.sayeContract_eventDetail_genericOptionQuantity, options),
      );
  }
};

export const convertFromApiEvent = (
  summary: SayeContractSummary,
  event: SayeContractEvent,
): SayeContractEventItem => ({
  date: event.date,
  description: getEventDescription(event),
  details: getEventDetail(summary, event),
  eventType: event.eventType,
  isotGroupPK: event.isotGroupPK,
  bsotPK: event.bsotPK,
  spfWithdrawalPK: event.spfWithdrawalPK,
});

/** Latest first. */
export const getPastEventsForContract = ({
  summary,
  events = [],
}: SayeContract): SayeContractEventItem[] =>
  events
    .filter(({ future }) => !future)
    .sort((a, b) => compareTexts(b.date, a.date))
    .map(event => convertFromApiEvent(summary, event));

/** The nearest first. */
export const getUpcomingEventsForContract = ({
  summary,
  events = [],
}: SayeContract): SayeContractEventItem[] =>
  events
    .filter(({ future }) => future)
    .sort((a, b) => compareTexts(a.date, b.date))
    .map(event => convertFromApiEvent(summary, event));

/** Only the first of several rows of one date shows it. */
export const reduceSimilarDates = (
  items: readonly SayeContractEventItem[],
): readonly SayeContractEventItem[] =>
  items.map((item, index) =>
    item.date === items[index - 1]?.date ? { ...item, date: null } : item,
  );

/** The past events of as many days as the latest three take up. */
export const getRecentEventsForContract = (
  contract: SayeContract,
): readonly SayeContractEventItem[] => {
  const pastEvents = getPastEventsForContract(contract);
  const recentDates = new Set(pastEvents.slice(0, 3).map(({ date }) => date));
  return reduceSimilarDates(pastEvents.filter(({ date }) => recentDates.has(date)));
};
