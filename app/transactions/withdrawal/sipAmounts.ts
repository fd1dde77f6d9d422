import Big from 'big.js';

import { asLabel, asLabelAlone } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatBig, formatExactNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { getFractionalDigitsInBig } from '../../core/values/numbers';
import type { ChosenFund } from './chosenFund';
import { allocateQuantityToMoneySources, type SipChoice } from './sipAllocation';

/** One line of a choice: how much it takes, and of how much, from one money source or in all. */
interface SipAmountRow {
  readonly label: string;
  readonly allocated: string;
  /** "of" or "Up to", before the most that can be taken. */
  readonly link: string;
  readonly maximum: string;
}

export type SipAmounts =
  | { readonly text: string }
  | { readonly rows: readonly SipAmountRow[]; readonly total: SipAmountRow };

const NO_BREAK_SPACE = '\u00a0';

/**
 * What a choice takes out of an incentive plan. The chosen one tells it by money source, with as many
 * decimal places everywhere that the points stand below each other; the others tell their total.
 */
export const getSipAmounts = (
  { sipSubType, maxQuantityByMoneySource }: SipChoice,
  { fund, launch, withdrawalMode, sipQuantityRawData }: ChosenFund,
): SipAmounts => {
  const isSelected = sipSubType === sipQuantityRawData.sipSubType;
  const isSpecified = sipSubType === 'SPECIFIED_QUANTITY';
  const allocated =
    isSelected && isSpecified
      ? allocateQuantityToMoneySources(withdrawalMode, sipQuantityRawData, launch, fund)
      : null;

  const ofSources = (fund.moneySources ?? []).map(({ moneySource, moneySourceLabel }) => ({
    label: moneySourceLabel ?? '',
    most: maxQuantityByMoneySource.get(moneySource) ?? new Big(0),
    taken: allocated?.get(moneySource) ?? new Big(0),
  }));
  const counted = ofSources.filter(({ most, taken }) => most.gt(0) || taken.gt(0));
  const total = ofSources.reduce(
    (sum, { most, taken }) => ({ most: sum.most.plus(most), taken: sum.taken.plus(taken) }),
    { most: new Big(0), taken: new Big(0) },
  );

  const [onlyOne, ...others] = counted;
  if (!isSelected || (onlyOne && others.length === 0)) {
    const prefix = others.length === 0 ? asLabel(onlyOne?.label) : '';
    const most = formatString(strings.withdrawal_shareAmount, formatExactNumber(total.most));
    const words = allocated
      ? [formatExactNumber(total.taken), strings.withdrawal_shares_of, most]
      : [...(isSpecified ? [strings.withdrawal_shares_upTo] : []), most];
    return { text: prefix + words.join(NO_BREAK_SPACE) };
  }

  const digits = Math.max(
    0,
    ...ofSources.flatMap(({ most, taken }) => [most, taken].map(getFractionalDigitsInBig)),
  );
  const upTo = isSpecified ? strings.withdrawal_shares_upTo : '';
  const row = (label: string, { most, taken }: typeof total): SipAmountRow => ({
    label,
    allocated: allocated ? formatBig(taken, digits, digits) : '',
    link: allocated ? strings.withdrawal_shares_of : upTo,
    maximum: formatBig(most, digits, digits),
  });
  return {
    rows: counted.map(source => row(asLabelAlone(source.label), source)),
    total: row('', total),
  };
};
