/*
 * Runs the notification actions on a real store against a test service and the device storage, and
 * watches two things: the dot for unread notices and the list of read ids saved per employee. Each
 * test sets what the service sends, loads, and may then let one of the two sources fail or press
 * Done. The cases guard against losing either the dot or the saved ids when only part of the data
 * is there.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { json, signIn, startTestService } from '../core/net/testService';
import type { AppStore } from '../start/appStore';
import { createTestStore, testAccount } from '../start/testStore';
import {
  clearAllNotifications,
  getNotificationsFrom,
  getNotificationsFromDashboard,
  markNotificationsAsReadAndSaveToDisk,
} from './notificationsActions';

const mail = { type: 'UNDELIVERED_MAIL', id: 'mail' };
const grant = { type: 'GRANT_ACCEPTANCE', acceptanceMethod: 'ONLINE', grantId: 12 };

/** What the service sends; undefined stands for a failure. */
let notices: readonly object[] | undefined;
let tasks: readonly object[] | undefined;

/**
 * An empty list is still a success with status 200; only undefined gives the 500.
 */
const answer = (body: object, list: readonly object[] | undefined) =>
  list ? json(200, body) : json(500);

/**
 * Every call makes a new store, while the device storage is shared. Two stores therefore differ in
 * what was read only by their employee key.
 */
const storeOf = (employeePK: string) => createTestStore(testAccount({ employeePK }));
const isDotOn = (store: AppStore) => store.getState().notifications.store.hasUnreadNotifications;
const readOnDevice = (employeePK: string) =>
  AsyncStorage.getItem(`@orvella:notifications${employeePK}`);

beforeEach(async () => {
  signIn();
  // The handler looks at both variables when a request arrives, so a test can change them between
  // two loads.
  startTestService(({ path }) =>
    path.endsWith('tasks')
      ? answer({ data: tasks }, tasks)
      : answer({ notifications: notices }, notices),
  );
  notices = [mail];
  tasks = [grant];
  // Ids saved by one test would otherwise count as read in the next.
  await AsyncStorage.clear();
});

// The dot goes by ids and not by rows: a grant to accept and an election in 2999 light it, though
// neither has a row in the section. Enrolments have no id and leave it off.
test.each([
  ['nothing', [], false],
  ['a grant to accept', [grant], true],
  ['an election far ahead', [{ type: 'TRANCHE_RELEASE_ELECTION', expiresOn: '2999-01-01' }], true],
  [
    'an enrolment or an election',
    [{ type: 'ENROLLMENT' }, { type: 'FLEXIBLE_GRANT_ELECTION' }],
    false,
  ],
  ['what was read', [{ type: 'OPTION_EXPIRY', grantId: 1, fundId: 2 }], false],
])('the dot with %s', async (_, sent, isOn) => {
  notices = [];
  tasks = sent;
  // Saved for all the cases, but only the last one sends the option expiry that it matches.
  await AsyncStorage.setItem('@orvella:notifications1', '["OPTIONS_EXPIRY_1_2"]');
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  expect(isDotOn(store)).toBe(isOn);
});

test('Done remembers what is loaded, for this account only', async () => {
  await AsyncStorage.setItem('@orvella:notifications1', '["gone"]');
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  await store.dispatch(markNotificationsAsReadAndSaveToDisk());

  expect(isDotOn(store)).toBe(false);
  // The saved list is replaced and not extended: "gone" is no longer loaded, so it disappears.
  expect(await readOnDevice('1')).toBe('["mail","GRANT_ACCEPTANCE_ONLINE_12"]');
  // A forced load brings the same two records again, and they must still count as read.
  await store.dispatch(getNotificationsFrom(true));
  expect(isDotOn(store)).toBe(false);

  const other = storeOf('2');
  await other.dispatch(getNotificationsFromDashboard());
  expect(isDotOn(other)).toBe(true);
});

// In each case one source alone has something unread and the other is empty. When that source then
// fails, the second load finds nothing unread, which must not be taken for everything having been
// read.
test.each<[string, readonly object[], readonly object[], () => void]>([
  ['the notices, where it comes from, fail', [mail], [], () => (notices = undefined)],
  ['the tasks, where it comes from, fail', [], [grant], () => (tasks = undefined)],
])('the dot stays when %s', async (_, sentNotices, sentTasks, fail) => {
  notices = sentNotices;
  tasks = sentTasks;
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  fail();
  await store.dispatch(getNotificationsFrom(true));
  expect(isDotOn(store)).toBe(true);
});

test('the dot stays off while the device cannot tell what was read', async () => {
  // Valid JSON, but not a list of ids.
  await AsyncStorage.setItem('@orvella:notifications1', '{}');
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  expect(isDotOn(store)).toBe(false);
});

// Both ids are saved beforehand, but only one source answers. Saving just what is loaded would
// drop the id of the other.
test.each([
  ['notices', () => (notices = undefined)],
  ['tasks', () => (tasks = undefined)],
])('Done forgets nothing while the %s are missing', async (_, fail) => {
  await AsyncStorage.setItem('@orvella:notifications1', '["mail","GRANT_ACCEPTANCE_ONLINE_12"]');
  fail();
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  await store.dispatch(markNotificationsAsReadAndSaveToDisk());
  // Now neither list is loaded, and a second Done must not overwrite the saved ids with an empty
  // list.
  store.dispatch(clearAllNotifications());
  await store.dispatch(markNotificationsAsReadAndSaveToDisk());
  expect(await readOnDevice('1')).toBe('["mail","GRANT_ACCEPTANCE_ONLINE_12"]');
});
