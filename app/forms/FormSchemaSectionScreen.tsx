import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';

import {
  getPassedNavigationProps,
  type NavigationHandle,
  type ScreenProps,
} from '../core/navigation/navigation';
import type { SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION } from '../core/navigation/routeNames';
import { withoutNulls } from '../core/net/requests';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { isPopulatedArray, isStringPresent } from '../core/values/valueTests';
import { PrimaryButton, TertiaryButton } from '../ui/buttons/buttonVariants';
import { InfoDialog } from '../ui/messages/InfoDialog';
import { Footer } from '../ui/pages/Footer';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import { usePartsInView } from '../ui/pages/usePartsInView';
import { Colors } from '../ui/theme/colors';
import { FontMetrics, ovTypography } from '../ui/theme/typography';
import type { FormElement, FormSection } from './formRecords';
import { areRequiredFieldsMissing, doesSectionHaveValidationErrors } from './formRules';
import { handleButtonAction, nextFormSchemaSection } from './formsActions';
import {
  previousFormSchemaSection,
  selectFormSchema,
  selectIsSectionSent,
  setFormField,
  setFormSelectOption,
} from './formsSlice';
import { renderFormSection } from './renderFormSection';

declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION]: { readonly sectionId: string };
  }
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  skip: { fontSize: FontMetrics.largeFontSize },
  helpBody: ovTypography('Body'),
});

const useSection = (sectionId: string): FormSection => {
  const sent = useAppSelector(state =>
    selectFormSchema(state).form.sections?.find(section => section?.sectionId === sectionId),
  );
  return useMemo(() => (sent ? withoutNulls<FormSection>(sent) : { sectionId }), [sent, sectionId]);
};

/** Next is always in view; the field that the service refuses may not be when its answer comes. */
const useRefusalInView = (elements: readonly FormElement[], isBusy: boolean) => {
  const { page, onPartLayout, showPart } = usePartsInView<string>();

  const showFirstRefusal = useEffectEvent(() => {
    const refused = elements.find(({ field }) => isPopulatedArray(field?.fieldErrors));
    if (refused) {
      showPart(refused.elementId);
    }
  });
  useEffect(() => {
    if (!isBusy) {
      showFirstRefusal();
    }
  }, [isBusy]);

  return { page, onElementLayout: onPartLayout };
};

type FormSchemaSectionProps = {
  readonly navigation: NavigationHandle;
  readonly sectionId: string;
};

/** A page of the form as it now stands: every answer of the service may change it. */
const FormSchemaSection = ({ navigation, sectionId }: FormSchemaSectionProps) => {
  const dispatch = useAppDispatch();
  const section = useSection(sectionId);
  const isSent = useAppSelector(selectIsSectionSent);
  const currentButtonRequestId = useAppSelector(
    state => selectFormSchema(state).currentButtonRequestId,
  );
  const [help, setHelp] = useState({ isVisible: false, title: '', body: '' });

  useEffect(() => () => void dispatch(previousFormSchemaSection()), [dispatch]);

  const { elements = [], nextSectionText, skipSectionText } = section;
  const isBusy = isSent || currentButtonRequestId !== undefined;
  const { page, onElementLayout } = useRefusalInView(elements, isBusy);
  const goOn = () => {
    Keyboard.dismiss();
    void dispatch(nextFormSchemaSection(sectionId, navigation));
  };
  const hasNext = isStringPresent(nextSectionText);
  const hasSkip = isStringPresent(skipSectionText);

  return (
    <>
      <OvOuterScrollView
        backgroundColor={Colors.contentBackground}
        footer={
          (hasNext || hasSkip) && (
            <Footer>
              {hasNext && (
                <PrimaryButton
                  isDisabled={
                    areRequiredFieldsMissing(elements) ||
                    doesSectionHaveValidationErrors(section) ||
                    currentButtonRequestId !== undefined
                  }
                  onPress={goOn}
                  showSpinner={isSent}
                  testID="paymentInstructionsContinueButton"
                  text={nextSectionText}
                />
              )}
              {hasSkip && (
                <TertiaryButton
                  isDisabled={isBusy}
                  isSentenceCase
                  onPress={goOn}
                  text={skipSectionText}
                  textStyle={styles.skip}
                />
              )}
            </Footer>
          )
        }
        ref={page}
      >
        {/* What is typed while the page is on its way would give way to the answer. */}
        <View pointerEvents={isBusy ? 'none' : 'auto'} style={styles.page}>
          {renderFormSection(elements, {
            onFieldChange: (elementId, text) => dispatch(setFormField(elementId, text)),
            onOptionSelect: (...choice) => dispatch(setFormSelectOption(...choice)),
            onButtonPress: (elementId, action) => {
              Keyboard.dismiss();
              void dispatch(handleButtonAction(elementId, action));
            },
            onElementLayout,
            showHelp: (title, body) => setHelp({ isVisible: true, title, body }),
            isSent,
            currentButtonRequestId,
          })}
        </View>
      </OvOuterScrollView>
      <InfoDialog
        isVisible={help.isVisible}
        requestClose={() => setHelp({ ...help, isVisible: false })}
        title={help.title}
      >
        <Text style={styles.helpBody}>{help.body}</Text>
      </InfoDialog>
    </>
  );
};

export const FormSchemaSectionScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION>) => (
  <FormSchemaSection
    navigation={navigation}
    sectionId={getPassedNavigationProps(route).sectionId}
  />
);
