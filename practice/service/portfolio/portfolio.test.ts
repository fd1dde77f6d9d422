/** @jest-environment node */
import Big from 'big.js';
import { fieldOf, textOf } from '../record';
import { listOf, startService, tokenFor } from '../testClient';

/**
 * One service is started for the whole module and kept as a promise, so each signIn awaits the
 * same instance and the tests share its state. The closing hook awaits it too, which also covers a
 * run in which no test has touched it.
 */
const service = startService();
afterAll(async () => (await service).close());

const EVENT = 'title subtitle details: description date';
/**
 * The fragment reads $cumulative, so an operation that spreads totalsQuery has to declare that
 * variable itself, as both totals queries do.
 */
const TOTALS = `
  fragment totalsQuery on Portfolio {
    portfolioType
    availableValue { ...money }
    unavailableValue { ...money }
    inProgressValue { ...money }
    totalValue { ...money }
    unavailable { years(options: { cumulative: $cumulative }) { ...yearlyBreakdown } }
  }
  fragment yearlyBreakdown on YearBreakdown {
    year
    value { ...money }
    funds { ...yearlyFundBreakdown }
    quantity
  }
  fragment yearlyFundBreakdown on FundBreakdown { fundId quantity value { ...money } isCash }
  fragment money on JsonMoney { amount currency }
`;
const RETAIL_ACCOUNTS = `
  fragment retailAccountsSubQuery on Portfolio {
    retailAccounts {
      holdingsType accountNumber accountType category accountState relayState
      shareHoldings { symbol quantity exchange marketValue { amount currency } }
      totalMarketValue { amount currency }
    }
  }
`;

/**
 * Each operation is sent as a complete document: it appends the fragments it spreads, once each,
 * because GraphQL rejects a document with an undefined, repeated or unused fragment.
 */
const QUERIES = {
  events: `query ($currentDate: String) {
    events {
      inProgressEvents(options: { sortOrder: DESC }) { ${EVENT} }
      upcomingEvents(options: { date: $currentDate, consolidation: true }) { ${EVENT} }
      pastEvents(options: { date: $currentDate, consolidation: true }) { ${EVENT} }
    }
  }`,
  modelling: `query ($displayCurrency: String) {
    portfolioModelling {
      portfolioData(displayCurrency: $displayCurrency) {
        availableValue fundId futureData { year monthIndex quantity value }
        modellingCategory typeName totalCashValue
      }
    }
  }`,
  totals: `query ($cumulative: Boolean) { portfolio { ...totalsQuery } } ${TOTALS}`,
  retailAccounts: `query { portfolio { ...retailAccountsSubQuery } } ${RETAIL_ACCOUNTS}`,
  totalsAndRetailAccounts: `query ($cumulative: Boolean) {
    portfolio { ...totalsQuery ...retailAccountsSubQuery }
  } ${TOTALS} ${RETAIL_ACCOUNTS}`,
  retailAccount: `query ($retailAccountNumber: String!) {
    retailAccount(zbBrokerageAccountNumber: $retailAccountNumber) {
      pastEvents(options: { sortOrder: DESC }) { ${EVENT} }
    }
  }`,
  offering: `query ($savingsPlanId: ID, $offeringSubscriptionId: ID, $currentDate: String) {
    offering(savingsPlanId: $savingsPlanId, id: $offeringSubscriptionId) {
      pastEvents(options: { date: $currentDate, sortOrder: DESC }) {
        ${EVENT} type category ...contribution
      }
    }
  }
  fragment contribution on CashContributionPortfolioEvent {
    type fundId planId offeringSubscriptionId
  }`,
};

/**
 * Binds one person's token and employee number to two helpers, so every later request of a test
 * goes out under the same headers. Both return only the body, so a test sees a failure through the
 * shape of what comes back.
 */
