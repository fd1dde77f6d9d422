/*
 * Asks the participant for a date of birth on one shared page that two screens wrap. The shared
 * page keeps the three typed parts to itself and passes a date on only once readTypedDate can make
 * one of them. As a W-8 question the date goes into the form and is then checked; as a second
 * factor it goes into the multifactor input and the submission starts with it. Each wrapper brings
 * its own busy flag, which locks the field while its request runs.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { partiallyValidateFormField, type AskingPage } from '../taxCertificationActions';
import {
  changeW8Form,
  selectIsValidatingTaxForm,
  setMultifactorInput,
} from '../taxCertificationSlice';
import { DateInputField } from './DateInputField';
import { TaxPage, taxStyles } from './TaxPage';
import { readTypedDate, type TypedDate } from './typedDate';
import { useTaxSubmission } from './useTaxSubmission';

interface TaxCertificationDateOfBirthScreenProps {
  readonly title: string;
  readonly description?: string;
  readonly isBusy: boolean;
  /**
   * Gets only a date that could be read, never the raw parts.
   */
  readonly onContinue: (dateOfBirth: string) => void;
}

const TaxCertificationDateOfBirthScreen = ({
  title,
  description,
  isBusy,
  onContinue,
}: TaxCertificationDateOfBirthScreenProps) => {
  const [typed, setTyped] = useState<TypedDate>({ month: '', day: '', year: '' });
  // Worked out again at each render, so it can't disagree with the typed parts; while it is
  // undefined, Continue stays disabled.
  const date = readTypedDate(typed);

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={date === undefined}
          onPress={() => date && onContinue(date)}
          showSpinner={isBusy}
          text={strings.button_continue}
        />
      }
      title={title}
    >
      {description !== undefined && <Text style={taxStyles.text}>{description}</Text>}
      <DateInputField isEditable={!isBusy} onChange={setTyped} typed={typed} />
    </TaxPage>
  );
};

export const W8DateOfBirthScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();

  return (
    <TaxCertificationDateOfBirthScreen
      isBusy={useAppSelector(selectIsValidatingTaxForm)}
      onContinue={dateOfBirth => {
        // Must come before the check, which is given the field's name and the page but not the
        // date.
        dispatch(changeW8Form({ dateOfBirth }));
        void dispatch(partiallyValidateFormField('dateOfBirth', page));
      }}
      title={strings.tax_certification_birthday_question}
    />
  );
};

/** Proves who signs the form that does not ask for the date itself. */
export const SecondFactorDateOfBirthScreen = ({ navigation }: AskingPage) => {
  // This screen dispatches nothing itself: the action that holds the date is handed to submitForm.
  const { isSubmitting, submitForm } = useTaxSubmission(navigation);

  return (
    <TaxCertificationDateOfBirthScreen
      description={strings.tax_certification_enter_birthday}
      isBusy={isSubmitting}
      onContinue={dateOfBirth => submitForm(setMultifactorInput({ dateOfBirth }))}
      title={strings.tax_certification_verify_identity}
    />
  );
};
