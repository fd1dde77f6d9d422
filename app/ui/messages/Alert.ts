// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { Alert as PhoneAlert } from 'react-native';

import { viewHasChanged } from '../../core/navigation/changingView';

/** The phone's dialogs take a moment to cover the page, where a second tap would open another. */
const coveringPage =
  <Values extends readonly unknown[]>(show: (...values: Values) => void) =>
  (...values: Values): void => {
    viewHasChanged();
    show(...values);
  };

export const Alert = {
  alert: coveringPage((...values: Parameters<typeof PhoneAlert.alert>) =>
    PhoneAlert.alert(...values),
  ),
  prompt: coveringPage((...values: Parameters<typeof PhoneAlert.prompt>) =>
    PhoneAlert.prompt(...values),
  ),
};
