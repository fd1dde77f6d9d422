/*
 * Draws the participant's picture and texts in two sizes: large and fixed for the profile page,
 * small and pressable for the settings. Both layouts share ProfileTexts, which reads the
 * participant from the store itself, so neither needs to be passed any data about them.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { selectPtp } from '../../core/session/ptpSlice';
import { useAppSelector } from '../../core/store/hooks';
import userImage from '../../images/participantprofile/user.png';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovFontStyle, ovText } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { ContentRow } from './ContentRow';
import { nameFormat } from './nameFormat';

/**
 * In the small layout the texts may shrink, so a long name stays beside the picture instead of
 * running past the row.
 */
const styles = StyleSheet.create({
  name: { ...ovText(FontMetrics.largeFontSize, Colors.headingText), ...ovFontStyle('bold') },
  detail: ovText(FontMetrics.mediumFontSize, Colors.paragraphSubTextColour),
  row: { marginBottom: 20 },
  large: { alignItems: 'center', padding: 16 },
  largeAvatar: { height: 120, marginBottom: 8, width: 120 },
  small: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  smallAvatar: { height: 60, marginRight: 12, width: 60 },
  texts: { flexShrink: 1 },
});

/**
 * Returns a fragment without a wrapper, so that each layout arranges the lines by its own
 * container.
 */
const ProfileTexts = () => {
  const { formattedName, formattedAccountNumber, companyName } = useAppSelector(selectPtp);
  // One line each at normal size, where longer texts are cut off. Undefined lifts the limit, so
  // enlarged texts can wrap and remain readable.
  const lines = useHasEnlargedTexts() ? undefined : 1;

  // Empty parts leave no blank line: the name is tested on its own, the account number and company
  // are filtered. Only the name goes through nameFormat; the company keeps its capitals.
  return (
    <>
      {formattedName !== '' && (
        <Text numberOfLines={lines} style={styles.name}>
          {nameFormat(formattedName)}
        </Text>
      )}
      {[formattedAccountNumber, companyName].filter(Boolean).map(text => (
        <Text key={text} numberOfLines={lines} style={styles.detail}>
          {text}
        </Text>
      ))}
    </>
  );
};

/** Whose profile this is. */
export const ProfileHeader = () => (
  <ContentRow style={styles.row}>
    <View style={styles.large}>
      <Image source={userImage} style={styles.largeAvatar} />
      <ProfileTexts />
    </View>
  </ContentRow>
);

/** The same at the top of the settings, leading to the profile. */
export const OptionsProfileRow = ({ onPress }: { readonly onPress: () => void }) => (
  <ContentRow onPress={onPress} style={styles.row}>
    <View style={styles.small}>
      <Image source={userImage} style={styles.smallAvatar} />
      <View style={styles.texts}>
        <ProfileTexts />
      </View>
    </View>
  </ContentRow>
);
