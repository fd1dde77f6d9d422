import { type ComponentType, type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import type { ButtonProps } from '../../ui/buttons/Button';
import {
  BrandedSecondaryButton,
  LinkButton,
  PrimaryButton,
  SecondaryButton,
  TertiaryButton,
} from '../../ui/buttons/buttonVariants';
import { ExternalLinkButton } from '../../ui/buttons/ExternalLinkButton';
import { BrandedSwitch } from '../../ui/inputs/BrandedSwitch';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Branding, Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { BrandingCard } from './BrandingCard';

const styles = StyleSheet.create({
  page: { paddingTop: 16 },
  note: { ...ovTypography('Tiny'), ...ovFontStyle('italic') },
});

const Note = ({ children }: { readonly children: ReactNode }) => (
  <Text style={styles.note}>{children}</Text>
);

interface ButtonCardProps {
  readonly title: string;
  readonly children: (countPress: () => void) => ReactNode;
}

/** Tells how often its buttons were pressed. */
const ButtonCard = ({ title, children }: ButtonCardProps) => {
  const [count, setCount] = useState(0);

  return (
    <BrandingCard title={title}>
      {children(() => setCount(before => before + 1))}
      <Note>{`Clicked ${count} time${count === 1 ? '' : 's'}.`}</Note>
    </BrandingCard>
  );
};

interface ButtonStatesCardProps {
  readonly title: string;
  readonly button: ComponentType<ButtonProps>;
  readonly spinnerColor?: string;
}

const ButtonStatesCard = ({ title, button: Kind, spinnerColor }: ButtonStatesCardProps) => (
  <ButtonCard title={title}>
    {countPress => (
      <>
        <Kind onPress={countPress} text="Active" />
        <Kind onPress={countPress} showSpinner spinnerColor={spinnerColor} text="Spinning" />
        <Kind isDisabled onPress={countPress} text="Disabled" />
      </>
    )}
  </ButtonCard>
);

const Spinners = ({ color }: { readonly color: string }) => (
  <>
    <ActivityIndicator color={color} size="small" />
    <ActivityIndicator color={color} size="large" />
  </>
);

const SwitchCard = () => {
  const [isOn, setIsOn] = useState(false);

  return (
    <BrandingCard last title="Branded Switch">
      <Note>Disabled:</Note>
      <BrandedSwitch accessibilityLabel="Disabled, off" disabled />
      <BrandedSwitch accessibilityLabel="Disabled, on" disabled switchState />
      <Note>Enabled:</Note>
      <BrandedSwitch
        accessibilityLabel="Enabled"
        onValueChange={() => setIsOn(before => !before)}
        switchState={isOn}
      />
      <Note>{`I'm ${isOn ? 'on' : 'off'}.`}</Note>
    </BrandingCard>
  );
};

export const BrandComponentsScreen = () => (
  <OvOuterScrollView contentContainerStyle={styles.page}>
    <ButtonStatesCard button={PrimaryButton} title="Primary Button" />
    <ButtonStatesCard button={SecondaryButton} title="Secondary Button" />
    <ButtonCard title="Branded Secondary Button">
      {countPress => (
        <>
          <BrandedSecondaryButton onPress={countPress} text="Active" />
          <Note>
            This button has no spinning and no disabled mode yet. Adding them would be a very small
            change.
          </Note>
        </>
      )}
    </ButtonCard>
    <ButtonStatesCard
      button={TertiaryButton}
      spinnerColor={Branding.primary.base.background}
      title="Tertiary Button"
    />
    <ButtonCard title="Link Button">
      {countPress => <LinkButton onPress={countPress} text="I am a link button." />}
    </ButtonCard>
    <BrandingCard title="External Link Button">
      <ExternalLinkButton
        primaryText="Primary Text"
        secondaryText="Secondary text"
        urlLink="https://example.com"
      />
    </BrandingCard>
    <BrandingCard title="Spinners">
      <Spinners color={Colors.lightBackgroundInteractiveColor} />
      <Note>
        Spinners come in two sizes: small and large. We can modify their colour. For instance the
        spinners below take the brands&apos; inactive colour.
      </Note>
      <Spinners color={Colors.pageIndicatorInactiveColor} />
    </BrandingCard>
    <SwitchCard />
  </OvOuterScrollView>
);
