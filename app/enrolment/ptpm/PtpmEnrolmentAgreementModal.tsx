import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import {
  SCREEN_DOCUMENT_LOADING,
  SCREEN_PTPM_ENROLMENT_CONTRIBUTION,
  SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE,
  SCREEN_PTPM_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE,
  SCREEN_PTPM_ENROLMENT_MESSAGES,
  type SCREEN_PTPM_ENROLMENT_MODAL,
  SCREEN_PTPM_ENROLMENT_REVIEW,
  SCREEN_PTPM_ENROLMENT_START,
  SCREEN_PTPM_ENROLMENT_STOP_WARNING,
  SCREEN_PTPM_ENROLMENT_SUCCESS,
  SCREEN_PTPM_ENROLMENT_TERMS_CONDITIONS,
} from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { BasicSingleLineHeader } from '../../ui/navigation/BasicSingleLineHeader';
import { OvNativeStackNavigator } from '../../ui/navigation/OvNativeStackNavigator';
import { defaultStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { planRoutes } from '../contributions/planRoutes';
import { StepHeader } from '../contributions/StepHeader';
import { termsRoutes } from '../contributions/termsRoutes';
import { useWayOutOfPlan } from '../contributions/useWayOutOfPlan';
import { ENROLLMENT_TITLE, getDictionaryTerm } from '../dictionary';
import type { PtpmEnrolmentRouteProps } from '../enrolmentRoutes';
import { getPtpmEnrolmentOverview, ptpmEnrolment } from './ptpmActions';
import { PtpmReviewPage, PtpmSuccessPage } from './ptpmOutcome';
import {
  PtpmContributionPage,
  PtpmKeepAtMaximumPage,
  PtpmMessagesPage,
  PtpmStopWarningPage,
  PtpmTemplatePage,
  PtpmTermsPage,
} from './ptpmPages';
import { PTPM_CHANGE_WORKFLOW, PTPM_ENROL_WORKFLOW, PTPM_STOP_WORKFLOW } from './ptpmSlice';
import { countPtpmSteps, type PtpmStep } from './ptpmSteps';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PTPM_ENROLMENT_START]: PtpmEnrolmentRouteProps;
  }
}

const PtpmEnrollmentHeader = ({ currentStep }: { readonly currentStep: PtpmStep }) => {
  const workflow = useAppSelector(({ ptpm }) => ptpm.workflow);
  const overview = useAppSelector(ptpmEnrolment.selectOverview);
  if (!overview) {
    return null;
  }
  if (workflow.workflowType === PTPM_STOP_WORKFLOW) {
    return <BasicSingleLineHeader title={strings.ptpm_stop_contributions_title} />;
  }
  return (
    <StepHeader
      step={countPtpmSteps(currentStep, workflow, overview)}
      title={
        workflow.workflowType === PTPM_CHANGE_WORKFLOW
          ? strings.tx_task_item_enrolment_enrolled_change_button
          : getDictionaryTerm(overview.dictionary, ENROLLMENT_TITLE) ||
            strings.task_item_ptpm_enrollment_eligible_default_title
      }
    />
  );
};

const { cancellable, start, step, outcome } = planRoutes(
  ptpmEnrolment,
  PtpmEnrollmentHeader,
  'ptpmEnrolmentHeaderCancelButton',
);

export const routes = [
  start(SCREEN_PTPM_ENROLMENT_START, getPtpmEnrolmentOverview),
  step(SCREEN_PTPM_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE, PtpmTemplatePage),
  step(SCREEN_PTPM_ENROLMENT_MESSAGES, PtpmMessagesPage),
  step(SCREEN_PTPM_ENROLMENT_CONTRIBUTION, PtpmContributionPage),
  step(SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE, PtpmKeepAtMaximumPage),
  step(SCREEN_PTPM_ENROLMENT_TERMS_CONDITIONS, PtpmTermsPage),
  step(SCREEN_PTPM_ENROLMENT_STOP_WARNING, PtpmStopWarningPage),
  step(SCREEN_PTPM_ENROLMENT_REVIEW, PtpmReviewPage),
  outcome(SCREEN_PTPM_ENROLMENT_SUCCESS, PtpmSuccessPage),
  ...termsRoutes(SCREEN_DOCUMENT_LOADING, cancellable),
];

/** The participant joins a plan for its next contribution period, changes what they contribute, or stops. */
export const PtpmEnrolmentAgreementModal = ({
  navigation,
  route: opened,
}: ScreenProps<typeof SCREEN_PTPM_ENROLMENT_MODAL>) => {
  const props = getPassedNavigationProps(opened);

  useWayOutOfPlan(
    navigation,
    ptpmEnrolment,
    true,
    props.workflow === PTPM_ENROL_WORKFLOW
      ? {
          message: strings.ptpm_enrolment_cancel_confirmation_message,
          yes: strings.ptpm_enrolment_cancel_confirmation_positive_action,
        }
      : undefined,
  );

  return (
    <OvNativeStackNavigator
      initialParams={{ props }}
      routes={routes}
      screenOptions={defaultStackNavigatorConfig}
    />
  );
};
