/*
 * Puts a small info button on screen and keeps the dialog it opens next to it. The button
 * component owns the only visibility state; the dialog keeps none here, but takes the flag as a
 * prop and asks to be closed through a callback. The dialog is exported as well, so another
 * component can drive it with state of its own.
 */
import { type ComponentProps, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import infoIcon from '../../images/icon/icon-info.png';
import { Pressable } from '../../ui/buttons/touchables';
import { InfoDialog } from '../../ui/messages/InfoDialog';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  button: { marginLeft: 6 },
  icon: { height: 16, tintColor: Colors.infoIconColor, width: 16 },
  title: ovTypography('Modal Title'),
  body: ovTypography('Modal Body'),
});

/**
 * `Required` lifts any optionality `InfoDialog` gives these two props, so a caller can't show the
 * dialog without also saying how it closes.
 */
type GrantNotInTheMoneyDialogProps = Required<
  Pick<ComponentProps<typeof InfoDialog>, 'isVisible' | 'requestClose'>
>;

/** Explains why a grant that would gain nothing can still be exercised. */
export const GrantNotInTheMoneyDialog = (props: GrantNotInTheMoneyDialogProps) => (
  <InfoDialog
    {...props}
    overrideTitleStyle={styles.title}
    testID="grantNotInTheMoneyDialog"
    title={strings.isotCreate_modalGrantNotInTheMoneyTitle}
  >
    <Text style={styles.body}>{strings.isotCreate_modalGrantNotInTheMoneyContent}</Text>
  </InfoDialog>
);

/** Opens the explanation. */
export const TxGrantExerciseGain = () => {
  const [isVisible, setIsVisible] = useState(false);

  // The icon is only 16 points wide, so `hitSlop` adds 22 on each side: 22 + 16 + 22 gives a touch
  // target of 60 points.
  return (
    <>
      <Pressable
        accessibilityLabel={strings.isotCreate_modalGrantNotInTheMoneyTitle}
        accessibilityRole="button"
        hitSlop={22}
        onPress={() => setIsVisible(true)}
        style={styles.button}
      >
        <Image source={infoIcon} style={styles.icon} />
      </Pressable>
      <GrantNotInTheMoneyDialog isVisible={isVisible} requestClose={() => setIsVisible(false)} />
    </>
  );
};
