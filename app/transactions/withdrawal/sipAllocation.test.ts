/*
 * Checks how shares and cash of an incentive plan are split over its money sources. One fund with
 * fractional blocks of A and B serves most cases, and small builders vary it. Allocations and
 * choices are turned into short texts, so that one string comparison covers codes, amounts and
 * their order at once.
 */
import type Big from 'big.js';

import { UnparsedNumber } from '../../core/values/unparsed';
import {
  allocateQuantityToMoneySources,
  getSipChoices,
  hasSharesUnavailableDueToPlan,
  type SipSubType,
} from './sipAllocation';
import type {
  LaunchSavingsPlanFund,
  SipAllocationBlock,
  WithdrawalCreateLaunch,
  WithdrawalMode,
} from './withdrawalAnswers';

/**
 * A block that is free of tax also incurs no forfeiture unless told otherwise, which is why both
 * choices come to the same 4 shares below.
 */
const block = (
  moneySource: string,
  quantity: string,
  isFree = false,
  isSafe = isFree,
): SipAllocationBlock => ({
  moneySource,
  quantity,
  freeFromIncomeTaxAndNic: isFree,
  notIncurringForfeiture: isSafe,
});

const source = (moneySource: string, withdrawable = '0') => ({
  moneySource,
  withdrawableIncludingRestricted: withdrawable,
  withdrawableUnrestrictedOnly: withdrawable,
  withdrawableRestrictedOnly: '0',
});

/**
 * The second block of A comes after B, so the cases show both that blocks of a source add up, 4.6
 * + 2.3 = 6.9, and that they are taken in turn.
 */
const fundWith = (change: Partial<LaunchSavingsPlanFund> = {}): LaunchSavingsPlanFund => ({
  savingsPlanFundPK: '1',
  fundPK: '9',
  fractionalAllowed: true,
  moneySources: [source('A'), source('B')],
  sipAllocationBlocks: [block('A', '4.6', true), block('B', '3.5'), block('A', '2.3')],
  ...change,
});

/**
 * The key 9 has to match that of the fund, since the choices look up there whether the fund is
 * cash.
 */
const launchOf = (cash = false, leaverType?: string): WithdrawalCreateLaunch => ({
  leaverType,
  simpleFundInfos: [
    { fundPK: '9', shortName: 'ACME', longName: '', currency: 'GBP', cash, unitBased: false },
  ],
});

const texts = (quantities: ReadonlyMap<string, Big>) =>
  [...quantities].map(([code, quantity]) => `${code} ${quantity.toFixed()}`).join(', ');

const allocate = (
  mode: WithdrawalMode,
  sipSubType: SipSubType | null,
  quantity: string,
  fund = fundWith(),
  launch = launchOf(),
) => {
  const sip = { sipSubType, sipSpecifiedQuantity: new UnparsedNumber(quantity) };
  const allocation = allocateQuantityToMoneySources(mode, sip, launch, fund);
  // Null reads as "nothing", whereas an empty map would give an empty text.
  return allocation ? texts(allocation) : 'nothing';
};

/**
 * The fractions 0.2 and 0.3 come to less than one share, so none is added to the whole ones.
 */
const smallFractions = fundWith({ sipAllocationBlocks: [block('A', '4.2'), block('B', '3.3')] });

// To transfer 9, A gives 4.6, which counts as 4, then B gives 3.5, which counts as 3. The 2 still
// wanted come from the last block, and A holds 6.6, which counts as 6. For 10 one share is missing
// in the end.
test.each<[WithdrawalMode, SipSubType | null, string, string, LaunchSavingsPlanFund?]>([
  ['SELL_SHARES_BULK', 'ALL', '', 'A 6.9, B 3.5'],
  // The fractions of both make up one more share.
  ['TRANSFER_SHARES', 'ALL', '', 'A 6.642858, B 3.357142'],
  ['TRANSFER_SHARES', 'ALL', '', 'A 4, B 3', smallFractions],
  ['TRANSFER_SHARES', 'ALL', '', 'A 6.9, B 3.5', fundWith({ fractionalAllowed: false })],
  ['SELL_SHARES_REALTIME', 'TAX_AND_NIC_FREE', '', 'A 4.6'],
  ['TRANSFER_SHARES', 'TAX_AND_NIC_FREE', '', 'A 4'],
  ['SELL_SHARES_BULK', 'SPECIFIED_QUANTITY', '6', 'A 4.6, B 1.4'],
  ['SELL_SHARES_BULK', 'SPECIFIED_QUANTITY', '10.4', 'A 6.9, B 3.5'],
  ['SELL_SHARES_BULK', 'SPECIFIED_QUANTITY', '10.5', 'nothing'],
  ['TRANSFER_SHARES', 'SPECIFIED_QUANTITY', '6', 'A 4, B 2'],
  ['TRANSFER_SHARES', 'SPECIFIED_QUANTITY', '9', 'A 6, B 3'],
  ['TRANSFER_SHARES', 'SPECIFIED_QUANTITY', '10', 'nothing'],
  ['SELL_SHARES_BULK', 'SPECIFIED_QUANTITY', 'x', 'nothing'],
  ['SELL_SHARES_BULK', null, '6', 'nothing'],
])('%s of %s %s takes %s', (mode, subType, quantity, expected, fund = fundWith()) => {
  expect(allocate(mode, subType, quantity, fund)).toBe(expected);
});

const choices = (mode: WithdrawalMode, launch: WithdrawalCreateLaunch, fund = fundWith()) =>
  getSipChoices(mode, launch, fund)
    .map(({ sipSubType, maxQuantity }) => `${sipSubType} ${maxQuantity.toFixed()}`)
    .join(', ');

test('offers what there is something of', () => {
  expect(choices('TRANSFER_SHARES', launchOf())).toBe(
    'ALL 10, TAX_AND_NIC_FREE 4, NOT_INCUR_FORFEITURE 4, SPECIFIED_QUANTITY 9',
  );
  // The choices by tax and by forfeiture are gone for a leaver, although the blocks are the same.
  expect(choices('TRANSFER_SHARES', launchOf(false, 'RETIRED'))).toBe(
    'ALL 10, SPECIFIED_QUANTITY 9',
  );
  // The dividend source holds 0 and is left out, and 12.505 pounds come down to a payable 12.50.
  expect(
    choices(
      'TRANSFER_CASH',
      launchOf(true),
      fundWith({
        moneySources: [source('PARTNERSHIP_SHARES', '12.505'), source('DIVIDEND_SHARES')],
      }),
    ),
  ).toBe('PARTNERSHIP_CASH 12.5');
});

test('leaves out shares of a money source that the fund does not list', () => {
  // The fund lists A and B only, so the 100 of C count nowhere, and B has no entry for want of a
  // block.
  const fund = fundWith({ sipAllocationBlocks: [block('A', '4'), block('C', '100')] });
  expect(hasSharesUnavailableDueToPlan(fund)).toBe(true);
  expect(hasSharesUnavailableDueToPlan(fundWith())).toBe(false);
  expect(allocate('SELL_SHARES_BULK', 'ALL', '', fund)).toBe('A 4');
});
