import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { ButtonProps } from '../../ui/buttons/Button';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 8 },
  description: { ...ovTypography('Body'), marginBottom: 16 },
});

type EnrolmentPageProps = {
  readonly title: string;
  readonly description?: ReactNode;
  readonly children?: ReactNode;
  /** Stands over the button, which leads on. */
  readonly footer?: ReactNode;
  readonly button: Partial<ButtonProps> & Pick<ButtonProps, 'onPress'>;
};

/** One step of joining or changing a plan. */
export const EnrolmentPage = ({
  title,
  description,
  children,
  footer,
  button,
}: EnrolmentPageProps) => (
  <OvOuterScrollView
    backgroundColor={Colors.contentBackground}
    contentContainerStyle={styles.content}
    footer={
      <Footer>
        {footer}
        <PrimaryButton text={strings.button_next} {...button} />
      </Footer>
    }
  >
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {description && <Text style={styles.description}>{description}</Text>}
    {children}
  </OvOuterScrollView>
);
