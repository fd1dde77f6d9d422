import { strings } from '../core/i18n/strings';
import { log } from '../core/log';
import {
  dismissModal,
  type NavigationHandle,
  pushScreen,
  pushScreenAllowingSameRoute,
  resetStackToScreen,
} from '../core/navigation/navigation';
import {
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_ERROR,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION,
  type SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START,
} from '../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../core/navigation/transitioningFlag';
import { isOutcomeUnknown, withoutNulls } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import { requireLaunchData } from '../core/session/launchSlice';
import { whileInView } from '../core/store/actionFunctions';
import type { RequestReducer } from '../core/store/requestReducer';
import type { AppThunk, RootState } from '../core/store/types';
import { doubt } from '../core/store/unknownOutcomes';
import { isStringPresent } from '../core/values/valueTests';
import { Alert } from '../ui/messages/Alert';
import { tellOutcomeUnknown } from '../ui/navigation/useSubmission';
import { showSectionError } from './formAlerts';
import {
  FORM_BUTTON_ACTION_FORM_REQUEST,
  FORM_ERROR_TYPE_WARNING,
  type FormButtonAction,
  type FormDefinition,
  type SentForm,
} from './formRecords';
import { findObjection, isLastSection, type Objection } from './formRules';
import { initialGetForFlow, postForm } from './formsApi';
import {
  buttonActionRequest,
  type FormFlow,
  NO_WORKFLOW_SET,
  nextSectionAction,
  resetCurrentButtonRequestId,
  resetForm,
  selectFormSchema,
  selectIsSectionSent,
  setCurrentButtonRequestId,
  setFlow,
  setForm,
  setOnWorkflowSuccess,
  formStartRequest,
  sectionValidationRequest,
} from './formsSlice';

interface FormSchemaRouteProps {
  readonly flow: FormFlow;
  readonly onSuccess: () => void;
}

declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL]: FormSchemaRouteProps;
    [SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START]: FormSchemaRouteProps;
  }
}

/** The page that something was begun on; what it leads to is for whoever is still there. */
interface Place {
  readonly run: number;
  readonly currentSection: string;
}

const isOpen = (state: RootState, { run }: Place): boolean => selectFormSchema(state).run === run;

const isInView = (state: RootState, place: Place): boolean =>
  isOpen(state, place) && selectFormSchema(state).currentSection === place.currentSection;

/**
 * Opens the form over the app. `onSuccess` runs when the service has taken the whole form, and when
 * nobody knows whether it has.
 */
export const launchFormSchemaWorkflow =
  (flow: FormFlow, title: string, onSuccess: () => void): AppThunk =>
  () =>
    pushScreen(SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL, { flow, onSuccess }, title);

/** Opens the page after the given one, unless there is none. */
const proceed =
  (place: Place): AppThunk =>
  (dispatch, getState) => {
    const { form } = selectFormSchema(getState());
    if (!isInView(getState(), place) || isLastSection(withoutNulls(form), place.currentSection)) {
      return;
    }
    dispatch(nextSectionAction());
    const { currentSection: sectionId } = selectFormSchema(getState());
    const open = place.currentSection === '' ? resetStackToScreen : pushScreenAllowingSameRoute;
    open(SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION, { sectionId }, form.formTitle ?? undefined);
  };

/** Asks for the form as it now is. It replaces the one in view, unless the participant has gone on. */
const receiveForm =
  (
    slice: RequestReducer<undefined>,
    place: Place,
    ask: (launchData: OvPtpLaunchData) => Promise<SentForm>,
  ): AppThunk<Promise<FormDefinition | undefined>> =>
  async (dispatch, getState) => {
    dispatch(slice.resetAction());
    dispatch(slice.requestAction());
    try {
      const form = await ask(requireLaunchData(getState()));
      await whenTransitionHasEnded();
      if (isInView(getState(), place)) {
        dispatch(setForm(form));
      }
      if (isOpen(getState(), place)) {
        dispatch(slice.responseAction(undefined));
      }
      return withoutNulls(form);
    } catch (failure) {
      log(`${slice.name} has failed`, failure);
      await whenTransitionHasEnded();
      if (isOpen(getState(), place)) {
        dispatch(slice.errorAction(strings.error_generic));
      }
      return undefined;
    }
  };

/** Fetches the form and shows its first page. */
const getFormSchema = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const place = selectFormSchema(getState());
  const { currentFlow } = place;
  if (currentFlow === NO_WORKFLOW_SET) {
    return;
  }
  const form = await dispatch(
    receiveForm(formStartRequest, place, launchData => initialGetForFlow(launchData, currentFlow)),
  );
  if (form) {
    dispatch(proceed(place));
  } else if (isInView(getState(), place)) {
    Alert.alert(
      strings.form_schema_initial_get_error_title,
      strings.form_schema_initial_get_error_message,
      [
        {
          text: strings.dashboard_error_try_again_button,
          onPress: () => void dispatch(getFormSchema()),
        },
        { text: strings.button_cancel, style: 'cancel' },
      ],
    );
  }
};

