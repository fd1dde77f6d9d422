/*
 * Draws a page's buttons clear of the screen's lower edge, under a note that arrives through
 * context.
 */
import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormStyles } from '../theme/styles';

/** What the page has its footer say over the buttons. */
export const FooterNote = createContext<ReactNode>(null);

type FooterProps = { readonly children?: ReactNode; readonly hideShadow?: boolean };

export const Footer = ({ children, hideShadow = false }: FooterProps) => {
  // An inset of 34 gives a padding of 16 + 34 = 50; inside a parted `AboveEdge` the inset is 0 and
  // 16 remain.
  const { bottom } = useSafeAreaInsets();

  return (
    <View
      style={[
        FormStyles.footer,
        { paddingBottom: 16 + bottom, paddingTop: 12 },
        !hideShadow && FormStyles.footerShadow,
      ]}
    >
      {use(FooterNote)}
      {children}
    </View>
  );
};
