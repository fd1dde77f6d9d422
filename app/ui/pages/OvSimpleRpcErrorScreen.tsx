import type { ReactNode } from 'react';
import { type ScrollViewProps, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { ovText } from '../theme/typography';
import { OvOuterScrollView } from './OvOuterScrollView';

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.genericErrorBackground },
  message: { alignItems: 'center', padding: 20 },
  messageText: { ...ovText(14, Colors.bodyText), textAlign: 'center' },
});

const IOS_NAVIGATION_BAR_HEIGHT = 64;

type OvSimpleRpcErrorScreenProps = {
  readonly refreshControl?: ScrollViewProps['refreshControl'];
  readonly header?: ReactNode;
  readonly footer?: ReactNode;
  readonly messageText?: string;
};

export const OvSimpleRpcErrorScreen = ({
  refreshControl,
  header,
  footer,
  messageText,
}: OvSimpleRpcErrorScreenProps) => {
  const { height } = useWindowDimensions();
  const minHeight = isPlatformIOS() ? height - IOS_NAVIGATION_BAR_HEIGHT : height;

  return (
    <OvOuterScrollView refreshControl={refreshControl}>
      <View style={[styles.box, { minHeight }]}>
        {header}
        <View style={styles.message}>
          <Text style={styles.messageText}>{messageText}</Text>
        </View>
        {footer}
      </View>
    </OvOuterScrollView>
  );
};
