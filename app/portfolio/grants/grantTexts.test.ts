/*
 * Pins down the texts built for grants: the value of a summary datum, the amount and description
 * of an event, and the outstanding quantity. Most tables pair the expected text with the input
 * that must produce it, so a change to rounding, to the order of fields or to a separator shows up
 * as a different string.
 */
import { testFund, usd } from '../testPortfolio';
import type { GrantActivityRow, GrantDetailDatum } from './grantRecords';
import {
  activityAmountText,
  activityDescriptionText,
  grantDatumText,
  outstandingText,
} from './grantTexts';

test.each<[string, Omit<GrantDetailDatum, 'labelText'>]>([
  ['$12.35', { valueMoney: usd('12.3456789') }],
  ['$12.345679', { valueMoney: usd('12.3456789'), valueMoneyIsPerUnitAmount: true }],
  ['$12.50', { valueMoney: usd('12.5'), valueMoneyIsPerUnitAmount: true, valueNumberFP: '7' }],
  ['0.123456', { valueNumberFP: '0.1234567', valuePercentage: '3' }],
  ['12.5%', { valuePercentage: '12.5', valueInteger: 3 }],
  ['0.1234%', { valuePercentage: '0.12349' }],
  ['1,234', { valueInteger: 1234, valueText: 'many' }],
  ['0', { valueInteger: 0, valueText: 'none' }],
  ['Active', { valueText: 'Active', valueLocalDate: '2024-01-05' }],
  ['Jan 5, 2024', { valueText: '', valueLocalDate: '2024-01-05' }],
  ['', {}],
])('"%s" for %j', (text, datum) => {
  expect(grantDatumText({ labelText: 'Label', ...datum })).toBe(text);
});

const activity = {
  hasVisibleSecondaryEntitlement: false,
  primaryEntitlementName: 'Units',
  secondaryEntitlementName: 'Dividend Units',
};
const event = { activityDate: '2024-01-05', activityDescription: 'Vesting' };

// Zero and empty quantities vanish together with their label and separator, so "0.00" leaves no
// trace behind "Units: 1,000". The labels appear only when the second entitlement is visible.
test.each<[string, boolean, Partial<GrantActivityRow>]>([
  ['1,000', false, { primaryQuantity: '1000' }],
  ['Units: 1,000', true, { primaryQuantity: '1000', secondaryQuantity: '0.00' }],
  [
    'Units: 120; Dividend Units: 2.5; $9.00',
    true,
    { primaryQuantity: '120', secondaryQuantity: '2.5', cashAmount: usd('9') },
  ],
  ['$9.00', false, { primaryQuantity: '0', cashAmount: usd('9') }],
  ['', true, { primaryQuantity: '' }],
])('the amount "%s" of an event, two entitlements: %s, %j', (text, isSecondVisible, row) => {
  const given = { ...activity, hasVisibleSecondaryEntitlement: isSecondVisible };
  expect(activityAmountText(given, { ...event, ...row })).toBe(text);
});

// An empty reference must behave like an absent one and leave no empty brackets.
test.each([
  ['Vesting (EX-1)', 'EX-1'],
  ['Vesting', ''],
  ['Vesting', undefined],
])('an event is "%s" with the reference %j', (text, activityReferenceNumber) => {
  expect(activityDescriptionText({ ...event, activityReferenceNumber })).toBe(text);
});

// A missing description leaves just the reference in brackets, and a missing entitlement name
// leaves the bare quantity without a colon.
test('what the service does not name is left out', () => {
  const unnamed = { activityDate: '2024-01-05', activityReferenceNumber: 'EX-1' };
  expect(activityDescriptionText(unnamed)).toBe('(EX-1)');
  expect(
    activityAmountText(
      { hasVisibleSecondaryEntitlement: true },
      { ...unnamed, primaryQuantity: '5' },
    ),
  ).toBe('5');
});

// The same "1200.5" is a plain number for a fund of units but gets the currency sign and two
// decimals for a cash fund.
test.each([
  ['1,200.5', false],
  ['€1,200.50', true],
])('outstanding are %s when the fund holds cash: %s', (text, cash) => {
  const grant = {
    employeeGrantPK: '1',
    grantDate: '2024-01-05',
    expired: false,
    outstandingQuantity: '1200.5',
    fundPK: '1',
  };
  expect(outstandingText(grant, testFund('1', { cash, currency: 'EUR' }))).toBe(text);
});
