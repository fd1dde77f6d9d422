/*
 * Lets the participant type the address lines, city and postal code of the W-8 mailing address,
 * and shows its province and country as plain text. There is no local copy of the input: a change
 * of text is dispatched to the store, and the fields render what the store then holds. The
 * continue button starts a validation of the address, and while one runs the fields are locked and
 * the button shows a spinner.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';

import { getCountryDescription, getProvinceDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { InputField, type InputFieldHandle } from '../../ui/inputs/InputField';
import { getProvinceWord } from '../countries';
import { partiallyValidateFormField, type AskingPage } from '../taxCertificationActions';
import {
  changeMailingAddress,
  selectIsValidatingTaxForm,
  selectTaxForms,
} from '../taxCertificationSlice';
import { TaxPage, taxStyles } from './TaxPage';

/** The lines that are typed, with their names in tests. */
const TEST_NAMES = {
  addressLine1: 'AddressLine1',
  addressLine2: 'AddressLine2',
  city: 'AddressCity',
  postalCode: 'AddressPostalCode',
} as const;

/**
 * Taken from the keys above, so a new line needs an entry in TEST_NAMES before it can have a
 * field.
 */
type Line = keyof typeof TEST_NAMES;

const Fact = ({ label, text }: { readonly label: string; readonly text: string }) => (
  <View>
    <Text style={taxStyles.text}>{label}</Text>
    <Text style={taxStyles.fact}>{text}</Text>
  </View>
);

/** The fields show what the form holds, also of an address in another country: all of it is sent. */
export const MailingAddressInputScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const { mailingAddress } = useAppSelector(selectTaxForms).w8;
  const isValidating = useAppSelector(selectIsValidatingTaxForm);
  // Handles of the fields by line, kept in a ref because they serve only to move the focus and
  // need no render.
  const fields = useRef<Partial<Record<Line, InputFieldHandle>>>({});

  // addressLine2 is missing here on purpose: it is optional, so it does not hold back the continue
  // button.
  const { addressLine1, city, postalCode, province, country } = mailingAddress;

  // Builds one input. With a next line, the return key reads "next" and moves the focus there:
  // city passes it to postalCode, which has no next and keeps the default key. The target's handle
  // is looked up on submit, when the later fields are mounted too. A value that is not set is
  // shown as empty text, which keeps the input controlled.
  const field = (line: Line, label: string, next?: Line) => (
    <InputField
      editable={!isValidating}
      getRef={handle => {
        fields.current[line] = handle;
      }}
      isOptional={line === 'addressLine2'}
      label={label}
      onChangeText={text => dispatch(changeMailingAddress({ [line]: text }))}
      onSubmitEditing={() => next && fields.current[next]?.onFocus()}
      returnKeyType={next ? 'next' : undefined}
      submitBehavior={next ? 'submit' : undefined}
      testID={`taxCertification${TEST_NAMES[line]}`}
      value={mailingAddress[line] ?? ''}
    />
  );

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={[addressLine1, city, postalCode].some(isStringNullOrEmpty)}
          onPress={() => void dispatch(partiallyValidateFormField('mailingAddress', page))}
          showSpinner={isValidating}
          text={strings.button_continue}
        />
      }
      title={strings.tax_certification_address_complete_mailing_address}
    >
      {field('addressLine1', strings.tax_certification_address_line_1, 'addressLine2')}
      {field('addressLine2', strings.tax_certification_address_line_2, 'city')}
      {field('city', strings.tax_certification_address_city, 'postalCode')}
      {!!province && (
        <Fact
          label={strings[`tax_certification_address_${getProvinceWord(country)}`]}
          text={getProvinceDescription(province)}
        />
      )}
      {field(
        'postalCode',
        country === 'US'
          ? strings.tax_certification_address_zip_code
          : strings.tax_certification_address_postal_code,
      )}
      <Fact
        label={strings.tax_certification_address_country}
        text={getCountryDescription(country)}
      />
    </TaxPage>
  );
};
