/*
 * Builds the display texts for grants and their events from the raw records. The functions are
 * pure and share no state; they leave number, money and date formats to the common formatters and
 * decide only which field to show and how to join the parts. Absent values lead to shorter or
 * empty texts, not to placeholders.
 */
import { asLabel, withRemark } from '../../core/i18n/joining';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import {
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { joinTexts } from '../../core/values/formatString';
import { isJsonNumberZero, toJsonMoney, type JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { getFirstValidString } from '../../core/values/texts';
import { keyExists } from '../../core/values/valueTests';
import type {
  GrantActivity,
  GrantActivityRow,
  GrantDetailDatum,
  GrantSummary,
} from './grantRecords';

/**
 * The name is preferred, and the number is the fallback.
 */
export const grantTitle = ({
  grantName,
  grantNumber,
}: Pick<GrantSummary, 'grantName' | 'grantNumber'>): string =>
  getFirstValidString(grantName, grantNumber);

/** A cash fund holds money, not units. */
export const outstandingText = (
  { outstandingQuantity }: GrantSummary,
  { cash, currency }: SimpleFundInfo,
): string =>
  cash && currency
    ? formatJsonMoney(toJsonMoney(outstandingQuantity, currency))
    : formatJsonNumber(outstandingQuantity);

/**
 * "Vesting" with the reference "EX-1" reads "Vesting (EX-1)"; either part may be missing.
 */
export const activityDescriptionText = ({
  activityDescription,
  activityReferenceNumber,
}: GrantActivityRow): string => withRemark(activityDescription, activityReferenceNumber);

/** "120; $5,040.00"; with two entitlements each quantity names its own. */
export const activityAmountText = (
  {
    hasVisibleSecondaryEntitlement,
    primaryEntitlementName,
    secondaryEntitlementName,
  }: GrantActivity,
  { primaryQuantity, secondaryQuantity, cashAmount }: GrantActivityRow,
): string => {
  // An absent, empty or zero quantity gives an empty text before any label is added; otherwise a
  // label such as "Units: " would stand without a number.
  const quantityText = (quantity: JsonNumber | undefined, entitlementName: string | undefined) => {
    if (!quantity || isJsonNumberZero(quantity)) {
      return '';
    }
    const text = formatJsonNumber(quantity);
    return hasVisibleSecondaryEntitlement ? asLabel(entitlementName) + text : text;
  };
  // Empty parts are skipped, so a zero first quantity with $9.00 in cash reads "$9.00" without a
  // leading separator.
  return joinTexts(
    '; ',
    quantityText(primaryQuantity, primaryEntitlementName),
    quantityText(secondaryQuantity, secondaryEntitlementName),
    formatJsonMoney(cashAmount),
  );
};

/** A datum has a field for each kind of value: the first that is there counts. */
export const grantDatumText = ({
  valueMoney,
  valueMoneyIsPerUnitAmount,
  valueNumberFP,
  valuePercentage,
  valueInteger,
  valueText,
  valueLocalDate,
}: GrantDetailDatum): string => {
  // These checks ask whether a value is there, not whether it is truthy: an integer 0 must show as
  // "0" and not fall through to the text. Their order decides which value wins when several are
  // filled.
  if (keyExists(valueMoney)) {
    return valueMoneyIsPerUnitAmount
      ? formatJsonMoneyAsPerShareAmount(valueMoney)
      : formatJsonMoney(valueMoney);
  }
  if (keyExists(valueNumberFP)) {
    return formatJsonNumber(valueNumberFP, 0, 6);
  }
  if (keyExists(valuePercentage)) {
    // The value is already in percent, so it is not multiplied: "12.5" becomes "12.5%". At most
    // four decimals are kept.
    return `${formatJsonNumber(valuePercentage, 0, 4)}%`;
  }
  if (keyExists(valueInteger)) {
    return formatJsonNumber(String(valueInteger), 0, 0);
  }
  // Here an empty text does count as absent, and the date is shown instead.
  return valueText || formatJsonLocalDate(valueLocalDate);
};
