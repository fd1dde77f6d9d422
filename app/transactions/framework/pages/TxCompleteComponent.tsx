/*
 * Shows the end of a transaction: a success image, a header, a message as HTML, plain text or
 * both, and then whatever the caller adds. The close button stands apart from the scrolled content
 * and calls exitWorkflow. Nothing here checks how the submission ended, so the caller must render
 * it only after a success.
 */
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import success from '../../../images/icon/circleWithCheckbox80.png';
import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { HtmlView } from '../../../ui/html/HtmlView';
import { PageTitle } from '../../../ui/pages/PageTitle';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../TxStyles';

type TxCompleteComponentProps = {
  readonly header: string;
  readonly exitWorkflow: () => void;
  /**
   * Appears only by way of completionHtml: without that HTML, or without the placeholder in it,
   * the number is not shown.
   */
  readonly referenceNumber?: Maybe<string>;
  /**
   * The placeholder gives way to the reference number, or to nothing if there is none: "Ref.
   * ###REFERENCE_NUMBER###" with "A12" becomes "Ref. A12". The replacement is a function because a
   * plain string would have sequences such as $& interpreted instead of inserted literally.
   */
  readonly completionHtml?: Maybe<string>;
  readonly plainTextMessage?: Maybe<string>;
  /**
   * Giving this object replaces the default one entirely, so the header's ID is required in it.
   */
  readonly testIDs?: {
    readonly icon?: string;
    readonly header: string;
    readonly message?: string;
  };
  /** Below the message. */
  readonly children?: ReactNode;
};

/** Tells that the transaction has gone through, and leads out of it. */
export const TxCompleteComponent = ({
  header,
  exitWorkflow,
  referenceNumber,
  completionHtml,
  plainTextMessage,
  testIDs = { header: 'completeScreenHeader' },
  children,
}: TxCompleteComponentProps) => (
  <OvOuterScrollViewWithStaticButtons
    buttons={
      <OvFullWidthButton
        label={strings.button_close}
        onPress={exitWorkflow}
        testID={tID('transactionCompleteCloseButton')}
      />
    }
  >
    <View style={TxStyles.largeIconImageWrapper}>
      <Image source={success} style={TxStyles.largeIconImageSuccess} testID={tID(testIDs.icon)} />
    </View>
    <View style={TxStyles.completeScreenHeader}>
      <PageTitle style={TxStyles.completeScreenHeaderText} testID={tID(testIDs.header)}>
        {header}
      </PageTitle>
    </View>
    <View style={TxStyles.completeScreenMessage}>
      {completionHtml && (
        <HtmlView
          rootTextStyle={TxStyles.completeScreenMessageText}
          value={completionHtml.replace('###REFERENCE_NUMBER###', () => referenceNumber ?? '')}
        />
      )}
      {plainTextMessage && (
        <Text style={TxStyles.completeScreenMessageText} testID={tID(testIDs.message)}>
          {plainTextMessage}
        </Text>
      )}
    </View>
    {children}
  </OvOuterScrollViewWithStaticButtons>
);
