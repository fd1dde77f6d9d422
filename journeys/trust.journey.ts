import { deepEqual } from 'node:assert/strict';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const FEATURE = phone === 'ios' ? 'Face ID' : 'Fingerprint';

/** Whoever has proved who they are already finds the security settings open. */
const verified = { rn_startup_prop_is_mfa_done: true };

/** On the iPhone they are a page of their own. */
const openSecuritySettings = async (app: App) => {
  await app.tap('Settings');
  if (phone === 'ios') {
    await app.tap('Security Settings');
  }
};

const MAY_HAVE_CHANGED =
  'This may have gone through, so check whether it has before you try again.';

const leaveSecuritySettings = async (app: App) => {
  if (phone === 'ios') {
    await app.tap('Back');
  }
};

const seeSwitch = (app: App, state: 'on' | 'off') => app.seeSwitch(FEATURE, state);

const typePasswords = async (app: App, ...passwords: readonly string[]) => {
  for (const password of passwords) {
    await app.page.keyboard.press('Control+A');
    await app.write(password);
    await app.page.keyboard.press('Enter');
  }
};

/** Android opens the keyboard a moment after the page. */
const typePin = async (app: App, pin: string) => {
  await app.press(app.phone.locator('input:visible'));
  await app.write(pin);
};

if (phone === 'ios') {
  journey(
    'trusts the phone at the second try, until the phone forgets it',
    { participant: 'hugo' },
    async app => {
      const ADD_DEVICE = 'rest/participant/v2/device-registration/add-device';
      await app.answer({ path: ADD_DEVICE, body: { data: { successful: false } } });
      await app.tap('Yes, trust this device');
      await app.see('There was a problem with the connection. Try again later.');
      await app.tap('Yes, trust this device');
      await app.see('Total Portfolio Value');
      const calls = await app.hostCalls('DeviceRegistration');
      deepEqual(
        calls.map(([operation]) => operation),
        ['createCredential', 'deleteCredential', 'createCredential', 'linkToActiveLoginId'],
      );

      await app.restart();
      await app.see('Total Portfolio Value');
      await app.page.getByText('Forget', { exact: true }).click();
      await app.restart();
      // The phone is trusted, but the sign-in does not hear of it; then they think again.
      await app.answer({ path: '*/auth/tokens', status: 500 });
      await app.tap('Yes, trust this device');
      await app.see('There was a problem with the connection. Try again later.');
      await app.tap("No, don't trust this device");
      await app.see('Total Portfolio Value');
      await app.restart();
      await app.see("No, don't trust this device");
    },
  );
}

journey(
  'accepts the invitation to biometric sign-in, and turns it off and on again',
  { participant: 'anna', isFirstStart: true, start: verified },
  async app => {
    if (phone === 'android') {
      await app.tap('Don’t remind me again');
      await app.see('Total Portfolio Value');
      await app.restart();
      await app.see('Total Portfolio Value');
      await app.restart();
    }
    await app.tap(`Enable ${FEATURE}`);
    await app.tap('Recognised');
    await openSecuritySettings(app);
    await seeSwitch(app, 'on');
    await app.flip(FEATURE);
    await seeSwitch(app, 'off');

    await app.flip(FEATURE);
    await app.tap('Cancel');
    await seeSwitch(app, 'off');
    await app.flip(FEATURE);
    await app.tap('Not recognised');
    await app.see(`${FEATURE} Error`);
    await app.tap('OK');
    await app.flip(FEATURE);
    await app.tap('Recognised');
    await seeSwitch(app, 'on');
  },
);

journey(
  'changes both passwords, and with the first one ends biometric sign-in',
  { participant: 'anna', start: verified },
  async app => {
    await openSecuritySettings(app);
    await app.flip(FEATURE);
    await app.tap('Recognised');
    await seeSwitch(app, 'on');

    await app.tap('Change Password');
    await typePasswords(app, 'wrong', 'long enough', 'long enough');
    await app.see('The old password is incorrect');
    await app.tap('OK');
    await app.tap('Old Password');
    await typePasswords(app, 'secret', 'password', 'password');
    await app.see('Contact Us');
    await app.tap('OK');
    await app.tap('New Password');
    await typePasswords(app, 'long enough', 'long enough');
    await app.see('You changed your password');
    await app.tap('OK');
    await seeSwitch(app, 'off');

    // It may have changed again: what stood behind biometric sign-in may be the old one.
    await app.flip(FEATURE);
    await app.tap('Recognised');
    await seeSwitch(app, 'on');
    await app.tap('Change Password');
    await app.answer({ path: '*/changeOwnPassword', drop: true });
    await typePasswords(app, 'long enough', 'even longer', 'even longer');
    await app.see(MAY_HAVE_CHANGED);
    await app.tap('OK');
    await app.tap('OK');
    await seeSwitch(app, 'off');

    await app.tap('Change Transaction Password');
    await typePasswords(app, 'locked', 'long enough', 'long enough');
    await app.tap('OK');
    await app.tap('Old Password');
    await app.answer({ path: '*/changeOwnPassword', drop: true });
    await typePasswords(app, 'secret', 'long enough', 'long enough');
    await app.see(MAY_HAVE_CHANGED);
    await app.tap('OK');
    await seeSwitch(app, 'off');
  },
);

journey(
  'creates a PIN, signs in by biometrics and is asked for it once',
  { participant: 'nora', start: verified, features: ['transactionPin'] },
  async app => {
    await openSecuritySettings(app);
    await app.flip(FEATURE);
    await app.see('Create a transaction PIN');
    if (phone === 'android') {
      // The first closes the keyboard, once it is there.
      await app.phone.locator('.keyboard').waitFor();
      await app.back();
      await app.back();
    } else {
      await app.tap('Cancel');
    }
    await seeSwitch(app, 'off');
    await app.flip(FEATURE);
    await app.see('Create a transaction PIN');
    await typePin(app, '246810');
    await app.tap('Set PIN');
    await app.tap('Recognised');
    await seeSwitch(app, 'on');

    await leaveSecuritySettings(app);
    await app.tap('Sign Out');
    await app.page.goto(app.page.url().replace(/[?&]start=[^&]*/, '?') + '&biometrics');
    await app.press(app.phone.getByRole('button', { name: /^Nora Castellan/ }));
    await app.tap('Transactions');
    await app.tap('Sell shares');
    await typePin(app, '123456');
    await app.tap('Continue');
    await app.tap('OK');
    await typePin(app, '246810');
    await app.tap('Continue');
    await app.see('Which shares would you like to sell?');
    await app.tap('Cancel');
    await app.tap('Yes');
    await app.tap('Transfer shares');
    await app.see('Which shares would you like to transfer?');
  },
);

journey(
  'cannot transact after too many wrong PINs, but with the password',
  {
    participant: 'uma',
    start: { rn_startup_prop_login_method: 'FINGERPRINT_AUTH' },
    features: ['transactionPin'],
  },
  async app => {
    await app.tap('Transactions');
    await app.tap('Sell shares');
    for (const _ of ['first', 'second']) {
      await typePin(app, '1');
      await app.tap('Continue');
      await app.tap('OK');
    }
    await typePin(app, '1');
    await app.tap('Continue');
    await app.see('You are unable to transact');
    await app.back();
    await app.phone.getByRole('button', { name: 'Sell shares', disabled: true }).waitFor();
    await app.tap('View upcoming vests');
    await app.phone.getByRole('button', { name: 'Select vests', disabled: true }).waitFor();
    await app.tap('Cancel');
    await app.tap('Settings');
    await app.tap('Sign Out');
    await app.see('You have signed out');
  },
);
