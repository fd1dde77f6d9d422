/*
 * Shows the legal text on backup withholding and records the answer as itemTwo of the W-9 form.
 * The primary button declares the exemption at once, while the secondary one opens an alert first,
 * whose agree button makes the opposite declaration. Both ways end in declare, which hands the
 * change and the page to answerTaxQuestion.
 */
import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { PrimaryButton, SecondaryButton } from '../../ui/buttons/buttonVariants';
import { Alert } from '../../ui/messages/Alert';
import { answerTaxQuestion, type AskingPage } from '../taxCertificationActions';
import { changeW9Form, selectTaxCertification } from '../taxCertificationSlice';
import { TaxPage, taxStyles } from './TaxPage';

/** Either button is a declaration to the tax authority; the less usual one is asked for twice. */
export const TaxCertificationBackupWithholdingScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  // Undefined while no certification is loaded. The titles then fall back to the app's own
  // strings, whereas the body text has no substitute.
  const legalText = useAppSelector(selectTaxCertification)?.legalText;

  const declare = (isExempt: boolean) =>
    dispatch(answerTaxQuestion(page, changeW9Form({ itemTwo: isExempt })));

  const confirmSubjection = () =>
    Alert.alert(
      legalText?.backupWithholdingConfirmationTitle ?? strings.tax_certification_backup_withholding,
      legalText?.backupWithholdingConfirmationText ?? '',
      [
        {
          text: strings.tax_certification_backup_withholding_agree,
          // False says that the participant is not exempt. Cancel has no handler, so it leaves the
          // form as it was.
          onPress: () => declare(false),
        },
        { text: strings.button_cancel, style: 'cancel' },
      ],
      { cancelable: true },
    );

  return (
    <TaxPage
      footer={
        <>
          <PrimaryButton
            onPress={() => declare(true)}
            text={strings.tax_certification_backup_withholding_yes}
          />
          <SecondaryButton
            onPress={confirmSubjection}
            text={strings.tax_certification_backup_withholding_no}
          />
        </>
      }
      footerNotes={[strings.tax_certification_backup_withholding_perjury]}
      title={legalText?.backupWithholdingTitle ?? strings.tax_certification_backup_withholding}
    >
      <Text style={taxStyles.text}>{legalText?.backupWithholdingText}</Text>
    </TaxPage>
  );
};
