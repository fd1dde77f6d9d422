/** @jest-environment node */
import Big from 'big.js';
import { fieldOf, textOf } from './record';
import { listOf, startService, tokenFor } from './testClient';

/**
 * One promise for all the tests: each awaits it, so the service starts a single time and is closed
 * after the last.
 */
const service = startService();
afterAll(async () => (await service).close());

/**
 * `world` is a path prefix that ends in a slash. The token is asked for with the same prefix that
 * every later path gets, so both belong to one world. The returned function sends no body.
 */
const signIn = async (id: string, world = '') => {
  const { send } = await service;
  const token = await tokenFor(send, id, world);
  const headers = { Authorization: token };
  return async (path: string, method = 'GET') => send(`${world}${path}`, { method, headers });
};

/**
 * For each `txApiType` the path of its details and the field of the list item that holds the key.
 */
const DETAIL_PATHS = {
  ISOT: ['ov-ptpapi/v1/isots', 'isotGroupPK'],
  BSOT: ['ov-ptpapi/v1/bsots', 'bsotPK'],
  BSOT_ELECTION: ['ov-ptpapi/v1/bsot-elections', 'bsotElectionPK'],
  OFFERING_RELEASE: ['rest/participant/v2/offering-release', 'bsotPK'],
  WITHDRAWAL: ['ov-ptpapi/v1/withdrawals', 'spfWithdrawalPK'],
  WITHDRAWAL_REALTIME_TRANSACTION: [
    'ov-ptpapi/v1/withdrawals/realtime-transactions',
    'realtimeTransactionPK',
  ],
} as const;

/**
 * An ISOT item whose `isotGroupPK` is 88110 gives `ov-ptpapi/v1/isots/88110`. A type that is not
 * listed does not throw here: its path starts with `undefined/`.
 */
const detailPathOf = (item: unknown): string => {
  const [, [path, key] = []] =
    Object.entries(DETAIL_PATHS).find(([type]) => type === textOf(item, 'txApiType')) ?? [];
  return `${path}/${textOf(item, key ?? '')}`;
};

/**
 * Reads page after page until one is not full. The four lists of a page count together towards its
 * 25, so 80 transactions take four requests, the last with 5; exactly 25 take a second, empty one.
 */
const historyOf = async (get: Awaited<ReturnType<typeof signIn>>, employeePK: string) => {
  const pages: unknown[][] = [];
  do {
    const { body } = await get(
      `ov-ptpapi/v1/participants/${employeePK}/txHistory?index=${pages.length}&size=25`,
    );
    pages.push(
      ['txs', 'cancelledTxs', 'expiredTxs', 'elections'].flatMap(name => [
        ...listOf(fieldOf(body, name)),
      ]),
    );
  } while (pages.at(-1)?.length === 25);
  return pages.flat();
};

/**
 * Money that is absent counts as zero, so a sale without a cost can still be added up.
 */
const amount = (money: unknown): Big => Big(textOf(money, 'amount') ?? 0);

