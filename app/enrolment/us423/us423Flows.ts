import { strings } from '../../core/i18n/strings';
import { isObjectPresent } from '../../core/values/valueTests';
import type { CashAction, Us423EnrolmentOverview, Us423PeriodicRestriction } from './us423Overview';
import type { Us423Flow, Us423WorkflowState } from './us423Slice';

type FlowText = (overview: Us423EnrolmentOverview) => string;

/** What a flow is called, where an offering says what it may do, and how it is sent. */
interface FlowTerms {
  readonly title: FlowText;
  readonly submit: FlowText;
  readonly rel: string;
  readonly now?: 'immediateChange' | 'immediateSuspension' | 'immediateUnenroll';
  readonly next?: 'nextOfferingChange' | 'nextOfferingSuspension' | 'nextOfferingUnenroll';
  readonly cashActions?: 'suspendCashActions' | 'unenrollCashActions';
  readonly limit?: Us423PeriodicRestriction['type'];
}

const changesTitle: FlowText = () => strings.us423_makeChanges_header;
const pauseTitle: FlowText = () => strings.us423_pauseContributions;
export const leaveTitle: FlowText = ({ planEnrollmentLevel }) =>
  planEnrollmentLevel === 'OFFERING' ? strings.us423_leaveOffering : strings.us423_leavePlan;

const CHANGE: FlowTerms = {
  title: changesTitle,
  submit: () => strings.ptpm_enrolment_change_submit_button,
  rel: 'edit',
  now: 'immediateChange',
  next: 'nextOfferingChange',
};

const TERMS: Readonly<Record<Us423Flow, FlowTerms>> = {
  UNSPECIFIED: { title: changesTitle, submit: changesTitle, rel: '' },
  ENROLLING: {
    title: () => strings.us423_enrol_header,
    submit: () => strings.ptpm_enrolment_submit_button,
    rel: 'enroll',
  },
  CHANGING: { ...CHANGE, limit: 'CONTRIBUTION_CHANGE_LIMIT' },
  RESUMING: { ...CHANGE, title: () => strings.us423_resumeContributions },
  PAUSING: {
    title: pauseTitle,
    submit: pauseTitle,
    rel: 'suspend',
    now: 'immediateSuspension',
    next: 'nextOfferingSuspension',
    cashActions: 'suspendCashActions',
    limit: 'SUSPENSION_LIMIT',
  },
  LEAVING: {
    title: leaveTitle,
    submit: leaveTitle,
    rel: 'unenroll',
    now: 'immediateUnenroll',
    next: 'nextOfferingUnenroll',
    cashActions: 'unenrollCashActions',
  },
};

export const titleOf = (flow: Us423Flow, overview: Us423EnrolmentOverview): string =>
  TERMS[flow].title(overview);

export const submitTextOf = (flow: Us423Flow, overview: Us423EnrolmentOverview): string =>
  TERMS[flow].submit(overview);

export const linkRelOf = (flow: Us423Flow): string => TERMS[flow].rel;

/** When what the participant asks for can take effect. */
export const offersOf = (flow: Us423Flow, overview: Us423EnrolmentOverview) => {
  const { now, next } = TERMS[flow];
  return {
    isNowOffered: !!now && isObjectPresent(overview[now]),
    isNextOffered: !!next && isObjectPresent(overview[next]),
  };
};

/** What can become of the money saved so far. */
export const cashActionsOf = (
  flow: Us423Flow,
  overview: Us423EnrolmentOverview,
): readonly CashAction[] => {
  const { cashActions } = TERMS[flow];
  return (cashActions && overview[cashActions]) ?? [];
};

export const periodicRestrictionOf = (
  flow: Us423Flow,
  { periodicRestrictions }: Us423EnrolmentOverview,
): Us423PeriodicRestriction | undefined =>
  periodicRestrictions?.find(({ type }) => type === TERMS[flow].limit);

/** What is settled, or suggested, before the participant chooses anything. */
export const firstChoices = (
  flow: Us423Flow,
  overview: Us423EnrolmentOverview,
): Partial<Us423WorkflowState> => {
  const { isNowOffered, isNextOffered } = offersOf(flow, overview);
  const [cashAction, ...otherActions] = cashActionsOf(flow, overview);
  const later = isNextOffered ? 'NEXT_OFFERING' : undefined;
  return {
    contributionStartType: isNowOffered ? 'IMMEDIATE' : later,
    cashAction: otherActions.length === 0 ? cashAction : undefined,
  };
};
