/*
 * Asks for a tax number, either U.S. or foreign, and writes it into the W-9 or W-8 form. One
 * shared page does the work; the three screens tell it which field is meant and how to build the
 * action that fills it. Continue stores the number and then has that field checked. Where the
 * number is optional, a second button stores an empty one and goes on without this check.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppAction } from '../../core/store/types';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { FORM_FIELD_INPUT_TYPE_INTEGER, InputField } from '../../ui/inputs/InputField';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import {
  answerTaxQuestion,
  partiallyValidateFormField,
  type AskingPage,
} from '../taxCertificationActions';
import { changeW8Form, changeW9Form, selectIsValidatingTaxForm } from '../taxCertificationSlice';
import { TaxPage, taxStyles } from './TaxPage';

interface TaxCertificationTaxIdentifierScreenProps extends AskingPage {
  /**
   * Also read out as the label of the input field, which has no visible label of its own.
   */
  readonly title: string;
  /** What the U.S. number is called beside its other name; a foreign one needs no explanation. */
  readonly usIdentifierName?: string;
  /**
   * Adds the button for participants without a number. It doesn't loosen Continue, which needs
   * some input in any case.
   */
  readonly isOptional?: boolean;
  /**
   * Must name the same field that setFormField writes, or the check would look at a different one.
   */
  readonly fieldId: 'taxIdentifier' | 'foreignTaxIdentifier';
  /**
   * Only builds the action; the page dispatches it or hands it to answerTaxQuestion.
   */
  readonly setFormField: (identifier: string) => AppAction;
}

/** Starts empty at each visit: nobody is to read over a shoulder what was typed before. */
const TaxCertificationTaxIdentifierScreen = ({
  title,
  usIdentifierName,
  isOptional = false,
  fieldId,
  setFormField,
  ...page
}: TaxCertificationTaxIdentifierScreenProps) => {
  const dispatch = useAppDispatch();
  const isValidating = useAppSelector(selectIsValidatingTaxForm);
  // Only the input starts empty. A number stored at an earlier visit stays in the form until one
  // of the buttons overwrites it.
  const [identifier, setIdentifier] = useState('');

  // The presence of usIdentifierName decides two things: whether the explanation is shown and
  // whether the field takes digits as an integer input. Foreign numbers may contain letters, so
  // their field keeps its default type.
  return (
    <TaxPage
      footer={
        <>
          <PrimaryButton
            isDisabled={isStringNullOrEmpty(identifier)}
            onPress={() => {
              // Has to come first, since the check below is told the field and the page but not
              // the number.
              dispatch(setFormField(identifier));
              void dispatch(partiallyValidateFormField(fieldId, page));
            }}
            showSpinner={isValidating}
            text={strings.button_continue}
          />
          {isOptional && (
            <TertiaryButton
              isSentenceCase
              onPress={() => dispatch(answerTaxQuestion(page, setFormField('')))}
              text={strings.tax_certification_tax_identifier_no_tax_id}
            />
          )}
        </>
      }
      title={title}
    >
      {usIdentifierName !== undefined && (
        <Text style={taxStyles.text}>
          {formatStringWithEmphasis(
            strings.tax_certification_tax_identifier_question,
            usIdentifierName,
            strings.tax_certification_itin,
          )}
        </Text>
      )}
      <InputField
        accessibilityLabel={title}
        autoComplete="off"
        editable={!isValidating}
        inputFieldType={usIdentifierName === undefined ? undefined : FORM_FIELD_INPUT_TYPE_INTEGER}
        onChangeText={setIdentifier}
        testID="taxIdentifier"
        value={identifier}
      />
    </TaxPage>
  );
};

/**
 * The number is required here, so the page offers no way on without one.
 */
export const W9TaxIdentifierScreen = ({ navigation, route }: AskingPage) => (
  <TaxCertificationTaxIdentifierScreen
    fieldId="taxIdentifier"
    navigation={navigation}
    route={route}
    setFormField={taxIdentifier => changeW9Form({ taxIdentifier })}
    title={strings.tax_certification_w9_taxpayer_number}
    usIdentifierName={strings.tax_certification_ssn}
  />
);

/**
 * Writes a field of the same name as the W-9 screen does, but in the W-8 form, and lets the
 * participant go on without a U.S. number.
 */
export const W8TaxIdentifierScreen = ({ navigation, route }: AskingPage) => (
  <TaxCertificationTaxIdentifierScreen
    fieldId="taxIdentifier"
    isOptional
    navigation={navigation}
    route={route}
    setFormField={taxIdentifier => changeW8Form({ taxIdentifier })}
    title={strings.tax_certification_w8_tax_title}
    usIdentifierName={strings.tax_certification_tax_identifier_us_ssn}
  />
);

/**
 * Gives no U.S. name, so the explanation is left out and letters can be typed. Not being optional,
 * it can't be passed with an empty field.
 */
export const ForeignTaxIdentifierScreen = ({ navigation, route }: AskingPage) => (
  <TaxCertificationTaxIdentifierScreen
    fieldId="foreignTaxIdentifier"
    navigation={navigation}
    route={route}
    setFormField={foreignTaxIdentifier => changeW8Form({ foreignTaxIdentifier })}
    title={strings.tax_certification_tin_question}
  />
);
