import { strings } from '../core/i18n/strings';
import { log } from '../core/log';
import {
  dismissModal,
  pushScreen,
  resetStackToScreen,
  type NavigationHandle,
} from '../core/navigation/navigation';
import {
  SCREEN_TAX_CERTIFICATION_COMPLETE,
  SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS,
} from '../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../core/navigation/transitioningFlag';
import { isOutcomeUnknown } from '../core/net/requests';
import { requireLaunchData, updateLoginRequirements } from '../core/session/launchSlice';
import { clearPtp } from '../core/session/ptpSlice';
import { setLocaleForSession } from '../core/session/sessionDialect';
import { loadRequest } from '../core/store/loadRequest';
import type { AppAction, AppThunk } from '../core/store/types';
import { doubt } from '../core/store/unknownOutcomes';
import { BULLET_POINT } from '../core/values/texts';
import { checkLoginRequirementsUpdateJwt } from '../security/checkLoginRequirementsUpdateJwt';
import { getHasLoginRequirements } from '../security/loginRequirementsApi';
import { Alert } from '../ui/messages/Alert';
import {
  getTaxCertification,
  postTaxCertification,
  requestMultifactorEmailToken,
  validateTaxCertification,
} from './taxCertificationApi';
import type {
  SecondFactor,
  TaxCertificationData,
  TaxCertificationEmailAddress,
  TaxValidationError,
} from './taxCertificationRecords';
import {
  keepUnansweredTaxForm,
  taxCertificationValidationRequest,
  emailTokenRequest,
  selectIsReCertifying,
  selectIsTaxCertified,
  selectIsValidatingTaxForm,
  selectTaxCertification,
  selectTaxForm,
  selectTaxForms,
  selectUnansweredTaxForm,
  taxCertificationRequest,
} from './taxCertificationSlice';
import { findNextTaxStep } from './taxCertificationSteps';
import { convertFormDataToRequest } from './taxForms';

/** The page that asks to go on: once it is left, what it waited for moves nobody. */
export interface AskingPage {
  readonly navigation: NavigationHandle;
  readonly route: { readonly name: string };
}

/** Loads how the participant is certified, and what they need to certify. */
export const startTaxCertificationWorkflow = (): AppThunk<
  Promise<TaxCertificationData | undefined>
> => loadRequest(taxCertificationRequest, getTaxCertification, 'afresh');

/** Tells whether the page is still in view, once no other one moves: until then none could be opened. */
const isWaiting = async ({ navigation }: AskingPage): Promise<boolean> => {
  await whenTransitionHasEnded();
  return navigation.isFocused();
};

export const nextTaxCertificationStep =
  ({ navigation, route }: AskingPage): AppThunk =>
  (_dispatch, getState) => {
    const state = getState();
    const next = findNextTaxStep(
      route.name,
      selectTaxForm(state),
      selectTaxCertification(state),
      selectTaxForms(state),
    );
    if (next && navigation.isFocused()) {
      pushScreen(next, {});
    }
  };

/** Takes an answer and goes on. The second of two fast taps finds the page left, and changes nothing. */
export const answerTaxQuestion =
  (page: AskingPage, answer: AppAction): AppThunk =>
  dispatch => {
    if (page.navigation.isFocused()) {
      dispatch(answer);
      dispatch(nextTaxCertificationStep(page));
    }
  };

const tellToTryAgain = (title: string, message = ''): void =>
  Alert.alert(title, message, [{ text: strings.zb_wealth_management_try_again, style: 'cancel' }], {
    cancelable: true,
  });

const listMessages = (errors: readonly TaxValidationError[]): string =>
  errors
    .map(({ message }) => (errors.length > 1 ? `${BULLET_POINT} ${message}` : message))
    .join('\n\n');

/**
 * Has the service check a field before the participant goes on. Only an objection to this very field
 * keeps them on its page: all else is decided when the form is submitted. While anything is on its way,
 * the fields are locked, so that what is shown is what was sent.
 */
export const partiallyValidateFormField =
  (fieldId: string, page: AskingPage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const form = selectTaxForm(getState());
    if (!form || selectIsValidatingTaxForm(getState())) {
      return;
    }
    const body = convertFormDataToRequest(form, selectTaxForms(getState()));
    const errors = await dispatch(
      loadRequest(taxCertificationValidationRequest, launchData =>
        validateTaxCertification(launchData, form, body),
      ),
    );
    const objections = errors?.filter(error => error.fieldId === fieldId) ?? [];
    if (!(await isWaiting(page))) {
      return;
    }
    if (objections.length > 0) {
      tellToTryAgain('', listMessages(objections));
    } else {
      dispatch(nextTaxCertificationStep(page));
    }
  };

/** The member of the request that holds what the participant proved who they are by. */
const memberOfFactor = (factor: SecondFactor): string | undefined => {
  switch (factor) {
    case 'EMAIL_TOKEN':
      return 'multiFactorToken';
    case 'DATE_OF_BIRTH':
      return 'dateOfBirth';
    case 'NONE':
    case 'OFFLINE_REQUIRED':
      return undefined;
  }
};

