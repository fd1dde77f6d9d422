/*
 * Goes through the settings: documents, currency, contacts, disclosures, profile and brand
 * colours. The currency gets the closest look, because the phone and the service may disagree
 * about it when an answer is refused, lost or late; its journeys therefore compare amounts on
 * several screens. Where the app hands over to something outside, the journeys check what was
 * opened and then return, and the two editions differ in when they do so.
 */
import type { App } from './support/app';
import { journey, phone } from './support/journey';

/**
 * Checks the address handed over and comes back, so that the next step finds the app in front
 * again.
 */
const expectOutside = async (app: App, address: string) => {
  await app.see(address);
  await app.tap('Back to the app');
};

const anna = { participant: 'anna' };

journey('reads a grant agreement, what belongs to it, and a statement', anna, async app => {
  await app.tap('Settings');
  await app.tap('Account Documents');
  await app.tap('Agreements');
  await app.tap('Grant Agreements');
  await app.tap('Annual Award (RSU-3301)');
  await app.see('Plan Rules');
  // The same words lead one step further: first to the grant and what belongs to it, then to the
  // agreement itself.
  await app.tap('Annual Award (RSU-3301)');
  await app.read('under the number RSU-3301');
  await app.back();
  await app.tap('Plan Rules');
  // Unlike the agreement, which is left with a step back, the rules open outside the app's own
  // screens and need the way back to the app.
  await app.phone.getByTitle('Document').waitFor();
  await app.tap('Back to the app');
  await app.see('Annual Award (RSU-3301)');
  await app.back();
  await app.back();
  await app.back();

  await app.tap('Statements');
  await app.tap('Quarterly Statements');
  // The digit in the pattern keeps headings such as Quarterly Statements from being taken for a
  // statement.
  await app.press(app.phone.getByText(/^Statement \d/).first());
  await app.phone.getByTitle('Document').waitFor();
  await app.tap('Back to the app');
  await app.see('Quarterly Statements');
});

journey('sees of a document neither that it was late nor that it was missing', anna, async app => {
  await app.tap('Settings');
  await app.answer({ path: 'rest/participant/v3/documents', status: 500 });
  await app.tap('Account Documents');
  await app.see('Sorry, something went wrong. Try again later.');
  await app.back();
  await app.tap('Account Documents');
  await app.tap('Company');
  await app.tap('Reports');

  // Left before it has come, it never opens over what is read next.
  await app.answer({ path: '*/files/reports/slow', hold: true });
  await app.tap('Annual Report');
  await app.back();
  await app.tap('Annual Report of the Year Before');
  await app.see('Sorry, something went wrong. Try again later.');
  await app.release();
  // Two steps back lead to the documents only if the released report has not opened on top.
  await app.back();
  await app.back();
  await app.tap('Taxes');
  await app.tap('Guide to Your Taxes');
  // The guide is drawn in a frame, whose contents Playwright reaches only through a frame locator.
  const guide = app.phone.frameLocator('iframe');
  await guide.getByRole('heading', { name: 'Guide to Your Taxes' }).waitFor();

  // It opens what is on the web, but no other app with orders of its own.
  await guide.getByText('declare them in an app').click();
  await guide.getByText('in a window of it').click();
  // Gives the two links before time to open something. The address seen afterwards must be the tax
  // office's, the one link that may lead out.
  await app.page.waitForTimeout(500);
  await guide.getByText('tax office').click();
  await expectOutside(app, 'https://example.com/taxes');
});

journey('changes the currency, once the service takes it', anna, async app => {
  const marked = (name: string) => app.phone.getByRole('radio', { name, checked: true });
  await app.tap('Settings');
  await app.tap('Portfolio Currency');
  await app.answer({ path: '*/display-currency', status: 422 });
  await app.press(app.phone.getByRole('radio', { name: 'Euros' }).first());
  await app.tap('OK');
  // After the refusal the mark has to return to the currency that still holds. The second attempt
  // is answered normally, and moves it.
  await marked('US Dollars').waitFor();

  await app.press(app.phone.getByRole('radio', { name: 'Euros' }).first());
  await marked('Euros').waitFor();
  await app.back();
  await app.see('€');
  await app.tap('Portfolio');
  await app.phone.getByText('€').first().waitFor();
});

