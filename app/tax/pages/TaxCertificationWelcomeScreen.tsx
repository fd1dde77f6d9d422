/*
 * Introduces the tax form before its questions, with a description, a link to a guide and a
 * checklist of what to have at hand. The form in the store decides between the W-9 and the W-8
 * list, while legal texts and links come from the loaded certification. Two small helpers build
 * the entries that need a definition, which opens in a dialog. The start button only goes to the
 * next step, as there is no answer to store here.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import newTabIcon from '../../images/icon/icon-new-tab.png';
import { LinkButton, PrimaryButton } from '../../ui/buttons/buttonVariants';
import { CHECKLIST_ITEM_NORMAL, Checklist } from '../../ui/choices/Checklist';
import { openLink } from '../../ui/html/openLink';
import { Branding } from '../../ui/theme/colors';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { WholeWords } from '../../ui/theme/WholeWords';
import { nextTaxCertificationStep, type AskingPage } from '../taxCertificationActions';
import { withWholeFormNames } from '../formNames';
import { selectTaxCertification, selectTaxForm } from '../taxCertificationSlice';
import { DialogLink } from './DialogLink';
import { TaxPage, taxStyles } from './TaxPage';

const { base, darkest } = Branding.primary;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  marker: { padding: 4, borderRadius: 4, backgroundColor: base.background },
  markerIcon: { width: 12, height: 12, tintColor: darkest.foreground },
});

interface Need {
  readonly text: ReactNode;
  /**
   * Set for terms that need explaining; it is rendered right after the text, in the same checklist
   * entry.
   */
  readonly definition?: ReactNode;
}

/** Tells what the participant needs for the form, before its first step. */
export const TaxCertificationWelcomeScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const form = useAppSelector(selectTaxForm);
  // The empty object lets the destructuring work while no certification is loaded; both names are
  // then undefined and the fallbacks below apply.
  const { legalText, links } = useAppSelector(selectTaxCertification) ?? {};
  // Every other value of form takes the W-8 side, for the guide and for the list alike.
  const isW9 = form === 'W-9';
  const guide = (isW9 ? links?.w9IrsGuide : links?.w8IrsGuide) ?? '';

  // Wraps a legal text in a DialogLink. The link reads the same for each definition, so the testID
  // is what tells two of them apart.
  const definition = (testID: string, title: string, text: string) => (
    <DialogLink testID={testID} text={strings.tax_certification_see_definition} title={title}>
      <Text style={taxStyles.text}>{text}</Text>
    </DialogLink>
  );
  // Builds the entry on the tax identifier, which both lists contain, each with a template of its
  // own. The two names are passed separately from the template so that they can be emphasised in
  // it.
  const identifier = (template: string): Need => ({
    text: formatStringWithEmphasis(
      template,
      strings.tax_certification_ssn,
      strings.tax_certification_itin,
    ),
    definition: definition(
      'taxIdentifierDefinition',
      legalText?.tinDefinitionTitle ?? strings.tax_certification_legal_tin_definition_title,
      legalText?.tinDefinitionText ?? '',
    ),
  });

  // The entries appear in this order. For 'W-9' there are four, two of them with a definition;
  // otherwise there are five, and only the one on the identifier has a definition.
  const needs: readonly Need[] = isW9
    ? [
        identifier(strings.tax_certification_welcome_w9_ssn_or_itin),
        {
          text: formatStringWithEmphasis(
            strings.tax_certification_welcome_w9_backup_withholding,
            strings.tax_certification_backup_withholding.toLowerCase(),
          ),
          definition: definition(
            'backupWithholdingDefinition',
            legalText?.backupWithholdingDefinitionTitle ?? '',
            legalText?.backupWithholdingDefinitionText ??
              strings.tax_certification_backup_withholding,
          ),
        },
        { text: strings.tax_certification_welcome_email },
        { text: strings.tax_certification_welcome_w9_minutes },
      ]
    : [
        {
          text: formatStringWithEmphasis(
            strings.tax_certification_welcome_w8_tin,
            strings.tax_certification_welcome_w8_foreign_tax_id,
          ),
        },
        {
          text: formatStringWithEmphasis(
            strings.tax_certification_welcome_w8_country_considerations,
            strings.tax_certification_welcome_w8_country,
          ),
        },
        identifier(strings.tax_certification_welcome_w8_ssn_or_itin),
        { text: strings.tax_certification_welcome_email },
        { text: strings.tax_certification_welcome_w8_minutes },
      ];

  // The description goes through withWholeFormNames here because TaxPage does that for its title
  // only, not for its children.
  return (
    <TaxPage
      footer={
        <PrimaryButton
          onPress={() => dispatch(nextTaxCertificationStep(page))}
          text={strings.tax_certification_welcome_start}
        />
      }
      title={formatString(strings.tax_certification_welcome_title, form)}
    >
      <Text style={taxStyles.text}>
        {withWholeFormNames(formatString(strings.tax_certification_welcome_description, form))}
      </Text>
      <View style={styles.row}>
        <LinkButton
          isSentenceCase={false}
          onPress={() => openLink(guide)}
          text={strings.tax_certification_welcome_find_out_more}
        />
        <View style={styles.marker}>
          <Image source={newTabIcon} style={styles.markerIcon} />
        </View>
      </View>
      <Text style={taxStyles.text}>{strings.tax_certification_welcome_instruction}</Text>
      <Checklist
        items={needs.map(need => ({
          type: CHECKLIST_ITEM_NORMAL,
          contents: (
            <>
              <WholeWords style={taxStyles.text}>{need.text}</WholeWords>
              {need.definition}
            </>
          ),
        }))}
      />
    </TaxPage>
  );
};
