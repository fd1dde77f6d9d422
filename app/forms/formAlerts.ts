/*
 * Turns one section error of the service into an alert. Actions that the app knows become buttons
 * in the order in which they were sent, and others are dropped. The caller decides what going on
 * means: its callback is handed through and runs only when a next-section button is pressed.
 */
import { logout } from '../core/session/logout';
import { openLink } from '../ui/html/openLink';
import { openSupportPage } from '../ui/html/openSupportPage';
import { Alert, type AlertButton } from '../ui/messages/Alert';
import {
  FORM_ACTION_TYPE_CONTACT_SUPPORT,
  FORM_ACTION_TYPE_CONTACT_SUPPORT_AND_SIGN_OUT,
  FORM_ACTION_TYPE_DISMISS,
  FORM_ACTION_TYPE_LINK,
  FORM_ACTION_TYPE_NEXT_SECTION,
  FORM_ACTION_TYPE_SIGN_OUT,
  type FormSectionError,
  type FormSectionErrorAction,
} from './formRecords';

const convertFormActionsToAlertActions = (
  actions: readonly FormSectionErrorAction[],
  goOn: () => void,
): AlertButton[] => {
  // An iPhone takes no alert with two buttons of this style.
  const dismissal = actions.find(({ actionType }) => actionType === FORM_ACTION_TYPE_DISMISS);

  // Returning an empty list is how an unknown action disappears without leaving a gap among the
  // buttons.
  return actions.flatMap((action): AlertButton[] => {
    const { actionType, label: text, uri = '' } = action;
    switch (actionType) {
      case FORM_ACTION_TYPE_NEXT_SECTION:
        return [{ text, onPress: goOn }];
      case FORM_ACTION_TYPE_DISMISS:
        // Compared by identity, so of two dismissals only the first gets the cancel style and the
        // second stays an ordinary button.
        return [{ text, style: action === dismissal ? 'cancel' : 'default' }];
      case FORM_ACTION_TYPE_CONTACT_SUPPORT_AND_SIGN_OUT:
        return [
          {
            text,
            onPress: () => {
              logout(false);
              openSupportPage();
            },
          },
        ];
      case FORM_ACTION_TYPE_CONTACT_SUPPORT:
        return [{ text, onPress: openSupportPage }];
      case FORM_ACTION_TYPE_SIGN_OUT:
        return [{ text, onPress: () => logout(false) }];
      case FORM_ACTION_TYPE_LINK:
        return [{ text, onPress: () => openLink(uri) }];
      default:
        return [];
    }
  });
};

/** Tells what the service objects to, with the ways out that it offers; at least with a way back. */
export const showSectionError = (
  { title = '', errorMessage = '', actions = [] }: FormSectionError,
  goOn: () => void,
): void => {
  const buttons = convertFormActionsToAlertActions(actions, goOn);
  // A single action of an unknown type leaves no buttons, so the alert must be cancelable. With
  // only a link or a next-section button it is not.
  const canDismissAlert =
    buttons.length === 0 ||
    actions.some(({ actionType }) => actionType === FORM_ACTION_TYPE_DISMISS);
  Alert.alert(title, errorMessage, buttons, { cancelable: canDismissAlert });
};
