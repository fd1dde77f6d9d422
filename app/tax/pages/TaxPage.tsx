/*
 * Gives the tax pages a common frame: a scroll view with an optional title, the page's own
 * content, and optional notes and buttons at its foot. It also exports the text styles that the
 * pages share.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { FormStyles } from '../../ui/theme/styles';
import { ovTypography } from '../../ui/theme/typography';
import { withWholeFormNames } from '../formNames';

/**
 * The gap already separates the title from what follows, so the title drops its own bottom margin;
 * otherwise the two would add up.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  title: { ...FormStyles.header, marginBottom: 0 },
  buttons: { gap: 12 },
  notes: { gap: 12, marginBottom: 12 },
});

interface TaxPageProps {
  readonly title?: string;
  readonly children?: ReactNode;
  /** Stays below the page, one button above the other. */
  readonly footer?: ReactNode;
  /** Small print over the buttons. */
  readonly footerNotes?: readonly string[];
}

/**
 * Footer and notes get their wrappers only if given, so a page without them has no empty bar. A
 * note's text is its key, so the notes of one page must differ.
 */
export const TaxPage = ({ title, children, footer, footerNotes }: TaxPageProps) => (
  <OvOuterScrollView
    backgroundColor={Colors.contentBackground}
    contentContainerStyle={styles.content}
    footer={
      footer && (
        <Footer>
          <View style={styles.buttons}>{footer}</View>
        </Footer>
      )
    }
    footerNote={
      footerNotes && (
        <View style={styles.notes}>
          {footerNotes.map(note => (
            <Text key={note} style={taxStyles.note}>
              {note}
            </Text>
          ))}
        </View>
      )
    }
  >
    {!!title && <PageTitle style={styles.title}>{withWholeFormNames(title)}</PageTitle>}
    {children}
  </OvOuterScrollView>
);

/**
 * Stands below TaxPage, which works because the component reads it only when it renders, after the
 * module has been evaluated.
 */
export const taxStyles = StyleSheet.create({
  text: ovTypography('Body'),
  fact: ovTypography('H6'),
  note: ovTypography('Small'),
});
