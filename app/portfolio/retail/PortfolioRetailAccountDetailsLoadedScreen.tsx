/*
 * Lays out the details of one retail account in a refreshable list: a header, a card with value
 * and shares, a card for the matching app, then past events. It keeps no state and loads nothing,
 * so the account, the events and the refresh control have to come from the caller.
 */
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { EventsContainer } from '../../ui/timeline/EventsContainer';
import type { TimelineEvent } from '../../core/values/timelineEvents';
import { Card } from '../../ui/rows/Card';
import { OvOuterListView } from '../../ui/pages/OvOuterListView';
import type { RefreshControlElement } from '../../ui/pages/PageRefreshControl';
import { PortfolioChunkViewHeaderComponent } from '../components/PortfolioChunkViewHeaderComponent';
import type { RetailAccount } from '../portfolioQueries';
import { RetailAccountAppCell } from './appCells';
import { PortfolioRetailAccountDetailsTotalRow } from './PortfolioRetailAccountDetailsTotalRow';
import { accountTypeAndNumber } from './retailAccounts';

type PortfolioRetailAccountDetailsLoadedScreenProps = {
  readonly refreshControl: RefreshControlElement;
  readonly retailAccount: RetailAccount;
  readonly events: readonly TimelineEvent[];
};

/**
 * An account of type "Brokerage" with number "771" puts "Brokerage #771" into the header text.
 * Only `holdingsType` goes to the app cell, since that alone decides which app is offered. With no
 * events the container is left out, title included.
 */
export const PortfolioRetailAccountDetailsLoadedScreen = ({
  refreshControl,
  retailAccount,
  events,
}: PortfolioRetailAccountDetailsLoadedScreenProps) => (
  <OvOuterListView refreshControl={refreshControl}>
    <PortfolioChunkViewHeaderComponent
      name={formatString(
        strings.portfolio_retailAccount_details_header,
        accountTypeAndNumber(retailAccount),
      )}
    />
    <Card>
      <PortfolioRetailAccountDetailsTotalRow retailAccount={retailAccount} />
    </Card>
    <Card>
      <RetailAccountAppCell holdingsType={retailAccount.holdingsType} />
    </Card>
    {events.length > 0 && (
      <EventsContainer
        containerKey="retail_account_events_container"
        events={events}
        testID="pastEventsCard"
        title={strings.dashboard_timeline_pastEvents}
      />
    )}
  </OvOuterListView>
);
