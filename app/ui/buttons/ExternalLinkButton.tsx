/*
 * Draws a bordered row with two texts at the left and an icon at the right, and hands `urlLink` to
 * `openLink` when it is tapped. It keeps no state, so what it shows and opens comes from its props
 * alone. The tap goes through the app's own `TouchableHighlight`, which wraps the handler in
 * `onceSeen` before it can run.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import externalLinkIcon from '../../images/icon/external_browser_arrow_shape.png';
import { openLink } from '../html/openLink';
import { Branding, Colors } from '../theme/colors';
import { ovTypography } from '../theme/typography';
import { TouchableHighlight } from './touchables';

/**
 * `flexShrink` on the texts makes a long one wrap within the row; without it the text would push
 * the icon past the border.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 4, marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderColor: Branding.base.foregroundLight8,
    borderRadius: 4,
    borderWidth: 1,
  },
  texts: { flexShrink: 1, marginBottom: 16, marginLeft: 16, marginTop: 16 },
  primaryText: { ...ovTypography('Body'), lineHeight: 20 },
  secondaryText: { ...ovTypography('Small'), color: Branding.base.foregroundLight1 },
  icon: {
    height: 16,
    marginLeft: 8,
    marginRight: 19,
    tintColor: Branding.primary.base.background,
    width: 16,
  },
});

type ExternalLinkButtonProps = {
  readonly urlLink?: string;
  readonly primaryText?: string;
  readonly secondaryText?: string;
};

/**
 * A missing `urlLink` gets the very default that the press handler tests for, so the row still
 * shows and highlights, but the tap ends before `openLink`.
 */
export const ExternalLinkButton = ({
  urlLink = '',
  primaryText = '',
  secondaryText = '',
}: ExternalLinkButtonProps) => (
  <TouchableHighlight
    accessibilityRole="link"
    onPress={() => urlLink !== '' && openLink(urlLink)}
    style={styles.frame}
    underlayColor={Colors.touchableUnderlayColor}
  >
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.primaryText}>{primaryText}</Text>
        <Text style={styles.secondaryText}>{secondaryText}</Text>
      </View>
      <Image source={externalLinkIcon} style={styles.icon} />
    </View>
  </TouchableHighlight>
);
