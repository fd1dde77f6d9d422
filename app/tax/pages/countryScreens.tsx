/*
 * Lets the participant pick a country or a province from a long list of codes. The list component
 * draws the title, an optional search field and the rows; a tapped code is turned into a store
 * action by onItemSelect and given to answerTaxQuestion. The two country screens go through a
 * layer that filters the codes by the search text, while the province screen uses the list
 * directly, with the provinces of the country in the mailing address.
 */
import { useMemo, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { getProvinceDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppAction } from '../../core/store/types';
import { InputField } from '../../ui/inputs/InputField';
import { AboveKeyboard } from '../../ui/pages/AboveKeyboard';
import { ChoiceListItem } from '../../ui/rows/ChoiceListItem';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { FormStyles } from '../../ui/theme/styles';
import {
  describeCountry,
  getAllCountries,
  getProvincesForCountry,
  getProvinceWord,
  searchCountries,
  sortProvinces,
} from '../countries';
import { answerTaxQuestion, type AskingPage } from '../taxCertificationActions';
import { changeMailingAddress, changeW8Form, selectTaxForms } from '../taxCertificationSlice';

/**
 * Space that stays visible above the search field when the list scrolls to it.
 */
const GAP = 8;

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.contentBackground },
  header: { padding: 16, paddingBottom: 8 },
  title: { ...FormStyles.header, marginBottom: 16 },
  end: { paddingBottom: 32 },
});

interface CodeListProps extends AskingPage {
  readonly title: string;
  /**
   * Used as row keys too, so a code may occur only once.
   */
  readonly codes: readonly string[];
  readonly describe: (code: string) => string;
  readonly onItemSelect: (code: string) => AppAction;
  /**
   * Sits in the header of the list and therefore scrolls with the rows.
   */
  readonly search?: ReactNode;
}

/** A tap on a row chooses it and goes on. */
const CodeList = ({ title, codes, describe, onItemSelect, search, ...page }: CodeListProps) => {
  const dispatch = useAppDispatch();
  const list = useRef<FlatList<string>>(null);
  // Distance of the search field from the top of the header, measured on layout. The header starts
  // the scrolled content, so the distance is also a scroll offset: with 80, focusing the field
  // scrolls to 80 - 8 = 72 and moves the title out of view. A ref is enough, since the value is
  // read only on focus.
  const searchTop = useRef(0);

  // With 'handled', a tap on a row counts while the keyboard is open; by default the first tap
  // would only close the keyboard.
  return (
    <AboveKeyboard style={styles.page}>
      <FlatList
        contentContainerStyle={styles.end}
        data={codes}
        keyExtractor={code => code}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <View style={styles.header}>
            <PageTitle style={styles.title}>{title}</PageTitle>
            <View
              // Above the keyboard, the room is for what is found.
              onFocus={() => list.current?.scrollToOffset({ offset: searchTop.current - GAP })}
              onLayout={({ nativeEvent }) => {
                searchTop.current = nativeEvent.layout.y;
              }}
            >
              {search}
            </View>
          </View>
        }
        ref={list}
        renderItem={({ item: code, index }) => (
          <ChoiceListItem
            index={index}
            listItem={describe(code)}
            onPress={() => dispatch(answerTaxQuestion(page, onItemSelect(code)))}
          />
        )}
        windowSize={7}
      />
    </AboveKeyboard>
  );
};

/**
 * Leaves out codes, describe and search, which the component below supplies itself.
 */
type TaxCertificationCountrySelectScreenProps = Pick<
  CodeListProps,
  'title' | 'onItemSelect' | keyof AskingPage
> & { readonly countries: readonly string[] };

const TaxCertificationCountrySelectScreen = ({
  countries,
  ...list
}: TaxCertificationCountrySelectScreenProps) => {
  const [searchText, setSearchText] = useState('');
  // The memo helps only while countries stays the same array between renders, which is why both
  // callers memoize theirs.
  const found = useMemo(() => searchCountries(countries, searchText), [countries, searchText]);

  return (
    <CodeList
      {...list}
      codes={found}
      describe={describeCountry}
      search={
        <InputField
          accessibilityLabel={strings.tax_certification_country_select_placeholder}
          maxLength={32}
          onChangeText={setSearchText}
          placeholder={strings.tax_certification_country_select_placeholder}
          testID="taxCertificationCountry"
          value={searchText}
        />
      }
    />
  );
};

export const MailingAddressCountryScreen = ({ navigation, route }: AskingPage) => {
  const countries = useMemo(() => getAllCountries(), []);

  // Picking a country also empties the province, because one chosen earlier would belong to the
  // former country.
  return (
    <TaxCertificationCountrySelectScreen
      countries={countries}
      navigation={navigation}
      onItemSelect={country => changeMailingAddress({ country, province: '' })}
      route={route}
      title={strings.tax_certification_address_country_of_mailing_address}
    />
  );
};

export const CitizenshipCountryScreen = ({ navigation, route }: AskingPage) => {
  const { citizenshipOptions } = useAppSelector(selectTaxForms).w8;
  // Options in the form narrow the choice to those countries; an empty list means no restriction,
  // so all countries are offered.
  const countries = useMemo(
    () => (citizenshipOptions.length > 0 ? citizenshipOptions : getAllCountries()),
    [citizenshipOptions],
  );

  return (
    <TaxCertificationCountrySelectScreen
      countries={countries}
      navigation={navigation}
      onItemSelect={countryOfCitizenship => changeW8Form({ countryOfCitizenship })}
      route={route}
      title={strings.tax_certification_citizenship_question}
    />
  );
};

export const TaxCertificationProvinceScreen = ({ navigation, route }: AskingPage) => {
  // This country decides both the provinces listed and the word used for them in the title, so it
  // has to be in the store before this page is shown.
  const { country } = useAppSelector(selectTaxForms).w8.mailingAddress;

  return (
    <CodeList
      codes={sortProvinces(getProvincesForCountry(country))}
      describe={getProvinceDescription}
      navigation={navigation}
      onItemSelect={province => changeMailingAddress({ province })}
      route={route}
      title={strings[`tax_certification_address_${getProvinceWord(country)}_of_mailing_address`]}
    />
  );
};
