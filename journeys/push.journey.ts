/*
 * Follows the switch for push messages through invitation, permission, sign-out, restart and
 * failures of the service. Each journey compares two things: the switch as the phone shows it, and
 * the list of answered requests by which this phone was registered (POST), renewed (PUT) or
 * removed (DELETE). That list grows from the start of the journey and survives restarts, so later
 * checks repeat the earlier entries and add the new ones.
 */
import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import type { App } from './support/app';
import { journey } from './support/journey';

const USER_DEVICES = 'rest/participant/v2/push-notifications/user-device';
/**
 * Shown when the service has answered with an error. The text below it is for a request that got
 * no answer, where the app cannot know whether it was carried out.
 */
const FAILURE = "This action couldn't be completed. Try again later.";
const UNKNOWN = 'This may have gone through, so check whether it has before you try again.';
/** On a phone without biometrics, to which the app would invite first. */
const firstStart = {
  participant: 'anna',
  isFirstStart: true,
  start: { rn_startup_prop_device_allows_fingerprint_auth: 'false' },
};

/**
 * The first tap takes up the app's own invitation, the second answers the phone's question for
 * permission.
 */
const accept = async (app: App, answer: 'Allow' | "Don't Allow") => {
  await app.tap('Receive notifications');
  await app.tap(answer);
};

const SWITCH = 'Enable all notifications';

const seeSwitch = (app: App, state: 'on' | 'off') => app.seeSwitch(SWITCH, state);

/**
 * Fits only where the flip succeeds without a question in between. Where permission is asked or
 * the service refuses, the journeys call flip themselves.
 */
const turn = async (app: App, state: 'on' | 'off') => {
  await app.flip(SWITCH);
  await seeSwitch(app, state);
};

const restart = async (app: App) => {
  await app.restart();
  await app.see('Total Portfolio Value');
  await app.seeNoMore('Receive notifications');
};

/** The switch as the app finds it after a restart. */
const seeSwitchInSettings = async (app: App, state: 'on' | 'off') => {
  await app.tap('Settings');
  await app.tap('Notifications');
  await seeSwitch(app, state);
};

/** What the service was told about this phone since the start, and how it answered. */
const seeRequests = async (app: App, ...expected: readonly string[]) => {
  // Requests without a status, because they are held or found no line, are left out until they are
  // answered.
  const requests = async () =>
    (await app.requests())
      .filter(({ path, status }) => path.startsWith(USER_DEVICES) && status !== undefined)
      .map(({ method, status }) => `${method} ${status}`);
  // Waits up to 50 × 100 ms for enough answers, then compares exactly, so a surplus request fails
  // too. With nothing expected the loop does not run, and the list is compared at once.
  for (let tries = 0; tries < 50 && (await requests()).length < expected.length; tries += 1) {
    await wait(100);
  }
  assert.deepEqual(await requests(), expected);
};

journey('accepts the invitation to push messages and is told of them', firstStart, async app => {
  await accept(app, 'Allow');
  await seeSwitch(app, 'on');
  await turn(app, 'off');
  await turn(app, 'on');
  const asked = ['POST 200', 'DELETE 200', 'POST 200'];
  await seeRequests(app, ...asked);

  await restart(app);
  // A start with messages switched on renews the registration with one PUT. A new device address
  // causes another.
  await seeRequests(app, ...asked, 'PUT 200');
  await seeSwitchInSettings(app, 'on');
  await app.page.getByRole('button', { name: 'New device address' }).click();
  await seeRequests(app, ...asked, 'PUT 200', 'PUT 200');
  await app.page.getByRole('button', { name: 'New message' }).click();
  await app.see('Your shares vest tomorrow');
});

journey(
  'turns messages off and signs out at once: they stay off',
  { participant: 'anna' },
  async app => {
    await app.tap('Settings');
    await app.tap('Notifications');
    await app.flip(SWITCH);
    await app.tap('Allow');
    await seeSwitch(app, 'on');
    // Keeps the removal unanswered while the participant signs out, so the app has to remember
    // that the switch was turned off.
    await app.answer({ method: 'DELETE', path: `${USER_DEVICES}/*`, hold: true });
    await app.flip(SWITCH);
    await app.back();
    await app.tap('Sign Out');
    await app.signInAgainAs('Ben Okafor');
    await seeSwitchInSettings(app, 'off');
    await app.back();
    await app.tap('Sign Out');

    await app.signInAgainAs('Anna');
    await seeSwitchInSettings(app, 'off');
    // The held DELETE has no status yet and does not count; the 404 belongs to a later one. Once
    // released, the held one appears before it, as it was sent first.
    await seeRequests(app, 'POST 200', 'DELETE 404');
    await app.release();
    await restart(app);
    await seeRequests(app, 'POST 200', 'DELETE 200', 'DELETE 404');
    await seeSwitchInSettings(app, 'off');
  },
);

journey('declines the invitation, and is not invited again', firstStart, async app => {
  await app.tap('Don’t remind me again');
  await app.see('Total Portfolio Value');
  await restart(app);
  await seeRequests(app);
  await seeSwitchInSettings(app, 'off');
});

journey('refuses push messages, and permits them later', firstStart, async app => {
  await accept(app, "Don't Allow");
  await app.see('Try again once you’ve enabled notifications in your device settings.');
  await seeSwitch(app, 'off');

  await app.tap('device settings.');
  await app.phone.getByLabel('Notifications', { exact: true }).selectOption('Allowed');
  await app.tap('Back to the app');
  await app.seeNoMore('device settings.');
  // Permission now comes from the device settings, so the switch goes on without the phone asking
  // again.
  await turn(app, 'on');
  await restart(app);
  await seeRequests(app, 'POST 200', 'PUT 200');
});

/**
 * The invitation must be on the screen before the line is cut. On return the line is back, and the
 * switch is off.
 */
const acceptWithoutLine = async (app: App): Promise<void> => {
  await app.see('Receive notifications');
  await app.page.context().setOffline(true);
  await accept(app, 'Allow');
  await app.see(UNKNOWN);
  await seeSwitch(app, 'off');
  await app.page.context().setOffline(false);
};

journey('cannot turn messages on without a line, and they stay off', firstStart, async app => {
  await acceptWithoutLine(app);
  await restart(app);
  await seeSwitchInSettings(app, 'off');
  await seeRequests(app);
});

journey('sees how push messages stand when the service fails', firstStart, async app => {
  await acceptWithoutLine(app);
  await turn(app, 'on');
  await app.seeNoMore(UNKNOWN);

  await app.answer({ method: 'DELETE', path: `${USER_DEVICES}/*`, status: 500 });
  await app.flip(SWITCH);
  await app.see(FAILURE);
  // The service still has the phone registered, so the switch must go back to on instead of
  // showing what was wished for.
  await seeSwitch(app, 'on');
  await restart(app);
  const kept = ['POST 200', 'DELETE 500', 'PUT 200'];
  await seeRequests(app, ...kept);

  // The service has forgotten the phone.
  await app.answer({ method: 'PUT', path: `${USER_DEVICES}/*`, status: 404 });
  await restart(app);
  // A PUT answered with 404 makes the app remove the old registration and make a new one, without
  // the participant doing anything.
  const renewed = [...kept, 'PUT 404', 'DELETE 200', 'POST 200'];
  await seeRequests(app, ...renewed);
  // It can be used again once the phone has noted its new id.
  await seeSwitchInSettings(app, 'on');
  await restart(app);
  await seeRequests(app, ...renewed, 'PUT 200');
  await seeSwitchInSettings(app, 'on');
});
