/*
 * Turns the records of a breakdown into the texts of its rows. Where a row has nothing to tell,
 * the text is empty, which a caller can test to leave out a line. Parts that belong together are
 * joined by no-break spaces, so that a line can't break between them.
 */
import { strings } from '../../core/i18n/strings';
import {
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { isJsonMoneyEqual, numberToJsonNumber } from '../../core/values/money';
import { isNumberPresent } from '../../core/values/numbers';
import { isObjectPresent, isStringPresent, type Maybe } from '../../core/values/valueTests';
import type {
  TxBreakdown,
  TxBreakdownBlock,
  TxBreakdownDetail,
  TxBreakdownRow,
} from './breakdownRecords';

const NO_BREAK_SPACE = '\u00a0';

/**
 * Empty parts are dropped first, so a label without suffix gets no trailing space.
 */
export const breakdownLabel = ({ labelText, labelTextSuffix }: TxBreakdownRow): string =>
  [labelText, labelTextSuffix].filter(Boolean).join(NO_BREAK_SPACE);

/**
 * The first value present wins, in the order of the checks. The block matters to `valueNumberFP`
 * alone.
 */
const plainValue = (
  row: TxBreakdownRow,
  { maxFractionalDigitsForNumberFP }: TxBreakdownBlock,
): string => {
  if (isObjectPresent(row.valueMoney)) {
    return row.valueMoneyIsPerUnitAmount
      ? formatJsonMoneyAsPerShareAmount(row.valueMoney)
      : formatJsonMoney(row.valueMoney);
  }
  if (isNumberPresent(row.valueConversionRateOrFactor)) {
    // Up to nine digits and none forced: 0.0000001 is written out in full, 0 as "0".
    return formatJsonNumber(numberToJsonNumber(row.valueConversionRateOrFactor), 0, 9);
  }
  if (isStringPresent(row.valueNumberFP)) {
    // One number serves as minimum and maximum: with 4, 1.5 becomes 1.5000. Null means 0 digits,
    // while undefined goes on as it is and leaves the digits free.
    const digits = maxFractionalDigitsForNumberFP === null ? 0 : maxFractionalDigitsForNumberFP;
    return formatJsonNumber(row.valueNumberFP, digits, digits);
  }
  if (isNumberPresent(row.valueInteger)) {
    return formatJsonNumber(numberToJsonNumber(row.valueInteger), 0, 0);
  }
  // Last resort; a row without any value ends here and gets an empty text.
  return formatJsonMoney(row.detailedBreakdown?.totalValue);
};

export const breakdownValue = (row: TxBreakdownRow, block: TxBreakdownBlock): string => {
  const value = plainValue(row, block);
  return row.operatorText ? row.operatorText + NO_BREAK_SPACE + value : value;
};

/** What is still to be paid, when it is not the value that the row shows anyway. */
export const amountDueText = (
  { amountDue, valueMoney }: TxBreakdownRow,
  { showAmountDue }: TxBreakdown,
): string =>
  showAmountDue && isObjectPresent(amountDue) && !isJsonMoneyEqual(amountDue, valueMoney)
    ? formatString(strings.txBreakdownComponent_due, formatJsonMoney(amountDue))
    : '';

/** "(0.25 × $40.00)" */
export const fractionalShareText = (detail: Maybe<TxBreakdownDetail>): string =>
  isStringPresent(detail?.fractionalShare) && isObjectPresent(detail.fmv)
    ? `(${[formatJsonNumber(detail.fractionalShare), '×', formatJsonMoneyAsPerShareAmount(detail.fmv)].join(NO_BREAK_SPACE)})`
    : '';
