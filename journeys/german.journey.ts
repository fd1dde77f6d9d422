/*
 * Plays the app in German and checks how numbers are written and read, with a point between
 * thousands and a comma before decimals. Two journeys use a narrow phone, where long German words
 * are most likely to break, and expect the list of broken words to be empty on the pages they
 * visit. The last one starts from a made-up login result and checks a notice in a language that
 * the rest of the app does not use.
 */
import { deepEqual } from 'node:assert/strict';
import { fakeLoginResultPtpApiVal } from '../app/core/session/loginResult';
import { journey } from './support/journey';

journey(
  'reads the home tab and the portfolio in German, numbers of shares first',
  { participant: 'dieter' },
  async app => {
    // The end of the blackout changes with the day of the run, so only the form of the date and
    // time is checked.
    await app.phone
      .getByText(/^Für Sie gilt bis zum \d+\. \S+ \d{4}, \d\d:\d\d Uhr, ein Blackout\.$/)
      .waitFor();
    await app.see('Gesamtwert des Portfolios', '54.871');
    await app.tap('Portfolio');
    await app.see('54.871,37€', 'Gesamtanzahl:', '680');
    await app.tap('WERT');
    await app.see('Verfügbarer Wert:');

    await app.tap('Mitarbeiter-Aktienprogramm');
    await app.see('Nächster Beitragszeitraum');
    await app.tap('Aktueller Beitragszeitraum');
    await app.see('Beiträge ändern', 'Beitragszahlungen pausieren');
  },
);

journey(
  'reads texts of twice their size on a small phone, and finds no word broken',
  { participant: 'dieter', hasLargeTexts: true, width: 320 },
  async app => {
    for (const [tab, text] of [
      ['Dashboard', 'Sie sind angemeldet'],
      ['Portfolio', 'Aktienzusagen des Konzerns'],
      ['Transaktionen', 'Beitragszahlungen pausieren'],
      ['Einstellungen', 'Portfoliowährung'],
    ] as const) {
      // Waiting for a text of the tab comes before the search for broken words, which would
      // otherwise judge a page not yet drawn.
      await app.tap(tab);
      await app.see(text);
      deepEqual(await app.brokenWords(), []);
    }
    await app.tap('Benachrichtigungen');
    await app.see('Alle Benachrichtigungen aktivieren');
    deepEqual(await app.brokenWords(), []);
    await app.tap('Dashboard');
    await app.tap('Nachrichten');
    await app.see('WICHTIG');
    deepEqual(await app.brokenWords(), []);
  },
);

journey(
  'types a contribution with a decimal comma, within limits written in German',
  { participant: 'dieter' },
  async app => {
    await app.tap('Transaktionen');
    await app.tap('Beiträge ändern');
    await app.see('Zwischen 10,00 EUR€ und 5.000,00 EUR€');
    // Selects what is in the field first, so that the new amount replaces the old one instead of
    // being added to it.
    const typeOver = async (amount: string) => {
      await app.page.keyboard.press('Control+A');
      await app.write(amount);
    };
    // Half a euro above the upper limit: with the comma as decimal sign this is 5.000,50. The
    // second amount, 2400,5, lies within the limits and returns as 2.400,50.
    await typeOver('5000,5');
    await app.tap('Weiter');
    await app.see('Geben Sie einen Wert zwischen 10,00 EUR€ und 5.000,00 EUR€ ein');
    await typeOver('2400,5');
    await app.tap('Weiter');
    await app.see('2.400,50 EUR€');
  },
);

journey(
  'sells shares at a limit with a decimal comma, on a small phone',
  { participant: 'nora', dialect: 'de', width: 320 },
  async app => {
    await app.tap('Transaktionen');
    await app.tap('Aktien verkaufen');
    await app.tap('TSBY');
    await app.tap('Weiter');
    await app.write('13');
    await app.tap('Weiter');
    // No order type has been chosen yet, so this second Next is refused.
    await app.tap('Weiter');
    await app.see('Sie müssen eine Auftragsart auswählen');
    await app.tap('OK');
    await app.tap('Limitauftrag Gültig bis stornieren');
    await app.tap('Limitpreis');
    await app.write('6,1');
    await app.tap('Weiter');
    await app.tap('Auslandsüberweisung');
    await app.tap('Weiter');
    // Its number is long.
    await app.see('Kontonummer/IBAN');
    deepEqual(await app.brokenWords(), []);
    await app.tap('Weiter');
    // The price typed as 6,1 is written out with two decimals.
    await app.see('13 Aktien zu 6,10£ verkaufen   Gültig bis Stornierung');
  },
);

/**
 * Serves as a template for the account below, where only the keys of the employee and the company
 * are replaced.
 */
const [account] = fakeLoginResultPtpApiVal().ptps;

journey(
  'is told in the language asked for that the company does not offer it',
  {
    participant: 'anna',
    start: {
      rn_startup_prop_login_result: JSON.stringify({
        ...fakeLoginResultPtpApiVal(),
        ptps: [{ ...account, employeePK: '1001', companyPK: '301' }],
        requestedDialect: 'de',
        unsupportedLanguageRequested: true,
        allSupportedLanguages: ['English', 'Français'],
      }),
    },
  },
  async app => {
    await app.see('Nicht unterstützte Sprache angefordert');
    await app.phone.getByText(/^Ihr Unternehmen unterstützt .*\n\nEnglish\nFrançais$/).waitFor();
    await app.tap('OK');
    await app.seeNoMore('Nicht unterstützte Sprache angefordert');
    // Only the notice is in the requested German; the app itself goes on in English. The settings
    // repeat the notice, there with the languages as a bulleted list.
    await app.see('Total Portfolio Value');

    await app.tap('Settings');
    await app.phone.getByText(/^Nicht unterstützte Sprache angefordert\n.*\n• English/).waitFor();
  },
);
