/*
 * This screen lists the phone numbers that the current participant may call, and pressing a row
 * starts the call. It takes a help phone code from the settings overview and a company id from the
 * launch data, and leaves it to getPhoneSections to choose between them. Both are read from the
 * store, so the list follows the participant who is selected there.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { FENNICK, isBrand } from '../../core/brand/brandIdentity';
import { createPhoneCallLink } from '../../core/device/phoneCall';
import { strings } from '../../core/i18n/strings';
import { selectLaunchData } from '../../core/session/launchSlice';
import { useAppSelector } from '../../core/store/hooks';
import type { RootState } from '../../core/store/types';
import phoneIcon from '../../images/icon/phone.png';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { selectSettingsOverview } from '../settingsSlice';
import type { PhoneRowInfo } from './phoneRows';
import { getPhoneSections } from './phoneSections';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    padding: 12,
  },
  icon: { height: 24, marginRight: 12, width: 24 },
  texts: { flex: 1 },
  description: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  phoneNumber: ovTypography('Body'),
  hours: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  end: { height: 16 },
  disclaimer: {
    ...ovTypography('Small'),
    color: Colors.paragraphSubTextColour,
    marginBottom: 16,
    marginHorizontal: 12,
  },
});

/**
 * The whole row can be pressed, not just the number. The shown number and the override both go to
 * createPhoneCallLink, as some shown numbers include an extension. A missing description or
 * missing hours leave out their line instead of drawing an empty one.
 */
const PhoneRow = ({ description, phoneNumber, hours, phoneUrlOverride }: PhoneRowInfo) => (
  <OvTouchFeedback onPress={() => createPhoneCallLink(phoneNumber, phoneUrlOverride)}>
    <View style={styles.row}>
      <Image
        source={phoneIcon}
        style={styles.icon}
        tintColor={Colors.lightBackgroundInteractiveColor}
      />
      <View style={styles.texts}>
        {description !== undefined && <Text style={styles.description}>{description}</Text>}
        <Text style={styles.phoneNumber}>{phoneNumber}</Text>
        {hours !== undefined && <Text style={styles.hours}>{hours}</Text>}
      </View>
    </View>
  </OvTouchFeedback>
);

/**
 * Looks up the current participant among those of the login result by employeePK. Without launch
 * data, or without a match, the result is undefined.
 */
const selectZbCorpId = (state: RootState) =>
  selectLaunchData(state)?.loginResult.ptps.find(
    ({ employeePK }) => employeePK === state.ptp.employeePK,
  )?.zbCorpId;

export const ContactUsScreen = () => {
  // Stays undefined while there is no settings overview. Outside Zalbrook the general numbers are
  // then shown.
  const helpPhoneCode = useAppSelector(selectSettingsOverview)?.ptpHelpPhoneCode;
  const zbCorpId = useAppSelector(selectZbCorpId);

  // Rows are keyed by their shown number, so a number must occur only once within a section. The
  // same number may return in another section, as the tech support numbers do. A section without
  // rows draws just its header, which serves as the title of the sections after it.
  return (
    <OvOuterScrollView>
      {getPhoneSections(helpPhoneCode, zbCorpId).map(({ header, rows }, section) => (
        <View key={section}>
          <OvKeyValueHeaderRow headerText={header} />
          {rows.map(row => (
            <PhoneRow key={row.phoneNumber} {...row} />
          ))}
        </View>
      ))}
      <View style={styles.end} />
      {isBrand(FENNICK) && (
        <Text style={styles.disclaimer}>{strings.settingsScreen_fennDisclaimer}</Text>
      )}
    </OvOuterScrollView>
  );
};
