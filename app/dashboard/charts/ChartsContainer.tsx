/*
 * Draws the dashboard's charts card: a title with a value on top, and below it a pager holding a
 * pie and two bar charts. The displayed title and value live outside and arrive as heroValue,
 * while the selected part and the entered page are local state. A tap changes both sides through
 * handleSelect, and a part is marked only while the displayed title still matches it. Effects
 * bring the two sides back in step when new data arrives or a load of the bars begins.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsTrackEvent, CATEGORY_DASHBOARD_CHARTS } from '../../core/analytics/analytics';
import { strings } from '../../core/i18n/strings';
import type { JsonMoney } from '../../core/values/money';
import type { PortfolioSegment } from '../../portfolio/portfolioSegmentsSlice';
import { Card } from '../../ui/rows/Card';
import { ErrorTile } from '../../ui/messages/ErrorTile';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { PagerView, type PagerViewHandle } from '../../ui/choices/PagerView';
import { stackedBars, yearlyBars } from './chartBars';
import { chartNameFor, getSubtitleFor } from './chartPages';
import type { ChartPart, ChartSelection } from './chartParts';
import { FormattedBarChart } from './FormattedBarChart';
import { FormattedPieChart } from './FormattedPieChart';
import { FormattedStackBarChart } from './FormattedStackBarChart';
import { HeroTitle } from './HeroTitle';
import { isTotalValueKnown, type HeroValueState } from './heroValueSlice';
import { initialPortfolioBreakdownState, type PortfolioBreakdown } from './valueByTypeSlice';
import type { YearlyColumn } from './valueOverTimeSlice';

const styles = StyleSheet.create({
  hero: { marginTop: 12 },
  charts: { marginVertical: 6 },
  page: { height: '100%' },
});

const trackChart = (index: number): void =>
  analyticsTrackEvent(CATEGORY_DASHBOARD_CHARTS, chartNameFor(index));

type ChartsContainerProps = {
  readonly testID?: string;
  readonly heroValue: HeroValueState;
  /**
   * The title comes back as heroValue.displayedTitle and is compared with the selected part, so it
   * must be kept unaltered or the part loses its mark.
   */
  readonly changeHeroValue: (title: string, value: JsonMoney) => void;
  /** Shows the total value again, under this title. */
  readonly resetHeroValue: (title: string) => void;
  readonly pieChartData: readonly PortfolioSegment[];
  readonly yearlyBreakdown: readonly YearlyColumn[];
  readonly portfolioBreakdown: PortfolioBreakdown;
  /** The bar charts are still on their way. */
  readonly portfolioSummaryYearlyDataIsRefreshing: boolean;
  readonly error: boolean;
};