const signIn = async (id: string, employeePK: string) => {
  const { send } = await service;
  const token = await tokenFor(send, id);
  const headers = { Authorization: token, employeeId: employeePK };
  return {
    get: async (path: string) => (await send(path, { headers })).body,
    query: async (query: string, variables: object = {}) =>
      (await send('/graphql', { method: 'POST', headers, body: { query, variables } })).body,
  };
};

/**
 * Takes both forms in which amounts are told: a text such as "12.50 USD", cut at the space to
 * 12.50, or a record with an amount field. The currency is dropped, so callers must only add up
 * amounts of one currency.
 */
const amountOf = (money: unknown): Big =>
  Big(typeof money === 'string' ? (money.split(' ')[0] ?? '') : (textOf(money, 'amount') ?? ''));

/**
 * Eight fixed decimals make the sums comparable as text: 12.5 and 12.50 both become 12.50000000.
 * An empty list gives 0.00000000, so a kind of holding that someone lacks adds nothing.
 */
const total = (amounts: readonly unknown[]): string =>
  amounts.reduce<Big>((sum, amount) => sum.plus(amountOf(amount)), Big(0)).toFixed(8);

const each = (list: unknown, name: string) => listOf(list).map(entry => fieldOf(entry, name));

// The rows give sign-in name, employee number and currency. The totals query takes no currency but
// uses the one shown for the account, so the third column has to name that same currency;
// otherwise equal holdings would give different sums.
test.each([
  ['anna', '1001', 'USD'],
  ['ben', '1002', 'USD'],
  ['carla', '1003', 'USD'],
  ['dieter', '1008', 'EUR'],
  ['emma', '1009', 'GBP'],
  ['nora', '1021', 'USD'],
  ['jisoo', '1095', 'KRW'],
  ['ravi', '1022', 'GBP'],
  ['paul', '1014', 'USD'],
  ['uma', '1081', 'USD'],
])('every view of what %s holds comes to the same total', async (id, employeePK, currency) => {
  const { get, query } = await signIn(id, employeePK);
  const summary = await get(`ov-ptpapi/v1/portfolio/portfolioSummary/${employeePK}/${currency}`);
  const yearly = await get(
    `ov-ptpapi/v1/participants/${employeePK}/yearly-summary?displayCurrency=${currency}`,
  );
  const totals = fieldOf(
    fieldOf(await query(QUERIES.totals, { cumulative: true }), 'data'),
    'portfolio',
  );
  const model = fieldOf(
    fieldOf(
      fieldOf(await query(QUERIES.modelling, { displayCurrency: currency }), 'data'),
      'portfolioModelling',
    ),
    'portfolioData',
  );
  const retailAccounts = fieldOf(
    fieldOf(fieldOf(await query(QUERIES.retailAccounts), 'data'), 'portfolio'),
    'retailAccounts',
  );
  // The summary's chunks cover awards, plans and certificates but not brokerage accounts, so the
  // market value of the opened accounts is added to the three figures taken from it. The other
  // figures are compared as they come.
  const inRetailAccounts = each(
    listOf(retailAccounts).filter(one => textOf(one, 'accountState') === 'OPENED'),
    'totalMarketValue',
  );
  // With cumulative set, each year also holds what is available now and what came in earlier
  // years. With 100 available, 50 due in one year and 25 in the next, the years tell 150 and 175,
  // so the last one alone must equal the whole. If nothing is waiting there are no years, and the
  // available value stands in.
  const years = each(fieldOf(fieldOf(totals, 'unavailable'), 'years'), 'value');
  const types = ['awardTypes', 'savingsPlans', 'securities'].flatMap(name =>
    each(fieldOf(yearly, name), 'total'),
  );
  const whole = total([fieldOf(totals, 'totalValue')]);

  // The figures are compared as one object, so a failure shows at once which views disagree and
  // which still match. Parts in progress sit in futureValue or availableValue in the chunks but
  // have a field of their own in the totals, so each view needs its own list of names.
  expect({
    summary: total([fieldOf(summary, 'allChunksTotalValue'), ...inRetailAccounts]),
    chunks: total([...each(fieldOf(summary, 'chunks'), 'totalValue'), ...inRetailAccounts]),
    chunkParts: total([
      ...['availableValue', 'futureValue', 'potentialValue'].flatMap(name =>
        each(fieldOf(summary, 'chunks'), name),
      ),
      ...inRetailAccounts,
    ]),
    states: total(
      ['availableValue', 'unavailableValue', 'inProgressValue'].map(name => fieldOf(totals, name)),
    ),
    lastYear: total(years.length > 0 ? years.slice(-1) : [fieldOf(totals, 'availableValue')]),
    model: total([
      ...each(model, 'availableValue'),
      ...each(model, 'futureData').flatMap(future => each(future, 'value')),
    ]),
    types: total([...types.map(type => fieldOf(type, 'value')), ...each(types, 'cashValue')]),
  }).toEqual({
    summary: whole,
    chunks: whole,
    chunkParts: whole,
    states: whole,
    lastYear: whole,
    model: whole,
    types: whole,
  });
});

