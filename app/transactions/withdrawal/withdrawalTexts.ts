/*
 * Words the names and available quantities of a withdrawal. Cash, units and shares have different
 * templates, and a money source that is partly restricted gets a text with two amounts: what is
 * free of restriction, and the total.
 */
import { strings } from '../../core/i18n/strings';
import { formatExactNumber, formatJsonMoney } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import {
  cutNumStr,
  getPayableMoney,
  isJsonNumberZero,
  type JsonNumber,
  toJsonMoney,
} from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { getFirstValidString } from '../../core/values/texts';
import type { LaunchMoneySource, WithdrawalMode } from './withdrawalAnswers';

export const getFundName = ({ shortName, longName }: SimpleFundInfo): string =>
  getFirstValidString(shortName, longName);

export const getPlaceholderText = (withdrawalMode: WithdrawalMode): string =>
  withdrawalMode === 'TRANSFER_CASH'
    ? strings.withdrawal_withdrawalQuantity_amount
    : strings.withdrawal_withdrawalQuantity_shares;

/**
 * Cash is tested first, so unitBased has no effect on a cash fund.
 */
export const getAvailableAmountTemplate = ({ cash, unitBased }: SimpleFundInfo): string => {
  if (cash) {
    return strings.withdrawal_withdrawableQuantity_cashAvailable;
  }
  return unitBased
    ? strings.withdrawal_withdrawableQuantity_unitsAvailable
    : strings.withdrawal_withdrawableQuantity_sharesAvailable;
};

/**
 * Both options serve just one case, shares or units without a restricted part; cash and partly
 * restricted sources ignore them.
 */
interface AvailableAmountOptions {
  readonly isWhole?: boolean;
  readonly template?: string;
}

/** How much of a money source can go, and how much of that without loss. */
export const getAvailableAmountText = (
  {
    withdrawableIncludingRestricted: total,
    withdrawableUnrestrictedOnly: unrestricted,
    withdrawableRestrictedOnly: restricted,
  }: LaunchMoneySource,
  simpleFundInfo: SimpleFundInfo,
  {
    isWhole = false,
    template = getAvailableAmountTemplate(simpleFundInfo),
  }: AvailableAmountOptions = {},
): string => {
  const { cash, unitBased, currency = 'USD' } = simpleFundInfo;
  // A missing restricted quantity counts like zero.
  const isAllFree = !restricted || isJsonNumberZero(restricted);
  if (cash) {
    // Cash goes through getPayableMoney before it is formatted, in the currency of the fund or in
    // USD where none is given.
    const format = (amount: JsonNumber) =>
      formatJsonMoney(getPayableMoney(toJsonMoney(amount, currency)));
    return isAllFree
      ? formatString(strings.withdrawal_withdrawableQuantity_cashAvailable, format(total))
      : formatString(
          strings.withdrawal_withdrawableQuantity_cashWithRestricted,
          format(unrestricted),
          format(total),
        );
  }
  if (isAllFree) {
    return formatString(template, formatExactNumber(isWhole ? cutNumStr(total) : total));
  }
  // The unrestricted quantity fills the first place of the template and the total the second;
  // translated templates rely on that order.
  return formatString(
    unitBased
      ? strings.withdrawal_withdrawableQuantity_unitsWithRestricted
      : strings.withdrawal_withdrawableQuantity_sharesWithRestricted,
    formatExactNumber(unrestricted),
    formatExactNumber(total),
  );
};