/** Begins with nothing that was typed into a form before. */
export const beginFormSchemaWorkflow =
  ({ flow, onSuccess }: FormSchemaRouteProps): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(resetForm());
    dispatch(setOnWorkflowSuccess(onSuccess));
    dispatch(setFlow(flow));
    await dispatch(getFormSchema());
  };

const isWarning = (objection: Objection): boolean =>
  objection.kind === 'SECTION' && objection.error.errorType === FORM_ERROR_TYPE_WARNING;

const tell = (objection: Objection, goOn: () => void): void => {
  switch (objection.kind) {
    case 'FORM':
      pushScreen(SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_ERROR, {});
      break;
    case 'SECTION':
      showSectionError(objection.error, goOn);
      break;
    case 'FIELDS':
      // Told at the fields.
      break;
  }
};

/** Sends all that was filled in from the page in view, and tells there what came of it. */
const sendForm =
  (pressed: 'NEXT' | 'BUTTON_ON_PAGE', path: string, leave?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const place = selectFormSchema(getState());
    const { currentSection, onWorkflowSuccess } = place;
    const slice = pressed === 'NEXT' ? sectionValidationRequest : buttonActionRequest;
    /** Only Next on the last page hands the form in. */
    const isHandedIn = (form: FormDefinition): boolean =>
      pressed === 'NEXT' && isLastSection(form, currentSection);
    let mayBeTaken = false;
    const form = await dispatch(
      receiveForm(slice, place, launchData =>
        postForm(launchData, path, place.form).catch((failure: unknown) => {
          mayBeTaken = isHandedIn(withoutNulls(place.form)) && isOutcomeUnknown(failure);
          throw failure;
        }),
      ),
    );
    const objection = form && findObjection(form, currentSection);
    const isTaken = form?.formComplete === true && isHandedIn(form);
    // Also when the participant did not wait for it.
    if (isTaken) {
      dispatch(whileInView(onWorkflowSuccess));
    } else if (mayBeTaken) {
      dispatch(doubt(() => onWorkflowSuccess()));
    }
    const isFinished = isTaken && (!objection || isWarning(objection));
    // What may be finished is told on whichever page: who went back would fill in the same once more.
    if (!(isFinished || mayBeTaken ? isOpen : isInView)(getState(), place)) {
      return;
    }
    if (isFinished) {
      resetStackToScreen(SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE, {}, form.formTitle);
    }
    if (mayBeTaken) {
      tellOutcomeUnknown(leave);
    } else if (!form) {
      Alert.alert(strings.general_error, strings.error_generic);
    } else if (objection) {
      tell(objection, () => {
        if (isFinished || !isHandedIn(form)) {
          dispatch(proceed(place));
          return;
        }
        // No page is left to go on to: what lies beneath the form tells what has come of it.
        onWorkflowSuccess();
        leave?.();
      });
    } else if (!isFinished) {
      dispatch(proceed(place));
    }
  };

const isBusy = (state: RootState): boolean =>
  selectIsSectionSent(state) || selectFormSchema(state).currentButtonRequestId !== undefined;

/** Next and Skip of a page. A second tap may come when the next page is in view already. */
export const nextFormSchemaSection =
  (sectionId: string, navigation: NavigationHandle): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const place = selectFormSchema(getState());
    const section = place.form.sections?.find(one => one?.sectionId === sectionId);
    if (place.currentSection !== sectionId || !section || isBusy(getState())) {
      return;
    }
    if (isStringPresent(section.sectionEndpoint)) {
      await dispatch(sendForm('NEXT', section.sectionEndpoint, () => dismissModal(navigation)));
    } else {
      await whenTransitionHasEnded();
      dispatch(proceed(place));
    }
  };

/** A button on a page has the service look at the form, and fill in more of it. */
export const handleButtonAction =
  (elementId: string, action: FormButtonAction | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const place = selectFormSchema(getState());
    if (
      action?.actionType !== FORM_BUTTON_ACTION_FORM_REQUEST ||
      !isStringPresent(action.uri) ||
      isBusy(getState())
    ) {
      return;
    }
    dispatch(setCurrentButtonRequestId(elementId));
    await dispatch(sendForm('BUTTON_ON_PAGE', action.uri));
    if (isOpen(getState(), place)) {
      dispatch(resetCurrentButtonRequestId());
    }
  };
