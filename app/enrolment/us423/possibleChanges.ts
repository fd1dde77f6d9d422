import { strings } from '../../core/i18n/strings';
import { hasContributionLimits } from '../contributions/contributionRules';
import { hasLink } from '../enrolmentTasks';
import { leaveTitle, linkRelOf } from './us423Flows';
import type { Us423EnrolmentOverview } from './us423Overview';
import {
  US423_NQ_CHANGE_FLOW,
  US423_NQ_LEAVE_FLOW,
  US423_NQ_PAUSE_FLOW,
  US423_NQ_RESUME_FLOW,
  type Us423Flow,
} from './us423Slice';

interface PossibleChange {
  readonly flow: Us423Flow;
  readonly label: string;
  /** Else once the next purchase is through. */
  readonly isAllowed: boolean;
}

/** What the plan lets the participant do. */
export const possibleChanges = (overview: Us423EnrolmentOverview): readonly PossibleChange[] => {
  const { enrollmentStatus, links, changeContribution } = overview;
  const canChange = changeContribution !== 'ALLOWED' || hasContributionLimits(overview);
  const changes = [
    {
      flow: US423_NQ_CHANGE_FLOW,
      label: strings.us423_changeContributions,
      gate: changeContribution,
      isFitting: enrollmentStatus === 'ENROLLED' && canChange,
    },
    {
      flow: US423_NQ_RESUME_FLOW,
      label: strings.us423_resumeContributions,
      gate: changeContribution,
      isFitting: enrollmentStatus === 'SUSPENDED' && canChange,
    },
    {
      flow: US423_NQ_PAUSE_FLOW,
      label: strings.us423_pauseContributions,
      gate: overview.suspendContribution,
      isFitting: true,
    },
    {
      flow: US423_NQ_LEAVE_FLOW,
      label: leaveTitle(overview),
      gate: overview.unenrollContribution,
      isFitting: true,
    },
  ] as const;
  return changes
    .filter(
      ({ flow, gate, isFitting }) =>
        isFitting && (hasLink(links, linkRelOf(flow)) || gate === 'TEMPORARY_BLOCK'),
    )
    .map(({ flow, label, gate }) => ({ flow, label, isAllowed: gate === 'ALLOWED' }));
};
