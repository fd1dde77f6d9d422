import { deepEqual, equal } from 'node:assert/strict';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const W9 = 'rest/participant/v3/tax-certificates/w9';
const W8BEN = 'rest/participant/v3/tax-certificates/w8ben';

const type = (app: App, testId: string, text: string) => app.findTestId(testId).fill(text);

const typeDateOfBirth = async (app: App, year: string) => {
  await type(app, 'monthInputField', '3');
  await type(app, 'dayInputField', '12');
  await type(app, 'yearInputField', year);
};

const sentTo = async (app: App, path: string) => (await app.requests(path)).at(-1)?.body;

const arrivedCode = async (app: App) =>
  /\d{6}/.exec((await app.arrivals()).at(-1)?.content ?? '')?.[0] ?? '';

const agree = async (app: App) => {
  await app.tap('I agree to the use of electronic records and signatures');
  await app.tap('I agree to the certification');
};

/** From the first question to the declaration of the form for U.S. persons. */
const fillW9 = async (app: App, taxIdentifier: string) => {
  await app.tap('Yes, I am a U.S. person');
  await app.tap('Get started');
  await app.tap('Looks good');
  await type(app, 'taxIdentifier', taxIdentifier);
  await app.tap('Continue');
  await app.tap('Yes, I am exempt');
  await app.see('Declaration');
};

