import { deepEqual, equal, ok } from 'node:assert/strict';
import { journey } from './support/journey';

journey('reads on to the first transaction of many', { participant: 'paul' }, async app => {
  await app.tap('Transactions');
  await app.see('COMPLETE TRANSACTIONS', 'RL-9000');

  await app.answer({ path: '*txHistory', status: 500 });
  await app.tap('Load more');
  await app.see('Some information couldn’t be loaded. Try later.');
  await app.tap('OK');
  for (const lastOfPage of ['RL-8951', 'RL-8926']) {
    await app.tap('Load more');
    await app.see(lastOfPage);
  }
  await app.tap('Load more');
  await app.see("You're all caught up!", 'RL-8909');

  const pages = (await app.requests()).filter(({ path }) => path.endsWith('txHistory'));
  deepEqual(
    pages.map(({ query }) => query.index),
    ['0', '1', '1', '2', '3'],
  );
});

journey(
  'takes an exercise back, and finds its options on offer again everywhere',
  { participant: 'anna' },
  async app => {
    const IN_PROGRESS = '100 options, Leadership Options';
    await app.see(IN_PROGRESS);
    await app.tap('Transactions');
    await app.see('1,450');
    await app.tap('EX-21010');
    await app.tap('Cancel');
    await app.see('Would you like to cancel this transaction?');

    await app.answer({ method: 'DELETE', path: '*isots/*', status: 500 });
    await app.tap('Confirm');
    await app.see('Unable to cancel transaction');
    await app.tap('OK');
    await app.tap('Confirm');
    await app.see('Cancel successful');
    await app.tap('OK');

    await app.see('1,550');
    await app.seeNoMore('Awaiting receipt of $6,912.14');
    await app.tap('Load more');
    await app.see('CANCELLED TRANSACTIONS', 'EX-21010');
    await app.tap('Dashboard');
    await app.see('UPCOMING EVENTS');
    await app.seeNoMore(IN_PROGRESS);
  },
);

journey('marks an order that was filled meanwhile', { participant: 'ben' }, async app => {
  const orderFilledBy = (quantity: string) =>
    app.answer({
      path: '*txHistory',
      body: {
        txs: [
          {
            txApiType: 'ISOT',
            isotGroupPK: '7',
            status: 'OPEN',
            pendingTxOrderSubType: 'MARKET',
            pendingTxOrderFilledSoFar: quantity,
            pendingTxOrderMaximum: '100',
          },
        ],
      },
    });
  /** How strongly the status of the order is marked, once it reads so. */
  const markOf = (status: string) =>
    app
      .find(status)
      .locator('xpath=preceding-sibling::*')
      .evaluate(element => Number(getComputedStyle(element).opacity));
  const LATER = 'Open market order: 30 of 100 shares sold';

  await orderFilledBy('10');
  await app.tap('Transactions');
  equal(await markOf('Open market order: 10 of 100 shares sold'), 0);
  await orderFilledBy('30');
  await app.refresh();
  ok((await markOf(LATER)) > 0);
  await app.page.waitForTimeout(2500);
  equal(await markOf(LATER), 0);
});

journey('shows what arrives when some of it does not', { participant: 'anna' }, async app => {
  await app.answer({ path: '*txHistory', status: 500 });
  await app.tap('Transactions');
  await app.see('1,450', 'Some information couldn’t be loaded. Try later.');
  await app.refresh();
  await app.see('1,450', 'PENDING TRANSACTIONS');

  await app.tap('Exercise options');
  await app.see('Exercise Options', 'Cancel');
});

journey('finds the rest of what an answer damages', { participant: 'anna' }, async app => {
  await app.answer({ path: '*txHistory', body: { txs: { 0: {} } } });
  await app.answer({
    path: '*transactable-summary',
    remove: ['withdrawableSummary.funds.0.simpleFundInfo'],
  });
  await app.tap('Transactions');
  await app.see('1,450', 'Some information couldn’t be loaded. Try later.');
  await app.refresh();
  await app.see('PENDING TRANSACTIONS');
});

journey(
  'has nothing to show who has done nothing, and can do nothing',
  { participant: 'ben' },
  async app => {
    await app.tap('Transactions');
    await app.see('We have nothing to show you right now.');
  },
);
