/*
 * Draws a tile with a warning triangle and a text beside it. It is a plain view and does not use
 * AnnouncedView, so showing it announces nothing by itself.
 */
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import warningTriangleIcon from '../../images/icon/icon-warning-triangle.png';
import { Colors } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { ovFontStyle, ovTypography } from '../theme/typography';

/**
 * Order matters here: marginBottom takes back the bottom part of margin, and the font style is
 * spread after the typography so that it wins. The text may shrink, which makes long messages wrap
 * inside the tile.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    backgroundColor: Colors.touchableUnderlayColor,
    borderRadius: 8,
    margin: 16,
    marginBottom: 0,
    padding: 16,
  },
  icon: { tintColor: Colors.bodyTextDarkGray },
  message: {
    ...ovTypography('Body'),
    ...ovFontStyle('normal'),
    color: Colors.bodyTextDarkGray,
    flexShrink: 1,
    marginLeft: 8,
    marginRight: 16,
  },
});

type ErrorTileProps = {
  readonly errorMessage?: string;
  readonly additionalContainerStyle?: StyleProp<ViewStyle>;
  readonly additionalImageStyle?: StyleProp<ImageStyle>;
  readonly additionalTextStyle?: StyleProp<TextStyle>;
};

/**
 * The tile is drawn even without a message, with the icon alone, so the caller decides whether to
 * show it. The additional styles come last and override the tile's own.
 */
export const ErrorTile = ({
  errorMessage,
  additionalContainerStyle,
  additionalImageStyle,
  additionalTextStyle,
}: ErrorTileProps) => (
  <View style={[styles.tile, additionalContainerStyle]}>
    <InFirstLine of="Body">
      <Image source={warningTriangleIcon} style={[styles.icon, additionalImageStyle]} />
    </InFirstLine>
    <Text style={[styles.message, additionalTextStyle]}>{errorMessage}</Text>
  </View>
);
