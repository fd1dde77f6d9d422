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

const answer = (body: object, list: readonly object[] | undefined) =>
  list ? json(200, body) : json(500);

const storeOf = (employeePK: string) => createTestStore(testAccount({ employeePK }));
const isDotOn = (store: AppStore) => store.getState().notifications.store.hasUnreadNotifications;
const readOnDevice = (employeePK: string) =>
  AsyncStorage.getItem(`@orvella:notifications${employeePK}`);

beforeEach(async () => {
  signIn();
  startTestService(({ path }) =>
    path.endsWith('tasks')
      ? answer({ data: tasks }, tasks)
      : answer({ notifications: notices }, notices),
  );
  notices = [mail];
  tasks = [grant];
  await AsyncStorage.clear();
});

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
  expect(await readOnDevice('1')).toBe('["mail","GRANT_ACCEPTANCE_ONLINE_12"]');
  await store.dispatch(getNotificationsFrom(true));
  expect(isDotOn(store)).toBe(false);

  const other = storeOf('2');
  await other.dispatch(getNotificationsFromDashboard());
  expect(isDotOn(other)).toBe(true);
});

test.each([
  ['the notices fail', () => (notices = undefined)],
  ['the tasks fail', () => (tasks = undefined)],
  ['the device remembers nonsense', () => AsyncStorage.setItem('@orvella:notifications1', '{}')],
])('the dot stays as it is when %s', async (_, fail) => {
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  await fail();
  await store.dispatch(getNotificationsFrom(true));
  expect(isDotOn(store)).toBe(true);
});

test('Done forgets nothing while a list is missing', async () => {
  await AsyncStorage.setItem('@orvella:notifications1', '["mail","GRANT_ACCEPTANCE_ONLINE_12"]');
  tasks = undefined;
  const store = storeOf('1');
  await store.dispatch(getNotificationsFromDashboard());
  await store.dispatch(markNotificationsAsReadAndSaveToDisk());
  store.dispatch(clearAllNotifications());
  await store.dispatch(markNotificationsAsReadAndSaveToDisk());
  expect(await readOnDevice('1')).toBe('["mail","GRANT_ACCEPTANCE_ONLINE_12"]');
});
