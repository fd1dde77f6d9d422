/*
 * Draws the status sentence of a contract and compares its text, bold runs included, then checks
 * which contracts count as expired or cancelled. Each row changes a few facts of the shared test
 * contract, which is active with 500 options granted and outstanding. The helpers flatten the
 * rendered tree into one string.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { SayeContractSummary } from './sayeContractRecords';
import { getContractStatusDescription, isExpiredOrCancelled } from './sayeContractStatus';
import { testContractSummary } from './testSayeContract';

/**
 * A rendered child is either plain text or an element with children of its own.
 */
type Run =
  | string
  | { readonly props: { readonly style?: unknown }; readonly children: readonly Run[] };

/**
 * Turns non-breaking spaces into plain ones, so that the expected sentences can be typed with
 * ordinary spaces.
 */
const textOf = (run: Run): string =>
  typeof run === 'string' ? run.replaceAll('\u00a0', ' ') : run.children.map(textOf).join('');

/**
 * Stars go only around a run that has a style itself; a styled run nested inside another element
 * is read as plain text.
 */
const markedText = (run: Run): string =>
  typeof run !== 'string' && run.props.style ? `*${textOf(run)}*` : textOf(run);

/** The sentence as it is drawn, with its bold runs between stars. */
const statusText = (summary: SayeContractSummary): string => {
  render(<Text testID="status">{getContractStatusDescription(summary)}</Text>);
  return screen.getByTestId('status').children.map(markedText).join('');
};

/**
 * Written as "500.00" against "500" granted, so these cases pass only if quantities are compared
 * as numbers, not as text.
 */
const ALL_EXERCISED = { optionsExercised: '500.00' };
const ALL_LAPSED = { optionsCancelledOrExpired: '500.0' };
/**
 * Zero exercised equals zero granted here, yet this must not read as all exercised or all lapsed.
 */
const NO_OPTIONS = { optionsGranted: '0', optionsOutstanding: '0' };

// Several rows fix which fact wins: maturity over suspended contributions, exercised over pending
// or lapsed, and the funded sentence over a suspension. With 200 of 500 exercised, a closed
// contract gets the plain closing sentence. An unlisted status comes back unchanged.
test.each<[string, Partial<SayeContractSummary>, string]>([
  ['MIGRATING', { matured: true }, 'This contract is currently migrating'],
  [
    'ACTIVE',
    {},
    'You are contributing *£100.00* per month to this contract, which is expected to mature on *Mar 1, 2029*',
  ],
  ['ACTIVE', { maturityDate: '' }, ''],
  [
    'ACTIVE',
    { contributionsSuspended: true },
    'You have suspended contributions to this contract. If you miss more than *3* contributions, this contract will be cancelled.',
  ],
  [
    'ACTIVE',
    { contributionsSuspended: true, missedContributionsSoFar: 2 },
    'You have suspended contributions to this contract. *2* contributions have been missed so far. If you miss more than *3* contributions, this contract will be cancelled.',
  ],
  [
    'ACTIVE',
    { contributionsSuspended: true, missedContributionsAllowed: undefined },
    'You have suspended contributions to this contract.',
  ],
  [
    'ACTIVE',
    { matured: true, contributionsSuspended: true },
    'This contract matured on *Mar 1, 2029* and will lapse on *Sep 1, 2029*.',
  ],
  [
    'FUNDED',
    { matured: true, ...ALL_EXERCISED, optionsPendingExercise: '500' },
    'This contract has matured and all options have been exercised.',
  ],
  [
    'FUNDED',
    { matured: true, optionsPendingExercise: '500.0' },
    'This contract has matured and there is a pending exercise for the options',
  ],
  [
    'FUNDED',
    { contributionsSuspended: true },
    'This contract is now fully funded and is expected to mature on *Mar 1, 2029*',
  ],
  ['CANCELLED', {}, 'This contract has been cancelled'],
  [
    'CLOSED',
    { ...ALL_EXERCISED, ...ALL_LAPSED },
    'This contract is now closed and all options were exercised',
  ],
  ['CLOSED', ALL_LAPSED, 'This contract is now closed and all options have lapsed'],
  ['CLOSED', { optionsExercised: '200' }, 'This contract is now closed'],
  ['CLOSED', NO_OPTIONS, 'This contract is now closed'],
  [
    'CLOSED_SAVINGS_RETURNED',
    ALL_LAPSED,
    'This contract has been closed and your savings have been returned',
  ],
  ['ON_HOLD', {}, 'ON_HOLD'],
])('%s with %j', (contractStatus, facts, sentence) => {
  expect(statusText(testContractSummary({ contractStatus, ...facts }))).toBe(sentence);
});

// The expired flag is enough by itself. Without it the whole grant must be cancelled or lapsed:
// 499.99 of 500 does not count.
test.each<[Partial<SayeContractSummary>, boolean]>([
  [{}, false],
  [{ expired: true }, true],
  [ALL_LAPSED, true],
  [{ optionsCancelledOrExpired: '499.99' }, false],
  [NO_OPTIONS, false],
  [{ contractStatus: 'CLOSED', ...ALL_EXERCISED }, false],
])('a contract with %j is expired or cancelled: %j', (facts, expected) => {
  expect(isExpiredOrCancelled(testContractSummary(facts))).toBe(expected);
});
