/*
 * Runs the enrolment actions against a real store, a fake service and mocked phone permissions.
 * The tests compare three things that must agree: the switch and error text in the store, the
 * device id in AsyncStorage, and the requests that the service received. A new store over the same
 * storage stands for the next start of the app, which shows what was kept. Answers are often held
 * back, so that a second tap, another account or the end of the session can come in between.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { onTokenRefresh } from '@react-native-firebase/messaging';
import { NativeModules, Platform } from 'react-native';
import { checkNotifications, requestNotifications } from 'react-native-permissions';

import { brandConfiguration } from '../core/brand/brandConfiguration';
import { forgetJwt } from '../core/net/accessToken';
import { json, settle, signIn, startTestService } from '../core/net/testService';
import { setPtp } from '../core/session/ptpSlice';
import { createTestStore, testAccount } from '../start/testStore';
import {
  enrollDeviceForPushNotifications,
  setupTokenRefreshHandling,
  unenrollDeviceFromPushNotifications,
} from './enrollmentActions';
import { updatePermissionStates } from './permissionsActions';
import { selectPushNotificationsCanShow } from './permissionsSlice';
import {
  initializePushNotifications,
  resetPushNotificationErrors,
} from './pushNotificationsActions';
import {
  getPushNotificationsEnrollOrUnenrollRequestIsRefreshing,
  getPushNotificationsErrorBannerMessage,
  getPushNotificationsSettingsSwitchState,
  getShouldShowNotificationsTeaser,
} from './pushNotificationsSlice';

const account = (employeePK: string) =>
  testAccount({ employeePK, pushNotificationsAllowed: 'ALLOWED' });

/**
 * Both keys end in the employeePK, here 1, so what is stored for one account does not count for
 * another.
 */
const deviceIdKey = 'PUSH_NOTIFICATION_EMPLOYEE_DEVICE_ID_1';
const teaserKey = 'PUSH_NOTIFICATION_TEASER_SCREEN_HAS_BEEN_VISITED_1';

/**
 * Signs in first, since a test may have ended the session with forgetJwt(). Storage is left alone:
 * calling this twice in a test gives a restart with whatever the first run saved.
 */
const createStore = () => {
  signIn();
  return createTestStore(account('1'));
};

/**
 * Keyed by HTTP method. Each entry makes its response anew on every call, because the body of a
 * Response can be read only once.
 */
type Answers = Readonly<Record<string, () => Response | Promise<Response>>>;

/** Enrols as number 58 and grants the rest, except where the test says otherwise. */
const serve = (answers: Answers = {}) => {
  const { requests } = startTestService(
    ({ method }) => answers[method]?.() ?? json(200, { data: { userDeviceId: 58 } }),
  );
  // Reads the list of requests at each call, so the same function can be asked again later in a
  // test. A PUT whose path ends in user-device/57 becomes 'PUT 57'; a POST without an id is
  // trimmed to 'POST'.
  return () =>
    requests.map(({ method, path }) => `${method} ${path.replace(/^.*user-device\/?/, '')}`.trim());
};

/**
 * The first value is what the phone reports unasked, the second what it says when permission is
 * requested. They differ where the participant refuses just now, or where the app's knowledge is
 * out of date.
 */
const permit = (status: 'granted' | 'denied' | 'blocked', answer = status) => {
  jest.mocked(checkNotifications).mockResolvedValue({ status, settings: {} });
  jest.mocked(requestNotifications).mockResolvedValue({ status: answer, settings: {} });
};

/** A phone that has seen the invitation, and enrolled the account as number 57. */
const createEnrolledStore = async () => {
  await AsyncStorage.setItem(deviceIdKey, '57');
  await AsyncStorage.setItem(teaserKey, 'YES');
  const store = createStore();
  // This also sends the token for the stored id but does not wait for the answer, which is why
  // 'PUT 57' comes first in the tests that start from here.
  await store.dispatch(initializePushNotifications('1'));
  return store;
};

const GENERIC = "This action couldn't be completed. Try again later.";
const PERMISSION = 'Try again once you’ve enabled notifications in your device settings.';

/**
 * Shown in place of GENERIC where the service may have acted although no usable answer arrived.
 */
const UNKNOWN = 'This may have gone through, so check whether it has before you try again.';

const workflow = (store: ReturnType<typeof createStore>) =>
  store.getState().pushNotifications.workflow;

beforeEach(async () => {
  await AsyncStorage.clear();
  permit('granted');
});

// Also puts back what replaceProperty changed, such as the platform and the feature flag.
afterEach(() => jest.restoreAllMocks());

