/*
 * Draws the centred push notification picture, shrunk to a fixed size on small screens.
 */
import { Image, StyleSheet, View } from 'react-native';

import { isSmallScreenDevice } from '../core/device/device';
import illustration from '../images/branded/push-notifications.png';
import { tID } from '../ui/theme/testIds';

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  small: { width: 225, height: 139 },
});

/**
 * The box adds "Group" to the given test ID, which keeps it distinct from the image.
 */
export const PushNotificationsIllustration = ({ testID }: { readonly testID: string }) => (
  <View style={styles.box} testID={tID(`${testID}Group`)}>
    <Image
      source={illustration}
      style={isSmallScreenDevice() && styles.small}
      testID={tID(testID)}
    />
  </View>
);
