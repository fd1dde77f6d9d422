import { Image, StyleSheet, Text, View } from 'react-native';
import errorIcon from '../../images/icon/error.png';
import { Branding } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { ovTypography } from '../theme/typography';
import { AnnouncedView } from './AnnouncedView';

const bubbleColor = `${Branding.danger.lightest.background}40`;

const styles = StyleSheet.create({
  // In a column that does not stretch it, a phone would let it run out at the left.
  frame: { maxWidth: '100%' },
  pointer: {
    alignSelf: 'flex-end',
    borderBottomColor: bubbleColor,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderLeftWidth: 8,
    borderRightColor: 'transparent',
    borderRightWidth: 8,
    height: 0,
    marginRight: 18,
    width: 0,
  },
  bubble: { flexDirection: 'row', backgroundColor: bubbleColor, borderRadius: 4, padding: 8 },
  icon: { height: 16, width: 16 },
  message: { ...ovTypography('Small'), flexShrink: 1, marginLeft: 8, marginRight: 12 },
});

/** Speaks up from below what is wrong; the pointer stands at the right. */
export const ErrorBubble = ({ errorMessage }: { readonly errorMessage?: string }) => (
  <AnnouncedView message={errorMessage} style={styles.frame}>
    <View style={styles.pointer} />
    <View style={styles.bubble}>
      <InFirstLine of="Small">
        <Image source={errorIcon} style={styles.icon} />
      </InFirstLine>
      <Text style={styles.message}>{errorMessage}</Text>
    </View>
  </AnnouncedView>
);
