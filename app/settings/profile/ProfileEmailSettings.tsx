/*
 * Shows the e-mail language and the forwarding settings of a profile, using nothing but its two
 * props. Whether there is an address decides most of the page: with one, its row and a further
 * switch appear; without one, a message takes their place below the group.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { OvSwitchRow } from '../../ui/rows/OvSwitchRow';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { ContentRow } from './ContentRow';
import { EmailLanguageNames } from './EmailLanguageNames';

/**
 * The common text style of the title and the message, which differ only in their margins.
 */
const note = ovText(FontMetrics.tinyFontSize, Colors.bodyText);

const styles = StyleSheet.create({
  title: { ...note, marginBottom: 4, marginHorizontal: 12 },
  message: { ...note, margin: 12 },
  group: { borderTopColor: Colors.hairlineSeparator, borderTopWidth: StyleSheet.hairlineWidth },
  address: { padding: 12 },
  label: ovText(FontMetrics.optionsCellFontSize, Colors.bodyTextVeryDark),
  value: { ...ovText(FontMetrics.optionsCellFontSize, Colors.bodyText), marginTop: 3 },
});

/**
 * Both may be missing, as ProfileScreen passes them from a profile that may not be there yet. They
 * then count as empty.
 */
interface ProfileEmailSettingsProps {
  readonly emailAddress?: string;
  readonly emailLanguage?: string;
}

/**
 * Pressing does nothing, but ContentRow draws its chevron and touch feedback only when it is given
 * a handler.
 */
const changeNothing = () => undefined;

/** What e-mails the participant gets. They are shown as they are: the app changes none of it. */
export const ProfileEmailSettings = ({
  emailAddress = '',
  emailLanguage = '',
}: ProfileEmailSettingsProps) => {
  // A missing address and an empty one are treated alike. The forwarding switch simply mirrors
  // this value.
  const hasAddress = emailAddress !== '';

  // A language code without a name, such as "de-US", is shown as "Unknown". The code must match
  // exactly, since "en_US" with an underscore has no name either.
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.profile_emailSettings_title}
      </Text>
      <View style={styles.group}>
        <OvDisclosureRow
          leftText={strings.profile_emailSettings_language_label}
          onPress={changeNothing}
          rightText={EmailLanguageNames.get(emailLanguage) ?? 'Unknown'}
        />
        <OvSwitchRow
          label={strings.profile_emailSettings_forwardConfirmationMessages_label}
          switchState={hasAddress}
          testID="forwardConfirmationMessages"
        />
        {hasAddress && (
          <>
            <ContentRow onPress={changeNothing}>
              <View style={styles.address}>
                <Text style={styles.label}>
                  {strings.profile_emailSettings_personalEmailAddress_label}
                </Text>
                <Text style={styles.value}>{emailAddress}</Text>
              </View>
            </ContentRow>
            <OvSwitchRow
              label={strings.profile_emailSettings_sendTradeAndPaymentUpdates_label}
              testID="sendTradeAndPaymentUpdates"
            />
          </>
        )}
      </View>
      {!hasAddress && (
        <Text style={styles.message}>
          {strings.profile_emailSettings_noPersonalEmailSet_message}
        </Text>
      )}
    </View>
  );
};
