import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormStyles } from '../theme/styles';

type FooterProps = { readonly children?: ReactNode; readonly hideShadow?: boolean };

export const Footer = ({ children, hideShadow = false }: FooterProps) => {
  const { bottom } = useSafeAreaInsets();

  return (
    <View
      style={[
        FormStyles.footer,
        { paddingBottom: 16 + bottom, paddingTop: 12 },
        !hideShadow && FormStyles.footerShadow,
      ]}
    >
      {children}
    </View>
  );
};
