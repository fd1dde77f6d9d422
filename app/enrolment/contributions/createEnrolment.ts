import { strings } from '../../core/i18n/strings';
import {
  type NavigationHandle,
  pushScreen,
  resetStackToScreen,
} from '../../core/navigation/navigation';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import type { ServerLink } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requireLaunchData } from '../../core/session/launchSlice';
import { beginLoad } from '../../core/store/latestAnswers';
import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import type { RequestReducer, RequestReducerState } from '../../core/store/requestReducer';
import { reasonOf, submitChange } from '../../core/store/submitChange';
import type { AppAction, AppThunk, RootState } from '../../core/store/types';
import { type ContributionChoice, type ContributionPeriods, isInForce } from './contributionRules';
import { sendEnrolment } from './enrolmentApi';
import { stepAfter } from './enrolmentSteps';

export interface Offer extends Pick<ContributionPeriods, 'currentContribution'> {
  readonly links?: readonly ServerLink[];
}

/** What the store keeps of a kind of plan. */
interface EnrolmentState<Overview, Workflow> {
  readonly rawData: {
    readonly startEnrolment: RequestReducerState<Overview>;
    /** True once the service has taken it, or may have. */
    readonly submitContributions: RequestReducerState<boolean>;
  };
  readonly workflow: Workflow;
}

interface EnrolmentDescription<Overview, Workflow, Step> {
  readonly select: (state: RootState) => EnrolmentState<Overview, Workflow>;
  readonly overviewSlice: RequestReducer<Overview>;
  readonly submissionSlice: RequestReducer<boolean>;
  readonly choose: (choice: Partial<Workflow>) => AppAction;
  /** Asks the service what the modal is about. */
  readonly request: (launchData: OvPtpLaunchData, workflow: Workflow) => Promise<Overview>;
  readonly stepsOf: (workflow: Workflow, overview: Overview) => readonly Step[];
  /**
   * Where they are told how they take part, once the plan no longer offers what they came for: it has gone
   * through by now, or was settled elsewhere.
   */
  readonly settledStepOf: (workflow: Workflow, overview: Overview) => Step | undefined;
  /** Of the link that the plan offers for it. */
  readonly relOf: (workflow: Workflow) => string;
  readonly bodyOf: (
    workflow: Workflow,
    overview: Overview,
  ) => object & {
    readonly enrollmentStatus?: string;
    /** Of who takes part already. */
    readonly contribution?: ContributionChoice;
  };
  /** Whether the participant takes part. */
  readonly statusOf: (overview: Overview) => string | undefined;
}

export interface EnrolmentRefusal {
  /** Empty where it went through after all: the plan tells so by itself. */
  readonly reason: string;
  /** The plan is not what the pages were about any more: they begin anew. */
  readonly hasPlanChanged: boolean;
}

/** The plan without what may be new each time: the time, and how a link is signed. */
const termsOf = (overview: Offer): string =>
  JSON.stringify(overview, (key, value: unknown) => {
    if (typeof value === 'string') {
      return key === 'uri' ? value.split('?')[0] : value.replace(/^([\d-]{10})[T ]\d\d:.*$/, '$1');
    }
    return typeof value === 'number' && value > 1e9 ? undefined : value;
  });

/**
 * Makes the description of a kind of plan into the work of its modals. Their pages, the review and what is
 * sent share one offer: its terms change only while somebody looks at the first page.
 */
export const createEnrolment = <Overview extends Offer, Workflow, Step extends string>(
  description: EnrolmentDescription<Overview, Workflow, Step>,
) => {
  const { select, overviewSlice, submissionSlice, request, stepsOf, settledStepOf } = description;
  const { relOf, bodyOf, statusOf } = description;

  const selectOverview = (state: RootState) => select(state).rawData.startEnrolment.data;

  const load = (): AppThunk<Promise<Overview | undefined>> => async (dispatch, getState) => {
    const { workflow } = select(getState());
    return dispatch(
      loadOffer(overviewSlice, launchData => request(launchData, workflow), loadAfter('ENROLMENT')),
    );
  };

  /** Goes on from a step, or to the first one. */
  const next =
    (current?: Step): AppThunk =>
    (dispatch, getState) => {
      const overview = selectOverview(getState());
      const { workflow } = select(getState());
      if (!overview) {
        return;
      }
      const settledStep: string | undefined =
        current === undefined ? settledStepOf(workflow, overview) : undefined;
      if (settledStep) {
        // Nothing is left to be cancelled, and the lists that led here are out of date.
        dispatch(submissionSlice.responseAction(true));
        dispatch(loadAfter('ENROLMENT'));
        resetStackToScreen(settledStep, {});
        return;
      }
      const following = stepAfter(stepsOf(workflow, overview), current);
      if (following) {
        (following.isAlone ? resetStackToScreen : pushScreen)<string>(following.step, {});
      }
    };

  /** What the plan is by now; nothing where that cannot be told. */
  const askAgain = (): AppThunk<Promise<Overview | undefined>> => async (_, getState) => {
    try {
      return await request(requireLaunchData(getState()), select(getState()).workflow);
    } catch {
      return undefined;
    }
  };

  /** For the first page: who has gone on from it meanwhile builds on what it told. */
  const lookAgain =
    (page: Pick<NavigationHandle, 'isFocused'>): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const look = beginLoad(overviewSlice);
      const overview = await dispatch(askAgain());
      await whenTransitionHasEnded();
      if (overview && page.isFocused() && !look.isOvertaken()) {
        look.overtakeOthers();
        dispatch(overviewSlice.responseAction(overview));
        if (settledStepOf(select(getState()).workflow, overview)) {
          dispatch(next());
        }
      }
    };

  /** Sends how the participant wants to take part, and gives why it was not taken. */
  const submit =
    (overview: Overview): AppThunk<Promise<EnrolmentRefusal | undefined>> =>
    async (dispatch, getState) => {
      const { workflow } = select(getState());
      const reason = await dispatch(
        submitChange<string | undefined>({
          slice: submissionSlice,
          send: launchData =>
            sendEnrolment(launchData, overview.links, relOf(workflow), bodyOf(workflow, overview)),
          loadAfterwards: loadAfter('ENROLMENT'),
          onFailure: failure => reasonOf(failure, ''),
        }),
      );
      if (reason === undefined) {
        return undefined;
      }
      const now = await dispatch(askAgain());
      const { enrollmentStatus: wanted = 'ENROLLED', contribution } = bodyOf(workflow, overview);
      const isMade =
        contribution && now && isInForce(contribution, now) && !isInForce(contribution, overview);
      if (isMade && !reason) {
        // The service has changed it, and failed only then.
        dispatch(submissionSlice.responseAction(true));
        return undefined;
      }
      const hasPlanChanged = now !== undefined && termsOf(now) !== termsOf(overview);
      if (now && !hasPlanChanged) {
        // A link may be good for one try.
        dispatch(overviewSlice.responseAction(now));
      }
      // Begun anew, the pages tell by themselves that it went through after all.
      const isDone = now && statusOf(now) === wanted && statusOf(overview) !== wanted;
      return { reason: reason || (isDone ? '' : strings.error_generic), hasPlanChanged };
    };

  return { ...description, selectOverview, load, next, lookAgain, submit };
};

export type Enrolment<Overview extends Offer, Workflow, Step extends string> = ReturnType<
  typeof createEnrolment<Overview, Workflow, Step>
>;
