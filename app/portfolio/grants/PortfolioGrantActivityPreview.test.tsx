import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createTestStore } from '../../start/testStore';
import { PageRefreshControl } from '../../ui/pages/PageRefreshControl';
import { PortfolioChunkViewAwardTypeComponent } from './PortfolioChunkViewAwardTypeComponent';
import { PortfolioGrantDetailComponent } from './PortfolioGrantDetailComponent';
import { testAwardType, testFund, testSummary } from '../testPortfolio';

const activity = (events: number) => ({
  hasVisibleSecondaryEntitlement: false,
  primaryEntitlementName: 'Units',
  secondaryEntitlementName: '',
  futureRows: Array.from({ length: events }, (_, index) => ({
    activityDate: '2027-01-05',
    activityDescription: `Event ${index + 1}`,
  })),
});

const seen = () => ({
  events: screen.queryAllByText(/- Event \d$/).length,
  leadsToMore: screen.queryByText('More Upcoming Events') !== null,
});

test.each([
  [0, { events: 0, leadsToMore: false }, { events: 0, leadsToMore: false }],
  [2, { events: 2, leadsToMore: false }, { events: 2, leadsToMore: true }],
  [3, { events: 3, leadsToMore: false }, { events: 3, leadsToMore: true }],
  [4, { events: 3, leadsToMore: true }, { events: 3, leadsToMore: true }],
])('of %s upcoming events a grant shows %j, its award type %j', (events, ofGrant, ofAwardType) => {
  render(
    <PortfolioGrantDetailComponent
      employeeGrantPK="1"
      grantDetail={{
        awardTypeName: 'Units',
        simpleFundInfo: testFund('1'),
        activity: activity(events),
      }}
    />,
  );
  expect(seen()).toEqual(ofGrant);

  render(
    <Provider store={createTestStore()}>
      <PortfolioChunkViewAwardTypeComponent
        isCompanyPrivate={false}
        portfolioChunk={testAwardType({
          awardType: { activity: activity(events), awardTypeFunds: [] },
        })}
        portfolioSummary={testSummary({ valuationsVisible: false })}
        refreshControl={<PageRefreshControl refreshing={false} />}
        showZBRetailAccounts={false}
      />
    </Provider>,
  );
  expect(seen()).toEqual(ofAwardType);
});
