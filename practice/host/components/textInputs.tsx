/*
 * Shows the text, code, checkbox and switch inputs, in plain, wrong and disabled variants. The
 * text fields and the switch take their value from outside, so small wrappers hold it in state and
 * hand it back after each change; without them, typing would not stick. The code inputs and
 * checkboxes are used without a wrapper and get no value from here.
 */
import { type ComponentProps, useState } from 'react';
import { BrandedSwitch } from '../../../app/ui/inputs/BrandedSwitch';
import { Checkbox } from '../../../app/ui/inputs/Checkbox';
import { InputField } from '../../../app/ui/inputs/InputField';
import { OvTextInput } from '../../../app/ui/inputs/OvTextInput';
import { PinTextInput } from '../../../app/ui/inputs/PinTextInput';
import type { ExhibitGroup } from './exhibits';
import { Stack } from './Stack';

/** The rule `^\d+$`, as the service writes it. */
const onlyDigits = {
  validationRuleType: 'REGEX',
  value: btoa('^\\d+$'),
  errorMessage: 'Enter digits only.',
};

/**
 * Takes the value prop as a starting text only, empty if absent. The state props come after the
 * spread, so an onChangeText passed by an exhibit would be overridden.
 */
const Field = ({ value: start = '', ...props }: ComponentProps<typeof InputField>) => {
  // Read on the first render only: changing the prop later does not reset what was typed.
  const [value, setValue] = useState(start);
  return <InputField {...props} onChangeText={setValue} value={value} />;
};

/**
 * The same idea for OvTextInput, whose change callback is called onChange. The type leaves out
 * onChange and value, so an exhibit cannot pass what the wrapper controls.
 */
const ShortText = ({
  start = '',
  ...props
}: Omit<ComponentProps<typeof OvTextInput>, 'onChange' | 'value'> & {
  /**
   * Has its own name because value is removed from the props above.
   */
  readonly start?: string;
}) => {
  const [value, setValue] = useState(start);
  return <OvTextInput {...props} onChange={setValue} value={value} />;
};

/**
 * Keeps a switch that can be flipped. The disabled switches below are used bare, since their
 * position never has to change.
 */
const Turned = ({ start }: { readonly start: boolean }) => {
  const [isOn, setIsOn] = useState(start);
  return (
    <BrandedSwitch accessibilityLabel="Notifications" onValueChange={setIsOn} switchState={isOn} />
  );
};

/**
 * Fills in callbacks whose result is of no interest here, such as a pressed link or a typed code.
 */
const nothing = () => undefined;

/**
 * The digits rule accepts 12345 and rejects 12x, so the same rule appears once met and once
 * broken. The OvTextInput validator returns true as soon as a text has a character other than a
 * plus, a digit or a space: no number gives true, while an empty text gives false. The three code
 * inputs all pass startUnfocused, as only one input on a page can hold the focus. The HTML label
 * is in single quotes because its link contains double ones.
 */
export const textInputs: ExhibitGroup = {
  title: 'Text and code inputs',
  exhibits: [
    {
      title: 'InputField',
      element: (
        <Stack>
          <Field label="Account holder" placeholder="As on your statement" testID="accountHolder" />
          <Field
            description="You find it on your bank statement."
            inputFieldType="INTEGER"
            label="Account number"
            link={{ linkType: 'FORM_LINK_INTERNAL' }}
            onLinkPress={nothing}
            testID="accountNumber"
            validationRules={[onlyDigits]}
            value="12345"
          />
          <Field
            isOptional
            label="Contribution"
            prefix="CHF"
            suffix="a month"
            testID="contribution"
            value="100"
          />
        </Stack>
      ),
    },
    {
      title: 'InputField, wrong, disabled and with long texts',
      element: (
        <Stack>
          <Field
            errorMessage="This account is not known to your bank."
            label="Account number"
            testID="wrongAccountNumber"
            validationRules={[onlyDigits]}
            value="12x"
          />
          <Field editable={false} label="Country" testID="country" value="Switzerland" />
          <Field
            description="Sie finden die Nummer auf Ihrem Kontoauszug oder auf der Rückseite Ihrer Bankkarte."
            errorMessage="Die Kontonummer darf nur aus Ziffern bestehen und muss genau zehn Stellen haben."
            isOptional
            label="Internationale Kontonummer der empfangenden Bank"
            link={{ linkType: 'FORM_LINK_EXTERNAL' }}
            onLinkPress={nothing}
            testID="longTexts"
            value="DE12 3456 7890 1234 5678 90 Sparkasse Musterstadt"
          />
        </Stack>
      ),
    },
    {
      title: 'PinTextInput',
      element: (
        <Stack>
          <PinTextInput
            accessibilityLabel="Verification code"
            highlightOnFocus
            onTextChange={nothing}
            startUnfocused
            testID="pin"
          />
          <PinTextInput
            accessibilityLabel="Verification code"
            error
            onTextChange={nothing}
            startUnfocused
            testID="wrongPin"
          />
          <PinTextInput
            accessibilityLabel="Verification code"
            onTextChange={nothing}
            secureTextEntry={false}
            startUnfocused
            testID="visiblePin"
          />
        </Stack>
      ),
    },
    {
      title: 'OvTextInput',
      element: (
        <Stack>
          <ShortText accessibilityLabel="Phone number" placeholderText="Phone Number" />
          <ShortText accessibilityLabel="Phone number" start="+41 44 123 45 67" />
          <ShortText
            accessibilityLabel="Phone number"
            start="no number"
            validator={text => !/^[+\d ]*$/.test(text)}
          />
        </Stack>
      ),
    },
    {
      title: 'Checkbox',
      element: (
        <Stack>
          <Checkbox label="I have read the agreement." testID="plain" />
          <Checkbox
            isHTML
            label='Ich habe die <a href="https://example.com">Allgemeinen Geschäftsbedingungen</a> gelesen und bin damit <b>einverstanden</b>.'
            testID="html"
          />
          <Checkbox disabled label="Not offered in your country" testID="disabled" />
        </Stack>
      ),
    },
    {
      title: 'BrandedSwitch',
      element: (
        <Stack>
          <Turned start={false} />
          <Turned start />
          <BrandedSwitch accessibilityLabel="Locked" disabled />
          <BrandedSwitch accessibilityLabel="Locked" disabled switchState />
        </Stack>
      ),
    },
  ],
};
