/*
 * Draws a tab's icon at 20 by 20, centred in a box 25 high, in whatever tint the tab bar hands
 * down for its present state.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

const styles = StyleSheet.create({
  box: { height: 25, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
});

interface TabBarItemProps {
  readonly source: ImageSourcePropType;
  readonly tintColor: string;
}

export const TabBarItem = ({ source, tintColor }: TabBarItemProps) => (
  <View style={styles.box}>
    <Image source={source} style={styles.icon} tintColor={tintColor} />
  </View>
);
