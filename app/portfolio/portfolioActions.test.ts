/*
 * Tests the portfolio requests and the handling of the display currency with a real app store and
 * a test service in place of the network. One part checks the paths that are requested, the other
 * which stored records survive a change of currency.
 */
import { json, signIn, startTestService, testLaunchData } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { createAppStore } from '../start/appStore';
import { testAccount } from '../start/testStore';
import {
  rpcGrantDetail,
  rpcPortfolioSummary,
  rpcStockCertificateDetail,
  setDisplayCurrency,
} from './portfolioActions';
import { portfolioYearlySummary } from './portfolioApi';

/**
 * One linked account, whose default display currency the later test watches.
 */
const launchData = { ...testLaunchData, allLinkedPtps: [testAccount()] };

/**
 * The launch data goes into the store before any request is dispatched, and each call gives a
 * fresh store, so no records carry over between cases.
 */
const signedInStore = () => {
  signIn();
  const store = createAppStore();
  store.dispatch(setLaunchData(launchData));
  return store;
};

// Undefined and null must both leave the currency out entirely. With EUR, three requests append it
// as a path segment and the yearly summary as a query parameter.
test.each([
  ['', '', undefined],
  ['', '', null],
  ['/EUR', '?displayCurrency=EUR', 'EUR'],
])('paths end with "%s" and "%s" for the currency %s', async (segment, query, currency) => {
  const { requests } = startTestService(() => json(200, {}));
  const store = signedInStore();
  await store.dispatch(rpcPortfolioSummary('1', currency));
  // The slash in the ID has to arrive as %2F, or it would split the path into another segment.
  await store.dispatch(rpcGrantDetail('a/b', currency));
  await store.dispatch(rpcStockCertificateDetail('3', currency));
  // Called directly with the launch data, not dispatched, as it does not go through the store.
  await portfolioYearlySummary(launchData, '1', currency);
  expect(requests.map(({ path }) => path)).toEqual([
    `ov-ptpapi/v1/portfolio/portfolioSummary/1${segment}`,
    `ov-ptpapi/v1/portfolio/grantDetail/a%2Fb${segment}`,
    `ov-ptpapi/v1/portfolio/stockCertificateDetail/3${segment}`,
    `ov-ptpapi/v1/participants/1/yearly-summary${query}`,
  ]);
});

// Only account 1 with EUR changes the default of the linked account. An undefined currency, or one
// set for account 2, leaves it at USD, yet the records are dropped in all three cases.
test.each([
  ['1', 'EUR', 'EUR'],
  ['1', undefined, 'USD'],
  ['2', 'EUR', 'USD'],
])(
  'a new display currency drops every record: account %s, %s',
  async (employeePK, currency, defaultDisplayCurrency) => {
    startTestService(() => json(200, {}));
    const store = signedInStore();
    await store.dispatch(rpcPortfolioSummary('1', 'USD'));
    await store.dispatch(rpcGrantDetail('2', 'USD'));
    // Makes sure that a record was really stored, as otherwise its absence later would prove
    // nothing.
    expect(store.getState().portfolio.portfolioGrantDetailRpcDatas['2']?.payload).toEqual({});

    store.dispatch(setDisplayCurrency(employeePK, currency));
    const { portfolio, launch } = store.getState();
    // toEqual ignores properties that are undefined, so the case without a currency does not tell
    // whether its key was stored.
    expect(portfolio).toEqual({
      displayCurrencies: { [employeePK]: currency },
      portfolioSummaryRpcDatas: {},
      portfolioGrantDetailRpcDatas: {},
      portfolioStockCertificateDetailRpcDatas: {},
    });
    expect(launch.launchData?.allLinkedPtps).toMatchObject([{ defaultDisplayCurrency }]);
  },
);

// The currency is set before the summary is loaded, so the second, identical call is the only one
// that could drop the record.
test('the same display currency again keeps what open pages show', async () => {
  startTestService(() => json(200, {}));
  const store = signedInStore();
  store.dispatch(setDisplayCurrency('1', 'USD'));
  await store.dispatch(rpcPortfolioSummary('1', 'USD'));
  store.dispatch(setDisplayCurrency('1', 'USD'));
  expect(store.getState().portfolio.portfolioSummaryRpcDatas['1']?.payload).toEqual({});
});
