import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import type { Maybe } from '../../../core/values/valueTests';
import failure from '../../../images/icon/circleWithX80.png';
import { OvFullWidthButton } from '../../../ui/buttons/OvFullWidthButton';
import { OvOuterScrollViewWithStaticButtons } from '../../../ui/pages/OvOuterScrollViewWithStaticButtons';
import { PageTitle } from '../../../ui/pages/PageTitle';
import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import type { UnprocessablePayload } from '../txRpcState';
import { TxStyles } from '../TxStyles';
import { BulletedMessages } from './BulletedMessages';

const styles = StyleSheet.create({ header: { color: Colors.txFailureMessage } });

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
  headerText = strings.general_unableToProceedDueToError,
  isOutcomeUnknown = false,
}: TxErrorPageComponentProps) => {
  if (isOutcomeUnknown) {
    return (
      <View style={TxStyles.infoHeader}>
        <PageTitle style={TxStyles.infoHeaderText} testID={tID('outcomeUnknownText')}>
          {strings.txWorkflow_outcomeUnknown}
        </PageTitle>
      </View>
    );
  }
  const messages = [...(unprocessablePayload?.errorMessages ?? []), ...(errorMessages ?? [])];
  return (
    <View>
      <View style={TxStyles.largeIconImageWrapper}>
        <Image
          source={failure}
          style={TxStyles.largeIconImageFailure}
          testID={tID('errorIconImage')}
        />
      </View>
      <View style={TxStyles.listMessageBlock}>
        <PageTitle
          style={[TxStyles.listMessageText, styles.header]}
          testID={tID('headerErrorText')}
        >
          {messages.length > 0 ? headerText : strings.error_generic}
        </PageTitle>
      </View>
      {messages.length > 1 ? (
        <BulletedMessages messages={messages} testID="multipleErrorMessagesBulletPointsText" />
      ) : (
        messages.map(message => (
          <View key={message} style={TxStyles.listMessageBlock}>
            <Text style={TxStyles.listMessageText} testID={tID('errorMessageText')}>
              {message}
            </Text>
          </View>
        ))
      )}
    </View>
  );
};

type TxErrorPageWithGoBackButtonComponentProps = TxErrorPageComponentProps & {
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
