/*
 * Lays out a scrolling page with a centred title, a centred explanation and whatever the caller
 * passes as children; it holds no state and checks no PIN.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';

/**
 * The typography presets are spread first, so that the alignment and margins after them win if a
 * preset sets the same keys.
 */
const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 24 },
  title: { ...ovTypography('H5'), textAlign: 'center' },
  text: { ...ovTypography('Body'), marginBottom: 24, marginTop: 8, textAlign: 'center' },
});

type PinPageProps = {
  readonly title: string;
  readonly text: string;
  /** The field and its buttons. */
  readonly children: ReactNode;
};

/** Where a PIN is created, and where it is asked for. */
export const PinPage = ({ title, text, children }: PinPageProps) => (
  <OvOuterScrollView
    backgroundColor={Colors.contentBackground}
    contentContainerStyle={styles.content}
  >
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </OvOuterScrollView>
);
