import { isPlatformAndroid } from '../core/device/device';
import { viewFile } from '../core/host/fileViewer';
import { strings } from '../core/i18n/strings';
import { formatString } from '../core/values/formatString';
import { Alert } from '../ui/messages/Alert';

const messageOf = (failure: unknown): string => (failure instanceof Error ? failure.message : '');

const tell = (message: string): void => Alert.alert('', message);

const askForStore = (message: string): Promise<boolean> =>
  new Promise(resolve => {
    Alert.alert('', message, [
      { text: strings.button_cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: strings.general_openPlayStore, onPress: () => resolve(true) },
    ]);
  });

/** No app on the phone shows such files: the participant may get one, if their name tells which. */
const openWithOtherApp = async (path: string): Promise<boolean> => {
  const extension = /\.([^./]+)$/.exec(path)?.[1]?.toUpperCase();
  if (!extension) {
    tell(strings.grant_agreement_generic_cant_open_document_error);
    return false;
  }
  const message = strings.grant_agreement_specific_extension_cant_open_document_error;
  if (!(await askForStore(formatString(message, extension)))) {
    return false;
  }
  try {
    await viewFile(path, { showOpenWithDialog: true, showAppsSuggestions: true });
    return true;
  } catch (failure) {
    const reason = messageOf(failure);
    if (reason.includes('No Activity found to handle Intent')) {
      tell(formatString(strings.grant_agreement_cant_open_play_store_error, extension));
    } else if (reason.includes("It wasn't possible to detect the type of the file")) {
      tell(strings.grant_agreement_generic_cant_open_document_error);
    }
    return false;
  }
};

/**
 * Shows a file in the phone's own viewer, and ends when the participant has closed it. Gives whether it
 * could be shown; if not, they have been told.
 */
export const openFile = async (path: string, displayName: string): Promise<boolean> => {
  try {
    await viewFile(path, { displayName });
    return true;
  } catch (failure) {
    if (
      isPlatformAndroid() &&
      messageOf(failure).includes('No app associated with this mime type')
    ) {
      return openWithOtherApp(path);
    }
    tell(strings.grant_agreement_generic_cant_open_document_error);
    return false;
  }
};
