import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import { ZERO_MONEY, type JsonMoney } from '../core/values/money';

export const portfolioSummaryDataReducer = new RequestReducer('PORTFOLIO_SUMMARY');
export const portfolioYearlySummaryDataReducer = new RequestReducer('PORTFOLIO_YEARLY_SUMMARY');
export const portfolioTotalsDataReducer = new RequestReducer('PORTFOLIO_TOTALS');
export const portfolioModellingGqlDataReducer = new RequestReducer('PORTFOLIO_MODEL_GQL');
export const eventsDataReducer = new RequestReducer('TIMELINE_EVENTS');

export interface DashboardState {
  readonly rawData: {
    readonly portfolioSummary: RequestReducerState<unknown>;
    readonly events: RequestReducerState<unknown>;
  };
  readonly blackoutOrHoliday: { readonly message: string | undefined };
  readonly inProgressEvents: readonly unknown[];
  readonly heroValue: {
    readonly displayedTitle: string;
    readonly displayedValue: JsonMoney;
    readonly defaultValue: JsonMoney;
  };
  readonly pastEvents: readonly unknown[];
  readonly futureEvents: readonly unknown[];
  readonly yearlyBreakdown: { readonly columns: readonly unknown[] };
  readonly portfolioBreakdown: {
    readonly stackedLabels: readonly string[];
    readonly stackedColors: readonly string[];
    readonly columns: readonly unknown[];
  };
  readonly quotes: {
    readonly fmvQuotes: readonly unknown[];
    readonly publicQuotes: readonly unknown[];
  };
}

const initial: Omit<DashboardState, 'rawData'> = {
  blackoutOrHoliday: { message: undefined },
  inProgressEvents: [],
  heroValue: { displayedTitle: '', displayedValue: ZERO_MONEY, defaultValue: ZERO_MONEY },
  pastEvents: [],
  futureEvents: [],
  yearlyBreakdown: { columns: [] },
  portfolioBreakdown: { stackedLabels: [], stackedColors: [], columns: [] },
  quotes: { fmvQuotes: [], publicQuotes: [] },
};

export const dashboardReducer = combineSlices<DashboardState>({
  rawData: combineSlices<DashboardState['rawData']>({
    portfolioSummary: portfolioSummaryDataReducer.getReducer(),
    events: eventsDataReducer.getReducer(),
  }),
  blackoutOrHoliday: (state = initial.blackoutOrHoliday) => state,
  inProgressEvents: (state = initial.inProgressEvents) => state,
  heroValue: (state = initial.heroValue) => state,
  pastEvents: (state = initial.pastEvents) => state,
  futureEvents: (state = initial.futureEvents) => state,
  yearlyBreakdown: (state = initial.yearlyBreakdown) => state,
  portfolioBreakdown: (state = initial.portfolioBreakdown) => state,
  quotes: (state = initial.quotes) => state,
});