// Which permission text appears depends on the state before the request. With 'blocked' or
// 'denied' known beforehand, the participant is sent to the device settings; with 'granted' known
// and 'blocked' answered, the text is the generic one. An answer without an id is no error, yet
// leaves the phone unenrolled.
test.each<[string, () => void, Answers, string]>([
  ['the phone is enrolled', () => {}, {}, ''],
  ['permission was refused before', () => permit('blocked'), {}, PERMISSION],
  ['permission is refused now', () => permit('denied', 'blocked'), {}, PERMISSION],
  ['permission was withdrawn unseen', () => permit('granted', 'blocked'), {}, GENERIC],
  ['the service fails', () => {}, { POST: () => json(500) }, GENERIC],
  ['no answer comes', () => {}, { POST: () => new Response('<html>') }, UNKNOWN],
  ['the answer names no id', () => {}, { POST: () => json(200, { data: {} }) }, ''],
])('switching on: %s', async (situation, prepare, answers, errorText) => {
  const sent = serve(answers);
  prepare();
  const store = createStore();
  // Has to come before the enrolment, which takes the known permission from the state at its start
  // to choose the error text.
  await store.dispatch(updatePermissionStates());
  const enrolling = store.dispatch(enrollDeviceForPushNotifications());
  expect(getPushNotificationsSettingsSwitchState(store.getState())).toBe(true);
  // A second tap meanwhile asks nothing more.
  await store.dispatch(enrollDeviceForPushNotifications());
  await enrolling;

  // At most one request, in spite of the second tap. Only an unknown outcome may be asked about
  // once more, which makes two.
  expect(sent().length).toBeLessThan(errorText === UNKNOWN ? 3 : 2);
  const isEnrolled = situation === 'the phone is enrolled';
  expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe(errorText);
  expect(getPushNotificationsSettingsSwitchState(store.getState())).toBe(isEnrolled);
  expect(await AsyncStorage.getItem(deviceIdKey)).toBe(isEnrolled ? '58' : null);

  // Service and permission now work, so a wish left over from a failed attempt would switch the
  // phone on at this start. That it stays off shows that the wish was forgotten.
  serve();
  permit('granted');
  const next = createStore();
  await next.dispatch(initializePushNotifications('1'));
  await settle();
  expect(getPushNotificationsSettingsSwitchState(next.getState())).toBe(isEnrolled);
});

test('notifications that Android permits may still be off for the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const isEnabled = jest.spyOn(NativeModules.PushNotificationModule, 'isNotificationsEnabled');
  const store = createStore();
  for (const enabled of [true, false]) {
    isEnabled.mockResolvedValue(enabled);
    await store.dispatch(updatePermissionStates());
    expect(selectPushNotificationsCanShow(store.getState())).toBe(enabled);
  }
});

// With 403 and 404 the service does not know the phone as this account's, so there is nothing left
// to remove and the result is the same as with 200. With 500 the removal failed: the id stays and
// the switch goes back on.
test.each([
  [200, false],
  [403, false],
  [404, false],
  [500, true],
])('switching off, answered with %i', async (status, isStillOn) => {
  serve({ DELETE: () => json(status) });
  const store = await createEnrolledStore();
  const unenrolling = store.dispatch(unenrollDeviceFromPushNotifications());
  expect(getPushNotificationsSettingsSwitchState(store.getState())).toBe(false);
  await unenrolling;

  expect(getPushNotificationsSettingsSwitchState(store.getState())).toBe(isStillOn);
  expect(await AsyncStorage.getItem(deviceIdKey)).toBe(isStillOn ? '57' : null);
  expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe(isStillOn ? GENERIC : '');
  store.dispatch(resetPushNotificationErrors());
  expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe('');
});

// Only 403 and 404 mean that id 57 is of no use, so it is removed and a new one requested. A 500
// says nothing about the id; it is kept, and no banner appears for an update that the participant
// did not start.
test.each([
  [200, ['PUT 57'], '57'],
  [500, ['PUT 57'], '57'],
  [403, ['PUT 57', 'DELETE 57', 'POST'], '58'],
  [404, ['PUT 57', 'DELETE 57', 'POST'], '58'],
])('the token at the start, answered with %i', async (status, expected, deviceId) => {
  // The removal of the old id comes late and fails, and does no harm all the same.
  const slowly = async () => {
    await settle();
    return json(500);
  };
  const sent = serve({ PUT: () => json(status), DELETE: slowly });
  const store = await createEnrolledStore();
  // The late DELETE answer uses up one settle() itself, and the POST follows only after it, hence
  // the second.
  await settle();
  await settle();

  expect(sent()).toEqual(expected);
  expect(workflow(store)).toMatchObject({
    isEnrolled: true,
    enrolledUserDeviceId: Number(deviceId),
    unEnrolling: false,
  });
  expect(await AsyncStorage.getItem(deviceIdKey)).toBe(deviceId);
  expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe('');
});

