import { strings } from '../core/i18n/strings';
import { log } from '../core/log';
import { selectLaunchData, updateLoginRequirements } from '../core/session/launchSlice';
import { setLocaleForSession } from '../core/session/sessionDialect';
import { forWholeSession } from '../core/store/actionFunctions';
import type { AppThunk } from '../core/store/types';
import { Alert } from '../ui/messages/Alert';
import { getHasLoginRequirements } from './loginRequirementsApi';

const tell = (title: string, message: string): void =>
  Alert.alert(title, message, [{ text: strings.button_cancel, style: 'cancel' }], {
    cancelable: true,
  });

/**
 * Lets the participant on into the app, in the language of the sign-in, once nothing is asked of them any
 * more; else it tells why they cannot go on.
 */
export const checkLoginRequirementsUpdateJwt = (): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    try {
      if (await getHasLoginRequirements(launchData)) {
        tell(
          strings.tax_certification_error_generic_title,
          strings.tax_certification_error_outstanding_login_requirements,
        );
        return;
      }
      dispatch(setLocaleForSession());
      dispatch(updateLoginRequirements([]));
    } catch (failure) {
      log('The login requirements cannot be checked', failure);
      tell(
        strings.form_schema_initial_get_error_title,
        strings.form_schema_initial_get_error_message,
      );
    }
  });
