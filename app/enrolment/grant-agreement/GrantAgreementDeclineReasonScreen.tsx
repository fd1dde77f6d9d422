import { useState } from 'react';
import { Alert, StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { InputField } from '../../ui/inputs/InputField';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { decideOnGrant } from './grantAgreementActions';
import { selectIsDeclining } from './grantAgreementSlice';

const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 16 },
  label: { ...ovTypography('Body'), marginBottom: 8 },
  input: { height: 164 },
});

const MAXIMUM_LENGTH = 2000;

export const GrantAgreementDeclineReasonScreen = () => {
  const dispatch = useAppDispatch();
  const isDeclining = useAppSelector(selectIsDeclining);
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
    void dispatch(decideOnGrant({ decision: 'DISAGREED', reason }));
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
      <Text
        accessibilityRole="header"
        style={styles.title}
        testID={tID('grantAgreementDeclineReasonInputTitle')}
      >
        {strings.grant_agreement_decline_with_reason_title}
      </Text>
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
