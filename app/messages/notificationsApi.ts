/*
 * Fetches the notices and the tasks that want a participant's attention, and describes the shape
 * of both answers. Each getter reads one record through `getRecord` and passes it through
 * `requireLists` with the names of its list fields before handing it on. The entries form a union
 * told apart by the literal in `type`, so code must test `type` before it can read the fields of
 * one kind. The interfaces exist only at compile time: the fields of the single entries are not
 * checked here.
 */
import { pathSegment } from '../core/net/participantApi';
import { getRecord, requireLists } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { QuarrowMoney } from '../core/values/money';
import type { EnrolmentTask } from '../enrolment/enrolmentTasks';

interface GlobalMessage {
  readonly type: 'GLOBAL_MESSAGE';
  readonly id: string;
  readonly subject: string;
  readonly messageHtml: string;
}

/**
 * Both kinds carry nothing but an id, so whatever text is shown for them has to be chosen by
 * `type`.
 */
interface PlainNotice {
  readonly type: 'UNDELIVERED_MAIL' | 'NO_TRANSACTION_ALLOWED';
  readonly id: string;
}

interface GracePeriod {
  readonly type: 'GRACE_PERIOD';
  readonly id: string;
  readonly title: string;
  readonly message: { readonly text: string };
}

/**
 * Of the three numbers that can identify an election, only `employeePreGrantId` is sure to be
 * there; `id` and `grantElectionId` may both be missing.
 */
export interface GrantElection {
  readonly type: 'GRANT_ELECTION';
  readonly id?: string | number;
  readonly grantElectionId?: number;
  readonly employeePreGrantId: number;
  /** Present once an award type was chosen. */
  readonly selectedChoice?: unknown;
  readonly expiresOn: string;
}

/**
 * This kind has no id of its own. What it does carry to tell one from another is the grant, the
 * fund and the expiry.
 */
export interface OptionExpiry {
  readonly type: 'OPTION_EXPIRY';
  readonly grantId: number;
  readonly fundId: number;
  readonly exerciseEligibilityStatus?: readonly string[];
  readonly canExerciseUnderwater: boolean;
  readonly estimatedProceeds: {
    readonly totalGain: QuarrowMoney;
    readonly marketPrice: QuarrowMoney;
  };
  readonly grantPrice: QuarrowMoney;
  readonly expiresOn: string;
}

export interface ReleaseElection {
  readonly type: 'RELEASE_ELECTION';
  readonly grantId: number;
  readonly releaseElectionId: number;
  /** Present once a method was chosen. */
  readonly selectedReleaseMethod?: unknown;
  readonly estimatedProceeds: { readonly totalGain: QuarrowMoney };
  readonly expiresOn: string;
}

interface MifidCertification {
  readonly type: 'MIFID_CERTIFICATION';
  readonly id: string | number;
}

/**
 * One notice can stand for several elections, so it holds a list of keys instead of one id. The
 * list may be absent, which a reader has to allow for before counting or indexing it.
 */
export interface TrancheReleaseElection {
  readonly type: 'TRANCHE_RELEASE_ELECTION';
  readonly trancheReleaseElectionIds?: readonly { readonly employeeGrantPK: string | number }[];
  readonly releaseMethod?: string;
  /** A date, or a date and time. */
  readonly expiresOn: string;
}

export interface GrantAcceptanceTask {
  readonly type: 'GRANT_ACCEPTANCE';
  /** Only the first can be done in the app. */
  readonly acceptanceMethod:
    | 'ONLINE'
    | 'ELECTRONIC_SIGNATURE'
    | 'ELECTRONIC_SPOUSAL_SIGNATURE'
    | 'PRINTED';
  readonly grantId: number;
  readonly grantName?: string;
  readonly grantNumber?: string;
  readonly grantDate: string;
  readonly printedDate?: string;
}

export interface FlexibleGrantElectionTask {
  readonly type: 'FLEXIBLE_GRANT_ELECTION';
  readonly grantElectionName: string;
  readonly employeePreGrantId: number;
  readonly status: 'NOT_ELECTED' | 'ELECTED';
  readonly expiresOn: string;
}

/** What the home tab lists as tasks. */
export type DashboardTask = GrantAcceptanceTask | FlexibleGrantElectionTask | EnrolmentTask;

/** Something that wants the participant's attention; it may arrive as a notice or as a task. */
export type ImportantNotification =
  | GlobalMessage
  | PlainNotice
  | GracePeriod
  | GrantElection
  | OptionExpiry
  | ReleaseElection
  | MifidCertification
  | TrancheReleaseElection
  | DashboardTask;

/**
 * Either instant may be missing or null, and `showDates` is a separate flag: that it is true does
 * not prove, to the compiler, that there are dates to show.
 */
export interface Blackout {
  readonly startInstant?: string | null;
  readonly endInstant?: string | null;
  readonly showDates: boolean;
}

export interface ExchangeHoliday {
  readonly holidayName: string;
  readonly holidayDate?: string | null;
  readonly exchanges?:
    | readonly { readonly isHolidayCurrentlyActive: boolean; readonly holidayType: string }[]
    | null;
}

/**
 * All three lists are optional in the type, so callers need a fallback such as an empty list for
 * each.
 */
export interface NotificationsAnswer {
  readonly notifications?: readonly ImportantNotification[];
  readonly blackouts?: readonly Blackout[];
  readonly holidays?: readonly ExchangeHoliday[];
}

export interface TasksAnswer {
  readonly data?: readonly ImportantNotification[];
}

export const getOvPtpApiNotifications = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<NotificationsAnswer> => {
  // The key goes through `pathSegment` before it becomes part of the path, so it has to be passed
  // in raw; preparing it beforehand would apply that step twice.
  const path = `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/notifications`;
  const answer = await getRecord<NotificationsAnswer>(launchData, path);
  return requireLists(answer, 'notifications', 'blackouts', 'holidays');
};

/** Those of the account that the access token names. */
export const getTasks = async (launchData: OvPtpLaunchData): Promise<TasksAnswer> =>
  requireLists(await getRecord<TasksAnswer>(launchData, 'rest/participant/v2/tasks'), 'data');
