/*
 * Holds three W-8 questions that are answered by tapping one of a few rows. Each screen only
 * builds its choices, pairing a text with a ready-made store action; the shared component draws
 * the rows and hands the tapped action to answerTaxQuestion. Two of the screens read the permanent
 * address first, because one of their choices is derived from it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { AppAction } from '../../core/store/types';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { ChoiceListItem } from '../../ui/rows/ChoiceListItem';
import { describeCountry } from '../countries';
import { answerTaxQuestion, type AskingPage } from '../taxCertificationActions';
import { changeW8Form, selectTaxForms } from '../taxCertificationSlice';
import { EMPTY_MAILING_ADDRESS } from '../taxForms';
import { TaxPage, taxStyles } from './TaxPage';

/**
 * The -16 takes back the padding of 16 that TaxPage puts around its content.
 */
const styles = StyleSheet.create({
  // The rows bring a margin of their own.
  rows: { marginHorizontal: -16 },
});

interface Choice {
  /**
   * Also serves as the row's key, so the texts of one screen must differ.
   */
  readonly text: string;
  /** What the choice changes in the form. */
  readonly change: AppAction;
}

interface TaxCertificationSimpleChoiceScreenProps extends AskingPage {
  readonly title: string;
  readonly description?: string;
  readonly choices: readonly Choice[];
}

/** A tap on a row chooses it and goes on. */
const TaxCertificationSimpleChoiceScreen = ({
  title,
  description,
  choices,
  ...page
}: TaxCertificationSimpleChoiceScreenProps) => {
  // What is left in page after the screen's own props are taken out is navigation and route, which
  // answerTaxQuestion needs.
  const dispatch = useAppDispatch();

  return (
    <TaxPage title={title}>
      {description !== undefined && <Text style={taxStyles.text}>{description}</Text>}
      <View style={styles.rows}>
        {choices.map(({ text, change }, index) => (
          <ChoiceListItem
            index={index}
            key={text}
            listItem={text}
            onPress={() => dispatch(answerTaxQuestion(page, change))}
          />
        ))}
      </View>
    </TaxPage>
  );
};

/**
 * Choosing to enter a number sets the reason to 'NONE'. Choosing the exemption clears the number
 * as well as the reason, so a number typed earlier does not stay in the form beside an exemption.
 */
export const ForeignTaxIdentifierChoiceScreen = ({ navigation, route }: AskingPage) => (
  <TaxCertificationSimpleChoiceScreen
    choices={[
      {
        text: strings.tax_certification_tin_enter,
        change: changeW8Form({ foreignTaxIdentifierExemptionReason: 'NONE' }),
      },
      {
        text: strings.tax_certification_tin_exempt,
        change: changeW8Form({ foreignTaxIdentifier: '', foreignTaxIdentifierExemptionReason: '' }),
      },
    ]}
    navigation={navigation}
    route={route}
    title={strings.tax_certification_tin_title}
  />
);

/**
 * The first choice copies the permanent address as it is at the time of rendering. type comes
 * after the spread, so 'MAIL' replaces the type of the copied address. Without a permanent address
 * the spread adds nothing, and only the type is set. The second choice starts from the empty
 * address, which drops whatever mailing address was there.
 */
export const MailingAddressChoiceScreen = ({ navigation, route }: AskingPage) => {
  const { permanentAddress } = useAppSelector(selectTaxForms).w8;

  return (
    <TaxCertificationSimpleChoiceScreen
      choices={[
        {
          text: strings.tax_certification_address_same_residence_address,
          change: changeW8Form({
            mailingAddress: { ...(permanentAddress || undefined), type: 'MAIL' },
          }),
        },
        {
          text: strings.tax_certification_address_enter_mailing_address,
          change: changeW8Form({ mailingAddress: EMPTY_MAILING_ADDRESS }),
        },
      ]}
      description={strings.tax_certification_address_description}
      navigation={navigation}
      route={route}
      title={strings.tax_certification_address_question}
    />
  );
};

/** A treaty can only be claimed with the country of residence. */
export const TaxTreatyChoiceScreen = ({ navigation, route }: AskingPage) => {
  const { permanentAddress } = useAppSelector(selectTaxForms).w8;
  // A missing address counts as an empty object. The trimmed code is both shown and stored, so '
  // FR ' becomes 'FR'. If nothing is left after trimming, the country's row is omitted and only
  // "not eligible" can be chosen.
  const country = (permanentAddress || {}).country?.trim();

  return (
    <TaxCertificationSimpleChoiceScreen
      choices={[
        ...(country
          ? [
              {
                text: describeCountry(country),
                change: changeW8Form({ taxTreatyCountry: country }),
              },
            ]
          : []),
        {
          text: strings.tax_certification_tax_treaty_not_eligible,
          change: changeW8Form({ taxTreatyCountry: '' }),
        },
      ]}
      description={strings.tax_certification_tax_treaty_country_description}
      navigation={navigation}
      route={route}
      title={strings.tax_certification_tax_treaty_country}
    />
  );
};
