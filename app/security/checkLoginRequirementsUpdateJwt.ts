import { Alert } from 'react-native';

import { strings } from '../core/i18n/strings';
import { log } from '../core/net/requests';
import { selectLaunchData, updateLoginRequirements } from '../core/session/launchSlice';
import { setLocaleForSession } from '../core/session/sessionDialect';
import { forWholeSession } from '../core/store/actionFunctions';
import type { AppThunk } from '../core/store/types';
import { getHasLoginRequirements } from './loginRequirementsApi';

const tell = (title: string, message: string): void =>
  Alert.alert(title, message, [{ text: strings.button_cancel, style: 'cancel' }], {
    cancelable: true,
  });

/**
 * Whether the participant has done all that is asked of them; else it tells why they cannot go on. The
 * texts are then in the language of the sign-in again.
 */
export const checkLoginRequirements = (): AppThunk<Promise<boolean>> =>
  forWholeSession(async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return false;
    }
    try {
      if (await getHasLoginRequirements(launchData)) {
        tell(
          strings.tax_certification_error_generic_title,
          strings.tax_certification_error_outstanding_login_requirements,
        );
        return false;
      }
      dispatch(setLocaleForSession());
      return true;
    } catch (failure) {
      log('The login requirements cannot be checked', failure);
      tell(
        strings.form_schema_initial_get_error_title,
        strings.form_schema_initial_get_error_message,
      );
      return false;
    }
  });

/** Lets the participant on into the app once nothing is asked of them any more. */
export const checkLoginRequirementsUpdateJwt = (): AppThunk<Promise<void>> =>
  forWholeSession(async dispatch => {
    if (await dispatch(checkLoginRequirements())) {
      dispatch(updateLoginRequirements([]));
    }
  });
