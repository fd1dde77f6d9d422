import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { blankAfterSentence } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { HtmlView } from '../../../ui/html/HtmlView';
import { InfoDialog } from '../../../ui/messages/InfoDialog';
import { Colors } from '../../../ui/theme/colors';
import { ovTypography } from '../../../ui/theme/typography';

const body = ovTypography('Body');

const styles = StyleSheet.create({
  paragraph: { padding: 16 },
  text: body,
  link: { color: Colors.hyperlinkColor, textDecorationLine: 'underline' },
});

type TextLinkProps = { readonly text: string; readonly onPress: () => void };

/** Within a text, and with the full stop that ends it. */
export const ClosingLink = ({ text, onPress }: TextLinkProps) => (
  <>
    <Text accessibilityRole="link" onPress={onPress} style={styles.link}>
      {text}
    </Text>
    {strings.trancheReleaseElections_period}
  </>
);

/** What stands at the head of a page. */
export const HeadParagraph = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.paragraph}>
    <Text style={styles.text}>{children}</Text>
  </View>
);

type HeadWithNoteProps = {
  readonly children: ReactNode;
  /** What the company has to say about it. */
  readonly noteHtml: string | undefined;
};

/** The head of a page, with a link to a note. */
export const HeadWithNote = ({ children, noteHtml }: HeadWithNoteProps) => {
  const [isNoteVisible, setIsNoteVisible] = useState(false);
  return (
    <>
      <HeadParagraph>
        {children}
        {blankAfterSentence()}
        <ClosingLink onPress={() => setIsNoteVisible(true)} text={strings.general_see_note} />
      </HeadParagraph>
      <InfoDialog
        isVisible={isNoteVisible}
        requestClose={() => setIsNoteVisible(false)}
        testID="trancheElectionNote"
        title={strings.general_note}
      >
        <HtmlView rootTextStyle={body} value={noteHtml} />
      </InfoDialog>
    </>
  );
};
