import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';

const HEIGHT = 4;

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center' },
  track: {
    backgroundColor: Colors.progressBarBackground,
    borderRadius: HEIGHT / 2,
    flexDirection: 'row',
    height: HEIGHT,
    // As padding of the box it would push a button out of the screen where large texts need all the room.
    marginHorizontal: 20,
    overflow: 'hidden',
  },
  // Shows where the bar begins before anything is done.
  start: { width: HEIGHT },
  done: { minWidth: HEIGHT },
  foreground: { backgroundColor: Colors.progressBarForeground },
});

export const OvProgressBar = ({ progress }: { readonly progress: number }) => {
  const done = Math.min(Math.max(progress, 0), 1);
  return (
    <View
      accessibilityLabel={strings.general_progress}
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(done * 100) }}
      accessible
      style={styles.box}
      testID={tID('progressBarContainer')}
    >
      <View style={styles.track} testID={tID('progressBarWrapper')}>
        <View style={[styles.start, styles.foreground]} testID={tID('progressBarLeftDot')} />
        <View
          style={[styles.done, styles.foreground, { flex: done }]}
          testID={tID('progressBarLeft')}
        />
        <View style={{ flex: 1 - done }} testID={tID('progressBarRight')} />
      </View>
    </View>
  );
};
