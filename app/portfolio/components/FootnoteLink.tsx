/*
 * Draws a link that opens an HTML note in a dialog. Whether the dialog is open is local state, so
 * each link controls its own. Without any HTML neither the link nor the dialog is drawn.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { removeAllNewLines } from '../../core/values/texts';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { InfoDialog } from '../../ui/messages/InfoDialog';
import { LinkButton } from '../../ui/buttons/buttonVariants';
import { guardedPart } from '../../ui/pages/DrawingGuard';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';

const styles = StyleSheet.create({ link: { padding: 12 } });

type FootnoteLinkProps = {
  readonly html: string | undefined;
  readonly testID?: string;
};

/** Opens a note of the service about what is shown; nothing without one. */
export const FootnoteLink = guardedPart(({ html, testID }: FootnoteLinkProps) => {
  // Stands before the test for empty HTML because React needs the same hooks on every render. The
  // state therefore also survives a render in which the note is missing.
  const [isOpen, setIsOpen] = useState(false);

  return isStringNullOrEmpty(html) ? null : (
    <>
      <LinkButton
        onPress={() => setIsOpen(true)}
        style={styles.link}
        testID={testID}
        text={strings.portfolioScreen_footnote_button}
      />
      <InfoDialog
        isVisible={isOpen}
        requestClose={() => setIsOpen(false)}
        testID="portfolioInfoDialog"
      >
        <BrandedHTMLView html={removeAllNewLines(html)} />
      </InfoDialog>
    </>
  );
});
