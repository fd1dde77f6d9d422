import type { RootState } from '../core/store/types';
import type { ImportantNotification } from './notificationsApi';
import { selectNotifications, selectTasks } from './notificationsSlice';

/**
 * How a notice or task is remembered as read. The texts are stored on devices: another wording
 * makes everything new again. What has no id is never counted as unread.
 */
export const idForNotification = (notification: ImportantNotification): string => {
  switch (notification.type) {
    case 'GLOBAL_MESSAGE':
    case 'UNDELIVERED_MAIL':
    case 'NO_TRANSACTION_ALLOWED':
    case 'GRACE_PERIOD':
      return notification.id;
    case 'GRANT_ELECTION':
      return 'id' in notification
        ? ''
        : `GRANT_ELECTION_${notification.grantElectionId}_${notification.employeePreGrantId}`;
    case 'GRANT_ACCEPTANCE':
      return `GRANT_ACCEPTANCE_${notification.acceptanceMethod}_${notification.grantId}`;
    case 'OPTION_EXPIRY':
      return `OPTIONS_EXPIRY_${notification.grantId}_${notification.fundId}`;
    case 'RELEASE_ELECTION':
      return `RELEASE_ELECTION_${notification.grantId}_${notification.releaseElectionId}`;
    case 'MIFID_CERTIFICATION':
      return `MIFID_CERTIFICATION_${notification.id}`;
    case 'TRANCHE_RELEASE_ELECTION':
      return [
        'TRANCHE_LEVEL_ELECTION',
        ...(notification.trancheReleaseElectionIds ?? []).map(
          ({ employeeGrantPK }) => employeeGrantPK,
        ),
      ].join('_');
    case 'ENROLLMENT':
    case 'FLEXIBLE_GRANT_ELECTION':
    default:
      return '';
  }
};

/** The ids of all that is loaded, notices before tasks; what has none is left out. */
export const getNotificationIdsForNetworkResults = (state: RootState): readonly string[] =>
  [
    ...(selectNotifications(state).data?.notifications ?? []),
    ...(selectTasks(state).data?.data ?? []),
  ]
    .map(idForNotification)
    .filter(id => typeof id === 'string' && id !== '');
