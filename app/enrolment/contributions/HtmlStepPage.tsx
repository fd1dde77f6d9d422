/*
 * Fills a step with HTML between an optional title and a footer with the Next button. ServicePage
 * does its own scrolling, so the frame is a plain view and not the scroll view of other steps;
 * title and footer therefore stay in place while the text moves.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { isStringPresent } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { DefaultOrvellaUserCSS } from '../../ui/html/defaultOrvellaUserCSS';
import { ServicePage } from '../../ui/html/ServicePage';
import { Footer } from '../../ui/pages/Footer';
import { CommonStyles } from '../../ui/theme/styles';
import { PageTitle } from '../../ui/pages/PageTitle';
import { ovTypography } from '../../ui/theme/typography';
import type { ReactNode } from 'react';

const styles = StyleSheet.create({
  title: { ...ovTypography('H5'), padding: 16, paddingBottom: 8 },
});

type HtmlStepPageProps = {
  readonly title?: string;
  /**
   * The caller has to pass it, but undefined will do: title and button are drawn all the same.
   */
  readonly html: string | undefined;
  readonly testID: string;
  /**
   * Stands above the button within the same footer, so it stays in sight however long the page is.
   */
  readonly footer?: ReactNode;
  readonly onNext: () => void;
  readonly nextTestID?: string;
};

/** A page of the company that fills the step, and scrolls by itself. */
export const HtmlStepPage = ({
  title,
  html = '',
  testID,
  footer,
  onNext,
  nextTestID,
}: HtmlStepPageProps) => (
  <View style={CommonStyles.basicContainer}>
    {isStringPresent(title) && <PageTitle style={styles.title}>{title}</PageTitle>}
    <ServicePage html={html} testID={testID} userStyles={DefaultOrvellaUserCSS} />
    <Footer>
      {footer}
      <PrimaryButton onPress={onNext} testID={nextTestID} text={strings.button_next} />
    </Footer>
  </View>
);
