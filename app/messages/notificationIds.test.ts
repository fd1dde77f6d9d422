/*
 * Pins the exact id texts that idForNotification gives for each kind of notice, then checks how
 * getNotificationIdsForNetworkResults gathers them from a whole app state. The state is the
 * initial one with only the two loaded lists replaced.
 */
import { initialAppState } from '../start/rootReducer';
import { getNotificationIdsForNetworkResults, idForNotification } from './notificationIds';
import type { ImportantNotification } from './notificationsApi';

/** Only the fields that make up an id, as a notice of the service carries them among others. */
const notice = (fields: object) => fields as ImportantNotification;

// Two rows are easy to misread: the type OPTION_EXPIRY yields a text that begins with
// OPTIONS_EXPIRY, and a GRANT_ELECTION that carries an id of its own yields an empty text even
// though both numbers are there.
test.each([
  [{ type: 'GLOBAL_MESSAGE', id: 'maintenance-3' }, 'maintenance-3'],
  [{ type: 'UNDELIVERED_MAIL', id: 'mail-7' }, 'mail-7'],
  [{ type: 'NO_TRANSACTION_ALLOWED', id: 'r1' }, 'r1'],
  [{ type: 'GRACE_PERIOD', id: 'grace' }, 'grace'],
  [{ type: 'GRANT_ELECTION', grantElectionId: 5, employeePreGrantId: 6 }, 'GRANT_ELECTION_5_6'],
  [{ type: 'GRANT_ELECTION', id: 9, grantElectionId: 5, employeePreGrantId: 6 }, ''],
  [
    { type: 'GRANT_ACCEPTANCE', acceptanceMethod: 'ONLINE', grantId: 12 },
    'GRANT_ACCEPTANCE_ONLINE_12',
  ],
  [{ type: 'OPTION_EXPIRY', grantId: 12, fundId: 3 }, 'OPTIONS_EXPIRY_12_3'],
  [{ type: 'RELEASE_ELECTION', grantId: 12, releaseElectionId: 4 }, 'RELEASE_ELECTION_12_4'],
  [{ type: 'MIFID_CERTIFICATION', id: 12 }, 'MIFID_CERTIFICATION_12'],
  [
    {
      type: 'TRANCHE_RELEASE_ELECTION',
      trancheReleaseElectionIds: [{ employeeGrantPK: 31 }, { employeeGrantPK: 32 }],
    },
    'TRANCHE_LEVEL_ELECTION_31_32',
  ],
  [{ type: 'TRANCHE_RELEASE_ELECTION' }, 'TRANCHE_LEVEL_ELECTION'],
  [{ type: 'ENROLLMENT' }, ''],
  [{ type: 'FLEXIBLE_GRANT_ELECTION' }, ''],
  [{ type: 'SOMETHING_NEW', id: '1' }, ''],
])('%j is remembered as "%s"', (fields, id) => {
  expect(idForNotification(notice(fields))).toBe(id);
});

// Four records go in and three ids come out: the mail counts twice because duplicates are kept,
// and the enrolment drops out because its id is empty.
test('the ids of notices come before those of tasks, each as often as it was sent', () => {
  const mail = notice({ type: 'UNDELIVERED_MAIL', id: 'mail' });
  const request = { isRefreshing: false, error: false, errorText: '' };
  const state = {
    ...initialAppState,
    notifications: {
      ...initialAppState.notifications,
      rawData: {
        ovPtpApiNotifications: { ...request, data: { notifications: [mail, mail] } },
        tasks: {
          ...request,
          data: {
            data: [
              notice({ type: 'ENROLLMENT' }),
              notice({ type: 'OPTION_EXPIRY', grantId: 1, fundId: 2 }),
            ],
          },
        },
      },
    },
  };

  expect(getNotificationIdsForNetworkResults(state)).toEqual([
    'mail',
    'mail',
    'OPTIONS_EXPIRY_1_2',
  ]);
  // Before anything is loaded both lists lack data, which must give an empty result and not an
  // error.
  expect(getNotificationIdsForNetworkResults(initialAppState)).toEqual([]);
});
