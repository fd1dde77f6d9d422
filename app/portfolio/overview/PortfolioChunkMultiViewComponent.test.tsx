/*
 * Renders the whole overview against a test store to check which currency an empty total is
 * written in.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { PageRefreshControl } from '../../ui/pages/PageRefreshControl';
import { createTestStore } from '../../start/testStore';
import { portfolioTotalsRequest } from '../portfolioTotalsSlice';
import { testAwardType, testSummary } from '../testPortfolio';
import { PortfolioChunkMultiViewComponent } from './PortfolioChunkMultiViewComponent';

test('a portfolio without value is worth nothing in the currency of the participant', () => {
  const store = createTestStore();
  // EUR differs from the dollar amounts used in other tests, so a currency that did not come from
  // these totals would show up.
  const totalValue = { amount: '0.00', currency: 'EUR' };
  // The totals must be in the store before rendering, because the component takes the currency
  // from there and not from its props.
  store.dispatch(portfolioTotalsRequest.responseAction({ totalValue }));
  render(
    <Provider store={store}>
      <PortfolioChunkMultiViewComponent
        chooseDisplayType={() => {}}
        chosenDisplayType={undefined}
        portfolioSummaryData={{
          isLoading: false,
          isRefreshing: false,
          isError: false,
          errorText: '',
          payload: testSummary({ chunks: [testAwardType(), testAwardType()] }),
        }}
        refreshControl={<PageRefreshControl refreshing={false} />}
        retailAccounts={[]}
      />
    </Provider>,
  );
  // The sum starts at 0 in the currency of the totals, so with nothing to add it is written as
  // €0.00.
  expect(screen.getByText('€0.00')).toBeOnTheScreen();
});
