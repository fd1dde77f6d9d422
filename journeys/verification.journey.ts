import { equal, match, ok } from 'node:assert/strict';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

/** As the participant reads it on another device. */
const authenticatorCode = (app: App) =>
  app.page.getByText('Authenticator app:').locator('strong').innerText();

const arrivedCode = async (app: App) =>
  /\d{6}/.exec((await app.arrivals()).at(-1)?.content ?? '')?.[0] ?? '';

/** The field is named by the words above it. */
const verify = async (app: App, field: string, code: string) => {
  await app.type(field, code);
  await app.tap('Verify code');
};

const AUTHENTICATOR = 'Open your chosen authenticator app and enter the code';
const SENT_CODE = 'Enter the code you received';
const SERVICE_CODE = 'Temporary access code';
const SUPPORT_NUMBER = '1‑800‑555‑0142';

journey(
  'meets two requirements: a code sent to the phone, and the terms of the exchange',
  { participant: 'tilda', features: ['xacNyseLoginReq'] },
  async app => {
    await app.see('***-***-0138', 'Currently unavailable');
    await app.hear('Verify your identity');
    await app.tap('Text Message');
    await app.hear('Verification code');
    const firstCode = await arrivedCode(app);
    equal((await app.arrivals()).at(-1)?.to, '+12015550171');

    await verify(app, SENT_CODE, '12345');
    await app.hear('Enter six digits');
    await app.tapTwice('No code? Request another.', 120);
    await verify(app, SENT_CODE, firstCode);
    await app.see('The code was invalid or it expired. Please try again.');
    await app.tap('OK');
    equal((await app.arrivals()).length, 2);
    // The new code did not open its page a second time.
    await app.tap('Back');
    await app.see('Verify your identity');
    await app.tap('Phone Call');
    await app.see('Verification code');
    equal((await app.arrivals()).at(-1)?.kind, 'call');
    await verify(app, SENT_CODE, await arrivedCode(app));

    await app.see('Exchange Agreement');
    await app.tap('Next');
    await app.hear('You need to accept the agreement to continue.');
    await app.tap('I have read and accept the Terms and Conditions');
    await app.seeNoMore('You need to accept the agreement to continue.');
    await app.answer({ path: '*/decision', status: 500 });
    await app.tap('Next');
    await app.see('Sorry, something went wrong. Try again later.');
    await app.tap('Next');
    await app.see('Dashboard');
  },
);

for (const [situation, script] of [
  ['was lost', { drop: true }],
  ['named no transaction', { remove: ['data.multiFactorTransactionId'] }],
] as const) {
  journey(
    `signs in by the newest code, where the answer about the one before ${situation}`,
    { participant: 'tilda' },
    async app => {
      const REPLACED =
        'The connection was interrupted, so we sent you another code. Only the newest code works.';
      await app.tap('Text Message');
      await app.see('Verification code');
      await app.answer({ path: '*/send-otp', ...script });
      await app.tap('No code? Request another.');
      await app.see('Oops!');
      await app.tap('OK');
      // It has arrived all the same, and is no wrong try.
      await verify(app, SENT_CODE, await arrivedCode(app));
      await app.see(REPLACED);
      await app.tap('OK');
      await verify(app, SENT_CODE, await arrivedCode(app));
      await app.see('Dashboard');
      equal((await app.requests('rest/participant/v4/auth/tokens')).length, 1);
    },
  );
}

journey(
  'types three wrong codes, calls client service, and signs in with its code',
  { participant: 'greta' },
  async app => {
    await app.hear('Two-factor authentication');
    for (const isLast of [false, false, true]) {
      await verify(app, AUTHENTICATOR, '000000');
      await app.see(
        isLast ? 'Too many attempts' : 'The code was invalid or it expired. Please try again.',
      );
      await app.tap('OK');
    }
    await app.hear('Give us a call');
    match(await app.phone.innerText(), /your account is locked/);
    await app.tap(SUPPORT_NUMBER);
    if (phone === 'ios') {
      await app.tap('Call 1-800-555-0142');
    }
    await app.tap('Back to the app');
    const serviceCode = await arrivedCode(app);
    await app.tap('Retry signing in');

    await app.page.getByRole('button', { name: 'Sign in again' }).click();
    await app.page.getByRole('button', { name: 'Greta Lindqvist' }).click();
    await app.tap("Don't have access to the app?");
    await app.hear('Can’t access your authenticator app?');
    await app.tap('Sign in another way');
    await app.answer({ path: '*/send-otp', hold: true });
    await app.tap('Text Message');
    await app.tap('Get help signing in');
    await app.tap('Sign in another way');
    await app.see(SERVICE_CODE);
    // The code that arrives after all does not take the participant back.
    await app.release();
    await app.page.waitForTimeout(500);
    await verify(app, SERVICE_CODE, serviceCode);
    await app.see('Dashboard');
  },
);

// One edition has the security settings behind no code; there, this walks what it would be like.
const features = ['idpMidSessionMfa'];

journey(
  'opens the security settings after a code, once a session',
  { participant: 'anna', features },
  async app => {
    await app.tap('Settings');
    await app.tap('Security Settings');
    await app.tap('Continue');
    await app.see('Two-factor authentication');
    await app.tap('Cancel');
    await app.tap('Security Settings');
    await app.tap('Continue');
    await verify(app, AUTHENTICATOR, '000000');
    await app.see('The code was invalid or it expired. Please try again.');
    await app.tap('OK');
    await verify(app, AUTHENTICATOR, await authenticatorCode(app));
    await app.seeNoMore('Two-factor authentication');
    await app.see('Security Settings');
    await app.back();
    await app.see('Portfolio Currency');
    await app.tap('Security Settings');
    await app.seeNoMore('Portfolio Currency');
    ok(!(await app.phone.innerText()).includes('Security verification'));
  },
);

journey('leaves while its code is on the way', { participant: 'anna', features }, async app => {
  await app.tap('Settings');
  await app.tap('Security Settings');
  await app.tap('Continue');
  await app.answer({ path: '*/auth/tokens', hold: true });
  await verify(app, AUTHENTICATOR, await authenticatorCode(app));
  await app.tap('Cancel');
  await app.see('Portfolio Currency');
  await app.release();
  await app.page.waitForTimeout(500);
  await app.see('Portfolio Currency');
});

journey(
  'is asked for two codes when the company of the next account wants them by now',
  { participant: 'carla' },
  async app => {
    await app.tap('Larkmoor Instruments Inc.');
    await app.see('Dashboard');
    const codes = ['TOTP_TWO_FACTOR_LOGIN', 'ZALBROOK_TWO_FACTOR_AUTHENTICATION'];
    await app.control('requirements', { employeePK: '1004', codes });
    await app.tap('Settings');
    await app.tap('Switch Account');
    await app.tap('Cranmere Rail Ltd.');
    await verify(app, AUTHENTICATOR, await authenticatorCode(app));
    await app.phone.locator('input:placeholder-shown').waitFor();
    await verify(app, AUTHENTICATOR, await authenticatorCode(app));
    await app.see('Dashboard');
  },
);

journey('gives up the sign-in', { participant: 'tilda' }, async app => {
  await app.see('Verify your identity');
  if (phone === 'android') {
    await app.back();
  } else {
    await app.tap('Cancel');
  }
  await app.page.getByText('signed out').waitFor();
});
