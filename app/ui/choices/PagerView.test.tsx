/*
 * Checks how PagerView reports moves, with the native pager replaced by a plain View. That View
 * never turns a page, so the tests send its pageSelected event themselves and look at the calls
 * and dots that follow.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { PagerView, type PagerViewHandle } from './PagerView';

/**
 * Jest lifts the mock below above this line and lets its factory use outer variables only if their
 * names begin with "mock". It is read at rendering, when it has its value.
 */
const mockSetPage = jest.fn();

jest.mock('react-native-pager-view', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  const Pages = ({ ref, ...props }: { ref: object }) => {
    useImperativeHandle(ref, () => ({ setPage: mockSetPage }));
    return <View {...props} testID="pages" />;
  };
  return { __esModule: true, default: Pages };
});

const rest = (position: number) =>
  fireEvent(screen.getByTestId('pages'), 'pageSelected', { nativeEvent: { position } });

const activeDot = () => screen.getByRole('button', { selected: true }).props.testID;

test('reports each move once, however the page was turned', () => {
  const onPageChanged = jest.fn();
  const pager = createRef<PagerViewHandle>();
  render(
    <PagerView contentHeight={100} onPageChanged={onPageChanged} ref={pager} testID="quotes">
      <Text>One</Text>
      <Text>Two</Text>
      <Text>Three</Text>
    </PagerView>,
  );

  // The pager naming the page it started on is not a move.
  rest(0);
  expect(onPageChanged).not.toHaveBeenCalled();

  rest(1);
  expect(activeDot()).toBe('quotesViewerPage1');

  fireEvent.press(screen.getByTestId('quotesViewerPage2'));
  rest(2);
  // Page 2 is active by now, so this press adds neither a setPage call nor a report.
  fireEvent.press(screen.getByTestId('quotesViewerPage2'));

  act(() => pager.current?.onIndicatorPressed(0));
  rest(0);
  expect(activeDot()).toBe('quotesViewerPage0');

  expect(onPageChanged.mock.calls).toEqual([[1], [2], [0]]);
  // The swipe to page 1 is missing here, since the pager made that move itself.
  expect(mockSetPage.mock.calls).toEqual([[2], [0]]);
});

test('a single page has no dots and cannot be swiped', () => {
  render(
    <PagerView contentHeight={100} testID="quotes">
      <Text>One</Text>
    </PagerView>,
  );

  expect(screen.queryByTestId('quotesViewerPageIndicatorGroup')).toBeNull();
  expect(screen.getByTestId('pages').props.scrollEnabled).toBe(false);
});
