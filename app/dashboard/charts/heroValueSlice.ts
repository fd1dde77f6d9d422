/*
 * Keeps the title and value shown above the charts, together with the total they fall back to. The
 * total is stored first and reaches the display only through a reset; selecting a part changes the
 * display and leaves the total alone. Clearing returns the initial record, which also marks the
 * total as unknown.
 */
import type { RootState } from '../../core/store/types';
import { ZERO_MONEY, type JsonMoney } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import type { PortfolioTotals } from '../../portfolio/portfolioQueries';

/** The large value above the charts. */
export interface HeroValueState {
  readonly displayedTitle: string;
  readonly displayedValue: JsonMoney;
  /** What stands there while nothing is selected in a chart. */
  readonly defaultValue: JsonMoney;
}

export const initialState: HeroValueState = {
  displayedTitle: '',
  displayedValue: ZERO_MONEY,
  defaultValue: ZERO_MONEY,
};

/** Until the total value has arrived there is none to show: a total of zero is another record. */
export const isTotalValueKnown = ({ defaultValue }: HeroValueState): boolean =>
  defaultValue !== initialState.defaultValue;

export const calculateDefaultHeroAction = (value: Maybe<PortfolioTotals>) =>
  ({ type: 'CALCULATE_HERO_DEFAULT_VALUE', value }) as const;

export const clearHeroValuesAction = () =>
  ({ type: 'RESET_HERO_VALUES', isSignOfLoad: true }) as const;

export const resetHeroToDefaultValueAction = (title: string) =>
  ({ type: 'RESET_TO_DEFAULT_HERO_VALUE', title }) as const;

export const setHeroDisplayValuesAction = (title: string, value: JsonMoney) =>
  ({ type: 'SET_HERO_DISPLAY_VALUES', title, value }) as const;

type HeroValueAction = ReturnType<
  | typeof calculateDefaultHeroAction
  | typeof clearHeroValuesAction
  | typeof resetHeroToDefaultValueAction
  | typeof setHeroDisplayValuesAction
>;

export const heroValueReducer = (
  state: HeroValueState = initialState,
  action: HeroValueAction,
): HeroValueState => {
  switch (action.type) {
    case 'CALCULATE_HERO_DEFAULT_VALUE':
      // The display does not change yet. Without a total, ZERO_MONEY is the very record that
      // isTotalValueKnown compares with, so the total still counts as unknown.
      return { ...state, defaultValue: action.value?.totalValue ?? ZERO_MONEY };
    case 'RESET_HERO_VALUES':
      return initialState;
    case 'RESET_TO_DEFAULT_HERO_VALUE':
      // Takes the total from the state, not from the action, so a caller needs to know only the
      // title.
      return { ...state, displayedTitle: action.title, displayedValue: state.defaultValue };
    case 'SET_HERO_DISPLAY_VALUES':
      // defaultValue stays as it was, so a later reset can bring the total back without a new
      // load.
      return { ...state, displayedTitle: action.title, displayedValue: action.value };
    default:
      // Returning the same record for other actions keeps selectors from reporting a change.
      return state;
  }
};

export const selectHeroValue = (state: RootState) => state.dashboard.heroValue;
