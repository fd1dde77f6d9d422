/*
 * Turns the withdrawable summary into at most two cards, one for share funds and one for cash
 * funds. The funds are split by kind, and a card appears when its kind has both a fund and an
 * available action. A lone fund is described in a sentence, several as bullets under a header,
 * with the wording picked by how much of the fund is restricted. The buttons open the same
 * withdrawal screen and differ in the mode they hand to it.
 */
import type { ReactNode } from 'react';

import { strings } from '../../core/i18n/strings';
import { SCREEN_WITHDRAWAL_CREATE } from '../../core/navigation/routeNames';
import { formatExactNumber, formatJsonMoney } from '../../core/values/formatNumbers';
import {
  getPayableMoney,
  isJsonNumberZero,
  toJsonMoney,
  type JsonNumber,
} from '../../core/values/money';
import { isObjectPresent } from '../../core/values/valueTests';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { startTxWorkflow } from '../framework/startTxWorkflow';
import { isAvailable } from '../framework/transactionAvailability';
import type { WithdrawalPreMode } from '../withdrawal/withdrawalRecord';
import { TxCardText, type TxCard, type TxCardButton } from './AvailableTxCard';
import type { WithdrawableFund, WithdrawableSummary } from './transactableSummary';

/** How a fund is described by how much of it is restricted: nothing, all or some. */
interface Templates {
  /**
   * Filled with the unrestricted quantity, then the name of the fund if it holds shares.
   */
  readonly allUnrestricted: string;
  /**
   * Filled like the one above, but with the restricted quantity.
   */
  readonly allRestricted: string;
  /**
   * Filled with the total, the name and the unrestricted part. For cash the name drops out, so the
   * unrestricted part moves up to second place; the texts for shares and cash must number their
   * placeholders accordingly.
   */
  readonly someRestricted: string;
}

interface Wording {
  readonly one: Templates;
  readonly manyHeader: string;
  readonly many: Templates;
}

/**
 * A function, so the strings are read when a card is built and not when the module loads.
 */
const sharesWording = (): Wording => ({
  one: {
    allUnrestricted: strings.availableTx_withdrawableShares_one_allUnrestricted,
    allRestricted: strings.availableTx_withdrawableShares_one_allRestricted,
    someRestricted: strings.availableTx_withdrawableShares_one_someRestricted,
  },
  manyHeader: strings.availableTx_withdrawableShares_many_header,
  many: {
    allUnrestricted: strings.availableTx_withdrawableShares_many_allUnrestricted,
    allRestricted: strings.availableTx_withdrawableShares_many_allRestricted,
    someRestricted: strings.availableTx_withdrawableShares_many_someRestricted,
  },
});

/**
 * In a list of several cash funds an unrestricted one is just its amount, as the header above says
 * the rest.
 */
const cashWording = (): Wording => ({
  one: {
    allUnrestricted: strings.availableTx_withdrawableCash_one_allUnrestricted,
    allRestricted: strings.availableTx_withdrawableCash_one_allRestricted,
    someRestricted: strings.availableTx_withdrawableCash_one_someRestricted,
  },
  manyHeader: strings.availableTx_withdrawableCash_many_header,
  many: {
    allUnrestricted: '{0}',
    allRestricted: strings.availableTx_withdrawableCash_many_allRestricted,
    someRestricted: strings.availableTx_withdrawableCash_many_someRestricted,
  },
});

const describeFund = (fund: WithdrawableFund, templates: Templates): ReactNode => {
  const { cash, currency = 'USD', shortName } = fund.simpleFundInfo;
  // In a cash fund the quantity is an amount of money, in a share fund a number of shares.
  const format = (quantity: JsonNumber) =>
    cash
      ? formatJsonMoney(getPayableMoney(toJsonMoney(quantity, currency)))
      : formatExactNumber(quantity);
  const restricted = fund.withdrawableRestrictedOnly;
  const unrestricted = fund.withdrawableUnrestrictedOnly;
  // Cash goes without the name of its fund.
  const name = cash ? [] : [shortName];

  // Tested first, so a fund with nothing in either part is told as unrestricted, with a quantity
  // of zero.
  if (isJsonNumberZero(restricted)) {
    return formatStringWithEmphasis(templates.allUnrestricted, format(unrestricted), ...name);
  }
  if (isJsonNumberZero(unrestricted)) {
    return formatStringWithEmphasis(templates.allRestricted, format(restricted), ...name);
  }
  // With 30 restricted, 70 unrestricted and 100 including restricted, a share fund passes 100, its
  // name and 70. The total is the one given with the fund, not a sum made here.
  return formatStringWithEmphasis(
    templates.someRestricted,
    format(fund.withdrawableIncludingRestricted),
    ...name,
    format(unrestricted),
  );
};

const describeFunds = (
  funds: readonly WithdrawableFund[],
  { one, many, manyHeader }: Wording,
): ReactNode => {
  const [first, ...others] = funds;
  // An empty list would give the header without bullets; the caller builds a card only when there
  // is a fund.
  return first && others.length === 0 ? (
    <TxCardText text={describeFund(first, one)} />
  ) : (
    <TxCardText bullets={funds.map(fund => describeFund(fund, many))} text={manyHeader} />
  );
};

/**
 * The label serves twice, on the button and as the title of the workflow.
 */
const withdrawalButton = (label: string, mode: WithdrawalPreMode): TxCardButton => ({
  testID: `withdrawal-${mode}`,
  label,
  start: startTxWorkflow(SCREEN_WITHDRAWAL_CREATE, label, { withdrawalPreMode: mode }),
});

/** Sales and transfers out of savings plans: one card for all shares, one for all cash. */
export const withdrawalCards = (summary: WithdrawableSummary = {}): readonly TxCard[] => {
  const { sellSharesRealtime, sellSharesBulk, transferShares, transferCash, funds = [] } = summary;
  // Has to come before the split into shares and cash, which reads `cash` from this object.
  const knownFunds = funds.filter(({ simpleFundInfo }) => isObjectPresent(simpleFundInfo));
  const shareFunds = knownFunds.filter(({ simpleFundInfo }) => !simpleFundInfo.cash);
  const cashFunds = knownFunds.filter(({ simpleFundInfo }) => simpleFundInfo.cash);
  // Either kind of sale is enough for the one sell button, and the mode does not tell which of
  // them was available.
  const shareButtons = [
    ...(isAvailable(sellSharesRealtime) || isAvailable(sellSharesBulk)
      ? [withdrawalButton(strings.withdrawal_launch_sellShares, 'SELL_SHARES')]
      : []),
    ...(isAvailable(transferShares)
      ? [withdrawalButton(strings.withdrawal_launch_transferShares, 'TRANSFER_SHARES')]
      : []),
  ];

  // Shares that can be sold give no card without a share fund, nor does a share fund without a
  // button. Shares come before cash.
  return [
    ...(shareButtons.length > 0 && shareFunds.length > 0
      ? [
          {
            key: 'withdrawalShares',
            body: describeFunds(shareFunds, sharesWording()),
            buttons: shareButtons,
          },
        ]
      : []),
    ...(isAvailable(transferCash) && cashFunds.length > 0
      ? [
          {
            key: 'withdrawalCash',
            body: describeFunds(cashFunds, cashWording()),
            buttons: [withdrawalButton(strings.withdrawal_launch_transferCash, 'TRANSFER_CASH')],
          },
        ]
      : []),
  ];
};
