import { equal } from 'node:assert/strict';
import type { App } from './support/app';
import { journey } from './support/journey';

const hero = async (app: App): Promise<string> => {
  const [title, currency, value] = await Promise.all(
    ['HeroTitle', 'MoneyHeaderCurrency', 'MoneyHeaderValue'].map(text =>
      app.findTestId(`chartsContainer${text}`).textContent(),
    ),
  );
  return `${title}, ${currency}${value}`;
};

/** Taps a part of the chart in view, and once more to end the selection. */
const tapPart = async (app: App, name: RegExp, title: string): Promise<void> => {
  const total = await hero(app);
  const part = app.phone.getByRole('button', { name });
  await app.press(part);
  equal(await hero(app), await part.getAttribute('aria-label'));
  await app.press(part);
  equal(await hero(app), total);
  await app.see(title);
};

journey('looks into each chart of the portfolio', { participant: 'anna' }, async app => {
  await app.see('Total Portfolio Value', 'TASKS', 'QUOTE', 'IN PROGRESS');
  await tapPart(app, /^Available, /, 'Total Portfolio Value');
  await app.tapTestId('chartsViewerPage1');
  await tapPart(app, /^Available Today, /, 'Portfolio Value Over Time');
  await app.tapTestId('chartsViewerPage2');
  await tapPart(app, /^Total Value of Stock Options, /, 'Portfolio Value By Type');
});

journey('opens a task, and leaves it for later', { participant: 'anna' }, async app => {
  await app.tap('You have a new grant');
  await app.seeNoMore('TASKS');
  await app.tap('Cancel');
  await app.see('TASKS');
});

journey('refreshes, without network and with it again', { participant: 'anna' }, async app => {
  await app.see('Total Portfolio Value');
  await app.tapTestId('chartsViewerPage1');
  await app.see('Portfolio Value Over Time');
  await app.refresh();
  await app.see('Total Portfolio Value');

  await app.page.context().setOffline(true);
  await app.refresh();
  await app.see(
    "We're unable to show holdings information at the moment. Try later.",
    "Events couldn't be loaded. Try later.",
  );
  await app.page.context().setOffline(false);
  await app.refresh();
  await app.see('Total Portfolio Value', 'TASKS', 'QUOTE', 'IN PROGRESS');
});

journey(
  'keeps its value when the portfolio tab cannot be refreshed',
  { participant: 'anna' },
  async app => {
    await app.see('Total Portfolio Value');
    const value = await hero(app);
    await app.tap('Portfolio');
    await app.see('Stock Options');
    await app.answer({ field: 'portfolio', status: 500 });
    await app.refresh();
    await app.see("We're unable to show holdings information at the moment. Try later.");
    await app.tap('Dashboard');
    equal(await hero(app), value);
  },
);

journey('leaves out a card that cannot be drawn', { participant: 'anna' }, async app => {
  await app.see('Total Portfolio Value');
  await app.answer({
    path: '*portfolioSummary*',
    body: {
      simpleFundInfos: [{ fundPK: '1', longName: 'Shares' }],
      shortQuotes: [{ fundPK: '1', fmv: true, last: { amount: 'n/a', currency: 'USD' } }],
    },
  });
  await app.refresh();
  await app.see('TASKS', 'IN PROGRESS');
  await app.seeNoMore('QUOTE');
  await app.refresh();
  await app.see('Total Portfolio Value', 'QUOTE');
});

journey('has nothing yet, once all has been loaded', { participant: 'ben' }, async app => {
  await app.see('We have nothing to show you right now.');
  await app.answer({ path: '*tasks', status: 500 });
  await app.refresh();
  await app.see("Some of your information couldn't be loaded. Try later.");
  await app.answer({ field: 'events', status: 500 });
  await app.refresh();
  await app.see("Events couldn't be loaded. Try later.");
});
