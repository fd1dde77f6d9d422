import { useState } from 'react';
import { Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { viewHasChanged } from '../../core/navigation/tapsAndDialogs';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { FORM_FIELD_INPUT_TYPE_INTEGER, InputField } from '../../ui/inputs/InputField';
import { LoadingSpinner } from '../../ui/messages/LoadingSpinner';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { requestAnotherCode, requestFirstCode, type AskingPage } from '../taxCertificationActions';
import {
  selectTaxCertification,
  selectTaxCodeRequest,
  selectTaxForms,
  setMultifactorInput,
} from '../taxCertificationSlice';
import { RadioChoices } from './RadioChoices';
import { TaxPage, taxStyles } from './TaxPage';
import { useTaxSubmission } from './useTaxSubmission';

export const TaxCertification2FAEmailSelectScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const data = useAppSelector(selectTaxCertification);
  const { isRefreshing } = useAppSelector(selectTaxCodeRequest);
  const [chosenIndex, setChosenIndex] = useState<number>();

  const emails = (data?.multiFactorAuthenticationRequirements ?? [])
    .filter(({ type }) => type === 'EMAIL_TOKEN')
    .flatMap(({ emailAddresses = [] }) => emailAddresses);
  const chosenEmail = chosenIndex === undefined ? undefined : emails[chosenIndex];

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={!chosenEmail}
          onPress={() => chosenEmail && dispatch(requestFirstCode(page, chosenEmail))}
          showSpinner={isRefreshing}
          text={strings.button_continue}
        />
      }
      title={strings.tax_certification_verify_identity}
    >
      <Text style={taxStyles.text}>{strings.tax_certification_2fa_choose_email}</Text>
      <RadioChoices
        choices={emails.map(({ maskedEmail }) => maskedEmail)}
        chosenIndex={chosenIndex}
        isDisabled={isRefreshing}
        onChoose={setChosenIndex}
      />
    </TaxPage>
  );
};

export const TaxCertification2FAOTPInputScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const { selectedEmail } = useAppSelector(selectTaxForms).multifactor;
  const { isRefreshing: isRequestingCode } = useAppSelector(selectTaxCodeRequest);
  const [code, setCode] = useState('');
  const { isSubmitting, submitForm } = useTaxSubmission(page.navigation);

  const requestAnother = () => {
    // Two fast taps ask for one code: a second one would make it void.
    viewHasChanged();
    // It takes the place of what was sent before.
    setCode('');
    void dispatch(requestAnotherCode(page));
  };

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={isRequestingCode || isStringNullOrEmpty(code)}
          onPress={() => submitForm(setMultifactorInput({ selectedEmail, emailToken: code }))}
          showSpinner={isSubmitting}
          text={strings.button_continue}
        />
      }
      title={strings.tax_certification_verify_identity}
    >
      <Text style={taxStyles.text}>
        {formatStringWithEmphasis(
          strings.tax_certification_2fa_otp_enter_code,
          selectedEmail?.maskedEmail,
        )}
      </Text>
      <View>
        <InputField
          accessibilityLabel={strings.idp_verification_code}
          editable={!isSubmitting}
          inputFieldType={FORM_FIELD_INPUT_TYPE_INTEGER}
          onChangeText={setCode}
          testID="taxCertificationEmailToken"
          value={code}
        />
        {isRequestingCode ? (
          <LoadingSpinner />
        ) : (
          <TertiaryButton
            isDisabled={isSubmitting}
            onPress={requestAnother}
            text={strings.tax_certification_2fa_otp_another_code}
          />
        )}
      </View>
    </TaxPage>
  );
};
