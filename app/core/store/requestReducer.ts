/*
 * Provides the state, actions and reducer for one kind of request, and the questions that views
 * and loaders ask of that state. A load dispatches `requestAction`, then either `responseAction`
 * or `errorAction`; the reducer recognises them by the instance's name in their type. The
 * questions combine data, error and refreshing, since none of these alone tells the stage.
 */
import type { AppAction } from './types';

/** The latest answer of one kind of request. */
export interface RequestReducerState<Data> {
  readonly data: Data | undefined;
  readonly isRefreshing: boolean;
  readonly error: boolean;
  readonly errorText: string;
}

interface RequestSliceAction extends AppAction {
  readonly payload?: unknown;
}

/** A named slice for one kind of request. Every instance has a name of its own: its actions carry it. */
export class RequestReducer<Data = unknown> {
  readonly actionName: string;
  private readonly initialState: RequestReducerState<Data> = {
    data: undefined,
    isRefreshing: false,
    error: false,
    errorText: '',
  };

  constructor(readonly name: string) {
    // `plans` gives `REQUEST_PLANS`. Names that differ only in case would share their actions, and
    // each slice would take the other's answers.
    this.actionName = name.toUpperCase();
  }

  /**
   * `isSignOfLoad` lets the action function runner hold this back during an unseen load. The
   * response has no such mark, so its data still arrive.
   */
  requestAction = () =>
    ({ type: `REQUEST_${this.actionName}`, payload: undefined, isSignOfLoad: true }) as const;

  responseAction = (payload: Data) => ({ type: `RESPONSE_${this.actionName}`, payload });

  errorAction = (errorText: string) =>
    ({ type: `ERROR_${this.actionName}`, payload: errorText, isSignOfLoad: true }) as const;

  resetAction = () => ({ type: `RESET_${this.actionName}`, payload: undefined });

  getInitialState = () => this.initialState;

  getReducer = () => this.reducer;

  private readonly reducer = (
    state: RequestReducerState<Data> = this.initialState,
    action: RequestSliceAction,
  ): RequestReducerState<Data> => {
    switch (action.type) {
      case `REQUEST_${this.actionName}`:
        // The data stay, so a page can go on showing them during a refresh; an earlier error goes.
        return { ...state, isRefreshing: true, error: false, errorText: '' };
      case `RESPONSE_${this.actionName}`:
        return { ...this.initialState, data: action.payload as Data };
      case `ERROR_${this.actionName}`:
        // Drops the data as well, which makes `shouldRequestReducerRefresh` true again, so
        // `loadIfNeeded` tries once more after a failure.
        return { ...this.initialState, error: true, errorText: action.payload as string };
      case `RESET_${this.actionName}`:
        return this.initialState;
      default:
        return state;
    }
  };
}

type Request = RequestReducerState<unknown>;

/**
 * Zero, false, an empty text and an empty list are data; only undefined and null are not.
 */
const hasData = ({ data }: Request) => data !== undefined && data !== null;

export const didRequestReducerReceiveError = (request: Request) => request.error;

/** Also true after a failure: the data are still missing. */
export const isRequestReducerLoading = (request: Request) =>
  !hasData(request) || request.isRefreshing;

export const isRequestReducerLoadingWithoutErrors = (request: Request) =>
  isRequestReducerLoading(request) && !request.error;

export const isRequestReducerRefreshing = (request: Request) =>
  hasData(request) && request.isRefreshing;

/**
 * False while a first request is on its way, which keeps `loadIfNeeded` from sending a second one.
 */
export const shouldRequestReducerRefresh = (request: Request) =>
  !hasData(request) && !request.isRefreshing;
