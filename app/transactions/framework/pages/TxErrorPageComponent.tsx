/*
 * Shows why a transaction stopped, in one of two forms. With an unknown outcome a fixed text
 * appears and the other props are ignored; otherwise the messages of the payload and of the caller
 * go to FailureMessages as one list. The second component puts the same page into a scroll view
 * with a back button.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { FailureMessages } from '../../../ui/messages/FailureMessages';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { PageTitle } from '../../../ui/pages/PageTitle';
import { tID } from '../../../ui/theme/testIds';
import type { UnprocessablePayload } from '../txRpcState';
import { TxStyles } from '../TxStyles';

type TxErrorPageComponentProps = {
  readonly unprocessablePayload?: Maybe<UnprocessablePayload>;
  readonly errorMessages?: Maybe<readonly string[]>;
  readonly headerText?: string;
  /** Then this is all that there is to say. */
  readonly isOutcomeUnknown?: boolean;
};

/** Says why the transaction cannot go on, in the service's own words where there are any. */
export const TxErrorPageComponent = ({
  unprocessablePayload,
  errorMessages,
  headerText,
  isOutcomeUnknown = false,
}: TxErrorPageComponentProps) => {
  // Decided first, so that messages passed along with the flag cannot suggest that the transaction
  // is known to have failed.
  if (isOutcomeUnknown) {
    return (
      <View style={TxStyles.infoHeader}>
        <PageTitle style={TxStyles.infoHeaderText} testID={tID('outcomeUnknownText')}>
          {strings.txWorkflow_outcomeUnknown}
        </PageTitle>
      </View>
    );
  }
  // The payload's messages come before the caller's: "A" from the one and "B" from the other give
  // A, B. Either source may be missing, and duplicates are kept.
  return (
    <FailureMessages
      headerText={headerText}
      messages={[...(unprocessablePayload?.errorMessages ?? []), ...(errorMessages ?? [])]}
    />
  );
};

type TxErrorPageWithGoBackButtonComponentProps = TxErrorPageComponentProps & {
  /**
   * Taken out before the other props are spread, so the inner page does not receive it.
   */
  readonly handleBack: () => void;
};

/** The same, for transactions without a bar that leads back. */
export const TxErrorPageWithGoBackButtonComponent = ({
  handleBack,
  ...errorPage
}: TxErrorPageWithGoBackButtonComponentProps) => (
  <OvOuterScrollViewWithStaticButtons
    buttons={<OvFullWidthButton label={strings.button_goBack} onPress={handleBack} />}
  >
    <TxErrorPageComponent {...errorPage} />
  </OvOuterScrollViewWithStaticButtons>
);
