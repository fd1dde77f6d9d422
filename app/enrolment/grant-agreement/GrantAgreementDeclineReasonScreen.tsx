import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { NavigationHandle, ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_GRANT_AGREEMENT_DECLINE_REASON } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { InputField } from '../../ui/inputs/InputField';
import { Alert } from '../../ui/messages/Alert';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import type { GrantAgreementOverview } from './grantAgreementApi';
import { selectGrant } from './grantAgreementSlice';
import { useGrantDecision } from './useGrantDecision';

const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 16 },
  label: { ...ovTypography('Body'), marginBottom: 8 },
  input: { height: 164 },
});

const MAXIMUM_LENGTH = 2000;

type ReasonPageProps = {
  readonly navigation: NavigationHandle;
  readonly grant: GrantAgreementOverview;
};

const ReasonPage = ({ navigation, grant }: ReasonPageProps) => {
  const { decide, underWay } = useGrantDecision(navigation, grant);
  const isDeclining = underWay !== undefined;
  const [reason, setReason] = useState('');

  const validateReason = () => {
    if (reason.length > MAXIMUM_LENGTH) {
      Alert.alert(
        strings.grant_agreement_reason_too_long_title,
        strings.grant_agreement_reason_too_long_description,
        [{ text: strings.button_ok }],
        { cancelable: true },
      );
      return;
    }
    decide({ decision: 'DISAGREED', reason });
  };

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
      footer={
        <Footer>
          <PrimaryButton
            isDisabled={isStringNullOrEmpty(reason)}
            onPress={validateReason}
            showSpinner={isDeclining}
            testID="grantAgreementDeclineThisGrantButton"
            text={strings.grant_agreement_decline_with_reason_button_label}
          />
        </Footer>
      }
    >
      <PageTitle style={styles.title} testID={tID('grantAgreementDeclineReasonInputTitle')}>
        {strings.grant_agreement_decline_with_reason_title}
      </PageTitle>
      <Text style={styles.label} testID={tID('grantAgreementDeclineReasonInputLabel')}>
        {strings.grant_agreement_decline_with_reason_input_label}
      </Text>
      <InputField
        accessibilityLabel={strings.grant_agreement_decline_with_reason_input_label}
        autoFocus
        editable={!isDeclining}
        innerInputStyle={styles.input}
        multiline
        onChangeText={setReason}
        testID="grantAgreementDeclineReasonInputField"
        value={reason}
      />
    </OvOuterScrollView>
  );
};

export const GrantAgreementDeclineReasonScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_DECLINE_REASON>) => {
  const grant = useAppSelector(selectGrant);

  return grant && <ReasonPage grant={grant} navigation={navigation} />;
};
