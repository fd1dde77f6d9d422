import { render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';

import type { SavingsPlan } from '../enrolment/savingsPlanRecords';
import { createTestStore } from '../start/testStore';
import { PortfolioChunkView } from './PortfolioChunkView';
import { testFund, testPlanFund, testSummary, usd } from './testPortfolio';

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

test('a fund shows the offerings of its own plan, and its own price', () => {
  const summary = testSummary({
    simpleFundInfos: [testFund('1'), testFund('2')],
    shortQuotes: ['1', '2'].map(fundPK => ({ fundPK, last: usd(`${fundPK}0`) })),
  });
  render(
    <Provider store={createTestStore()}>
      <PortfolioChunkView
        chooseDisplayType={() => {}}
        chosenDisplayType={undefined}
        isCompanyPrivate={false}
        portfolioChunk={testPlanFund({ savingsPlanPK: '21', fundPK: '1' })}
        portfolioSummary={summary}
        refreshControl={<RefreshControl refreshing={false} />}
        savingsPlans={[suspendedPlan(21, '2024-02-01'), suspendedPlan(22, '2024-03-01')]}
        showZBRetailAccounts={false}
      />
    </Provider>,
  );
  expect(screen.getByText('February 1, 2024 to January 1, 2025')).toBeOnTheScreen();
  expect(screen.queryByText(/^March 1, 2024/)).toBeNull();
  expect(screen.getByText('$10.00')).toBeOnTheScreen();
  expect(screen.queryByText('$20.00')).toBeNull();
});
