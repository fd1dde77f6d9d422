import { useState } from 'react';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { nextTaxCertificationStep, type AskingPage } from '../taxCertificationActions';
import { changeW8Form } from '../taxCertificationSlice';
import { RadioChoices } from './RadioChoices';
import { TaxPage } from './TaxPage';

const REASONS = ['JURISDICTION', 'LETTER_OF_EXPLANATION'] as const;

/** Why a participant gives no foreign tax identifying number. */
export const ExemptionReasonScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const [chosenIndex, setChosenIndex] = useState<number>();

  const choose = (index: number) => {
    setChosenIndex(index);
    dispatch(changeW8Form({ foreignTaxIdentifierExemptionReason: REASONS[index] }));
  };

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={chosenIndex === undefined}
          onPress={() => dispatch(nextTaxCertificationStep(page))}
          text={strings.button_continue}
        />
      }
      title={strings.tax_certification_exemption_reason_question}
    >
      <RadioChoices
        choices={[
          strings.tax_certification_exemption_reason_not_legally_required,
          strings.tax_certification_exemption_reason_other,
        ]}
        chosenIndex={chosenIndex}
        onChoose={choose}
      />
    </TaxPage>
  );
};
