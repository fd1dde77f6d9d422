import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import {
  type SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN,
  SCREEN_US423_CHANGE_CONTRIBUTIONS_GET_DETAILS,
  SCREEN_US423_CHANGE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN,
  SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS,
  SCREEN_US423_CHOOSE_CONTRIBUTION_START_TYPE,
  SCREEN_US423_CHOOSE_CONTRIBUTION_TYPE,
  SCREEN_US423_CHOOSE_LEAVE_START_TYPE,
  SCREEN_US423_CHOOSE_PAUSE_START_TYPE,
  SCREEN_US423_DOCUMENT_LOADING,
  SCREEN_US423_ENROLMENT_CONTRIBUTION,
  SCREEN_US423_ENROLMENT_EVERGREEN,
  SCREEN_US423_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE,
  type SCREEN_US423_ENROLMENT_MODAL,
  SCREEN_US423_ENROLMENT_REVIEW,
  SCREEN_US423_ENROLMENT_SUCCESS,
  SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_HTML_TEMPLATE,
  SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_TEMPLATE,
  SCREEN_US423_LEAVE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN,
  SCREEN_US423_LEAVE_PLAN_CONFIRMATION,
  SCREEN_US423_LEAVE_REVIEW,
  SCREEN_US423_PAUSE_CONTRIBUTIONS_CONFIRMATION,
  SCREEN_US423_PAUSE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN,
  SCREEN_US423_PAUSE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN,
  SCREEN_US423_PAUSE_REVIEW,
  SCREEN_US423_START_ENROLMENT,
} from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { BasicSingleLineHeader } from '../../ui/navigation/BasicSingleLineHeader';
import { CustomTextHeaderCancelButton } from '../../ui/navigation/headerCancelButtons';
import {
  OvNativeStackNavigator,
  type RouteDefinition,
  type ScreenOptionsInput,
} from '../../ui/navigation/OvNativeStackNavigator';
import { defaultStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { planRoutes } from '../contributions/planRoutes';
import { StepHeader } from '../contributions/StepHeader';
import { termsRoutes } from '../contributions/termsRoutes';
import { useWayOutOfPlan } from '../contributions/useWayOutOfPlan';
import type { OfferingRouteProps } from '../enrolmentRoutes';
import { getUs423EnrolmentOverview, us423Enrolment } from './us423Actions';
import { titleOf } from './us423Flows';
import { Us423LeftPage, Us423PausedPage, Us423ReviewPage, Us423SuccessPage } from './us423Outcome';
import {
  Us423CashActionPage,
  Us423ContributionPage,
  Us423ContributionTypePage,
  Us423KeepAtMaximumPage,
  Us423RestrictionPage,
  Us423StartTypePage,
  Us423TemplatePage,
  Us423TermsDocumentPage,
  Us423TermsPage,
} from './us423Pages';
import { Us423SelectPage } from './Us423SelectPage';
import { US423_NQ_ENROL_FLOW, US423_NQ_UNSPECIFIED_FLOW } from './us423Slice';
import { countUs423Steps, type Us423Step } from './us423Steps';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_US423_START_ENROLMENT]: OfferingRouteProps;
    [SCREEN_US423_CHANGE_CONTRIBUTIONS_GET_DETAILS]: OfferingRouteProps;
  }
}

const Us423EnrolmentHeader = ({ currentStep }: { readonly currentStep: Us423Step }) => {
  const workflow = useAppSelector(({ us423 }) => us423.workflow);
  const overview = useAppSelector(us423Enrolment.selectOverview);
  if (!overview) {
    return null;
  }
  const { currentFlow } = workflow;
  if (currentFlow === US423_NQ_ENROL_FLOW) {
    return (
      <StepHeader
        step={countUs423Steps(currentStep, workflow, overview)}
        title={titleOf(currentFlow, overview)}
      />
    );
  }
  const isChoosing = currentStep === SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN;
  return (
    <BasicSingleLineHeader
      title={titleOf(isChoosing ? US423_NQ_UNSPECIFIED_FLOW : currentFlow, overview)}
    />
  );
};

