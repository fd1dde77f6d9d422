import { appUsesFeature, US_423_ENROLMENT } from '../core/brand/featureFlags';
import type { ServerLink } from '../core/net/participantApi';
import type { DictionaryTerm } from './dictionary';
import type { SavingsPlan } from './savingsPlanRecords';

/** The invitation to join a purchase plan, or to change how the participant takes part. */
export interface EnrolmentTask {
  readonly type: 'ENROLLMENT';
  readonly planType: 'PTPM' | 'US_423' | 'NQ_OFRN';
  readonly enrollmentStatus: SavingsPlan['enrollmentStatus'];
  readonly planEnrollmentLevel: 'SAVINGS_PLAN' | 'OFFERING';
  readonly planName: string;
  /** The last day to enrol. */
  readonly expiresOn: string;
  readonly savingsPlanId?: number;
  readonly offeringSubscriptionId: number;
  /** The plan's own texts. */
  readonly dictionary?: readonly DictionaryTerm[];
  /** What the participant may do now. */
  readonly links?: readonly ServerLink[];
}

export const isPtpmEnrollmentTask = ({ planType }: EnrolmentTask): boolean => planType === 'PTPM';

export const isUsEnrollmentTask = ({ planType }: EnrolmentTask): boolean =>
  planType === 'US_423' || planType === 'NQ_OFRN';

export const hasLink = (links: readonly ServerLink[] | undefined, rel: string): boolean =>
  !!links?.some(link => link.rel === rel);

type Enrolment = Pick<EnrolmentTask, 'enrollmentStatus' | 'links'>;

const offersOneOf = ({ links }: Enrolment, ...rels: string[]) =>
  rels.some(rel => hasLink(links, rel));

/** Whether the service offers to join, or to change the contributions of who has joined. */
export const isActionablePtpmEnrolment = (enrolment: Enrolment): boolean =>
  enrolment.enrollmentStatus === 'ENROLLED'
    ? offersOneOf(enrolment, 'edit', 'suspend')
    : offersOneOf(enrolment, 'enroll');

/** Whether the service offers a step that the participant can take. */
const isActionableEnrolmentTask = (task: EnrolmentTask): boolean => {
  if (isPtpmEnrollmentTask(task)) {
    return isActionablePtpmEnrolment(task);
  }
  return task.enrollmentStatus === 'ELIGIBLE'
    ? offersOneOf(task, 'enroll')
    : offersOneOf(task, 'edit', 'suspend', 'unenroll');
};

export const isSupportedEnrolmentTask = (task: EnrolmentTask): boolean =>
  (isPtpmEnrollmentTask(task) || (isUsEnrollmentTask(task) && appUsesFeature(US_423_ENROLMENT))) &&
  isActionableEnrolmentTask(task);

/** Paused contributions wait on the transactions tab; they are no task for today. */
export const isSupportedEnrolmentTaskForDashboard = (task: EnrolmentTask): boolean =>
  isSupportedEnrolmentTask(task) &&
  (isPtpmEnrollmentTask(task) || task.enrollmentStatus !== 'SUSPENDED');