test('how the phone is registered is asked once more where the answer was lost', async () => {
  /** The phone as the service knows it, and the answers that are lost. */
  let registered: number | undefined;
  // Counts the answers, and every odd one is lost. Switching on, the first POST registers 58 but
  // its answer is lost, and the second returns the same 58. Switching off, the first DELETE
  // removes the phone unheard, and the second gets 404, which counts as removed.
  let lost = 0;
  const answer = (response: Response) => {
    lost += 1;
    return lost % 2 ? Promise.reject(new TypeError('Network request failed')) : response;
  };
  serve({
    POST: () => {
      // A repeated POST keeps the number already given, so asking twice does not register the
      // phone twice.
      registered ??= 58;
      return answer(json(200, { data: { userDeviceId: registered } }));
    },
    DELETE: () => {
      const wasKnown = registered !== undefined;
      registered = undefined;
      return answer(json(wasKnown ? 200 : 404));
    },
  });
  const store = createStore();
  for (const [change, isOn] of [
    [enrollDeviceForPushNotifications, true],
    [unenrollDeviceFromPushNotifications, false],
  ] as const) {
    await store.dispatch(change());
    expect(getPushNotificationsSettingsSwitchState(store.getState())).toBe(isOn);
    expect(registered !== undefined).toBe(isOn);
    expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe('');
  }
});

test('leaving the settings forgets what failed, but not what is still running', async () => {
  serve({ POST: () => json(500) });
  const store = createStore();
  const enrolling = store.dispatch(enrollDeviceForPushNotifications());
  // The reset comes while the request is running. It must not end the progress display, nor keep
  // the later failure from being shown.
  store.dispatch(resetPushNotificationErrors());
  expect(getPushNotificationsEnrollOrUnenrollRequestIsRefreshing(store.getState())).toBe(true);
  await enrolling;
  expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe(GENERIC);
  store.dispatch(resetPushNotificationErrors());
  expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe('');
});

test('a phone that is just being switched off is not enrolled again', async () => {
  let answerUpdate = (_response: Response) => {};
  const sent = serve({
    PUT: () => new Promise(resolve => (answerUpdate = resolve)),
  });
  const store = await createEnrolledStore();
  // Lets the PUT reach the service, so that answerUpdate is the real resolver by the time it is
  // called.
  await settle();
  const unenrolling = store.dispatch(unenrollDeviceFromPushNotifications());
  // The 404 would normally lead to a new enrolment. The wish 'OFF', saved before the DELETE is
  // sent, stops it, so no POST follows.
  answerUpdate(json(404));
  await unenrolling;
  await settle();

  expect(sent()).toEqual(['PUT 57', 'DELETE 57']);
  expect(workflow(store).isEnrolled).toBe(false);
});

// The last request of each row is the one repeated at the next start: the wish was saved before
// the first was sent, and the end of the session did not clear it. For 'off' there is no second
// 'PUT 57', since a phone about to be removed needs no new token.
test.each([
  ['off', '57', ['PUT 57', 'DELETE 57', 'DELETE 57'], null],
  ['on', null, ['POST', 'POST'], '58'],
])(
  'switched %s as the session ends, it is so at the next start',
  async (to, before, asked, after) => {
    const enrolled = () => json(200, { data: { userDeviceId: 58 } });
    let answerFirst: ((response: Response) => void) | undefined;
    // Holds back the first POST or DELETE until answerFirst is called; later ones are answered at
    // once.
    const answer = () =>
      answerFirst ? enrolled() : new Promise<Response>(resolve => (answerFirst = resolve));
    const sent = serve({ POST: answer, DELETE: answer });
    const store = before === null ? createStore() : await createEnrolledStore();
    await settle();
    void store.dispatch(
      to === 'on' ? enrollDeviceForPushNotifications() : unenrollDeviceFromPushNotifications(),
    );
    await settle();
    // The session ends before the answer arrives, so the answer comes too late to settle the
    // change.
    forgetJwt();
    answerFirst?.(enrolled());
    await settle();

    const next = createStore();
    await next.dispatch(initializePushNotifications('1'));
    await settle();
    expect(sent()).toEqual(asked);
    expect(getPushNotificationsSettingsSwitchState(next.getState())).toBe(to === 'on');
    expect(await AsyncStorage.getItem(deviceIdKey)).toBe(after);
  },
);