const { cancellable, start, step, outcome } = planRoutes(
  us423Enrolment,
  Us423EnrolmentHeader,
  'us423HeaderCancelButton',
);

const closable = ({ navigation }: ScreenOptionsInput) => ({
  headerRight: () => (
    <CustomTextHeaderCancelButton navigation={navigation} text={strings.button_close} />
  ),
});

const contributionRoutes = [
  step(SCREEN_US423_CHOOSE_CONTRIBUTION_TYPE, Us423ContributionTypePage),
  step(SCREEN_US423_ENROLMENT_CONTRIBUTION, Us423ContributionPage),
  step(SCREEN_US423_ENROLMENT_EVERGREEN, Us423KeepAtMaximumPage),
  step(SCREEN_US423_ENROLMENT_REVIEW, Us423ReviewPage),
];

export const enrolmentRoutes = [
  start(SCREEN_US423_START_ENROLMENT, opened =>
    getUs423EnrolmentOverview(US423_NQ_ENROL_FLOW, opened),
  ),
  step(SCREEN_US423_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE, Us423TemplatePage),
  ...contributionRoutes,
  step(SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_TEMPLATE, Us423TermsDocumentPage),
  step(SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_HTML_TEMPLATE, Us423TermsPage),
  ...termsRoutes(SCREEN_US423_DOCUMENT_LOADING, cancellable),
  outcome(SCREEN_US423_ENROLMENT_SUCCESS, Us423SuccessPage),
];

export const changeRoutes = [
  start(
    SCREEN_US423_CHANGE_CONTRIBUTIONS_GET_DETAILS,
    opened => getUs423EnrolmentOverview(US423_NQ_UNSPECIFIED_FLOW, opened),
    closable,
  ),
  step(SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN, Us423SelectPage, closable),
  step(SCREEN_US423_CHOOSE_CONTRIBUTION_START_TYPE, Us423StartTypePage),
  step(SCREEN_US423_CHANGE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN, Us423RestrictionPage),
  ...contributionRoutes,
  outcome(SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS, Us423SuccessPage),
  step(SCREEN_US423_PAUSE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN, Us423CashActionPage),
  step(SCREEN_US423_CHOOSE_PAUSE_START_TYPE, Us423StartTypePage),
  step(SCREEN_US423_PAUSE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN, Us423RestrictionPage),
  step(SCREEN_US423_PAUSE_REVIEW, Us423ReviewPage),
  outcome(SCREEN_US423_PAUSE_CONTRIBUTIONS_CONFIRMATION, Us423PausedPage),
  step(SCREEN_US423_LEAVE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN, Us423CashActionPage),
  step(SCREEN_US423_CHOOSE_LEAVE_START_TYPE, Us423StartTypePage),
  step(SCREEN_US423_LEAVE_REVIEW, Us423ReviewPage),
  outcome(SCREEN_US423_LEAVE_PLAN_CONFIRMATION, Us423LeftPage),
];

/** Both modals load first, and ask before what was begun is lost. */
const modal =
  <
    Name extends
      | typeof SCREEN_US423_ENROLMENT_MODAL
      | typeof SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  >(
    routes: readonly RouteDefinition[],
  ) =>
  ({ navigation, route: opened }: ScreenProps<Name>) => {
    const { currentFlow, isUnderWay } = useAppSelector(({ us423 }) => us423.workflow);

    useWayOutOfPlan(
      navigation,
      us423Enrolment,
      isUnderWay,
      currentFlow === US423_NQ_ENROL_FLOW
        ? { message: strings.us423_enrol_cancel_message, yes: strings.us423_enrol_cancel_yes }
        : undefined,
    );

    return (
      <OvNativeStackNavigator
        initialParams={{ props: getPassedNavigationProps(opened) }}
        routes={routes}
        screenOptions={defaultStackNavigatorConfig}
      />
    );
  };

export const Us423EnrolmentModal = modal<typeof SCREEN_US423_ENROLMENT_MODAL>(enrolmentRoutes);

export const Us423ChangeContributionModal =
  modal<typeof SCREEN_US423_CHANGE_CONTRIBUTION_MODAL>(changeRoutes);
