/*
 * Checks the title and amount above the charts while parts are selected, pages turned and data
 * reloaded. Charts wires the container to the real hero value reducer, so a press travels through
 * the callbacks into state and back into the header. The tests act by role and test id, then read
 * the header with hero().
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useReducer } from 'react';

import { OvAnalytics } from '../../core/host/hostModules';
import { toJsonMoney } from '../../core/values/money';
import type { PortfolioSegment } from '../../portfolio/portfolioSegmentsSlice';
import { ChartsContainer } from './ChartsContainer';
import {
  calculateDefaultHeroAction,
  heroValueReducer,
  initialState,
  resetHeroToDefaultValueAction,
  setHeroDisplayValuesAction,
} from './heroValueSlice';
import { portfolioModelBreakdown } from './valueByTypeSlice';
import { portfolioTotalsColumns } from './valueOverTimeSlice';

// Replaces the native pager with a plain View. Its setPage does nothing, so these tests see page
// changes only through the container's own state.
jest.mock('react-native-pager-view', () => {
  // Jest hoists the mock above the imports, so the factory has to fetch React and View itself.
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  const Pages = ({ ref, ...props }: { ref: object }) => {
    useImperativeHandle(ref, () => ({ setPage: () => undefined }));
    return <View {...props} />;
  };
  // The __esModule mark makes a default import resolve to Pages.
  return { __esModule: true, default: Pages };
});

const usd = (amount: string) => toJsonMoney(amount, 'USD');
/**
 * The fraction in 100.4 shows that the header rounds, as the tests expect 100.
 */
const totals = { availableValue: usd('40'), totalValue: usd('100.4') };
/**
 * Gives Options and Units the same available value and no future data, so the amount can change
 * while the types stay.
 */
const modelOf = (availableValue: string) => ({
  portfolioData: ['Options', 'Units'].map(typeName => ({
    typeName,
    modellingCategory: 'AWARD' as const,
    availableValue,
    futureData: [],
  })),
});
const segments: readonly PortfolioSegment[] = [
  {
    type: 'PORTFOLIO_AVAILABLE_SEGMENT',
    label: 'Available',
    color: 'green',
    heroSubtitle: 'Available',
    value: usd('40'),
  },
];
const yearlyBreakdown = portfolioTotalsColumns(totals, false);
const portfolioBreakdown = portfolioModelBreakdown(modelOf('20 USD'), false);
/**
 * Takes the reducer past its initial state, so that most tests start with a known total.
 */
const knownTotal = heroValueReducer(initialState, calculateDefaultHeroAction(totals));

const Charts = ({ hero = knownTotal, isRefreshing = false, breakdown = portfolioBreakdown }) => {
  // useReducer takes hero only on the first render; a rerender keeps the value reached by then,
  // which the reload tests depend on.
  const [heroValue, dispatch] = useReducer(heroValueReducer, hero);
  return (
    <ChartsContainer
      changeHeroValue={(title, value) => dispatch(setHeroDisplayValuesAction(title, value))}
      error={false}
      heroValue={heroValue}
      pieChartData={segments}
      portfolioBreakdown={breakdown}
      portfolioSummaryYearlyDataIsRefreshing={isRefreshing}
      resetHeroValue={title => dispatch(resetHeroToDefaultValueAction(title))}
      yearlyBreakdown={yearlyBreakdown}
    />
  );
};

/**
 * Uses the query form because the amount may be absent, and then gives undefined where the get
 * form would throw.
 */
const hero = () =>
  ['HeroTitle', 'MoneyHeaderValue'].map(
    text => screen.queryByTestId(`chartsContainer${text}`)?.props.children,
  );
const turnTo = (page: number) => fireEvent.press(screen.getByTestId(`chartsViewerPage${page}`));

test('has its title, but no value, before the first total arrives', () => {
  render(<Charts hero={initialState} isRefreshing />);
  expect(hero()).toEqual(['Total Portfolio Value', undefined]);
});

test('shows the selected part until it is tapped again or the page is turned', () => {
  render(<Charts />);
  turnTo(2);
  expect(hero()).toEqual(['Portfolio Value By Type', '100']);

  // The accessible name includes the amount, so a part has to be looked up under a new name once
  // its value changes.
  const part = screen.getByRole('button', { name: 'Units Available Today, $20' });
  fireEvent.press(part);
  expect(hero()).toEqual(['Units Available Today', '20']);
  fireEvent.press(part);
  expect(hero()).toEqual(['Portfolio Value By Type', '100']);

  // Selects the part once more before turning the page, so the last check fails if a selection
  // outlives its page.
  fireEvent.press(part);
  turnTo(1);
  expect(hero()).toEqual(['Portfolio Value Over Time', '100']);
});

test('a selected part stays so with its new value, for as long as there is one', () => {
  const { rerender } = render(<Charts />);
  turnTo(2);
  fireEvent.press(screen.getByRole('button', { name: 'Units Available Today, $20' }));

  // The types are the same and only the amount differs, so the selection should hold and the
  // header follow from 20 to 15.
  rerender(<Charts breakdown={portfolioModelBreakdown(modelOf('15 USD'), false)} />);
  expect(hero()).toEqual(['Units Available Today', '15']);
  // getByRole throws when nothing matches, so the lookup is itself the check that the part is
  // still selected.
  screen.getByRole('button', { name: 'Units Available Today, $15', selected: true });

  // With no types left the selected part is gone, and the header must return to the page's own
  // title and the total.
  rerender(<Charts breakdown={portfolioModelBreakdown({ portfolioData: [] }, false)} />);
  expect(hero()).toEqual(['Portfolio Value By Type', '100']);
});

test('a load leads back to the first chart, whose parts can be selected until it ends', () => {
  const trackEvent = jest.spyOn(OvAnalytics, 'trackEvent');
  const { rerender } = render(<Charts />);
  turnTo(2);
  // No page is turned here: the refresh flag alone has to bring back the first chart.
  rerender(<Charts isRefreshing />);
  fireEvent.press(screen.getByRole('button', { name: 'Available, $40' }));
  expect(hero()).toEqual(['Available', '40']);
  // The second press deselects the part while the load is still running.
  fireEvent.press(screen.getByRole('button', { name: 'Available, $40', selected: true }));
  rerender(<Charts />);

  expect(hero()).toEqual(['Total Portfolio Value', '100']);
  expect(
    screen.getByRole('button', { name: 'Total Portfolio Value', selected: true }),
  ).toBeTruthy();
  // The second argument of a tracking call is the chart's name. The three entries belong to the
  // first render, the turn to page 2 and the return caused by the load; selecting parts and ending
  // the load add none.
  expect(trackEvent.mock.calls.map(([, chart]) => chart)).toEqual([
    'Pie Chart',
    'Portfolio Breakdown Chart',
    'Pie Chart',
  ]);
});
