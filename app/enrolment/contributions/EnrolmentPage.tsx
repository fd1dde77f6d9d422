/*
 * Gives the steps of an enrolment their common frame: a heading with an optional description, the
 * content of the step, and a button in the footer. The step itself decides what the button does
 * and whether it is enabled. The only thing kept here is a reference to the scroll view, used to
 * bring the end of the page into view.
 */
import { useRef, type ReactNode } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { ButtonProps } from '../../ui/buttons/Button';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';

const styles = StyleSheet.create({
  content: { padding: 16 },
  heading: { gap: 8, marginBottom: 16 },
  title: ovTypography('H5'),
  description: ovTypography('Body'),
});

type EnrolmentPageProps = {
  readonly title: string;
  readonly description?: ReactNode;
  readonly children?: ReactNode;
  /** Stands over the button, which leads on. */
  readonly footerNote?: ReactNode;
  /** The end of the page has something new to say. */
  readonly isEndInView?: boolean;
  /**
   * Only onPress is required. These props are spread after the default text, so a step can name
   * the button itself; a text passed as undefined would also replace the default.
   */
  readonly button: Partial<ButtonProps> & Pick<ButtonProps, 'onPress'>;
};

/** One step of joining or changing a plan. */
export const EnrolmentPage = ({
  title,
  description,
  children,
  footerNote,
  isEndInView = false,
  button,
}: EnrolmentPageProps) => {
  // Empty until the scroll view is mounted, hence the optional call where it is used.
  const page = useRef<ScrollView>(null);

  // Scrolling waits for the content to change size, because only then is a new message laid out
  // and the end where it should be. Setting isEndInView alone does not scroll, and while it stays
  // true a further change of size scrolls again.
  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
      footer={
        <Footer>
          <PrimaryButton text={strings.button_next} {...button} />
        </Footer>
      }
      footerNote={footerNote}
      onContentSizeChange={() => isEndInView && page.current?.scrollToEnd()}
      ref={page}
    >
      <View style={styles.heading}>
        <PageTitle style={styles.title}>{title}</PageTitle>
        {description && <WholeWords style={styles.description}>{description}</WholeWords>}
      </View>
      {children}
    </OvOuterScrollView>
  );
};
