import { render, screen } from '@testing-library/react-native';

import { PortfolioChunkViewAwardTypeComponent } from './PortfolioChunkViewAwardTypeComponent';
import { PortfolioGrantDetailComponent } from './PortfolioGrantDetailComponent';
import { TintedRefreshControl } from '../components/TintedRefreshControl';

const fund = { fundPK: '1', shortName: 'F', longName: 'Fund', unitBased: false, cash: false };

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
      grantDetail={{ awardTypeName: 'Units', simpleFundInfo: fund, activity: activity(events) }}
    />,
  );
  expect(seen()).toEqual(ofGrant);

  render(
    <PortfolioChunkViewAwardTypeComponent
      isCompanyPrivate={false}
      portfolioChunk={{
        chunkType: 'AWARD_TYPE',
        awardTypePK: '1',
        name: 'Units',
        valuationsVisible: true,
        awardType: { activity: activity(events), awardTypeFunds: [] },
      }}
      portfolioSummary={{
        ptpSummaryConfigType: 'VALUE_ONLY',
        valuationsVisible: false,
        simpleFundInfos: [],
      }}
      refreshControl={<TintedRefreshControl refreshing={false} />}
      showZBRetailAccounts={false}
    />,
  );
  expect(seen()).toEqual(ofAwardType);
});
