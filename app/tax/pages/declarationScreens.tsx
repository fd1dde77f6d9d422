import moment from 'moment';
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getCompanyName } from '../../core/brand/brandIdentity';
import { getCountryDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { CHECKLIST_ITEM_NORMAL, Checklist } from '../../ui/choices/Checklist';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { InputField } from '../../ui/inputs/InputField';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { signTaxCertificationForm, type AskingPage } from '../taxCertificationActions';
import {
  changeW8Form,
  changeW9Form,
  selectTaxCertification,
  selectTaxForms,
  selectTaxSubmission,
} from '../taxCertificationSlice';
import { DialogLink } from './DialogLink';
import { maskIdentifier } from './maskIdentifier';
import { TaxPage, taxStyles } from './TaxPage';
import { useStayWhileSubmitting } from './useStayWhileSubmitting';

const styles = StyleSheet.create({
  identifier: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  affidavit: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.cardBorderColor,
  },
  affidavitTitle: { ...taxStyles.text, ...ovFontStyle('bold') },
});

const Statement = ({ children }: { readonly children: ReactNode }) => (
  <Text style={taxStyles.text}>{children}</Text>
);

const HiddenIdentifier = ({ identifier }: { readonly identifier: string }) => {
  const [isShown, setIsShown] = useState(false);

  return (
    <View style={styles.identifier}>
      <Text style={taxStyles.fact}>{isShown ? identifier : maskIdentifier(identifier)}</Text>
      <TertiaryButton
        onPress={() => setIsShown(!isShown)}
        text={isShown ? strings.button_hide : strings.button_show}
      />
    </View>
  );
};

interface TaxCertificationDeclarationScreenProps extends AskingPage {
  /** What the participant declares besides the consent to electronic records. */
  readonly statements: readonly ReactNode[];
  readonly setAgreement: (hasAgreed: boolean) => void;
  /** Where the form is signed by a name. */
  readonly setSignature?: (name: string) => void;
  readonly affidavit?: ReactNode;
}

const TaxCertificationDeclarationScreen = ({
  statements,
  setAgreement,
  setSignature,
  affidavit,
  navigation,
}: TaxCertificationDeclarationScreenProps) => {
  const dispatch = useAppDispatch();
  const legalText = useAppSelector(selectTaxCertification)?.legalText;
  const { isRefreshing: isSubmitting } = useAppSelector(selectTaxSubmission);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [signature, changeSignature] = useState('');
  useStayWhileSubmitting(navigation);

  const isSigned = !setSignature || !isStringNullOrEmpty(signature);

  return (
    <TaxPage
      footer={
        <>
          <Text style={taxStyles.note}>{strings.tax_certification_declaration_perjury}</Text>
          <PrimaryButton
            isDisabled={!hasAgreed || !isSigned}
            onPress={() => dispatch(signTaxCertificationForm())}
            showSpinner={isSubmitting}
            text={strings.tax_certification_declaration_agree}
          />
        </>
      }
      title={strings.tax_certification_declaration_title}
    >
      <Text style={taxStyles.text}>{strings.tax_certification_declaration_nearly_done}</Text>
      <Checklist items={statements.map(contents => ({ type: CHECKLIST_ITEM_NORMAL, contents }))} />
      <ListRowSeparator />
      <View>
        <Checkbox
          disabled={isSubmitting}
          label={strings.tax_certification_agree_to_electronic_records}
          onToggle={isTicked => {
            setAgreement(isTicked);
            setHasAgreed(isTicked);
          }}
          testID="taxCertificationDeclarationCondition-eRecords"
        />
        <DialogLink
          testID="electronicRecords"
          text={strings.tax_certification_see_full_explanation}
          title={legalText?.electronicRecordsTitle ?? strings.tax_certification_electronic_records}
        >
          <BrandedHTMLView
            html={legalText?.electronicRecordsText?.replaceAll('[Zalbrook]', getCompanyName)}
          />
        </DialogLink>
      </View>
      {affidavit}
      {setSignature && (
        <InputField
          editable={!isSubmitting}
          label={strings.tax_certification_declaration_enter_name}
          onChangeText={name => {
            changeSignature(name);
            setSignature(name);
          }}
          testID="signatureInputField"
          value={signature}
        />
      )}
      <Text style={taxStyles.note}>
        {formatString(
          strings.tax_certification_declaration_date,
          formatLongJsonLocalDate(moment().toISOString()),
        )}
      </Text>
      <Text style={taxStyles.note}>{strings.tax_certification_declaration_footer}</Text>
    </TaxPage>
  );
};

/** Nobody is to sign what they cannot read. */
const MissingDeclaration = () => (
  <TaxPage title={strings.tax_certification_something_went_wrong}>
    <Text style={taxStyles.text}>{strings.tax_certification_try_again_long}</Text>
  </TaxPage>
);

export const W9DeclarationScreen = ({ navigation, route }: AskingPage) => {
  const dispatch = useAppDispatch();
  const declarations = useAppSelector(selectTaxCertification)?.legalText?.w9Declarations ?? [];
  const { taxIdentifier } = useAppSelector(selectTaxForms).w9;

  if (declarations.length === 0) {
    return <MissingDeclaration />;
  }
  return (
    <TaxCertificationDeclarationScreen
      navigation={navigation}
      route={route}
      setAgreement={agreeToElectronicSignature =>
        dispatch(changeW9Form({ agreeToElectronicSignature }))
      }
      statements={[
        <>
          <Statement>{strings.tax_certification_w9_correct_taxpayer_number}</Statement>
          <HiddenIdentifier identifier={taxIdentifier} />
        </>,
        ...declarations.map(text => <Statement key={text}>{text}</Statement>),
      ]}
    />
  );
};

export const W8DeclarationScreen = ({ navigation, route }: AskingPage) => {
  const dispatch = useAppDispatch();
  const legalText = useAppSelector(selectTaxCertification)?.legalText;
  const { taxTreatyCountry } = useAppSelector(selectTaxForms).w8;
  const declarations = legalText?.w8Declarations ?? [];

  if (declarations.length === 0) {
    return <MissingDeclaration />;
  }
  return (
    <TaxCertificationDeclarationScreen
      affidavit={
        <View style={styles.affidavit}>
          <Text style={styles.affidavitTitle}>
            {legalText?.affidavitTitle ?? strings.tax_certification_declaration_affidavit}
          </Text>
          <Text style={taxStyles.note}>{legalText?.affidavitText}</Text>
        </View>
      }
      navigation={navigation}
      route={route}
      setAgreement={agreeToElectronicSignature =>
        dispatch(changeW8Form({ agreeToElectronicSignature }))
      }
      setSignature={electronicSignature => dispatch(changeW8Form({ electronicSignature }))}
      statements={[
        ...declarations,
        ...(taxTreatyCountry
          ? [
              formatString(
                strings.tax_certification_w8_declaration_resident,
                getCountryDescription(taxTreatyCountry),
              ),
            ]
          : []),
      ].map(text => (
        <Statement key={text}>{text}</Statement>
      ))}
    />
  );
};
