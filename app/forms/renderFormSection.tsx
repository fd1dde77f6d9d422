/*
 * Turns the elements of a form page into views. Each element is drawn inside its own DrawingGuard:
 * its elementType picks a text, a button or a field, and a field's fieldType then picks a text
 * input or an option list. No answer is kept here: what is typed, chosen or pressed goes out
 * through the handlers under the elementId, and the new value comes back with the next elements.
 * The elementId is also the React key, so it has to be unique within a page. The one piece of
 * local state is whether a choice was made since the last sending.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { isObjectPresent, isStringPresent } from '../core/values/valueTests';
import { SecondaryButton, TertiaryButton } from '../ui/buttons/buttonVariants';
import { openLink } from '../ui/html/openLink';
import { ErrorMessage } from '../ui/inputs/ErrorMessage';
import { FORM_LINK_TYPE_EXTERNAL, type FormLink } from '../ui/inputs/formLink';
import {
  FORM_FIELD_INPUT_TYPE_INTEGER,
  FORM_FIELD_INPUT_TYPE_TEXT,
  InputField,
} from '../ui/inputs/InputField';
import { WarningMessageView } from '../ui/messages/WarningMessageView';
import { DrawingGuard } from '../ui/pages/DrawingGuard';
import { PageTitle } from '../ui/pages/PageTitle';
import { Colors } from '../ui/theme/colors';
import { tID } from '../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../ui/theme/typography';
import { getEmojiFlagDescription } from './flags';
import {
  FIELD_VALUE_TYPE_COUNTRY,
  FIELD_VALUE_TYPE_CURRENCY,
  FORM_BUTTON_STYLE_BORDERLESS,
  FORM_ELEMENT_TYPE_BUTTON,
  FORM_ELEMENT_TYPE_FIELD,
  FORM_ELEMENT_TYPE_FOOTNOTE,
  FORM_ELEMENT_TYPE_HEADER,
  FORM_ELEMENT_TYPE_SUBHEADER,
  FORM_ELEMENT_TYPE_TEXT,
  FORM_ELEMENT_TYPE_WELL,
  FORM_FIELD_TYPE_INTEGER,
  FORM_FIELD_TYPE_MULTI_SELECT,
  FORM_FIELD_TYPE_SELECT,
  FORM_FIELD_TYPE_TEXT,
  FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT,
  type FormButtonAction,
  type FormElement,
  type FormField,
  type FormFieldOption,
} from './formRecords';
import { optionsOfField, textOfField } from './formRules';
import {
  CheckmarkList,
  FilterableList,
  MultiSelectList,
  UnavailableList,
} from './widgets/optionLists';
import { MaskedFieldRow, ReadOnlyValue } from './widgets/readOnlyValues';

const styles = StyleSheet.create({
  element: { marginBottom: 16 },
  header: ovTypography('H5'),
  subheader: ovTypography('H6'),
  text: ovTypography('Body'),
  footnote: {
    ...ovTypography('Tiny'),
    ...ovFontStyle('italic'),
    color: Colors.footnoteTextColor,
  },
  borderless: { padding: 0 },
  refusal: { marginBottom: 8 },
});

const NOTICE_ICON_COLOR = 'rgb(197, 124, 51)';

export interface FormSectionHandlers {
  readonly onFieldChange: (elementId: string, text: string) => void;
  /**
   * selected is the state the option is to have; canSelectMultiple says whether the other options
   * may keep theirs.
   */
  readonly onOptionSelect: (
    elementId: string,
    optionKey: string,
    selected: boolean,
    canSelectMultiple: boolean,
  ) => void;
  /**
   * The action is handed on as the element holds it, so it can be undefined.
   */
  readonly onButtonPress: (elementId: string, action: FormButtonAction | undefined) => void;
  readonly showHelp: (title: string, body: string) => void;
  /** Tells where on the page an element begins. */
  readonly onElementLayout: (elementId: string, top: number) => void;
}

export interface FormSectionState {
  /** While the page is on its way: its fields then show what the service answers to them. */
  readonly isSent: boolean;
  /**
   * The elementId of the button whose request is under way; undefined when there is none.
   */
  readonly currentButtonRequestId: string | undefined;
}

type ElementProps = FormSectionHandlers &
  FormSectionState & {
    readonly element: FormElement;
  };

