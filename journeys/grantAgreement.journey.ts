import { isDeepStrictEqual } from 'node:util';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const AGREEMENT = 'rest/participant/v2/grants/*/agreement';

const closeDocument = async (app: App) => {
  if (phone === 'ios') {
    await app.tap('Back to the app');
  } else {
    await app.page.locator('iframe[title="Document"]').waitFor();
    await app.back();
  }
};

const seeDecisions = async (app: App, ...wanted: readonly object[]) => {
  const sent = (await app.requests()).filter(({ path }) => path.endsWith('/decision'));
  const decisions = sent.map(({ path, body, status }) => ({
    grant: path.split('/').at(-3),
    body,
    status,
  }));
  if (!isDeepStrictEqual(decisions, wanted)) {
    throw new Error(`The service was told ${JSON.stringify(decisions)}`);
  }
};

journey(
  'declines one new grant, with a reason, and accepts the next',
  { participant: 'vera' },
  async app => {
    // Left open, both lists tell of the new grant later.
    await app.tap('Settings');
    await app.tap('Account Documents');
    await app.tap('Agreements');
    await app.tap('Grant Agreements');
    await app.tap('Portfolio');
    await app.tap('More Upcoming Events');

    await app.tap('Dashboard');
    await app.tap('You have a new grant');
    await app.see('Leadership Options', 'at $82.5375');

    // The text of the agreement comes at the second attempt.
    await app.answer({ path: `${AGREEMENT}/documents/*`, status: 500 });
    await app.tap('View grant agreement');
    await app.tap('Try Again');
    await app.see('Cancel');
    await app.tap('Back');

    // Left while it is on its way, and opened again.
    await app.answer({ path: 'rest/participant/v4/files/*', hold: true });
    await app.tap('Plan Rules');
    await app.back();
    await app.see('View grant agreement');
    await app.release();
    await app.tap('Plan Rules');
    await closeDocument(app);
    await app.see('View grant agreement');
    await app.answer({ path: 'rest/participant/v4/files/*', status: 404 });
    await app.tap('Plan Rules');
    await app.tap('OK');

    await app.tap('Decline');
    const reason = ` ${'No! '.repeat(499)}No!`;
    await app.page.keyboard.insertText(`${reason}!`);
    await app.tap('Decline this grant');
    await app.see('Reason too long ');
    await app.tap('OK');
    await app.tap('Why are you declining this grant?');
    await app.page.keyboard.press('Control+End');
    await app.page.keyboard.press('Backspace');
    await app.answer({ path: `${AGREEMENT}/decision`, status: 500 });
    await app.tap('Decline this grant');
    await app.tap('Try Again');
    await app.see('Done');
    await app.tap('Done');

    await app.tap('You have a new grant');
    await app.see('Spring Award');
    await app.tap('Accept');
    await app.see('Hang on!');
    await app.tap('OK');
    await app.tap('View grant agreement');
    await closeDocument(app);
    await app.answer({ path: `${AGREEMENT}/decision`, hold: true });
    await app.tap('Accept');
    await app.seeNoMore('Cancel');
    await app.back();
    await app.see('View grant agreement');
    await app.release();
    await app.see('Congratulations!');
    await app.tap('Done');

    const declined = { decision: 'DISAGREED', reason };
    await seeDecisions(
      app,
      { grant: '19301', body: declined, status: 500 },
      { grant: '19301', body: declined, status: 204 },
      { grant: '19402', body: { decision: 'AGREED' }, status: 204 },
    );

    await app.tap('Settings');
    await app.see('Spring Award (NEW-19402)');
    await app.tap('Portfolio');
    await app.see('Upcoming Events', 'Spring Award');
    await app.back();
    await app.see('Total Value');
    await app.tap('Restricted Share Units');
    await app.see('Spring Award');
  },
);

journey(
  'accepts a grant that cannot be declined, once it has loaded',
  { participant: 'vera' },
  async app => {
    await app.tap('Settings');
    await app.tap('Account Documents');
    await app.see('Agreements');

    await app.tap('Dashboard');
    await app.answer({ path: AGREEMENT, status: 500 });
    const tasks = app.phone.getByText('You have a new grant');
    await app.press(tasks.first());
    await app.see('Error');
    await app.tap('Try Again');
    await app.see('Welcome Award');
    // On a phone the others take taps until the page has slid over them.
    await tasks.nth(1).dispatchEvent('click');

    await app.answer({ path: `${AGREEMENT}/decision`, status: 500 });
    await app.tap('Accept this grant');
    await app.tap('Try Again');
    await app.see('Congratulations!');
    const accepted = { grant: '19406', body: { decision: 'AGREED' } };
    await seeDecisions(app, { ...accepted, status: 500 }, { ...accepted, status: 204 });
    await app.tap('Account Documents');
    await app.seeNoMore('Congratulations!');
    await app.tap('Agreements');
    await app.tap('Grant Agreements');
    await app.phone.getByText(/^Welcome Award/).waitFor();
  },
);

journey(
  'accepts a grant once each of its documents was opened and confirmed',
  { participant: 'vera', features: ['-documentsSection'] },
  async app => {
    await app.tap('Transactions');
    await app.see('We have nothing to show you right now.');

    await app.tap('Dashboard');
    await app.tap('You have a new grant');
    await app.see('Leadership Options');
    const confirm = (index: number) =>
      app.press(app.phone.getByText('I have read and understood the above').nth(index));

    await app.tap('View grant agreement');
    await app.tap('Back');
    await confirm(0);
    // An Android phone finds that this is no PDF.
    await app.answer({ path: 'rest/participant/v4/files/*', body: {} });
    await app.tap('Plan Rules');
    await (phone === 'ios' ? closeDocument(app) : app.tap('OK'));
    await confirm(1);
    // What cannot be had does not stand in the way, nor does what this phone has no app for.
    if (phone === 'ios') {
      await app.answer({ path: 'rest/participant/v4/files/*', status: 503 });
    }
    await app.tap('Tax Guide');
    if (phone === 'ios') {
      await app.tap('OK');
    } else {
      await app.see('Open Play Store');
      await app.tap('Cancel');
    }
    await confirm(2);
    await app.tap('Accept');
    await app.see('Congratulations!');
    await seeDecisions(app, { grant: '19301', body: { decision: 'AGREED' }, status: 204 });

    // There is no list of them to lead to.
    await app.seeNoMore('Account Documents');
    await app.tap('Done');
    await app.tap('Transactions');
    await app.see('Exercise options');
  },
);

journey(
  'is not offered a grant again that was declined late',
  { participant: 'vera' },
  async app => {
    await app.tap('You have a new grant');
    await app.see('Leadership Options');
    await app.tap('Decline');
    await app.type('Why are you declining this grant?', 'No.');
    await app.answer({ path: '*/decision', drop: true, late: true, hold: true });
    await app.tap('Decline this grant');
    await app.see('This may have gone through, so check whether it has before you try again.');
    await app.release();
    await app.tap('OK');
    await app.tap('You have a new grant');
    await app.see('Spring Award');
  },
);
