/*
 * Walks down from the list of holdings to grants, offerings and certificates, checking at every
 * level what the phone draws. Four of the five journeys change the service's answers or the
 * currency on the way, or come back up step by step, to see that the screens follow. A prepared
 * answer has to be in place before the tap or refresh that asks for it. Without a number of times
 * it serves one request, so the next attempt reaches the ordinary data.
 */
import type { App } from './support/app';
import { journey } from './support/journey';

const openHolding = async (app: App, name: string): Promise<void> => {
  await app.tap('Portfolio');
  // The home tab, until it is gone, names holdings too.
  await app.see('Total Value');
  await app.tap(name);
};

journey(
  'follows a holding down to a grant’s events, in one currency and another',
  { participant: 'anna' },
  async app => {
    await openHolding(app, 'Stock Options');
    await app.see('$80,992.00', 'UPCOMING EVENTS', '1,200 Outstanding');
    await app.tap('Growth Options');
    await app.see('$41.50');

    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    await app.tap('Euros');
    // The tab returns to the grant that was left open, not to the list. Its price is now converted
    // at 0.92: $41.50 becomes €38.18.
    await app.tap('Portfolio');
    await app.see('Growth Options', '€38.18');
    await app.tap('More Recent Activity');
    await app.see('800; €21,428.23');

    // One step back leaves the activity, the second leaves the grant. The holding beneath was
    // drawn in dollars before, and must now show 80,992.00 × 0.92 = 74,512.64.
    await app.back();
    await app.back();
    await app.see('€74,512.64');
    await app.tap('Expired Grants');
    await app.tap('Welcome Options');
    await app.see('Ended');
  },
);

journey(
  'looks into an offering, whose events come at the second attempt',
  { participant: 'anna' },
  async app => {
    await openHolding(app, 'Employee Stock Purchase Plan');
    await app.see('VESTING INFORMATION', 'RESTRICTION INFORMATION');
    await app.tap('QUANTITY');
    await app.see('Total Shares', '138.5');

    await app.answer({ path: 'graphql', status: 500 });
    await app.tap('Current offering');
    await app.seePart('There was an error');
    await app.refresh();
    await app.see('RECENT EVENTS', '$640.00', 'Make changes');
  },
);

journey(
  'draws of a thousand events only those near the screen',
  { participant: 'anna' },
  async app => {
    await openHolding(app, 'Employee Stock Purchase Plan');
    // Titles count down, newest first: index 0 is Contribution 1000, index 40 is Contribution 960
    // and index 100 is Contribution 900.
    const pastEvents = Array.from({ length: 1000 }, (_, index) => ({
      title: `Contribution ${1000 - index}`,
      details: '$640.00',
      date: '2026-01-01',
    }));
    await app.answer({ field: 'offering', body: { data: { offering: { pastEvents } } } });
    await app.tap('Current offering');
    await app.see('Contribution 1000');
    await app.seeNoMore('Contribution 900');
    // Playwright turns the wheel wherever the pointer is, so the pointer has to be over the phone
    // first.
    await app.phone.hover();
    await app.page.mouse.wheel(0, 7500);
    await app.see('Contribution 960');
  },
);

journey('reads the legend of a certificate', { participant: 'anna' }, async app => {
  await openHolding(app, 'Stock certificates');
  await app.tap('LRK-000871');
  await app.see('Current Value', 'Exercise (EX-12264)');
  await app.tap('Transfer restriction');
  await app.see('These shares may be transferred only with the consent of the company.');

  await app.back();
  await app.back();
  await app.tap('Cancelled Securities');
  await app.tap('LRK-000112');
  await app.see('Cost Basis', 'Transferred to a broker');
  await app.seeNoMore('Current Value');
});

journey('loads a grant again that cannot be drawn', { participant: 'anna' }, async app => {
  await openHolding(app, 'Stock Options');
  // The request itself succeeds, but a string stands where a list belongs, so the failure only
  // arises in using the answer.
  await app.answer({ path: '*grantDetail*', body: { summaryData: 'not a list' } });
  await app.tap('Growth Options');
  await app.tap('Try Again');
  await app.see('$41.50');

  // Two fast taps on the way back close one screen.
  await app.find('Back').dblclick();
  // Both texts belong to the holding. Had the second tap counted as well, the app would be back at
  // the list of holdings.
  await app.see('Growth Options', 'UPCOMING EVENTS');
});
