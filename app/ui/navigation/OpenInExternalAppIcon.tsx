/*
 * Draws a button for the bar that consists of a picture alone. As there is no text to read out,
 * the label and the role on the touchable are what a screen reader has to go by.
 */
import { Image, StyleSheet, View } from 'react-native';
import { strings } from '../../core/i18n/strings';
import openInExternalAppIcon from '../../images/android/baseline_open_in_new_black_18.png';
import { TouchableWithoutFeedback } from '../buttons/touchables';
import { Colors } from '../theme/colors';

/**
 * The tint recolours every opaque part of the picture, so the icon follows the bar's button colour
 * whatever colour the file has.
 */
const styles = StyleSheet.create({
  box: {
    width: 32,
    height: 40,
    paddingTop: 20,
    paddingHorizontal: 8,
    marginBottom: 24,
    marginHorizontal: 12,
  },
  icon: { width: 24, height: 24, tintColor: Colors.navBarButton },
});

type OpenInExternalAppIconProps = { readonly onPress?: () => void };

export const OpenInExternalAppIcon = ({ onPress }: OpenInExternalAppIconProps) => (
  <TouchableWithoutFeedback
    accessibilityLabel={strings.grant_agreement_open_in_external_app}
    accessibilityRole="button"
    onPress={onPress}
  >
    <View style={styles.box}>
      <Image source={openInExternalAppIcon} style={styles.icon} />
    </View>
  </TouchableWithoutFeedback>
);
