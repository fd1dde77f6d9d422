/*
 * Checks that a holding's page picks the data that belongs to it and still draws when details are
 * missing. Each test renders the real view inside a store provider through `open`, then looks for
 * text on the screen.
 */
import { render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';

import type { SavingsPlan } from '../enrolment/savingsPlanRecords';
import { createTestStore } from '../start/testStore';
import { PortfolioChunkView } from './PortfolioChunkView';
import type { PortfolioChunk, PortfolioSummary } from './portfolioRecords';
import {
  testAwardType,
  testFund,
  testPlanFund,
  testSecurities,
  testSummary,
  usd,
} from './testPortfolio';

/**
 * Only the id and the start differ between plans; the end is fixed. The start also serves as both
 * ends of the enrolment window, so one date is enough to recognise a plan.
 */
const suspendedPlan = (savingsPlanId: number, offeringStart: string): SavingsPlan => ({
  savingsPlanId,
  savingsPlanType: 'US_423',
  planName: '',
  enrollmentStatus: 'SUSPENDED',
  planEnrollmentLevel: 'OFFERING',
  offering: {
    offeringStart,
    offeringEnd: '2025-01-01',
    enrollmentWindowStart: offeringStart,
    enrollmentWindowEnd: offeringStart,
  },
});

const open = (
  portfolioChunk: PortfolioChunk,
  portfolioSummary: PortfolioSummary,
  savingsPlans: readonly SavingsPlan[] = [],
) =>
  render(
    <Provider store={createTestStore()}>
      <PortfolioChunkView
        chooseDisplayType={() => {}}
        chosenDisplayType={undefined}
        isCompanyPrivate={false}
        portfolioChunk={portfolioChunk}
        portfolioSummary={portfolioSummary}
        refreshControl={<RefreshControl refreshing={false} />}
        savingsPlans={savingsPlans}
        showZBRetailAccounts={false}
      />
    </Provider>,
  );

test('a fund shows the offerings of its own plan, and its own price', () => {
  // The price is built from the key: fund `'1'` gets `usd('10')`, shown as $10.00, and fund `'2'`
  // gets $20.00. A mixed-up quote would therefore be visible.
  const summary = testSummary({
    simpleFundInfos: [testFund('1'), testFund('2')],
    shortQuotes: ['1', '2'].map(fundPK => ({ fundPK, last: usd(`${fundPK}0`) })),
  });
  // The holding names its plan by the string `'21'`, while the plans carry the numbers 21 and 22.
  // The match has to bridge the two types and leave out plan 22.
  open(testPlanFund({ savingsPlanPK: '21', fundPK: '1' }), summary, [
    suspendedPlan(21, '2024-02-01'),
    suspendedPlan(22, '2024-03-01'),
  ]);
  expect(screen.getByText('February 1, 2024 to January 1, 2025')).toBeOnTheScreen();
  // `queryByText` returns null when nothing matches, where `getByText` would throw, so absence can
  // be tested.
  expect(screen.queryByText(/^March 1, 2024/)).toBeNull();
  expect(screen.getByText('$10.00')).toBeOnTheScreen();
  expect(screen.queryByText('$20.00')).toBeNull();
});

// One row for each kind of holding, with its detail object taken away. The first entry of a row
// fills `%s` in the test's name.
test.each<[string, PortfolioChunk]>([
  ['awards', testAwardType({ awardType: undefined })],
  ['a fund', testPlanFund({ savingsPlanFund: undefined })],
  ['certificates', { ...testSecurities(), securities: undefined }],
])('of %s without details the rest is shown', (_, chunk) => {
  // The summary is thinned out too: no fund list, and a quote that has a key but no price.
  open(chunk, testSummary({ simpleFundInfos: undefined, shortQuotes: [{ fundPK: '1' }] }));
  expect(screen.getByText(chunk.name)).toBeOnTheScreen();
});
