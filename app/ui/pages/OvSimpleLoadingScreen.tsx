import type { ReactNode } from 'react';
import { ActivityIndicator, type ColorValue, StyleSheet, View } from 'react-native';
import { Colors } from '../theme/colors';
import { CommonStyles } from '../theme/styles';

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  header: { position: 'absolute', left: 0, right: 0, top: 0 },
  footer: { position: 'absolute', bottom: 50, left: 0, right: 0 },
});

type OvSimpleLoadingScreenProps = {
  readonly header?: ReactNode;
  readonly footer?: ReactNode;
  readonly backgroundColor?: ColorValue;
};

export const OvSimpleLoadingScreen = ({
  header,
  footer,
  backgroundColor = Colors.contentBackground,
}: OvSimpleLoadingScreenProps) => (
  <View style={CommonStyles.outsideContainer}>
    <View style={[styles.box, { backgroundColor }]}>
      <View style={styles.header}>{header}</View>
      <ActivityIndicator size="small" />
      <View style={styles.footer}>{footer}</View>
    </View>
  </View>
);