test.each([
  ['anna', '1001', 25],
  ['dieter', '1008', 1],
  ['emma', '1009', 5],
  ['paul', '1014', 80],
])('each transaction of %s has a detail whose amounts add up', async (id, employeePK, fewest) => {
  const get = await signIn(id);
  const items = await historyOf(get, employeePK);
  expect(items.length).toBeGreaterThanOrEqual(fewest);
  // No two items may lead to the same detail, which also shows that no page repeats an item of
  // another.
  expect(new Set(items.map(detailPathOf)).size).toBe(items.length);
  for (const item of items) {
    const { status, body } = await get(detailPathOf(item));
    // A detail without a `listItem` is compared with the item itself, so that for it only the
    // status counts.
    expect({ status, listItem: fieldOf(body, 'listItem') ?? item }).toEqual({
      status: 200,
      listItem: item,
    });
    const sold = fieldOf(fieldOf(body, 'summary'), 'summarySold');
    if (sold) {
      const fills = listOf(fieldOf(fieldOf(body, 'order'), 'fillsIfNotTooMany'));
      // What the exchange paid: price times quantity over the fills. The four parts must add up to
      // it to the cent. Where no fills are listed there is no gross to compare with, and the total
      // stands on both sides.
      const gross = fills.reduce<Big>(
        (total, fill) =>
          total.plus(amount(fieldOf(fill, 'fillPrice')).times(textOf(fill, 'fillQuantity') ?? 0)),
        Big(0),
      );
      const parts = ['netProceeds', 'companyProceeds', 'taxes', 'fees'];
      const total = parts.reduce((sum, name) => sum.plus(amount(fieldOf(sold, name))), Big(0));
      // The item stands on both sides so that a failure shows which transaction it was.
      expect({ item, total: total.toFixed(2) }).toEqual({
        item,
        total: (fills.length > 0 ? gross : total).toFixed(2),
      });
      expect(amount(fieldOf(sold, 'netProceeds')).gte(0)).toBe(true);
    }
  }
});

const SUMMARY = 'ov-ptpapi/v1/participants/1001/transactable-summary';
const PORTFOLIO = 'ov-ptpapi/v1/portfolio/portfolioSummary/1001';

/**
 * Each pair holds the quantity of the portfolio first and that of the summary second; two equal
 * values mean that both pages agree. Of the summary only the first exercise, its first component
 * and the first fund are read.
 */
const availableIn = async (get: Awaited<ReturnType<typeof signIn>>) => {
  const chunks = listOf(fieldOf((await get(PORTFOLIO)).body, 'chunks'));
  const summary = (await get(SUMMARY)).body;
  const [exercise] = listOf(fieldOf(summary, 'isotCreates'));
  const [component] = listOf(fieldOf(exercise, 'components'));
  const held = (name: string) =>
    textOf(
      chunks.find(chunk => textOf(chunk, 'name') === name),
      'availableQuantity',
    );
  const [shares] = listOf(fieldOf(fieldOf(summary, 'withdrawableSummary'), 'funds'));
  return {
    options: [held('Stock Options'), textOf(component, 'availableQuantity')],
    shares: [held('Employee Stock Purchase Plan'), textOf(shares, 'withdrawableUnrestrictedOnly')],
  };
};

test('what can be done agrees with the portfolio, and a cancelled exercise gives its options back', async () => {
  const send = await signIn('anna', 'w/cancelling/');
  expect(await availableIn(send)).toEqual({
    options: ['1450', '1450'],
    shares: ['138.5', '138.5'],
  });
  // The exercise had taken 100 options: 1450 are available before and 1550 after. The second
  // DELETE must come after this one, as it expects a refusal for what is already cancelled.
  expect(await send('ov-ptpapi/v1/isots/88110', 'DELETE')).toEqual({ status: 200, body: {} });
  expect((await availableIn(send)).options).toEqual(['1550', '1550']);
  expect(await send('ov-ptpapi/v1/isots/88110', 'DELETE')).toMatchObject({ status: 422 });
  expect((await send('ov-ptpapi/v1/isots/88110')).body).toMatchObject({
    listItem: { statusCancelled: true },
  });
});

test('an open order that sells its last shares brings its money, and options stay gone', async () => {
  const world = 'w/filling/';
  const { send } = await service;
  const get = await signIn('anna', world);
  const body = { employeePK: '1001', key: '88109', quantity: 110 };
  // Sent directly because the function from `signIn` takes no body. The 110 complete the 150 of
  // the order, which ends its wait for fills.
  await send(`${world}practice/fill`, { method: 'POST', body });
  expect((await get('ov-ptpapi/v1/isots/88109')).body).toMatchObject({
    listItem: { status: 'PROCESSED', pendingTxOrderFilledSoFar: '150' },
    summary: { fillAmounts: [{ fillType: 'SOLD', quantity: '150' }] },
  });
  expect((await availableIn(get)).options).toEqual(['1450', '1450']);
});