/**
 * Starts on the currency page, which it leaves with the first step back.
 */
const seeAllInEuros = async (app: App): Promise<void> => {
  // The brackets matter for the dollar sign, which would otherwise stand for the end of the text
  // in a regular expression.
  const totalIn = (sign: string) =>
    app.phone.getByText(new RegExp(`Total Value:\\s*[${sign}]`)).first();
  await app.back();
  await app.tap('Portfolio');
  await totalIn('€').waitFor();
  // Checked after the euros have appeared; before the totals are drawn, it would pass without
  // proving anything.
  await totalIn('$').waitFor({ state: 'hidden' });
  await app.tap('Dashboard');
  await app.see('Total Portfolio Value', '€');
};

journey(
  'sees all amounts in one currency, also where nobody heard of its choice',
  anna,
  async app => {
    await app.see('Total Portfolio Value', '$');
    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    // The service has taken the choice over, and only the token that tells so is lost.
    await app.answer({ path: 'rest/participant/v4/auth/tokens', drop: true, times: 2 });
    await app.press(app.phone.getByRole('radio', { name: 'Euros' }).first());
    // Being marked is not enough: the choice must be open to change again, which shows that the
    // app has finished with it.
    await app.phone.getByRole('radio', { name: 'Euros', checked: true, disabled: false }).waitFor();
    await seeAllInEuros(app);
  },
);

journey(
  'sees all amounts in one currency, also where its choice is taken over late',
  anna,
  async app => {
    await app.see('Total Portfolio Value', '$');
    await app.tap('Settings');
    await app.tap('Portfolio Currency');
    // The phone is told of a failure, which OK closes, and only the release lets the choice take
    // effect. The app must then follow the service, not its own last knowledge.
    await app.answer({ path: '*/display-currency', drop: true, late: true, hold: true });
    await app.press(app.phone.getByRole('radio', { name: 'Euros' }).first());
    await app.tap('OK');
    await app.release();
    await seeAllInEuros(app);
  },
);

journey(
  'finds whom to call, and the legal texts of the edition',
  { participant: 'dieter', dialect: 'en_US' },
  async app => {
    await app.tap('Settings');
    await app.tap('Contact Us');
    await app.tap('Germany');
    // iOS asks before it calls; the other edition hands the number over at once.
    if (phone === 'ios') {
      await app.tap('Call 08000555514');
    }
    await expectOutside(app, 'tel:08000555514');
    await app.back();

    await app.tap('General Disclosures');
    await app.tap('Privacy Policy');
    // Here iOS only points to the browser, while the other edition opens the page, with the
    // language en taken from the dialect en_US.
    if (phone === 'ios') {
      await app.see('Log in with a browser to view all documents.');
      await app.tap('OK');
    } else {
      await expectOutside(app, 'https://www.holdmere.example/privacy?requested_lang=en');
    }
  },
);

journey(
  'sees the profile and an exchange agreement where they are switched on',
  { ...anna, features: ['profileDisplay', '-documentsSection'] },
  async app => {
    await app.tap('Settings');
    await app.tap('Anna Whitlock');
    await app.see('English (United States)', 'anna.whitlock@mail.example');
    await app.back();
    await app.tap('General Disclosures');
    await app.tap('NYSE Agreement');
    await app.read('do not pass them on to others');
  },
);

journey('looks at the colours of another brand', anna, async app => {
  await app.tap('Settings');
  // Opened by its name, not reached by a tap on the settings.
  await app.open('brandingList');
  await app.tap('Fennick');
  await app.see('Brand Colors', 'Avatar');
  await app.back();
  await app.tap('Components');
  await app.tap('Active');
  // One tap must count exactly once.
  await app.see('Clicked 1 time.');
});
