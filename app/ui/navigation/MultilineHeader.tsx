/*
 * Stacks a title over a small subtitle for the bar. The title goes through `BarTitle`, which fits
 * it to the room between the buttons; the subtitle goes through `LimitedText` and is held only by
 * the largest scale of the bar. Both switch their colours together for a white bar.
 */
import { StyleSheet, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { LARGEST_SCALE_IN_BAR } from '../theme/barText';
import { Colors } from '../theme/colors';
import { LimitedText } from '../theme/LimitedText';
import { uncut } from '../theme/styles';
import { ovTypography } from '../theme/typography';
import { BarTitle } from './BarTitle';

/**
 * The colours for a light bar are styles of their own, laid over the usual ones, so they must stay
 * behind them in the lists below.
 */
const styles = StyleSheet.create({
  block: { alignItems: isPlatformAndroid() ? 'flex-start' : 'center' },
  title: {
    ...ovTypography('H6'),
    fontSize: 18,
    lineHeight: 21,
    color: Colors.navBarTitle,
    textAlign: isPlatformAndroid() ? 'left' : 'center',
  },
  subtitle: {
    ...ovTypography('Very Tiny'),
    ...uncut,
    lineHeight: 10,
    letterSpacing: 0,
    color: Colors.darkThemeNavBarSubtitleText,
  },
  titleOnLightBar: { color: Colors.lightThemeNavBarText },
  subtitleOnLightBar: { color: Colors.lightThemeNavBarSubtitleText },
});

/** So many enlarged letters have room in two lines beside the buttons of a small phone. */
const LETTERS_THAT_GROW = 20;

type MultilineHeaderProps = {
  /**
   * Up to 20 letters it may grow with the phone's font setting, as `undefined` lets `BarTitle` use
   * its own default; from 21 letters on the largest scale is 1.
   */
  readonly title?: string;
  readonly subtitle?: string;
  /** For a stack whose bar is white. */
  readonly forceLightTheme?: boolean;
  /**
   * A prefix: 'enrolment' gives 'enrolmentHeaderTitle' and 'enrolmentHeaderSubtitle'.
   */
  readonly testID?: string;
};

/** Takes the room that the buttons of the bar leave. */
export const MultilineHeader = ({
  title = '',
  subtitle = '',
  forceLightTheme = false,
  testID = '',
}: MultilineHeaderProps) => (
  <View style={styles.block}>
    <BarTitle
      largestScale={title.length > LETTERS_THAT_GROW ? 1 : undefined}
      numberOfLines={2}
      style={[styles.title, forceLightTheme && styles.titleOnLightBar]}
      testID={`${testID}HeaderTitle`}
    >
      {title}
    </BarTitle>
    <LimitedText
      largestScale={LARGEST_SCALE_IN_BAR}
      style={[styles.subtitle, forceLightTheme && styles.subtitleOnLightBar]}
      testID={`${testID}HeaderSubtitle`}
    >
      {subtitle}
    </LimitedText>
  </View>
);
