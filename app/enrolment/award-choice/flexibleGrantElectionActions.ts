/*
 * Takes an election from loading through review to submission. Loading puts the election in the
 * store and copies its saved percentages into the working choice. The review reads both back, asks
 * the service what the choice makes of each award and opens the summary. Submission then sends the
 * choice that was kept with the review's answer, not the percentages in the store, so what is
 * saved is what was reviewed. A review does nothing until an election has been loaded.
 */
import { strings } from '../../core/i18n/strings';
import { pushScreen, type NavigationHandle } from '../../core/navigation/navigation';
import { SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY } from '../../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { whileInView } from '../../core/store/actionFunctions';
import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import { loadRequest } from '../../core/store/loadRequest';
import { submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import { Alert } from '../../ui/messages/Alert';
import { askToTryAgain } from '../../ui/messages/askToTryAgain';
import { chosenAwards, errorOfTotal } from './awardChoiceRules';
import {
  getFlexibleGrantElection,
  getFlexibleGrantElectionQuantity,
  submitFlexibleGrantElection,
  type FlexibleGrantElection,
  type ReviewedChoice,
} from './flexibleGrantElectionApi';
import {
  flexibleGrantElectionOverviewRequest,
  flexibleGrantElectionQuantityRequest,
  flexibleGrantElectionSubmissionRequest,
  selectAwardPercentages,
  selectElection,
  selectReviewRequest,
  setFlexibleGrantElectionAwardPercentages,
} from './flexibleGrantElectionSlice';

/** Nothing of an earlier election stays. */
export const getFlexibleGrantElectionOverview =
  (employeePreGrantId: number): AppThunk<Promise<FlexibleGrantElection | undefined>> =>
  async dispatch => {
    // Both are reset before the load starts, so that an earlier review or submission is not taken
    // for one of this election while the service is still answering.
    dispatch(flexibleGrantElectionQuantityRequest.resetAction());
    dispatch(flexibleGrantElectionSubmissionRequest.resetAction());
    const election = await dispatch(
      loadOffer(
        flexibleGrantElectionOverviewRequest,
        launchData => getFlexibleGrantElection(launchData, employeePreGrantId),
        loadAfter('AWARD_CHOICE'),
      ),
    );
    if (election) {
      const awards = election.flexibleEquityMix.allowedAwards;
      // The working choice starts from what the service has saved. An award without a percentage
      // starts at 0, so saved values of 60 and null become 60 and 0.
      dispatch(
        setFlexibleGrantElectionAwardPercentages(
          awards.map(({ awardTypeId, percentageSelected }) => ({
            awardTypeId,
            percentage: percentageSelected ?? 0,
          })),
        ),
      );
    }
    return election;
  };

/**
 * Goes on to the summary with what the choice, as it stands now, makes of each award. Nothing is asked
 * while the percentages are no whole, and who has gone on or back in the meantime stays there.
 */
export const reviewChoice =
  (navigation: NavigationHandle): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const election = selectElection(state);
    // A second press while the first review is still under way ends here, so one choice is not
    // sent twice at the same time.
    if (!election || selectReviewRequest(state).isRefreshing) {
      return;
    }
    const percentages = selectAwardPercentages(state);
    // Only the sum is looked at here: 50 and 40 stop with a message about 90%. The range and step
    // of a single award are the matter of findWrongAward.
    const error = errorOfTotal(percentages);
    if (error) {
      Alert.alert(
        strings.grant_agreement_has_not_viewed_agreement_alert_title,
        error,
        [{ text: strings.button_ok }],
        { cancelable: true },
      );
      return;
    }
    const { employeePreGrantId, flexibleEquityMix } = election;
    // Built from the state as read at the start. Percentages that change while the request runs do
    // not reach this choice, and the same object comes back with the answer.
    const choice = { employeePreGrantId, allowedAwards: chosenAwards(election, percentages) };
    const reviewed = await dispatch(
      loadRequest(
        flexibleGrantElectionQuantityRequest,
        launchData =>
          getFlexibleGrantElectionQuantity(launchData, choice, flexibleEquityMix.totalUnits),
        'afresh',
      ),
    );
    // The focus is read only after the wait, so that a move to another page that began during the
    // request has been completed and counts. Read earlier, it could open the summary over a page
    // the participant has just gone to.
    await whenTransitionHasEnded();
    if (!navigation.isFocused()) {
      return;
    }
    dispatch(
      whileInView(() =>
        reviewed
          ? pushScreen(SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY, {})
          : askToTryAgain({
              title: strings.general_error,
              message: strings.error_contact_support,
              // Trying again runs the whole action anew, so the percentages and their total are
              // read as they are then.
              onTryAgain: () => void dispatch(reviewChoice(navigation)),
            }),
      ),
    );
  };

/** Saves the choice that the summary shows, and gives whether it was taken. */
export const submitFlexibleGrantElectionChoice = ({ choice }: ReviewedChoice) =>
  submitChange<boolean>({
    slice: flexibleGrantElectionSubmissionRequest,
    send: async launchData => {
      // The call gives no value, so true stands for a request that ended without an error; when it
      // throws, the line below is not reached.
      await submitFlexibleGrantElection(launchData, choice);
      return true;
    },
    loadAfterwards: loadAfter('AWARD_CHOICE'),
    onFailure: () => false,
  });