/**
 * Sends the form, and gives what the service refuses of it; nothing after a failure. At sign-in nothing lies
 * beneath that could tell of a form without an answer. So it is looked up whether the participant is certified
 * by now, also when that same form is sent again; of another one this would tell nothing.
 */
export const submitTaxCertificationForm =
  (): AppThunk<Promise<readonly TaxValidationError[] | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    const form = selectTaxForm(state);
    if (!form) {
      return undefined;
    }
    const launchData = requireLaunchData(state);
    const forms = selectTaxForms(state);
    // Another code makes no other form.
    const signedForm = JSON.stringify(
      convertFormDataToRequest(form, { ...forms, multifactor: {} }),
    );
    const isCertifiedByNow = async (): Promise<boolean> => {
      if (selectIsTaxCertified(state) || selectUnansweredTaxForm(getState()) !== signedForm) {
        return false;
      }
      const data = await getTaxCertification(launchData).catch(() => undefined);
      return data?.certificationStatus?.status === 'CERTIFIED';
    };
    try {
      const errors = await postTaxCertification(
        launchData,
        form,
        convertFormDataToRequest(form, forms),
      );
      return errors.length > 0 && (await isCertifiedByNow()) ? [] : errors;
    } catch (failure) {
      const isUnknown = isOutcomeUnknown(failure);
      if (isUnknown) {
        dispatch(keepUnansweredTaxForm(signedForm));
      }
      if (await isCertifiedByNow()) {
        return [];
      }
      if (isUnknown) {
        dispatch(doubt());
        throw failure;
      }
      log('The tax form was not taken', failure);
      return undefined;
    }
  };

/** Shows what has come of the form. Nothing but its acceptance leads to the page that says so. */
export const showTaxOutcome =
  (errors: readonly TaxValidationError[] | undefined): AppThunk =>
  (_dispatch, getState) => {
    if (!errors) {
      Alert.alert(
        strings.tax_certification_error_generic_title,
        strings.tax_certification_error_generic_description,
        [
          { text: strings.zb_wealth_management_try_again },
          { text: strings.button_cancel, style: 'cancel' },
        ],
        { cancelable: true },
      );
      return;
    }
    const factorMember = memberOfFactor(selectTaxForms(getState()).multiFactorAuthenticationType);
    const factorError = errors.find(({ fieldId }) => fieldId === factorMember);
    if (factorError) {
      tellToTryAgain(factorError.message);
    } else if (errors.length > 0) {
      pushScreen(SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS, { errors });
    } else {
      resetStackToScreen(SCREEN_TAX_CERTIFICATION_COMPLETE, {});
    }
  };

/** Has a code sent by e-mail, or tells that it could not be, and offers to repeat that. */
export const requestTaxCode =
  (
    page: AskingPage,
    email: TaxCertificationEmailAddress,
    isAnother = false,
  ): AppThunk<Promise<void>> =>
  async dispatch => {
    const hasSent = await dispatch(
      loadRequest(emailTokenRequest, launchData =>
        requestMultifactorEmailToken(launchData, email.unmaskedEmail),
      ),
    );
    if (!(await isWaiting(page))) {
      return;
    }
    if (!hasSent) {
      Alert.alert(
        strings.tax_certification_2fa_otp_send_code_error,
        '',
        [
          {
            text: strings.tax_certification_try_again_short,
            onPress: () => void dispatch(requestTaxCode(page, email, true)),
          },
          { text: strings.button_cancel, style: 'cancel' },
        ],
        { cancelable: true },
      );
    } else if (isAnother) {
      Alert.alert(
        strings.tax_certification_2fa_otp_another_code_sent,
        '',
        [{ text: strings.button_ok, style: 'cancel' }],
        { cancelable: true },
      );
    }
  };

/**
 * Lets the participant on into the app once nothing is asked of them. Who came from the settings is in it
 * already, and goes back there at once: what else a sign-in may ask, or a lost connection, keeps nobody.
 */
export const endTaxCertificationWorkflow =
  ({ navigation }: AskingPage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!selectIsReCertifying(getState())) {
      await dispatch(checkLoginRequirementsUpdateJwt());
      return;
    }
    dispatch(setLocaleForSession());
    dismissModal(navigation);
    await dispatch(loadRequest(taxCertificationRequest, getTaxCertification));
    try {
      // For the token that comes with it, which knows of the new certification.
      await getHasLoginRequirements(requireLaunchData(getState()));
    } catch (failure) {
      log('The session goes on with the token that it has', failure);
    }
  };

/** To the choice of accounts: another one may not have to certify. */
export const switchAccountFromTaxCertification = (): AppThunk => dispatch => {
  dispatch(setLocaleForSession());
  dispatch(clearPtp());
  dispatch(updateLoginRequirements([]));
};