const FormButton = ({
  element: { elementId, label, style, action },
  onButtonPress,
  isSent,
  currentButtonRequestId,
}: ElementProps) => {
  // There are two kinds of waiting: isSent locks every button, a button request only the others.
  // With currentButtonRequestId 'a', button a shows the spinner and b is disabled; the request
  // does not disable a itself.
  const buttonProps = {
    isDisabled: isSent || (!!currentButtonRequestId && currentButtonRequestId !== elementId),
    onPress: () => onButtonPress(elementId, action),
    showSpinner: currentButtonRequestId === elementId,
    text: label,
  };

  return style === FORM_BUTTON_STYLE_BORDERLESS ? (
    <TertiaryButton
      {...buttonProps}
      spinnerColor={Colors.baseBackgroundColor}
      style={styles.borderless}
    />
  ) : (
    <SecondaryButton {...buttonProps} />
  );
};

/**
 * The field once more, now known to be present: in the element it may be missing.
 */
type FieldProps = ElementProps & { readonly field: FormField };

const TextField = ({
  element: { elementId },
  field,
  onFieldChange,
  showHelp,
  isSent,
}: FieldProps) => {
  const { fieldType, label, link, required, editable, masked, description, fieldErrors } = field;
  const value = textOfField(field);

  // An external link leaves through openLink; a link of any other type carries its own title and
  // body, which go to showHelp.
  const openHelp = ({
    linkType,
    externalLink = '',
    internalLinkTitle = '',
    internalLinkBody = '',
  }: FormLink) =>
    linkType === FORM_LINK_TYPE_EXTERNAL
      ? openLink(externalLink)
      : showHelp(internalLinkTitle, internalLinkBody);

  // A field that cannot be edited gets no input. masked, when present, is spread into the props of
  // MaskedFieldRow and wins over the value.
  if (!editable) {
    return masked ? (
      <MaskedFieldRow label={label} {...masked} />
    ) : (
      <ReadOnlyValue label={label} value={value} />
    );
  }
  // Only the first of the field's errors is shown. The input is controlled: what is typed goes out
  // through onFieldChange and comes back as value.
  return (
    <InputField
      description={description}
      errorMessage={fieldErrors?.[0]?.errorMessage}
      inputFieldType={
        fieldType === FORM_FIELD_TYPE_INTEGER
          ? FORM_FIELD_INPUT_TYPE_INTEGER
          : FORM_FIELD_INPUT_TYPE_TEXT
      }
      isOptional={!required}
      label={label}
      link={link}
      onChangeText={text => onFieldChange(elementId, text)}
      onLinkPress={() => link && openHelp(link)}
      shouldResetValidationErrors={isSent}
      testID={`formSchemaRendererInput-${elementId}`}
      validationRules={field.validationRules}
      value={value}
    />
  );
};

/**
 * A country option is known by its key, which gives the flag.
 */
const describeCountry = ({ key, description }: FormFieldOption) =>
  getEmojiFlagDescription(key, description);

/**
 * A currency's key, such as EUR, is not a country, so the flag comes from countryCode, such as EU.
 */
const describeCurrency = ({ countryCode, description }: FormFieldOption) =>
  getEmojiFlagDescription(countryCode, description);

const valueTypeOf = ({ value }: FormField) => (typeof value === 'object' ? value.valueType : '');

const FieldOptions = ({ element: { elementId }, field, onOptionSelect }: FieldProps) => {
  const options = optionsOfField(field);
  // Without options there is no list, though SelectField can still show the error above it.
  if (!options) {
    return null;
  }
  // With false, selectOption in the store takes the mark off the other options; with true it
  // leaves them.
  const choose = (canSelectMultiple: boolean) => (optionKey: string, selected: boolean) =>
    onOptionSelect(elementId, optionKey, selected, canSelectMultiple);

  if (field.fieldType === FORM_FIELD_TYPE_MULTI_SELECT) {
    return <CheckmarkList canSelectMultiple onItemToggle={choose(true)} options={options} />;
  }
  if (field.fieldType === FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT) {
    return <MultiSelectList onItemToggle={choose(true)} options={options} />;
  }
  // Only a single choice gets here, as both multiple kinds have returned above.
  if (!field.editable) {
    return <UnavailableList options={options} />;
  }
  switch (valueTypeOf(field)) {
    case FIELD_VALUE_TYPE_COUNTRY:
      return (
        <FilterableList
          descriptionResolver={describeCountry}
          onItemToggle={choose(false)}
          options={options}
          placeholderText={strings.form_schema_country_select_placeholder_text}
        />
      );
    case FIELD_VALUE_TYPE_CURRENCY:
      return (
        <FilterableList
          descriptionResolver={describeCurrency}
          extraFilterKeys={['countryCode']}
          onItemToggle={choose(false)}
          options={options}
          placeholderText={strings.form_schema_currency_select_placeholder_text}
        />
      );
    default:
      return (
        <CheckmarkList canSelectMultiple={false} onItemToggle={choose(false)} options={options} />
      );
  }
};

