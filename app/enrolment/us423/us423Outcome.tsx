import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import piggyBank from '../../images/branded/savings-piggy-bank.png';
import metropolitanMan from '../../images/illustrations/metropolitan-man.png';
import suitcaseLady from '../../images/illustrations/suitcase_lady.png';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { describeStanding } from '../contributions/contributionTexts';
import { OutcomePage } from '../contributions/OutcomePage';
import { ReviewPage } from '../contributions/ReviewPage';
import { us423Enrolment } from './us423Actions';
import { submitTextOf } from './us423Flows';
import type { Us423StepProps } from './us423Pages';
import { us423ReviewItems } from './us423ReviewItems';
import { US423_NQ_ENROL_FLOW, US423_NQ_RESUME_FLOW } from './us423Slice';
import { settledUs423Step } from './us423Steps';
import { leaveConfirmation, pauseConfirmation } from './us423Texts';

/** Who knows of things that are not public may not change what they buy. */
export const Us423ReviewPage = ({ navigation, overview, workflow, goOn }: Us423StepProps) => {
  const dispatch = useAppDispatch();
  const { currentFlow } = workflow;
  const isEnrolment = currentFlow === US423_NQ_ENROL_FLOW;
  const isAsked = !isEnrolment && overview.showInsiderAcknowledgement === true;

  return (
    <ReviewPage
      condition={
        isAsked
          ? {
              label: strings.us423_makeChanges_review_insider,
              testID: 'insider',
              whatIsMissing: strings.us423_makeChanges_review_insider_alert,
            }
          : undefined
      }
      items={us423ReviewItems(workflow, overview)}
      navigation={navigation}
      onTaken={() => goOn()}
      submit={() => dispatch(us423Enrolment.submit(overview))}
      submitText={submitTextOf(currentFlow, overview)}
      title={
        isEnrolment
          ? strings.ptpm_enrolment_review_title
          : strings.ptpm_enrolment_review_changes_title
      }
    />
  );
};

export const Us423SuccessPage = ({ navigation, overview, workflow }: Us423StepProps) => {
  const { currentFlow } = workflow;
  const isEnrolment = currentFlow === US423_NQ_ENROL_FLOW;

  if (settledUs423Step(workflow, overview)) {
    return (
      <OutcomePage aspectRatio={1 / 0.86} image={piggyBank} navigation={navigation}>
        {describeStanding(overview, 'US_423', overview.enrollmentStatus)}
      </OutcomePage>
    );
  }
  const change =
    currentFlow === US423_NQ_RESUME_FLOW
      ? strings.us423_resume_success
      : formatStringWithEmphasis(strings.us423_makeChanges_success, overview.planName);

  return (
    <OutcomePage
      aspectRatio={1 / 0.86}
      image={piggyBank}
      navigation={navigation}
      title={isEnrolment ? strings.ptpm_enrolment_success_title : undefined}
    >
      {isEnrolment ? formatString(strings.us423_enrol_success, getAppName()) : change}
    </OutcomePage>
  );
};

export const Us423PausedPage = ({ navigation, overview, workflow }: Us423StepProps) => (
  <OutcomePage aspectRatio={1 / 0.7} image={metropolitanMan} navigation={navigation}>
    {pauseConfirmation(workflow, overview)}
  </OutcomePage>
);

export const Us423LeftPage = ({ navigation, overview, workflow }: Us423StepProps) => (
  <OutcomePage aspectRatio={1 / 0.7} image={suitcaseLady} navigation={navigation}>
    {leaveConfirmation(workflow, overview)}
  </OutcomePage>
);
