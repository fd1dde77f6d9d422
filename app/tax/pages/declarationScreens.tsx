/*
 * Shows what the participant declares and takes their agreement, the last thing asked before the
 * form is submitted or a second factor is requested. The W-9 and W-8 screens gather their
 * statements from the legal text and the form in the store, and each passes a function that builds
 * its own signing action. The shared page holds the consent and the typed name locally, so neither
 * reaches the form until the button is pressed. Where the legal text brings no declarations, a
 * page without any button to agree takes its place.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getCompanyName } from '../../core/brand/brandIdentity';
import { getCountryDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppAction } from '../../core/store/types';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import { toDateText } from '../../core/values/localDates';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { CHECKLIST_ITEM_NORMAL, Checklist } from '../../ui/choices/Checklist';
import { BrandedHTMLView } from '../../ui/html/BrandedHTMLView';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { InputField } from '../../ui/inputs/InputField';
import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import type { AskingPage } from '../taxCertificationActions';
import {
  changeW8Form,
  changeW9Form,
  selectTaxCertification,
  selectTaxForm,
  selectTaxForms,
} from '../taxCertificationSlice';
import { findFactorPage } from '../taxCertificationSteps';
import { DialogLink } from './DialogLink';
import { maskIdentifier } from './maskIdentifier';
import { TaxPage, taxStyles } from './TaxPage';
import { useTaxSubmission } from './useTaxSubmission';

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

/**
 * Masked at first, and again whenever the page is mounted anew, since the choice lives in local
 * state. Letters and digits before the last four characters become "x" while separators stay:
 * "12-3456789" is shown as "xx-xxx6789".
 */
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
  /**
   * When true, the page shows a name field and keeps its button disabled until the field is
   * filled. When left out, sign is called with an empty string.
   */
  readonly isSignedByName?: boolean;
  /** Puts into the form that the participant has agreed, and by which name. */
  readonly sign: (name: string) => AppAction;
  /**
   * Drawn below the consent to electronic records and above the name field, so that it is read
   * before signing.
   */
  readonly affidavit?: ReactNode;
}

/**
 * Knows neither form by itself: what to declare, whether a name is needed and which form is
 * changed all come in as props.
 */
const TaxCertificationDeclarationScreen = ({
  statements,
  isSignedByName = false,
  sign,
  affidavit,
  navigation,
}: TaxCertificationDeclarationScreenProps) => {
  const dispatch = useAppDispatch();
  const legalText = useAppSelector(selectTaxCertification)?.legalText;
  const [hasAgreed, setHasAgreed] = useState(false);
  const [name, setName] = useState('');
  // The page that has to ask for a second factor, judged from the chosen form and the contents of
  // the forms. Without one, the declaration is submitted from here.
  const factorPage = useAppSelector(state =>
    findFactorPage(selectTaxForm(state), selectTaxForms(state)),
  );
  const { isSubmitting, submitForm } = useTaxSubmission(navigation);

  // A page that asks for no name counts as signed from the start; with isSignedByName set, an
  // empty name makes this false. The consent is tested apart from it, and the button needs both.
  const isSigned = !isSignedByName || !isStringNullOrEmpty(name);

  // Takes one of two ways. Without a factor page the signing action goes straight to submitForm;
  // otherwise the signature is stored and the factor page submits later. The focus test belongs to
  // the second way: once the pushed page has the focus, another tap neither signs again nor pushes
  // a second copy.
  const agree = () => {
    if (!factorPage) {
      submitForm(sign(name));
    } else if (navigation.isFocused()) {
      // The signature has to be in the store before the next page opens, because that page is
      // given empty props and adds only its own factor when it submits.
      dispatch(sign(name));
      pushScreen(factorPage, {});
    }
  };

  // In the text on electronic records, replaceAll is given getCompanyName itself, so it is called
  // for each bracketed placeholder and its result is inserted literally. Without the legal text,
  // html is undefined and the dialog's title falls back to the app's own string.
  return (
    <TaxPage
      footer={
        <PrimaryButton
          isDisabled={!hasAgreed || !isSigned}
          onPress={agree}
          showSpinner={isSubmitting}
          text={strings.tax_certification_declaration_agree}
        />
      }
      footerNotes={[
        formatString(
          strings.tax_certification_declaration_date,
          formatLongJsonLocalDate(toDateText()),
        ),
        strings.tax_certification_declaration_footer,
        strings.tax_certification_declaration_perjury,
      ]}
      title={strings.tax_certification_declaration_title}
    >
      <Text style={taxStyles.text}>{strings.tax_certification_declaration_nearly_done}</Text>
      <Checklist items={statements.map(contents => ({ type: CHECKLIST_ITEM_NORMAL, contents }))} />
      <ListRowSeparator />
      <View>
        <Checkbox
          disabled={isSubmitting}
          label={strings.tax_certification_agree_to_electronic_records}
          onToggle={setHasAgreed}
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
      {isSignedByName && (
        <InputField
          editable={!isSubmitting}
          label={strings.tax_certification_declaration_enter_name}
          onChangeText={setName}
          testID="signatureInputField"
          value={name}
        />
      )}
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
  // An absent certification, an absent legal text and an absent list all come out as an empty
  // list, so the length test below covers each of them.
  const declarations = useAppSelector(selectTaxCertification)?.legalText?.w9Declarations ?? [];
  const { taxIdentifier } = useAppSelector(selectTaxForms).w9;

  // Has to stay below the hooks: React needs the same hooks to run at each render, also when the
  // legal text arrives later.
  if (declarations.length === 0) {
    return <MissingDeclaration />;
  }
  // The number to be confirmed comes first, then the declarations, so two declarations make three
  // items. Each text is its own key and should therefore occur once. The name that sign is called
  // with is ignored, as a W-9 is agreed to without typing one.
  return (
    <TaxCertificationDeclarationScreen
      navigation={navigation}
      route={route}
      sign={() => changeW9Form({ agreeToElectronicSignature: true })}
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

/**
 * Differs from the W-9 screen in three ways: it shows an affidavit, needs a typed name, and may
 * add a statement of its own about the treaty country.
 */
export const W8DeclarationScreen = ({ navigation, route }: AskingPage) => {
  const legalText = useAppSelector(selectTaxCertification)?.legalText;
  const { taxTreatyCountry } = useAppSelector(selectTaxForms).w8;
  const declarations = legalText?.w8Declarations ?? [];

  // Tested before the treaty statement is added, so that this statement alone can't make up a
  // declaration to sign.
  if (declarations.length === 0) {
    return <MissingDeclaration />;
  }
  // With three declarations and a treaty country there are four statements, the last naming the
  // country; without a country there are three. Agreement and name go into the form in a single
  // action, so neither is stored without the other.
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
      isSignedByName
      sign={electronicSignature =>
        changeW8Form({ agreeToElectronicSignature: true, electronicSignature })
      }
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
