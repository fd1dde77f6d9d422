/*
 * Connects the charts card to the store: selectors supply the hero value, the data of the three
 * charts and the loading and error flags, and two callbacks dispatch hero changes. A tap thus
 * travels from ChartsContainer through a callback to the store and returns as a new heroValue. The
 * component takes no props, so memo keeps a render of its parent from reaching it.
 */
import { memo, useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { JsonMoney } from '../../core/values/money';
import { selectPortfolioSegments } from '../../portfolio/portfolioSegmentsSlice';
import { tID } from '../../ui/theme/testIds';
import { selectDoChartsHaveErrors } from '../dashboardView';
import { selectBarChartsRequest } from './barChartsSlice';
import { ChartsContainer } from './ChartsContainer';
import {
  selectHeroValue,
  resetHeroToDefaultValueAction,
  setHeroDisplayValuesAction,
} from './heroValueSlice';
import { selectPortfolioBreakdown } from './valueByTypeSlice';
import { selectYearlyColumns } from './valueOverTimeSlice';

/** The charts card by itself: a tap on a part of a chart draws nothing else anew. */
export const DashboardCharts = memo(function DashboardCharts() {
  const dispatch = useAppDispatch();
  const heroValue = useAppSelector(selectHeroValue);
  const segments = useAppSelector(selectPortfolioSegments);
  const yearlyColumns = useAppSelector(selectYearlyColumns);
  const portfolioBreakdown = useAppSelector(selectPortfolioBreakdown);
  const areBarsRefreshing = useAppSelector(selectBarChartsRequest).isRefreshing;
  const doChartsHaveErrors = useAppSelector(selectDoChartsHaveErrors);

  // The identity must stay stable: ChartsContainer builds handleSelect from these two callbacks,
  // and a new function on each render would make its memoized charts draw again for nothing.
  const changeHeroValue = useCallback(
    (title: string, value: JsonMoney) => dispatch(setHeroDisplayValuesAction(title, value)),
    [dispatch],
  );
  const resetHeroValue = useCallback(
    (title: string) => dispatch(resetHeroToDefaultValueAction(title)),
    [dispatch],
  );

  return (
    <ChartsContainer
      changeHeroValue={changeHeroValue}
      error={doChartsHaveErrors}
      heroValue={heroValue}
      pieChartData={segments}
      portfolioBreakdown={portfolioBreakdown}
      portfolioSummaryYearlyDataIsRefreshing={areBarsRefreshing}
      resetHeroValue={resetHeroValue}
      testID={tID('chartsContainerHeroTile')}
      yearlyBreakdown={yearlyColumns}
    />
  );
});
