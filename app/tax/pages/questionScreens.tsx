/*
 * Asks the yes-or-no questions that decide which tax form applies. Each screen describes its
 * question by catalogue keys, and a shared page draws it with two buttons. A press turns the
 * route's name and the answer into a form through formByAnswer, and answerTaxQuestion receives the
 * action that sets this flow. The U.S. person question alone adds a dialog with a definition.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { strings, type StringCatalogueTable } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { PrimaryButton, SecondaryButton } from '../../ui/buttons/buttonVariants';
import { answerTaxQuestion, type AskingPage } from '../taxCertificationActions';
import { selectTaxCertification, setTaxCertificationFlow } from '../taxCertificationSlice';
import { formByAnswer } from '../taxCertificationSteps';
import { DialogLink } from './DialogLink';
import { TaxPage, taxStyles } from './TaxPage';

/**
 * Questions hold keys and not texts: a misspelt key fails to compile, and the wording is looked up
 * at render, not when the module loads.
 */
type TextKey = keyof StringCatalogueTable;

interface Question {
  readonly title: TextKey;
  readonly texts: readonly TextKey[];
  readonly yes: TextKey;
  readonly no: TextKey;
}

/**
 * The children are drawn below the texts; only the U.S. person page passes them.
 */
type QuestionPageProps = Question & AskingPage & { readonly children?: ReactNode };

const QuestionPage = ({
  title,
  texts,
  yes,
  no,
  children,
  navigation,
  route,
}: QuestionPageProps) => {
  const dispatch = useAppDispatch();
  // Returns a handler for the given answer. Without the inner function, answer('yes') would
  // dispatch while the page is being drawn.
  const answer = (given: 'yes' | 'no') => () => {
    // The question is recognised by its route, not by its texts, so the same answer may lead to
    // different forms on different routes. A screen has to be registered under the route name that
    // formByAnswer expects.
    const form = formByAnswer(route.name, given);
    dispatch(answerTaxQuestion({ navigation, route }, setTaxCertificationFlow(form)));
  };

  return (
    <TaxPage
      footer={
        <>
          <PrimaryButton onPress={answer('yes')} text={strings[yes]} />
          <SecondaryButton onPress={answer('no')} text={strings[no]} />
        </>
      }
      title={strings[title]}
    >
      {texts.map(text => (
        <Text key={text} style={taxStyles.text}>
          {strings[text]}
        </Text>
      ))}
      {children}
    </TaxPage>
  );
};

/**
 * Written out and not built by questionScreen, because the definition has to be read from the
 * store with a hook. If the legal text is absent, the app's own explanation is shown instead.
 */
export const TaxCertificationUsPersonScreen = ({ navigation, route }: AskingPage) => {
  const legalText = useAppSelector(selectTaxCertification)?.legalText;

  return (
    <QuestionPage
      navigation={navigation}
      no="tax_certification_us_person_no"
      route={route}
      texts={['tax_certification_us_person_description']}
      title="tax_certification_us_person_certify"
      yes="tax_certification_us_person_yes"
    >
      <DialogLink
        testID="usPersonDefinition"
        text={strings.tax_certification_see_definition}
        title={legalText?.usPersonDefinitionTitle ?? ''}
      >
        <Text style={taxStyles.text}>
          {legalText?.usPersonDefinitionText ?? strings.tax_certification_us_person}
        </Text>
      </DialogLink>
    </QuestionPage>
  );
};

/**
 * Call it at module level only. Each call makes a new component, and one made during a render
 * would be mounted afresh each time.
 */
const questionScreen = (question: Question) => (page: AskingPage) => (
  <QuestionPage {...question} navigation={page.navigation} route={page.route} />
);

/**
 * The two texts appear in this order, the question last. The labels are free wording: whatever
 * they say, the buttons report 'yes' and 'no'.
 */
export const TaxCertificationPlaceOfBirthConfirmationScreen = questionScreen({
  title: 'tax_certification_place_of_birth_title',
  texts: [
    'tax_certification_place_of_birth_description',
    'tax_certification_place_of_birth_question',
  ],
  yes: 'tax_certification_place_of_birth_yes',
  no: 'boolean_no',
});

export const TaxCertificationRenouncedCitizenshipScreen = questionScreen({
  title: 'tax_certification_renounced_citizenship_title',
  texts: ['tax_certification_renounced_citizenship_question'],
  yes: 'boolean_yes',
  no: 'boolean_no',
});

export const TaxCertificationSubjectToTaxationScreen = questionScreen({
  title: 'tax_certification_tax_jurisdiction_title',
  texts: ['tax_certification_tax_jurisdiction_question'],
  yes: 'boolean_yes',
  no: 'boolean_no',
});
