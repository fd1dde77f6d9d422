/*
 * Fills the bank accounts page while there are none: a picture, an explanation, a button that
 * starts adding an account, and a disclaimer. Both texts get the app name inserted, so they follow
 * the brand.
 */
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import piggyBank from '../../images/branded/piggy-bank.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { WarningMessageView } from '../../ui/messages/WarningMessageView';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { addBankAccount } from './addBankAccount';

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  text: { ...ovTypography('Body'), textAlign: 'center' },
});

export const BankAccountsNoAccountsScreen = () => {
  const dispatch = useAppDispatch();
  // The hook renders again when the window changes size, so the picture keeps filling the width
  // after a rotation.
  const { width } = useWindowDimensions();
  const appName = getAppName();

  // The picture's box is three quarters as high as it is wide: 400 wide gives 300 high. "contain"
  // fits the whole picture into it without cropping.
  return (
    <>
      <Image resizeMode="contain" source={piggyBank} style={{ height: width * 0.75, width }} />
      <View style={styles.content}>
        <Text style={styles.text}>
          {formatString(strings.bankReference_addBankAccountInfoText, appName)}
        </Text>
        <PrimaryButton
          onPress={() => dispatch(addBankAccount({ offersSupport: false }))}
          text={strings.bankReference_addBankAccount}
        />
        <WarningMessageView
          backgroundColor={Colors.contentBackground}
          iconTintColor={Colors.cardTitle}
          message={formatString(strings.bankReference_addBankAccountDisclaimer, appName)}
        />
      </View>
    </>
  );
};
