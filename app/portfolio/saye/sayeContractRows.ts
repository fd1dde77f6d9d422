/*
 * Turns a loaded savings contract into label and value pairs for display, in a fixed order: the
 * grant and its dates, the option quantities, then the savings. The small helpers each return an
 * array of one row or none, and `sayeContractRows` spreads them, so a row without data leaves no
 * gap. Nothing is stored here; the texts come from the string table and the formatters.
 */
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import {
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { formatSentence } from '../../core/values/formatString';
import { isJsonNumberPositive, type JsonMoney, type JsonNumber } from '../../core/values/money';
import type { LabelledValue } from '../components/LabelledValueRows';
import type { SayeContract, SayeContractSummary } from './sayeContractRecords';

/**
 * A quantity of zero gives an empty array, so "0" exercised shows no row while "500" outstanding
 * shows one.
 */
const quantityRows = (label: string, quantity: JsonNumber): readonly LabelledValue[] =>
  isJsonNumberPositive(quantity) ? [{ label, value: formatJsonNumber(quantity) }] : [];

/**
 * Tests whether the money is present, not its amount: a zero balance still gets its row, and only
 * a missing field drops it.
 */
const moneyRows = (label: string, money: JsonMoney | undefined): readonly LabelledValue[] =>
  money ? [{ label, value: formatJsonMoney(money) }] : [];

/**
 * Zero and undefined both read as none missed. Otherwise the sentence takes the count and the
 * allowance; when formatting yields an empty text, the bare count stands in, so 2 missed shows at
 * least "2".
 */
const missedContributionsText = ({
  missedContributionsSoFar,
  missedContributionsAllowed,
}: SayeContractSummary): string =>
  !missedContributionsSoFar
    ? strings.sayeContract_label_missedContributions_none
    : formatSentence(
        strings.sayeContract_label_missedContributions_yes,
        missedContributionsSoFar,
        missedContributionsAllowed,
      ) || String(missedContributionsSoFar);

/** The options, the dates and the savings of a contract. */
export const sayeContractRows = (contract: SayeContract): readonly LabelledValue[] => {
  const { summary } = contract;
  // Array order is display order. The price in the grant currency wins over the one in the fund
  // currency. The gain row repeats the condition of the outstanding quantity, so both appear or
  // vanish together.
  return [
    {
      label: strings.sayeContract_label_grant,
      value: formatSentence(
        strings.sayeContract_label_grantDescription,
        formatJsonNumber(summary.optionsGranted),
        formatJsonMoneyAsPerShareAmount(
          summary.grantPriceInGrantCurrency ?? summary.grantPriceInFundCurrency,
        ),
      ),
    },
    {
      label: strings.sayeContract_label_maturityDate,
      value: formatJsonLocalDate(summary.maturityDate),
    },
    {
      label: strings.sayeContract_label_expiryDate,
      value: formatJsonLocalDate(summary.expiryDate),
    },
    ...quantityRows(strings.sayeContract_label_optionsExercised, summary.optionsExercised),
    ...quantityRows(strings.sayeContract_label_optionsCancelled, summary.optionsCancelledOrExpired),
    ...quantityRows(strings.sayeContract_label_optionsOutstanding, summary.optionsOutstanding),
    ...(isJsonNumberPositive(summary.optionsOutstanding)
      ? [
          {
            label: strings.sayeContract_label_indicativeGain,
            value: formatJsonMoney(contract.outstandingEstimatedGain),
          },
        ]
      : []),
    {
      label: strings.sayeContract_label_savingsContract,
      value: formatSentence(
        strings.sayeContract_label_savingsContractDescription,
        formatJsonMoney(summary.monthlyContributionAmount),
        summary.contractTermInYears,
      ),
    },
    ...moneyRows(strings.sayeContract_label_savingsApplied, contract.totalContributions),
    ...moneyRows(strings.sayeContract_label_savingsToBeApplied, contract.feederAccountBalance),
    ...moneyRows(strings.sayeContract_label_bonusAndInterest, contract.totalBonusAndInterest),
    {
      label: strings.sayeContract_label_missedContributions,
      value: missedContributionsText(summary),
    },
  ];
};
