import type { App } from './support/app';
import { journey, phone } from './support/journey';

/** The bell tells that something is new by its value, as a screen reader reads it. */
const seeBell = (app: App, value: 'New' | '') =>
  app.phone.locator(`[aria-label="Messages"][aria-valuetext="${value}"]`).waitFor();

const tapDone = (app: App) => app.tap(phone === 'ios' ? 'Done' : 'Back');

journey(
  'reads a message, deletes it, and has seen all notices',
  { participant: 'emma' },
  async app => {
    await seeBell(app, 'New');
    await app.tap('Messages');
    await app.see('Undelivered Mail', 'NEW');

    await app.tap('Your annual statement');
    await app.see('This message is for information only and is no investment advice.');
    await app.tap('Delete');
    await app.see('Shareholder meeting');
    await app.seeNoMore('Your annual statement');

    await tapDone(app);
    await seeBell(app, '');
    await app.restart();
    await app.see('Total Portfolio Value');
    await app.tap('Messages');
    await app.see('Undelivered Mail', 'Shareholder meeting');
    await app.seeNoMore('NEW');
    await app.seeNoMore('Your annual statement');
    await tapDone(app);
    await seeBell(app, '');
  },
);
