/*
 * Collects the ways the app reports errors, warnings and notes, from bars across the page to a
 * dialog. Most exhibits are static and pair a short text with a long German one, to show how each
 * layout wraps. The dialog alone needs state, which its opener holds.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import {
  ErrorBar,
  GenericMessageBarWithIcon,
  WarningBar,
} from '../../../app/ui/messages/messageBars';
import { ErrorBubble } from '../../../app/ui/messages/ErrorBubble';
import { ErrorMessageWithIcon } from '../../../app/ui/messages/ErrorMessageWithIcon';
import { ErrorTile } from '../../../app/ui/messages/ErrorTile';
import { FailureMessages } from '../../../app/ui/messages/FailureMessages';
import { InfoDialog } from '../../../app/ui/messages/InfoDialog';
import { SecondaryButton } from '../../../app/ui/buttons/buttonVariants';
import { WarningIconTypes, WarningMessageView } from '../../../app/ui/messages/WarningMessageView';
import errorIcon from '../../../app/images/icon/error.png';
import { Colors } from '../../../app/ui/theme/colors';
import { ovTypography } from '../../../app/ui/theme/typography';
import type { ExhibitGroup } from './exhibits';
import { Stack } from './Stack';

/**
 * Two full sentences, used wherever a message has to run over several lines. It also serves as a
 * React key below, so it must differ from the short message listed beside it.
 */
const GERMAN =
  'Der Limitpreis liegt unter dem aktuellen Marktpreis. Überprüfen Sie Ihre Eingabe, bevor Sie den Auftrag erteilen.';

/**
 * Pairs a button with the dialog it opens. The long flag picks the button text, the title and the
 * length of the body: the sentence pair is repeated 20 times when it is set and appears once
 * otherwise. The space inside the template keeps the repetitions apart.
 */
const InfoDialogOpener = ({ long }: { readonly long: boolean }) => {
  // Starts closed, so the page opens with no dialog over it. The state belongs to one opener, so
  // the short and the long dialog open and close independently. The dialog closes only when
  // requestClose sets this back to false.
  const [isVisible, setVisible] = useState(false);

  return (
    <View>
      <SecondaryButton
        onPress={() => setVisible(true)}
        text={long ? 'Open a long one' : 'Open a short one'}
      />
      <InfoDialog
        isVisible={isVisible}
        requestClose={() => setVisible(false)}
        title={long ? 'Aktienoptionen noch nicht ausübbar' : 'Note'}
      >
        <Text style={ovTypography('Modal Body')}>{`${GERMAN} `.repeat(long ? 20 : 1)}</Text>
      </InfoDialog>
    </View>
  );
};

/**
 * The warnings are built from the values of WarningIconTypes, so an icon type added there appears
 * here without an edit; the values double as keys and must be distinct. FailureMessages is shown
 * with one message and with two, as it takes a list.
 */
export const messages: ExhibitGroup = {
  title: 'Messages',
  exhibits: [
    {
      title: 'Bars',
      element: (
        <>
          <ErrorBar message="Sorry, something went wrong. Try again later." />
          <ErrorBar message={GERMAN} />
          <WarningBar message="Not all documents are available on mobile." />
          <GenericMessageBarWithIcon
            backgroundColor={Colors.blackoutBackgroundColor}
            iconColor={Colors.blackoutIconColor}
            message="You're in a blackout period and can't trade until 12 May."
            size="narrow"
          />
        </>
      ),
    },
    {
      title: 'WarningMessageView',
      element: (
        <Stack>
          {Object.values(WarningIconTypes).map(iconType => (
            <WarningMessageView
              iconTintColor="rgb(197, 124, 51)"
              iconType={iconType}
              key={iconType}
              message={GERMAN}
            />
          ))}
        </Stack>
      ),
    },
    {
      title: 'ErrorMessageWithIcon',
      element: (
        <Stack>
          {['Enter six digits', GERMAN].map(message => (
            <View key={message}>
              <ErrorMessageWithIcon imageSource={errorIcon} message={message} />
            </View>
          ))}
        </Stack>
      ),
    },
    {
      title: 'ErrorTile',
      element: (
        <ErrorTile errorMessage="We're unable to show holdings information at the moment. Try later." />
      ),
    },
    {
      title: 'ErrorBubble',
      element: (
        <Stack>
          <ErrorBubble errorMessage="The total must be 100%." />
          <ErrorBubble errorMessage={GERMAN} />
        </Stack>
      ),
    },
    {
      title: 'FailureMessages',
      element: (
        <>
          <FailureMessages messages={[GERMAN]} />
          <FailureMessages messages={['Enter six digits', GERMAN]} />
        </>
      ),
    },
    {
      title: 'InfoDialog',
      element: (
        <Stack>
          <InfoDialogOpener long={false} />
          <InfoDialogOpener long />
        </Stack>
      ),
    },
  ],
};