// Unlike at the end of a session, the participant sees the switch go back and an error text. The
// wish is therefore dropped, and the next start must not carry out the change behind their back,
// even though the service answers again.
test.each([
  ['on', false, null],
  ['off', true, '57'],
])(
  'switched %s without an answer, it stays as it shows at the next start',
  async (to, isOn, id) => {
    const breakLine = () => Promise.reject(new TypeError('Network request failed'));
    serve({ POST: breakLine, DELETE: breakLine });
    const store = to === 'on' ? createStore() : await createEnrolledStore();
    await store.dispatch(
      to === 'on' ? enrollDeviceForPushNotifications() : unenrollDeviceFromPushNotifications(),
    );
    expect(getPushNotificationsErrorBannerMessage(store.getState())).toBe(UNKNOWN);
    expect(getPushNotificationsSettingsSwitchState(store.getState())).toBe(isOn);

    serve();
    const next = createStore();
    await next.dispatch(initializePushNotifications('1'));
    await settle();
    expect(getPushNotificationsSettingsSwitchState(next.getState())).toBe(isOn);
    expect(await AsyncStorage.getItem(deviceIdKey)).toBe(id);
  },
);

test('no phone is enrolled at the next start once the company does not allow it', async () => {
  let answer = (_response: Response) => {};
  serve({ POST: () => new Promise(resolve => (answer = resolve)) });
  void createStore().dispatch(enrollDeviceForPushNotifications());
  await settle();
  forgetJwt();
  answer(json(200));
  // A fresh service, so that only requests of the two later starts are counted.
  const sent = serve();
  // The first start finds a wish to switch on that the company no longer allows. The second,
  // allowed again, shows that the wish has not survived to be carried out later.
  for (const pushNotificationsAllowed of ['NOT_ALLOWED', 'ALLOWED'] as const) {
    signIn();
    const next = createTestStore(testAccount({ pushNotificationsAllowed }));
    await next.dispatch(initializePushNotifications('1'));
    await settle();
  }
  expect(sent()).toEqual([]);
});

test('the id belongs to the account that asked for it, also when another one is in view', async () => {
  let answer = (_response: Response) => {};
  const sent = serve({ POST: () => new Promise(resolve => (answer = resolve)) });
  const store = createStore();
  const enrolling = store.dispatch(enrollDeviceForPushNotifications());
  await settle();
  // Account 2 comes into view while the POST for account 1 is open. The id 58 is stored under the
  // key of account 1, but the state in view, now that of account 2, stays unenrolled.
  store.dispatch(setPtp(account('2')));
  answer(json(200, { data: { userDeviceId: 58 } }));
  await enrolling;

  expect(workflow(store).isEnrolled).toBe(false);
  expect(await AsyncStorage.getItem(deviceIdKey)).toBe('58');

  // Before the request is sent, the account in view would be enrolled in its place.
  const late = store.dispatch(enrollDeviceForPushNotifications());
  // The account changes back while the phone's token is still being fetched. The action started
  // for account 2 then finds account 1 and returns, so the one POST is that from before.
  store.dispatch(setPtp(account('1')));
  await late;
  expect(sent()).toEqual(['POST']);
});

test('new tokens are sent once each, for the account in view, and only while it is enrolled', async () => {
  // Stands in for the messaging library: subscribing adds a listener, and the returned function
  // removes it. The size therefore tells how many would be told of a new token.
  const listeners = new Set<(token: string) => unknown>();
  jest.mocked(onTokenRefresh).mockImplementation((_messaging, listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const sent = serve();
  const store = await createEnrolledStore();
  // Each waits for the phone's answer before it subscribes.
  await Promise.all([
    store.dispatch(setupTokenRefreshHandling()),
    store.dispatch(setupTokenRefreshHandling()),
  ]);
  await settle();
  // Both calls subscribe, but the later one first ends the subscription of the earlier. With two
  // listeners each new token would be sent twice.
  expect(listeners.size).toBe(1);

  const refresh = async () => {
    listeners.forEach(listener => void listener('new'));
    await settle();
  };
  await refresh();
  // The first PUT is from the start, the second from the new token.
  expect(sent()).toEqual(['PUT 57', 'PUT 57']);
  store.dispatch(setPtp(account('2')));
  // The listener looks up the enrolled id when the token comes, not when it subscribed. Account 2
  // has none, so nothing is sent.
  await refresh();
  expect(sent()).toHaveLength(2);
  // Enrolled for the first time, the phone begins to listen.
  listeners.clear();
  await store.dispatch(enrollDeviceForPushNotifications());
  await settle();
  await refresh();
  expect(sent().slice(2)).toEqual(['POST', 'PUT 58']);
});

test('the invitation is due once the phone has told that it was not seen', async () => {
  const store = createStore();
  // Before storage has been read it is not known whether the invitation was seen, so it is not due
  // yet. Otherwise it could open again for someone who has already seen it.
  expect(getShouldShowNotificationsTeaser(store.getState())).toBe(false);
  await store.dispatch(initializePushNotifications('1'));
  expect(getShouldShowNotificationsTeaser(store.getState())).toBe(true);

  jest.replaceProperty(brandConfiguration().featureFlags, 'pushNotification', false);
  expect(getShouldShowNotificationsTeaser(store.getState())).toBe(false);
});
