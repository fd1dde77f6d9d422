/*
 * Pairs a link with an info dialog and keeps the dialog's visibility in local state: pressing the
 * link sets it, and the dialog's request to close clears it. Both get the same testID, and the
 * children become the dialog's body.
 */
import { useState, type ReactNode } from 'react';

import { LinkButton } from '../../ui/buttons/buttonVariants';
import { InfoDialog } from '../../ui/messages/InfoDialog';

interface DialogLinkProps {
  readonly text: string;
  readonly title: string;
  readonly testID: string;
  readonly children: ReactNode;
}

/** A link that explains something without leaving the page. */
export const DialogLink = ({ text, title, testID, children }: DialogLinkProps) => {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <LinkButton
        isSentenceCase={false}
        onPress={() => setIsOpen(true)}
        testID={testID}
        text={text}
      />
      <InfoDialog
        isVisible={isOpen}
        requestClose={() => setIsOpen(false)}
        testID={testID}
        title={title}
      >
        {children}
      </InfoDialog>
    </>
  );
};
