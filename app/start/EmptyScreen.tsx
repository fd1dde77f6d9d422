import { StyleSheet, View } from 'react-native';

import { Colors } from '../ui/theme/colors';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.contentBackground },
});

/** Holds the place of a screen that the app does not have yet. */
export const EmptyScreen = () => <View style={styles.page} />;
