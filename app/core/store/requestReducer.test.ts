/*
 * Checks the request slice by replaying actions through its reducer and putting the five questions
 * to the resulting state. The table covers each stage of a request; the last test looks at the
 * data, the error text and the identity of the reset state.
 */
import {
  didRequestReducerReceiveError,
  isRequestReducerLoading,
  isRequestReducerLoadingWithoutErrors,
  isRequestReducerRefreshing,
  RequestReducer,
  shouldRequestReducerRefresh,
} from './requestReducer';

const plansRequest = new RequestReducer<string[]>('plans');
/**
 * Can be taken off the instance because they are arrow functions, which keep their `this`.
 */
const { requestAction, responseAction, errorAction, resetAction } = plansRequest;

type Action = Parameters<ReturnType<typeof plansRequest.getReducer>>[1];

const after = (...actions: readonly Action[]) =>
  actions.reduce(plansRequest.getReducer(), plansRequest.getInitialState());

// An empty list counts as data, so "loaded nothing" answers like "loaded". "Failed" should refresh
// although it was loaded before, since the error drops the data.
test.each([
  // [state, error, loading, loading without errors, refreshing, should refresh]
  ['initial', after(), [false, true, true, false, true]],
  ['first request', after(requestAction()), [false, true, true, false, false]],
  ['loaded', after(responseAction(['a'])), [false, false, false, false, false]],
  ['loaded nothing', after(responseAction([])), [false, false, false, false, false]],
  ['refresh', after(responseAction(['a']), requestAction()), [false, true, true, true, false]],
  ['failed', after(responseAction(['a']), errorAction('no')), [true, true, false, false, true]],
  ['reset', after(responseAction(['a']), resetAction()), [false, true, true, false, true]],
])('%s', (_, state, answers) => {
  expect([
    didRequestReducerReceiveError(state),
    isRequestReducerLoading(state),
    isRequestReducerLoadingWithoutErrors(state),
    isRequestReducerRefreshing(state),
    shouldRequestReducerRefresh(state),
  ]).toEqual(answers);
});

test('keeps its data while it refreshes, and the text of a failure', () => {
  expect(after(responseAction(['a']), requestAction()).data).toEqual(['a']);
  expect(after(errorAction('no')).errorText).toBe('no');
  // `toBe` asks for the same object, not merely an equal one.
  expect(after(errorAction('no'), resetAction())).toBe(plansRequest.getInitialState());
});
