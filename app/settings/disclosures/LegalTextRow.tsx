import { strings } from '../../core/i18n/strings';
import { openLink } from '../../ui/html/openLink';
import { Alert } from '../../ui/messages/Alert';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';

interface LegalTextRowProps {
  readonly label: string;
  /** Empty in an edition whose build names none: then it tells where the text is to be found. */
  readonly url: string;
}

/** A legal text, which opens in the browser. */
export const LegalTextRow = ({ label, url }: LegalTextRowProps) => (
  <OvDisclosureRow
    leftText={label}
    onPress={() =>
      url === ''
        ? Alert.alert(
            strings.settingsScreen_cantFindWhatYouArelookingFor,
            strings.settingsScreen_loginWithBrowserToViewDocuments,
          )
        : openLink(url)
    }
  />
);