if (phone === 'android') {
  journey('is asked nothing about taxes', { participant: 'ines' }, async app => {
    await app.see('Dashboard');
    equal((await app.requests('rest/participant/v3/tax-certificates')).length, 0);
  });
} else {
  journey(
    'certifies as a U.S. person with a code by e-mail, after a wrong number and a wrong code',
    { participant: 'ines' },
    async app => {
      await app.tap('Yes, I am a U.S. person');
      await app.tap('Get started');
      await app.see('W‑9 Certification', 'STEP 2 of 5', 'Ines Duarte');
      await app.tap('Looks good');
      await type(app, 'taxIdentifier', '12345');
      await app.tap('Continue');
      await app.see('Your taxpayer number must have nine digits.');
      await app.tap('Try again');
      await type(app, 'taxIdentifier', '999999999');
      await app.tap('Continue');

      await app.tap('No, I am subject to it');
      await app.tap('Cancel');
      await app.tap('Yes, I am exempt');
      await app.see('xxxxx9999');
      await agree(app);

      await app.answer({ path: '*/multi-factor', status: 500 });
      await app.tap('i****@larkmoor.example');
      await app.tap('Continue');
      await app.see('There was a problem sending you a code. Please try again.');
      await app.tap('Try again');
      await app.see('We sent you another code.');
      await app.tap('OK');
      await app.see('Enter the code we just sent to i****@larkmoor.example');
      await type(app, 'taxCertificationEmailToken', '12');
      await app.tap('Continue');
      await app.see('This code is wrong, or it has expired.');
      await app.tap('Try again');
      equal((await app.arrivals()).at(-1)?.to, 'ines@larkmoor.example');
      await type(app, 'taxCertificationEmailToken', await arrivedCode(app));
      await app.tap('Continue');

      // Refused for what was entered three pages ago.
      await app.see('The IRS does not know your taxpayer number.');
      for (const page of ['Enter the code', 'Choose an address', 'Declaration', 'exempt']) {
        await app.back();
        await app.seePart(page);
      }
      await app.back();
      await type(app, 'taxIdentifier', '123-45-6789');
      await app.tap('Continue');
      await app.tap('Yes, I am exempt');
      await agree(app);
      await app.tap('d*****@mail.example');
      // It has been sent all the same.
      await app.answer({ path: '*/multi-factor', drop: true });
      await app.tap('Continue');
      await app.see('There was a problem sending you a code. Please try again.');
      await app.tap('Cancel');
      await app.see('Enter the code we just sent to d*****@mail.example');
      await type(app, 'taxCertificationEmailToken', await arrivedCode(app));
      await app.answer({ path: W9, drop: true, late: true, hold: true });
      await app.tap('Continue');
      await app.tap('OK');
      await app.release();
      // The code has been used by now.
      await app.tap('Continue');

      await app.hear('You are certified!');
      deepEqual(await sentTo(app, W9), {
        agreeToCertify: true,
        itemTwoApplies: true,
        agreeToElectronicSignature: true,
        taxIdentifier: '123-45-6789',
        permanentAddress: {
          addressLine1: '48 Harbor Street',
          addressLine2: 'Apartment 5',
          city: 'Portland',
          province: 'US_ME',
          postalCode: '04101',
          country: 'US',
        },
        multiFactorAuthenticationType: 'EMAIL_TOKEN',
        multiFactorToken: await arrivedCode(app),
        certificationChannel: 'MOBILE',
      });
      await app.tap('Finish');
      await app.see('Dashboard');
    },
  );

  journey(
    'is told of each tax form what the service says to it, also after one that got no answer',
    { participant: 'jonas' },
    async app => {
      await app.answer({ path: 'rest/participant/v3/tax-certificates', status: 500 });
      await app.tap('Larkmoor Instruments Inc.');
      await app.see('Something went wrong');
      deepEqual(await app.page.getByRole('alertdialog').getByRole('button').allInnerTexts(), [
        'Sign out',
        'Try Again',
      ]);
      await app.tap('Try Again');

      const signAgainWith = async (taxIdentifier: string) => {
        for (const page of ['Declaration', 'exempt', 'Tax']) {
          await app.back();
          await app.seePart(page);
        }
        await type(app, 'taxIdentifier', taxIdentifier);
        await app.tap('Continue');
        await app.tap('Yes, I am exempt');
        await sign();
      };
      const sign = async () => {
        await agree(app);
        await typeDateOfBirth(app, '1984');
        await app.tap('Continue');
      };

      await fillW9(app, '123456789');
      await app.answer({ path: W9, drop: true, late: true, hold: true });
      await sign();
      await app.tap('OK');
      await app.release();

      await signAgainWith('999999999');
      await app.see('The IRS does not know your taxpayer number.');
      await app.back();
      await app.answer({ path: W9, status: 500 });
      await app.tap('Continue');
      await app.see('There was a problem');
      await app.tap('Cancel');

      // The first one, which is in force by now.
      await app.answer({ path: W9, status: 500 });
      await signAgainWith('123456789');
      await app.see('You are certified!');
      await app.tap('Finish');
      await app.see('Dashboard');
    },
  );

  journey(
    'certifies in one account, then as somebody from elsewhere in the other one',
    { participant: 'jonas' },
    async app => {
      await app.tap('Larkmoor Instruments Inc.');
      await fillW9(app, '123456789');
      await agree(app);
      await typeDateOfBirth(app, '1985');
      await app.tap('Continue');
      await app.see("The date of birth you entered doesn't match our records.");
      await app.tap('Try again');
      await typeDateOfBirth(app, '1984');
      await app.answer({ path: W9, status: 422, body: { errors: [] } });
      await app.tap('Continue');
      await app.see('There was a problem');
      await app.tap('Cancel');
      await app.tap('Continue');
      await app.tap('Finish');
      await app.see('Dashboard');

      await app.tap('Settings');
      await app.tap('Switch Account');
      await app.tap('Quillfern Robotics');
      await app.tap('No, I am not a U.S. person');
      await app.tap('No');
      await app.tap('Get started');
      await app.see('W‑8BEN Certification', 'STEP 2 of 9');
      await app.tap('Enter a foreign tax identifying number');
      await type(app, 'taxIdentifier', 'QQ123456C');
      await app.tap('Continue');
      await app.tap('Looks good');

      await app.tap('Enter a mailing address');
      await type(app, 'taxCertificationCountry', 'canada');
      await app.tap('🇨🇦 Canada');
      await app.tap('Ontario');
      await type(app, 'taxCertificationAddressLine1', '12 Elm Street');
      await type(app, 'taxCertificationAddressLine2', 'Flat 4');
      await type(app, 'taxCertificationAddressCity', 'Ottawa');
      await type(app, 'taxCertificationAddressPostalCode', 'K1P 5E7');
      await app.back();
      await app.back();
      await type(app, 'taxCertificationCountry', 'france');
      await app.tap('🇫🇷 France');
      // What was typed before is sent, so it is shown.
      equal(await app.findTestId('taxCertificationAddressLine2').inputValue(), 'Flat 4');
      await type(app, 'taxCertificationAddressLine2', '');
      await app.tap('Continue');

      await typeDateOfBirth(app, '1984');
      await app.tap('Continue');
      await app.tap('🇬🇧 United Kingdom');
      await app.tap("I don't have one");
      await app.tap('🇬🇧 United Kingdom');
      await app.see('STEP 9 of 9');
      await type(app, 'signatureInputField', 'Jonas Reinholt');
      await agree(app);
      await app.see('You are certified!');
      deepEqual(await sentTo(app, W8BEN), {
        agreeToCertify: true,
        dateOfBirth: '1984-03-12',
        countryOfCitizenship: 'GB',
        taxIdentifier: '',
        foreignTaxIdentifier: 'QQ123456C',
        foreignTaxExemptionReason: 'NONE',
        taxTreatyCountry: 'GB',
        agreeToElectronicSignature: true,
        electronicSignature: 'Jonas Reinholt',
        multiFactorAuthenticationType: 'NONE',
        permanentAddress: {
          addressLine1: '7 Mill Lane',
          city: 'York',
          postalCode: 'YO1 7HU',
          country: 'GB',
        },
        mailingAddress: {
          addressLine1: '12 Elm Street',
          addressLine2: '',
          city: 'Ottawa',
          postalCode: 'K1P 5E7',
          country: 'FR',
        },
        certificationChannel: 'MOBILE',
      });
      await app.tap('Finish');
      await app.see('Dashboard');
    },
  );

  journey(
    'certifies again from the settings, and finds their own language whether they finish or not',
    { participant: 'lena' },
    async app => {
      await app.tap('Paramètres');
      await app.tap('Certification fiscale');
      await app.seePart('avec le formulaire W‑9 le 5 janvier 2024.');

      await app.tap('Certifier de nouveau');
      await app.tap('No, I am not a U.S. person');
      await app.tap('No');
      await app.see('Unfortunately, after we checked your account we think you’re a U.S. person.');
      await app.tap('Certify as a U.S. person');
      await app.see('STEP 1 of 5');
      await app.tap('Cancel');
      await app.seePart('avec le formulaire W‑9 le 5 janvier 2024.');

      await app.tap('Certifier de nouveau');
      await fillW9(app, '123456789');
      // The phone tells its own day, the service keeps that of the company.
      await app.seePart(
        await app.page.evaluate(() => new Date().toLocaleDateString('en', { month: 'long' })),
      );
      await agree(app);
      const frenchDate = new Date().toLocaleDateString('fr', { dateStyle: 'long' });
      // What the next sign-in asks for keeps nobody from the settings.
      const asked = { data: ['EXCHANGE_AGREEMENT_NYSE'] };
      await app.answer({ path: '*/auth/login-requirements', body: asked });
      await app.tap('Finish');
      await app.seePart(`avec le formulaire W‑9 le ${frenchDate}.`);
      await app.back();
      await app.see('Certification fiscale', 'Paramètres');
    },
  );
}
