/*
 * Asks for one of two reasons and stores it in the W-8 form. The tapped row is held as an index in
 * local state, and only the continue button turns it into a form change, handed to
 * answerTaxQuestion together with the page.
 */
import { useState } from 'react';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { answerTaxQuestion, type AskingPage } from '../taxCertificationActions';
import { changeW8Form } from '../taxCertificationSlice';
import { RadioChoices } from './RadioChoices';
import { TaxPage } from './TaxPage';

/**
 * The order must match the texts given to RadioChoices below, since only the index links a text to
 * its code: row 1 shows the "other" text and yields 'LETTER_OF_EXPLANATION'.
 */
const REASONS = ['JURISDICTION', 'LETTER_OF_EXPLANATION'] as const;

/** Why a participant gives no foreign tax identifying number. */
export const ExemptionReasonScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const [chosenIndex, setChosenIndex] = useState<number>();

  // Index 0 is a real choice, so the test is against undefined and not for a falsy value.
  const reason = chosenIndex === undefined ? undefined : REASONS[chosenIndex];

  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={reason === undefined}
          onPress={() =>
            dispatch(
              answerTaxQuestion(
                page,
                changeW8Form({ foreignTaxIdentifierExemptionReason: reason }),
              ),
            )
          }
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
        onChoose={setChosenIndex}
      />
    </TaxPage>
  );
};
