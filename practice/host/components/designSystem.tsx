/*
 * Collects exhibits of the design system's components, most of them with fixed props and handlers
 * that do nothing. Only the first checkbox has state here, held by Choosable. The group of buttons
 * is built once and shown twice, the second time inside OnTheWeb, so that the two exhibits differ
 * by nothing but the theme they read from the context.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../../app/design-system/Button';
import { Card } from '../../../app/design-system/Card';
import { Checkbox } from '../../../app/design-system/Checkbox';
import { ErrorBanner } from '../../../app/design-system/ErrorBanner';
import { HtmlViewer } from '../../../app/design-system/HtmlViewer';
import { Link } from '../../../app/design-system/Link';
import { LoadingSpinner } from '../../../app/design-system/LoadingSpinner';
import { ProgressBar } from '../../../app/design-system/ProgressBar';
import { RadioGroup } from '../../../app/design-system/RadioGroup';
import { setTheme } from '../../../app/design-system/setTheme';
import {
  ErrorIcon,
  InfoIcon,
  SuccessIcon,
  WarningIcon,
} from '../../../app/design-system/statusIcons';
import { TextInputField } from '../../../app/design-system/TextInputField';
import { ThemeContext } from '../../../app/design-system/ThemeContext';
import { Typography } from '../../../app/design-system/Typography';
import type { ExhibitGroup } from './exhibits';
import { Stack } from './Stack';

/**
 * A small agreement with the kinds of markup that the viewer is to be seen with: a head with a
 * title and a style rule, which HTML does not count as text of the page, centred headings, bold
 * and underlined words, a link and nested lists. By the rules of HTML, the line break inside the
 * second paragraph is only a space, and type="a" letters the outer list. The bullet list sits
 * inside item a, so the sentence about advice is item b, not c.
 */
const AGREEMENT = `<html><head><title>Agreement</title><style>p { color: red; }</style></head><body>
<center><h1>Exchange Agreement</h1><p>for <b>non-professional</b> subscribers</p></center>
<p>This agreement is made between you and the exchange. Please read it
before you go on, and keep a <a href="https://www.example.com">copy</a>.</p>
<ol type="a"><li>You use the prices for yourself only, and hand them to nobody else.
<ul><li>This holds for prices that are delayed, too.</li></ul></li>
<li><u>Nothing</u> here is advice.</li></ol>
</body></html>`;

/**
 * Long enough to show how a label behaves beside its box when it needs more than one line.
 */
const GERMAN =
  'Ich habe die Allgemeinen Geschäftsbedingungen der Börse gelesen und stimme ihnen zu';

/**
 * A component rather than a plain element, because it needs a hook. The first box follows
 * isChecked and can be toggled; the second is always given false and ignores the change, so it
 * stays unticked however often it is pressed.
 */
const Choosable = () => {
  // Starts as true, so that a ticked and an unticked box can be compared at once.
  const [isChecked, setIsChecked] = useState(true);
  return (
    <>
      <Checkbox
        checked={isChecked}
        labelText="I have read and accept the Terms and Conditions"
        onValueChange={setIsChecked}
      />
      <Checkbox checked={false} labelText={GERMAN} onValueChange={() => undefined} />
    </>
  );
};

/**
 * One element used in two exhibits. React allows that and gives each place its own instances, so a
 * pressed or busy button in one does not touch the other. The as const keeps the three names as
 * literal types; as plain strings they would not do for a prop that accepts only certain variants.
 * Each name is also the key and part of the label.
 */
const buttons = (
  <Stack>
    {(['primary', 'secondary', 'tertiary'] as const).map(buttonVariant => (
      <Button
        buttonVariant={buttonVariant}
        key={buttonVariant}
        label={`A ${buttonVariant} button`}
        onPress={() => undefined}
        width="100%"
      />
    ))}
    <Button buttonVariant="primary" isLoading label="Busy" onPress={() => undefined} width="100%" />
    <Button buttonVariant="primary" isDisabled label="Disabled" onPress={() => undefined} />
    <Button
      Svg={SuccessIcon}
      buttonVariant="secondary"
      isDanger
      label="With an icon"
      onPress={() => undefined}
    />
  </Stack>
);

/**
 * Only the children read this theme; exhibits outside keep the one that surrounds them. It has to
 * wrap the buttons from above, since a context reaches nothing but what is rendered below its
 * provider.
 */
const OnTheWeb = ({ children }: { readonly children: ReactNode }) => (
  <ThemeContext value={setTheme('Glenmoss', '#007eb3')}>{children}</ThemeContext>
);

/**
 * Some props have to agree with each other by hand. In ProgressBar the label 40 % is a text of its
 * own and does not follow from progress, so both change together. In RadioGroup the texts double
 * as keys, and defaultSelectionId must repeat one of them, here By post, to select it at the
 * start. The text fields are given at most a defaultValue, so they keep what is typed themselves.
 * The two titles that begin with Button must stay different, because the component page uses
 * titles as keys.
 */
export const designSystem: ExhibitGroup = {
  title: 'Design system',
  exhibits: [
    {
      title: 'HtmlViewer',
      element: (
        <View style={{ padding: 16 }}>
          <HtmlViewer html={AGREEMENT} />
        </View>
      ),
    },
    {
      title: 'Checkbox',
      element: (
        <Stack>
          <Choosable />
        </Stack>
      ),
    },
    {
      title: 'ErrorBanner',
      element: <ErrorBanner message="Sorry, something went wrong. Try again later." />,
    },
    { title: 'Button', element: buttons },
    { title: 'Button in the theme of the web', element: <OnTheWeb>{buttons}</OnTheWeb> },
    { title: 'LoadingSpinner', element: <LoadingSpinner size="large" /> },
    {
      title: 'Icons and Link',
      element: (
        <Stack>
          <View style={{ flexDirection: 'row', gap: 8 }}>
            <ErrorIcon />
            <InfoIcon />
            <SuccessIcon />
            <WarningIcon />
          </View>
          <Link label="Compare the award types" />
        </Stack>
      ),
    },
    {
      title: 'ProgressBar',
      element: (
        <Stack>
          <ProgressBar label="40 %" labelAlignment="CENTER" progress={40} />
          <ProgressBar errorMessage="The file did not arrive." hasError progress={80} />
        </Stack>
      ),
    },
    {
      title: 'RadioGroup and Card',
      element: (
        <Stack>
          <RadioGroup
            choices={['By post', 'Elektronische Zustellung in Ihr Postfach'].map(text => ({
              key: text,
              detailsView: <Typography>{text}</Typography>,
            }))}
            defaultSelectionId="By post"
            onItemSelected={() => undefined}
            showSeparator
          />
          <Card onPress={() => undefined}>
            <Typography variant="heading6">A card</Typography>
          </Card>
        </Stack>
      ),
    },
    {
      title: 'TextInputField',
      element: (
        <Stack>
          <TextInputField id="first" label="First name" placeholder="As in your passport" />
          <TextInputField
            defaultValue="Ägypten"
            error
            errorText="This country is not served."
            id="country"
            label="Country"
          />
        </Stack>
      ),
    },
  ],
};