// chunkAmounts counts parts in progress as available when the fund is not on an exchange. Were
// they counted as future, as for a listed company, the 250 would shrink and the 750 would grow.
test('options of a private company that are being exercised have vested', async () => {
  const { get } = await signIn('hugo', '1012');
  const summary = await get('ov-ptpapi/v1/portfolio/portfolioSummary/1012');
  expect(summary).toMatchObject({ chunks: [{ availableQuantity: '250', futureQuantity: '750' }] });
});

// No currentDate is sent, so the service's own day decides. Matching arrays must have equal
// length, so this demands exactly one upcoming event and also that it is not told a second time
// among the past ones.
test('options have not lapsed until their last day is over', async () => {
  const { query } = await signIn('jisoo', '1095');
  expect(await query(QUERIES.events)).toMatchObject({
    data: { events: { upcomingEvents: [{ title: 'Expiry' }], pastEvents: [] } },
  });
});

// The path ends without a currency, which leaves each chunk in the currency chosen for its fund,
// while the sum over all chunks still needs a single one.
test('without conversion, each holding is told in its own currency', async () => {
  const { get } = await signIn('dieter', '1008');
  const summary = await get('ov-ptpapi/v1/portfolio/portfolioSummary/1008');
  const currencies = each(fieldOf(summary, 'chunks'), 'totalValue').map(value =>
    textOf(value, 'currency'),
  );
  // Comparing sets ignores how many chunks there are and in which order they come; only the
  // currencies that occur matter.
  expect(new Set(currencies)).toEqual(new Set(['EUR', 'USD']));
  expect(summary).toMatchObject({ allChunksTotalValue: { currency: 'EUR' } });
});

// The number of the row stands in the test's name. The third row passes a variable that its query
// does not declare, which GraphQL ignores.
test.each([
  [QUERIES.events, { currentDate: '2024-05-01T09:30:00+02:00' }],
  [QUERIES.modelling, {}],
  [QUERIES.retailAccounts, { cumulative: true }],
  [QUERIES.totalsAndRetailAccounts, { cumulative: true }],
  [QUERIES.retailAccount, { retailAccountNumber: '440-18821' }],
  [QUERIES.offering, { savingsPlanId: '81', offeringSubscriptionId: '501' }],
])("the app's query %# is answered", async (query, variables) => {
  const body = await (await signIn('anna', '1001')).query(query, variables);
  // An exact match on data alone also rules out an errors entry next to partly filled data.
  expect(body).toEqual({ data: expect.anything() });
  // A field whose resolver finds nothing comes back as null, so searching the text for that word
  // checks every selected field at any depth. Test data for this person must therefore fill all
  // the fields asked for.
  expect(JSON.stringify(body)).not.toContain('null');
});

// The field is unknown to the schema, so the query is refused in validation, before a resolver
// runs, with exactly one error.
test('a query for what is not there fails', async () => {
  const { query } = await signIn('anna', '1001');
  expect(await query('{ portfolio { colour } }')).toMatchObject({ errors: [expect.anything()] });
});
