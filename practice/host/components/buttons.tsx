/*
 * Collects the app's buttons as exhibits, each a title with a finished element. Four kinds go
 * through inAllStates, so that they show the same five states in the same order and can be
 * compared; the others are laid out one by one. The elements are created once, when the module
 * loads, and the press handlers given here do nothing.
 */
import type { ColorValue } from 'react-native';
import {
  BrandedSecondaryButton,
  LinkButton,
  PrimaryButton,
  SecondaryButton,
  TertiaryButton,
} from '../../../app/ui/buttons/buttonVariants';
import { Button, type ButtonProps } from '../../../app/ui/buttons/Button';
import { ExternalLinkButton } from '../../../app/ui/buttons/ExternalLinkButton';
import { OvFullWidthButton } from '../../../app/ui/buttons/OvFullWidthButton';
import { Branding } from '../../../app/ui/theme/colors';
import type { ExhibitGroup } from './exhibits';
import { Stack } from './Stack';

/**
 * Much longer than the English labels and with a compound of 20 letters, so that it shows how a
 * button wraps or cuts its text.
 */
const GERMAN = 'Zustimmungserklärung herunterladen und Aktienoptionen ausüben';

/**
 * An ordinary function that returns elements, not a component, so it must not call hooks itself.
 * The parameter has a capital letter because JSX takes a lower-case name for a built-in element.
 * Without spinnerColor the busy buttons get undefined, which leaves the colour to them;
 * TertiaryButton is the one that is given a colour here.
 */
const inAllStates = (
  AnyButton: (props: ButtonProps) => React.ReactElement,
  spinnerColor?: ColorValue,
) => (
  <Stack>
    <AnyButton onPress={() => undefined} text="Continue" />
    <AnyButton isDisabled onPress={() => undefined} text="Disabled" />
    <AnyButton onPress={() => undefined} showSpinner spinnerColor={spinnerColor} text="Busy" />
    <AnyButton
      isDisabled
      onPress={() => undefined}
      showSpinner
      spinnerColor={spinnerColor}
      text="Disabled and busy"
    />
    <AnyButton onPress={() => undefined} text={GERMAN} />
  </Stack>
);

/**
 * The component page compares the group's title with the address letter by letter, so renaming it
 * breaks links such as `&components=Buttons`. Exhibit titles serve there as React keys and test
 * IDs and must differ within the group.
 */
export const buttons: ExhibitGroup = {
  title: 'Buttons',
  exhibits: [
    { title: 'PrimaryButton', element: inAllStates(PrimaryButton) },
    { title: 'SecondaryButton', element: inAllStates(SecondaryButton) },
    {
      title: 'TertiaryButton',
      element: inAllStates(TertiaryButton, Branding.primary.base.background),
    },
    { title: 'Button', element: inAllStates(Button) },
    {
      title: 'BrandedSecondaryButton',
      element: (
        <Stack>
          <BrandedSecondaryButton onPress={() => undefined} text="Get help signing in" />
          <BrandedSecondaryButton onPress={() => undefined} text={GERMAN} />
        </Stack>
      ),
    },
    {
      title: 'LinkButton',
      element: (
        <Stack>
          <LinkButton onPress={() => undefined} text="See a note about this information" />
          <LinkButton onPress={() => undefined} text={GERMAN} />
        </Stack>
      ),
    },
    {
      title: 'OvFullWidthButton',
      element: (
        <>
          <OvFullWidthButton label="Sell shares" onPress={() => undefined} />
          <OvFullWidthButton isDisabled label="Disabled" onPress={() => undefined} />
          <OvFullWidthButton label={GERMAN} onPress={() => undefined} />
        </>
      ),
    },
    {
      title: 'ExternalLinkButton',
      element: (
        <Stack>
          <ExternalLinkButton
            primaryText="Compare the award types"
            secondaryText="Opens in your browser"
            urlLink="https://www.example.com/awards"
          />
          <ExternalLinkButton
            primaryText="Zuteilungsarten und ihre steuerlichen Folgen vergleichen"
            secondaryText="Wird in einem neuen Fenster Ihres Browsers geöffnet"
            urlLink="https://www.example.com/awards"
          />
        </Stack>
      ),
    },
  ],
};
