import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Branding, Colors } from '../theme/colors';

const styles = StyleSheet.create({
  box: {
    borderColor: Colors.bodyTextLight,
    borderRadius: 5,
    borderWidth: StyleSheet.hairlineWidth,
    // Not `flex: 1`: on a phone, it would be as high as all lines of a row that wraps.
    flexShrink: 1,
    justifyContent: 'center',
    // Grows with enlarged texts.
    minHeight: 36,
    paddingHorizontal: 6,
    width: '100%',
  },
  doubtful: { borderColor: Branding.warning.dark.background },
  wrong: { borderColor: Colors.inputErrorText },
});

type InputBoxProps = {
  readonly children: ReactNode;
  readonly hasError: boolean;
  readonly hasWarning?: boolean;
  readonly testID?: string;
};

/** The thin frame of a field; it fills the row that it stands in. */
export const InputBox = ({ children, hasError, hasWarning = false, testID }: InputBoxProps) => (
  <View
    style={[styles.box, hasWarning && styles.doubtful, hasError && styles.wrong]}
    testID={testID}
  >
    {children}
  </View>
);
