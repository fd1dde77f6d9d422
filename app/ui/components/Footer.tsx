/*
 * Wraps its children in the shared footer style, with a shadow unless hideShadow is set. The local
 * top padding comes later in the list and so wins.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormStyles } from '../theme/styles';

const styles = StyleSheet.create({
  footer: { paddingTop: 12 },
});

type FooterProps = { readonly children?: ReactNode; readonly hideShadow?: boolean };

export const Footer = ({ children, hideShadow = false }: FooterProps) => (
  <View style={[FormStyles.footer, styles.footer, !hideShadow && FormStyles.footerShadow]}>
    {children}
  </View>
);
