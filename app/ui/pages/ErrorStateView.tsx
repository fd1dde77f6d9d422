/*
 * Draws a picture, a heading and an explanation in a page that scrolls. The texts are fixed ones
 * about holdings, with the app's name put into the explanation as it is drawn; the one thing a
 * caller decides is the pull-to-refresh control.
 */
import { Image, ScrollView, type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import constructionImage from '../../images/dashboard/illustration-warning-construction-in-progress.png';
import { Colors } from '../theme/colors';
import { CommonStyles } from '../theme/styles';
import { LargeText } from '../theme/LargeText';
import { ovFontStyle, ovTypography } from '../theme/typography';

/**
 * The column has no `flexGrow`, so its content starts at the top and the picture's margin of 150
 * brings it down. In `description`, `paddingTop` wins over `padding`: 8 above, 16 on the other
 * sides.
 */
const styles = StyleSheet.create({
  scrollView: { backgroundColor: Colors.emptyMessagesBackgroundColour },
  column: { alignItems: 'center', paddingHorizontal: 8 },
  illustration: { marginBottom: 12, marginTop: 150 },
  title: { ...ovTypography('H5'), marginTop: 24, textAlign: 'center' },
  description: {
    ...ovTypography('Body'),
    ...ovFontStyle('normal'),
    padding: 16,
    paddingTop: 8,
    textAlign: 'center',
  },
});

/**
 * Without a control the page still scrolls but cannot be pulled to try again.
 */
type ErrorStateViewProps = { readonly refreshControl?: ScrollViewProps['refreshControl'] };

/** Stands in for a whole screen whose holdings cannot be shown; pulling down tries again. */
export const ErrorStateView = ({ refreshControl }: ErrorStateViewProps) => (
  <View style={CommonStyles.basicContainer}>
    <ScrollView
      automaticallyAdjustContentInsets={false}
      contentContainerStyle={styles.column}
      refreshControl={refreshControl}
      style={styles.scrollView}
    >
      <Image source={constructionImage} style={styles.illustration} />
      <LargeText accessibilityRole="header" style={styles.title}>
        {strings.dashboard_no_holdings_error_title}
      </LargeText>
      <Text style={styles.description}>
        {formatString(strings.dashboard_no_holdings_error_description, getAppName())}
      </Text>
    </ScrollView>
  </View>
);
