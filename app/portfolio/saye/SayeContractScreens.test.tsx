import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import {
  json,
  signInWithExpiredToken,
  signIn,
  startTestService,
  tokenAnswer,
} from '../../core/net/testService';
import { createTestStore } from '../../start/testStore';
import { PageRefreshControl } from '../../ui/pages/PageRefreshControl';
import { setDisplayCurrency } from '../portfolioActions';
import { testAwardType, testSummary } from '../testPortfolio';
import { rpcSayeContractSummaryTxList } from './sayeContractActions';
import { SayeContractEmployeeFileScreen } from './SayeContractEmployeeFileScreen';
import { SayeContractManagementScreen } from './SayeContractManagementScreen';
import { SayeContractScreen } from './SayeContractScreen';
import { testContract, testContractSummary } from './testSayeContract';

const open = (page: ReactElement) => {
  const store = createTestStore();
  render(<Provider store={store}>{page}</Provider>);
  return store;
};

const routeWith = <Props extends object>(props: Props) => ({
  name: 'route',
  params: { props: { ...props, titleOverride: undefined } },
});
const navigation = {} as Parameters<typeof SayeContractScreen>[0]['navigation'];

const EXPIRED = testContractSummary({
  contractPK: '72',
  contractDefName: 'Old one',
  expired: true,
});

const contracts = (
  <SayeContractManagementScreen
    isCompanyPrivate={false}
    portfolioChunk={testAwardType({ saye: true })}
    portfolioSummary={testSummary()}
    showZBRetailAccounts={false}
  />
);

test.each([
  [
    'with an active contract, expired ones are folded away',
    [testContractSummary(), EXPIRED],
    false,
  ],
  ['expired contracts alone are shown', [EXPIRED], true],
])('%s, at first and after a refresh', async (_, summaries, areShown) => {
  signIn();
  const { tx } = testContract();
  startTestService(() => json(200, { summaryTxs: summaries.map(summary => ({ summary, tx })) }));
  const store = open(contracts);
  const [hide, show] = ['Hide Expired Contracts', 'Show Expired Contracts'];
  const [first, other] = areShown ? [hide, show] : [show, hide];

  fireEvent.press(await screen.findByText(first));
  expect(!!screen.queryByText('Old one')).toBe(!areShown);
  expect(screen.getByText(other)).toBeOnTheScreen();

  await act(() => store.dispatch(rpcSayeContractSummaryTxList('1', undefined, true)));
  expect(!!screen.queryByText('Old one')).toBe(areShown);
});

test('a contract without a sound summary leaves out itself, or cannot be shown', async () => {
  signIn();
  const unsound = { ...testContractSummary(), optionsGranted: {} };
  const summaryTxs = [{}, { summary: unsound }, { summary: EXPIRED }, null];
  startTestService(({ path }) => json(200, path.endsWith('txs') ? { summaryTxs } : {}));
  open(contracts);
  expect(await screen.findByText('Old one')).toBeOnTheScreen();

  open(<SayeContractScreen navigation={navigation} route={routeWith({ sayeContractPK: '71' })} />);
  expect(await screen.findByText(/^There was an error/)).toBeOnTheScreen();
});

test('a pull on the contracts refreshes the whole tab', async () => {
  signIn();
  const { requests } = startTestService(() => json(200, { summaryTxs: [] }));
  open(contracts);
  const refreshControl = await waitFor(() => screen.UNSAFE_getByType(PageRefreshControl));

  act(() => {
    refreshControl.props.onRefresh();
  });
  await waitFor(() =>
    expect(requests.map(({ path }) => path)).toContain('ov-ptpapi/v1/portfolio/portfolioSummary/1'),
  );
});

test('an open contract is fetched again in a new display currency', async () => {
  signIn();
  const { requests } = startTestService(() => json(200, testContract()));
  const store = open(
    <SayeContractScreen navigation={navigation} route={routeWith({ sayeContractPK: '71' })} />,
  );
  await screen.findByText('SS-1');

  act(() => store.dispatch(setDisplayCurrency('1', 'EUR')));
  expect(screen.queryByText('SS-1')).toBeNull();
  expect(await screen.findByText('SS-1')).toBeOnTheScreen();
  expect(requests.map(({ path }) => path)).toEqual([
    'ov-ptpapi/v1/saye-contracts/71',
    'ov-ptpapi/v1/saye-contracts/71?displayCurrency=EUR',
  ]);
});

test('a document loads with a token that has not expired', async () => {
  signInWithExpiredToken();
  startTestService(
    () => json(404),
    () => tokenAnswer('new'),
  );
  open(
    <SayeContractEmployeeFileScreen
      navigation={navigation}
      route={routeWith({ sayeContractPK: '71', fileType: 'MATURITY_STATEMENT' as const })}
    />,
  );
  const page = await screen.findByTestId('sayeContractEmployeeFileScreen');
  expect(page).toHaveProp('source', {
    uri: 'https://service.example/ov-ptpapi/v1/saye-contracts/71/maturity-statement',
    headers: expect.objectContaining({ Authorization: 'Bearer new' }),
  });
});
