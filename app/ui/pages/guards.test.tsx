import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { createTestStore } from '../../start/testStore';
import { guardedPart } from './DrawingGuard';
import { OvOuterListView } from './OvOuterListView';
import { PageGuard } from './PageGuard';
import { FlatListWithSeparator } from '../rows/FlatListWithSeparator';
import { PageRefreshControl } from './PageRefreshControl';

type Holding = { readonly name?: string };

const nameOf = ({ name }: Holding) => {
  if (name === undefined) {
    throw new Error('A holding without a name');
  }
  return <Text>{name}</Text>;
};

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('a row that cannot be drawn leaves out itself, until it can', () => {
  const list = (data: readonly Holding[]) => (
    <FlatListWithSeparator
      data={data}
      keyExtractor={(_, index) => `${index}`}
      renderItem={({ item }) => nameOf(item)}
    />
  );
  const { rerender } = render(list([{ name: 'Options' }, {}, { name: 'Shares' }]));
  expect(screen.getAllByText(/./)).toHaveLength(2);

  rerender(list([{ name: 'Options' }, { name: 'Savings' }, { name: 'Shares' }]));
  expect(screen.getByText('Savings')).toBeOnTheScreen();
});

test('a part that cannot be drawn leaves what stands around it', () => {
  const Part = guardedPart(nameOf);
  render(
    <>
      <Part />
      <Part name="Options" />
    </>,
  );
  expect(screen.getByText('Options')).toBeOnTheScreen();
});

test.each([
  [1, 'Try Again'],
  [2, 'Shares'],
])('of a page with %d parts, the first of which cannot be drawn, %s is left', (count, left) => {
  const Part = ({ name }: Holding) => nameOf({ name });
  render(
    <Provider store={createTestStore()}>
      <PageGuard refreshControl={<PageRefreshControl onRefresh={() => {}} refreshing={false} />}>
        <OvOuterListView>
          <Part />
          {count > 1 && <Part name="Shares" />}
        </OvOuterListView>
      </PageGuard>
    </Provider>,
  );
  expect(screen.getByText(left)).toBeOnTheScreen();
});

test('a page that cannot be drawn offers to load it again, and shows what came', () => {
  let holding: Holding = {};
  const onRefresh = jest.fn();
  const store = createTestStore();
  const page = (refreshing: boolean) => (
    <Provider store={store}>
      <PageGuard
        refreshControl={<PageRefreshControl onRefresh={onRefresh} refreshing={refreshing} />}
      >
        {() => nameOf(holding)}
      </PageGuard>
    </Provider>
  );
  const { rerender } = render(page(false));
  fireEvent.press(screen.getByText('Try Again'));
  expect(onRefresh).toHaveBeenCalledTimes(1);

  rerender(page(true));
  expect(screen.getByText('Try Again')).toBeOnTheScreen();

  holding = { name: 'Options' };
  rerender(page(false));
  expect(screen.getByText('Options')).toBeOnTheScreen();
});
