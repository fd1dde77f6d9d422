/*
 * Verifies the participant by a code sent to one of their email addresses, in two pages. The first
 * lists the masked addresses and passes the chosen record on to the second through the route's
 * props. The second requests a code as soon as it opens, takes what is typed and submits it as the
 * email token. Whether a code is being requested is read from the store, while the choice and the
 * typed code stay local to their pages.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  getPassedNavigationProps,
  pushScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import { SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT } from '../../core/navigation/routeNames';
import { viewHasChanged } from '../../core/navigation/tapsAndDialogs';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { FORM_FIELD_INPUT_TYPE_INTEGER, InputField } from '../../ui/inputs/InputField';
import { LoadingSpinner } from '../../ui/messages/LoadingSpinner';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { requestTaxCode } from '../taxCertificationActions';
import type { TaxCertificationEmailAddress } from '../taxCertificationRecords';
import {
  selectTaxCertification,
  selectTaxCodeRequest,
  setMultifactorInput,
} from '../taxCertificationSlice';
import { RadioChoices } from './RadioChoices';
import { TaxPage, taxStyles } from './TaxPage';
import { useTaxSubmission } from './useTaxSubmission';

/**
 * Adds this route to the shared RouteProps by declaration merging, so the compiler demands an
 * email wherever the page is pushed and knows its type where it is read. It has no effect at run
 * time.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT]: { readonly email: TaxCertificationEmailAddress };
  }
}

export const TaxCertification2FAEmailSelectScreen = () => {
  const data = useAppSelector(selectTaxCertification);
  // A position and not an address, since RadioChoices is given only the masked texts. It is
  // undefined until something is chosen.
  const [chosenIndex, setChosenIndex] = useState<number>();

  // Only requirements of the email type count, and their addresses are joined into one list; a
  // requirement without addresses adds nothing. With two addresses in one requirement and one in
  // the next there are three choices, and index 2 is the address of the second requirement. The
  // choices are drawn from this same list, so positions match.
  const emails = (data?.multiFactorAuthenticationRequirements ?? [])
    .filter(({ type }) => type === 'EMAIL_TOKEN')
    .flatMap(({ emailAddresses = [] }) => emailAddresses);
  // Also undefined if the list no longer reaches the chosen position, which disables Continue.
  const email = chosenIndex === undefined ? undefined : emails[chosenIndex];

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={!email}
          onPress={() => email && pushScreen(SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT, { email })}
          text={strings.button_continue}
        />
      }
      title={strings.tax_certification_verify_identity}
    >
      <Text style={taxStyles.text}>{strings.tax_certification_2fa_choose_email}</Text>
      <RadioChoices
        choices={emails.map(({ maskedEmail }) => maskedEmail)}
        chosenIndex={chosenIndex}
        onChoose={setChosenIndex}
      />
    </TaxPage>
  );
};

export const TaxCertification2FAOTPInputScreen = (
  page: ScreenProps<typeof SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT>,
) => {
  const dispatch = useAppDispatch();
  const { email } = getPassedNavigationProps(page.route);
  // While a code is being requested, Continue is disabled and a spinner stands where the button
  // for another code would be.
  const { isRefreshing: isRequestingCode } = useAppSelector(selectTaxCodeRequest);
  const [code, setCode] = useState('');
  const { isSubmitting, submitForm } = useTaxSubmission(page.navigation);

  // As an effect event it reads the current page and email without being a dependency, so the
  // effect below can keep its empty list.
  const requestFirst = useEffectEvent(() => void dispatch(requestTaxCode(page, email)));
  // The empty list ties the request to the opening of the page. With page or email listed, a new
  // object at a later render could send another code.
  useEffect(() => requestFirst(), []);

  const requestAnother = () => {
    // Two fast taps ask for one code: a second one would make it void.
    viewHasChanged();
    // It takes the place of what was sent before.
    setCode('');
    // The last argument marks this as a repeat; the request made on opening leaves it out.
    void dispatch(requestTaxCode(page, email, true));
  };

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={isRequestingCode || isStringNullOrEmpty(code)}
          onPress={() => submitForm(setMultifactorInput({ emailToken: code }))}
          showSpinner={isSubmitting}
          text={strings.button_continue}
        />
      }
      title={strings.tax_certification_verify_identity}
    >
      <Text style={taxStyles.text}>
        {formatStringWithEmphasis(strings.tax_certification_2fa_otp_enter_code, email.maskedEmail)}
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