/** What the service says to a choice stands above it, as lists can be long, until there is another. */
const SelectField = (props: FieldProps) => {
  const { field, isSent, onOptionSelect } = props;
  const [hasChosen, setHasChosen] = useState(false);
  // Setting state while drawing makes React draw this component again at once, before its
  // children. The check of hasChosen ends that after one round. From then on the answer's message
  // can be seen, until the next choice hides it.
  if (isSent && hasChosen) {
    setHasChosen(false);
  }
  const message = field.fieldErrors?.[0]?.errorMessage;

  return (
    <>
      {!hasChosen && isStringPresent(message) && (
        <View style={styles.refusal}>
          <ErrorMessage message={message} />
        </View>
      )}
      <FieldOptions
        {...props}
        onOptionSelect={(...choice) => {
          // From now on the message would speak of the earlier choice, so it goes.
          setHasChosen(true);
          onOptionSelect(...choice);
        }}
      />
    </>
  );
};

/**
 * A type that is not listed gives null, and so leaves no gap on the page.
 */
const getComponentForField = (props: FieldProps): ReactNode => {
  switch (props.field.fieldType) {
    case FORM_FIELD_TYPE_TEXT:
    case FORM_FIELD_TYPE_INTEGER:
      return <TextField {...props} />;
    case FORM_FIELD_TYPE_SELECT:
    case FORM_FIELD_TYPE_MULTI_SELECT:
    case FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT:
      return <SelectField {...props} />;
    default:
      return null;
  }
};

const getComponentForElement = (props: ElementProps): ReactNode => {
  const { elementId, elementType, value, field } = props.element;
  switch (elementType) {
    case FORM_ELEMENT_TYPE_HEADER:
      return (
        <PageTitle style={styles.header} testID={tID(`formHeader-${elementId}`)}>
          {value}
        </PageTitle>
      );
    case FORM_ELEMENT_TYPE_SUBHEADER:
      return (
        <Text accessibilityRole="header" style={styles.subheader}>
          {value}
        </Text>
      );
    case FORM_ELEMENT_TYPE_TEXT:
      return <Text style={styles.text}>{value}</Text>;
    case FORM_ELEMENT_TYPE_WELL:
      return <WarningMessageView iconTintColor={NOTICE_ICON_COLOR} message={value} />;
    case FORM_ELEMENT_TYPE_FOOTNOTE:
      return <Text style={styles.footnote}>{value}</Text>;
    case FORM_ELEMENT_TYPE_BUTTON:
      return <FormButton {...props} />;
    case FORM_ELEMENT_TYPE_FIELD:
      // Checked here so that the field components can rely on a field; without one the element
      // draws nothing.
      return isObjectPresent(field) ? getComponentForField({ ...props, field }) : null;
    default:
      return null;
  }
};

/** Draws the elements of a page, one below the other; what the app does not know is passed over. */
export const renderFormSection = (
  elements: readonly FormElement[],
  page: FormSectionHandlers & FormSectionState,
): ReactNode =>
  elements.map(element => (
    <DrawingGuard key={element.elementId} subject={element}>
      {() => {
        // Called as a function and not used as a component, so that its null can be tested: an
        // unknown element then leaves no empty view with a margin of 16. A component element would
        // be truthy even when it draws nothing.
        const drawn = getComponentForElement({ ...page, element });
        return (
          drawn && (
            <View
              onLayout={({ nativeEvent }) =>
                page.onElementLayout(element.elementId, nativeEvent.layout.y)
              }
              style={styles.element}
            >
              {drawn}
            </View>
          )
        );
      }}
    </DrawingGuard>
  ));
