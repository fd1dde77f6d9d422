/*
 * Shows the last two steps of the workflow: the review, which submits, and the page that tells the
 * outcome. The review passes the overview to the submit action and goes on once the submission is
 * taken. The outcome page then compares the workflow with the overview, because the plan may or
 * may not show the result yet.
 */
import { getAppName } from '../../core/brand/brandIdentity';
import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence } from '../../core/values/formatString';
import certificate from '../../images/common/document_certified.png';
import farewell from '../../images/illustrations/suitcase_lady.png';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { describeStanding } from '../contributions/contributionTexts';
import { OutcomePage } from '../contributions/OutcomePage';
import { ReviewPage } from '../contributions/ReviewPage';
import { ptpmEnrolment } from './ptpmActions';
import type { PtpmStepProps } from './ptpmPages';
import { ptpmReviewItems } from './ptpmReviewItems';
import { PTPM_CHANGE_WORKFLOW, PTPM_ENROL_WORKFLOW, PTPM_STOP_WORKFLOW } from './ptpmSlice';
import { ptpmStatusOf, settledPtpmStep } from './ptpmSteps';

export const PtpmReviewPage = ({ navigation, overview, workflow, goOn }: PtpmStepProps) => {
  const dispatch = useAppDispatch();
  const { workflowType } = workflow;

  return (
    <ReviewPage
      items={ptpmReviewItems(workflow, overview)}
      navigation={navigation}
      onTaken={() => goOn()}
      submit={() => dispatch(ptpmEnrolment.submit(overview))}
      submitText={
        {
          [PTPM_ENROL_WORKFLOW]: strings.ptpm_enrolment_submit_button,
          [PTPM_CHANGE_WORKFLOW]: strings.ptpm_enrolment_change_submit_button,
          [PTPM_STOP_WORKFLOW]: strings.ptpm_enrolment_stop_button,
        }[workflowType]
      }
      testID="ptpmEnrolmentReviewSubmitButton"
      title={
        workflowType === PTPM_ENROL_WORKFLOW
          ? strings.ptpm_enrolment_review_title
          : strings.ptpm_enrolment_review_changes_title
      }
    />
  );
};

export const PtpmSuccessPage = ({ navigation, overview, workflow }: PtpmStepProps) => {
  const { workflowType } = workflow;
  // A defined result means that the plan already shows where the participant stands, so its status
  // is used. Otherwise the status that the workflow aimed at stands in: SUSPENDED after a stop,
  // ENROLLED after the other two.
  const isSettled = settledPtpmStep(workflow, overview) !== undefined;
  const wanted = workflowType === PTPM_STOP_WORKFLOW ? 'SUSPENDED' : 'ENROLLED';
  const status = isSettled ? ptpmStatusOf(overview) : wanted;
  // An enrolment is left out, so a plan that reports SUSPENDED after one is described as paused
  // instead of getting the farewell.
  const hasStopped =
    workflowType !== PTPM_ENROL_WORKFLOW && (status === 'SUSPENDED' || status === 'UNENROLLED');

  const message = () => {
    if (hasStopped) {
      return strings.ptpm_enrolment_stop_success_message;
    }
    if (isSettled) {
      return describeStanding(overview, 'PTPM', status);
    }
    // Reached while the plan does not show the result yet. An enrolment without a known start date
    // has no full sentence to show and falls back to the plain title.
    return workflowType === PTPM_CHANGE_WORKFLOW
      ? formatStringWithEmphasis(
          joinPhrases(strings.ptpm_enrolment_success_change_message, '{0}'),
          overview.planName,
        )
      : formatSentence(
          strings.ptpm_enrolment_success_message,
          formatLongJsonLocalDate(overview.offering?.offeringStart),
          getAppName(),
        ) || strings.ptpm_enrolment_success_title;
  };

  // With a status that is neither stopped nor ENROLLED, the image is false and no picture is
  // chosen.
  return (
    <OutcomePage
      aspectRatio={hasStopped ? 1 / 0.71 : undefined}
      image={hasStopped ? farewell : status === 'ENROLLED' && certificate}
      navigation={navigation}
      testIDs={{ message: 'ptpmEnrolmentSuccessMessage', done: 'ptpmEnrolmentSuccessDoneButton' }}
    >
      {message()}
    </OutcomePage>
  );
};