/** The value of the portfolio, and three charts of it; a tap on a part shows that part's value. */
export const ChartsContainer = ({
  testID = '',
  heroValue,
  changeHeroValue,
  resetHeroValue,
  pieChartData,
  yearlyBreakdown,
  portfolioBreakdown,
  portfolioSummaryYearlyDataIsRefreshing: areBarsRefreshing,
  error,
}: ChartsContainerProps) => {
  const pager = useRef<PagerViewHandle>(null);
  // Undefined until the first page change: up to then both bar charts get their data, afterwards
  // only the entered one does.
  const [enteredPage, setEnteredPage] = useState<number>();
  const [selected, setSelected] = useState<ChartPart>();
  const currentIndex = enteredPage ?? 0;
  // A bar chart is drawn afresh whenever its page is entered.
  const isDrawn = (index: number) => enteredPage === undefined || enteredPage === index;

  // A load begins without a selection, but one that nobody sees leaves it.
  const [wereBarsRefreshing, setWereBarsRefreshing] = useState(areBarsRefreshing);
  // Setting state during the render makes React render again at once, and the guard ends this
  // after one pass. A change to true drops the selection, a change to false keeps it.
  if (areBarsRefreshing !== wereBarsRefreshing) {
    setWereBarsRefreshing(areBarsRefreshing);
    setSelected(areBarsRefreshing ? undefined : selected);
  }
  // When something else resets the hero, its title no longer equals the part's subtitle, and the
  // mark goes without a call to setSelected.
  const selectedKey =
    selected?.heroSubtitle === heroValue.displayedTitle ? selected.key : undefined;

  const showDefaultValue = useCallback(
    (index: number) => resetHeroValue(getSubtitleFor(index)),
    [resetHeroValue],
  );

  // The selection must go with the page, because bar keys such as 1_0 occur in both bar charts.
  const onChartTransition = (index: number) => {
    setEnteredPage(index);
    setSelected(undefined);
    showDefaultValue(index);
    trackChart(index);
  };

  // isSelected is the state before the tap: a first tap passes false and shows the part's value, a
  // second passes true and brings back the page's own title with the total. Without currentIndex
  // among the dependencies, that title would be the one of an earlier page.
  const handleSelect = useCallback(
    (part: ChartPart, isSelected: boolean) => {
      if (isSelected) {
        setSelected(undefined);
        showDefaultValue(currentIndex);
      } else {
        setSelected(part);
        changeHeroValue(part.heroSubtitle, part.value);
      }
    },
    [changeHeroValue, currentIndex, showDefaultValue],
  );

  // Page 0 is in view without a page change, so its first showing is counted here and later
  // changes in onChartTransition.
  useEffect(() => {
    trackChart(0);
  }, []);

  // Being an effect event, it sees the latest callbacks without being a dependency, so the effect
  // below runs only on mount and when the flag changes. The ref is null while the error tile is
  // shown, hence the optional call.
  const returnToFirstPage = useEffectEvent(() => {
    pager.current?.onIndicatorPressed(0);
    showDefaultValue(0);
  });
  useEffect(() => {
    if (areBarsRefreshing) {
      returnToFirstPage();
    }
  }, [areBarsRefreshing]);

  const partsInView = (): readonly ChartPart[] => {
    if (currentIndex === 0) {
      return pieChartData.map(segment => ({ ...segment, key: segment.type }));
    }
    const bars = currentIndex === 1 ? yearlyBars(yearlyBreakdown) : stackedBars(portfolioBreakdown);
    return bars.flatMap(({ parts }) => parts);
  };

  // The first time, too: after a change of account the hero has no title yet.
  const showNewValues = useEffectEvent(() => {
    // Bar keys are positions, so after new data 2_0 may stand for another year; that is why the
    // subtitle must match too. Without a selection no key equals undefined, and the page's default
    // is shown.
    const part = partsInView().find(
      ({ key, heroSubtitle }) => key === selected?.key && heroSubtitle === selected.heroSubtitle,
    );
    if (part) {
      changeHeroValue(part.heroSubtitle, part.value);
    } else {
      showDefaultValue(currentIndex);
    }
  });
  useEffect(() => {
    showNewValues();
  }, [pieChartData, yearlyBreakdown, portfolioBreakdown]);

  // Comes after the hooks, since React needs the same hooks in the same order on each render.
  if (error) {
    return <ErrorTile errorMessage={strings.dashboard_error_holdings_error} />;
  }

  // A chart can have hundreds of parts, so only the one in view is drawn anew for a selection.
  const selectionOn = (index: number): ChartSelection => ({
    handleSelect,
    selectedKey: index === currentIndex ? selectedKey : undefined,
  });
  const isValueKnown = isTotalValueKnown(heroValue);
  return (
    <Card>
      <View style={styles.hero} testID={`${testID}Header`}>
        <HeroTitle
          title={heroValue.displayedTitle}
          value={isValueKnown ? heroValue.displayedValue : undefined}
        />
      </View>
      <View
        accessibilityLabel="chart_pager_view"
        importantForAccessibility="no"
        style={styles.charts}
        testID={`${testID}Chart`}
      >
        <PagerView
          contentHeight={200}
          onPageChanged={onChartTransition}
          pageNames={[0, 1, 2].map(getSubtitleFor)}
          parentKey="charts_pager"
          ref={pager}
          testID="charts"
        >
          <View style={styles.page}>
            {isValueKnown ? (
              <FormattedPieChart {...selectionOn(0)} data={pieChartData} />
            ) : (
              <OvSimpleLoadingScreen />
            )}
          </View>
          <View style={styles.page}>
            {areBarsRefreshing ? (
              <OvSimpleLoadingScreen />
            ) : (
              <FormattedBarChart {...selectionOn(1)} data={isDrawn(1) ? yearlyBreakdown : []} />
            )}
          </View>
          <View style={styles.page}>
            {areBarsRefreshing ? (
              <OvSimpleLoadingScreen />
            ) : (
              <FormattedStackBarChart
                {...selectionOn(2)}
                data={isDrawn(2) ? portfolioBreakdown : initialPortfolioBreakdownState}
              />
            )}
          </View>
        </PagerView>
      </View>
    </Card>
  );
};
