import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Branding } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 36, paddingHorizontal: 16, paddingTop: 24 },
  title: ovTypography('H5'),
});

type VerificationPageProps = {
  readonly title: string;
  readonly titleTestID?: string;
  readonly picture?: ReactNode;
  readonly footer?: ReactNode;
  /** Stands over the button of the footer. */
  readonly footerNote?: ReactNode;
  readonly children: ReactNode;
};

/** Every page that a participant passes to prove who they are. */
export const VerificationPage = ({
  title,
  titleTestID,
  picture,
  footer,
  footerNote,
  children,
}: VerificationPageProps) => (
  <OvOuterScrollView
    backgroundColor={Branding.base.background}
    contentContainerStyle={styles.content}
    footer={footer && <Footer hideShadow>{footer}</Footer>}
    footerNote={footerNote}
  >
    {picture}
    <PageTitle style={styles.title} testID={titleTestID}>
      {title}
    </PageTitle>
    {children}
  </OvOuterScrollView>
);

export const verificationStyles = StyleSheet.create({ paragraph: ovTypography('Body') });
