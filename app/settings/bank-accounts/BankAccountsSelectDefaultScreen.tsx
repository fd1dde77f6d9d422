/*
 * Lets the participant pick one payment method out of those of all accounts and make it the
 * default. The rows come from the account record in the store, while the choice stays in local
 * state until it is applied. Applying sends setBankAccountAsDefault through useAccountChange,
 * which also supplies the submitting state and gets the callback that dismisses this modal.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { dismissModal, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { isStringPresent } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { TouchableWithoutFeedback } from '../../ui/buttons/touchables';
import { RadioButton } from '../../ui/choices/RadioButton';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import { CommonStyles } from '../../ui/theme/styles';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';
import { setBankAccountAsDefault } from './bankAccountsActions';
import { selectBankAccounts } from './bankAccountsSlice';
import { defaultBankAccountId, flatPaymentMethodsList } from './paymentMethods';
import { useAccountChange } from './useAccountChange';

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: Colors.cardBorderColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    gap: 16,
    padding: 16,
  },
  texts: { flex: 1 },
  method: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  account: ovTypography('Small'),
});

/** One payment method of one account, to which money goes unless the participant says otherwise. */
export const BankAccountsSelectDefaultScreen = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT>, 'navigation'>) => {
  // This screen starts no load when it opens; it shows what the store holds. A reload that follows
  // a change reaches the rows through this selector.
  const { data } = useAppSelector(selectBankAccounts);
  const { isSubmitting, change } = useAccountChange(navigation, () => dismissModal(navigation));
  // Holds only what was pressed here and is not filled with the current default. That keeps a
  // choice of the participant apart from a mark that merely shows the present state.
  const [chosenId, setChosenId] = useState('');

  const methods = flatPaymentMethodsList(data);
  // One that was deleted meanwhile is gone from the list once the service has refused it.
  const isChosen = methods.some(({ userBankReferenceId }) => userBankReferenceId === chosenId);
  // With the methods 11 (default) and 12, the mark starts at 11 and moves to 12 once that is
  // pressed. If 12 then drops out of the list, the mark falls back to 11. The strict comparison
  // works because flatPaymentMethodsList gives the ids as strings, even where the service wrote
  // numbers.
  const markedId = isChosen ? chosenId : defaultBankAccountId(data);

  // Sends nothing while the mark only shows the current default, or when the chosen method has
  // left the list. It tests isChosen rather than markedId for that reason.
  const apply = () => {
    if (isChosen) {
      change(setBankAccountAsDefault(chosenId));
    }
  };

  // A single method is already all there is to choose from, so the button is disabled then. During
  // a submission the rows are disabled too, which keeps the marked row the same as the one that
  // was sent.
  return (
    <>
      <View style={CommonStyles.pageHeaderInfoMessage}>
        <Text style={CommonStyles.pageHeaderInfoMessageTextLeft}>
          {formatString(strings.bankReference_chooseDefaultMethodInstruction, getAppName())}
        </Text>
      </View>
      <OvOuterScrollView
        backgroundColor={Colors.contentBackground}
        footer={
          <Footer>
            <PrimaryButton
              isDisabled={methods.length === 1}
              onPress={apply}
              showSpinner={isSubmitting}
              text={strings.button_apply}
            />
          </Footer>
        }
      >
        {methods.map(({ userBankReferenceId, deliveryMethod, bankName, maskedAccountNumber }) => (
          <TouchableWithoutFeedback
            accessibilityRole="radio"
            accessibilityState={{
              checked: userBankReferenceId === markedId,
              disabled: isSubmitting,
            }}
            disabled={isSubmitting}
            key={`list_choice_${userBankReferenceId}`}
            onPress={() => setChosenId(userBankReferenceId)}
          >
            <View style={styles.row}>
              <RadioButton isSelected={userBankReferenceId === markedId} />
              <View style={styles.texts}>
                <WholeWords style={styles.method}>{deliveryMethod.label}</WholeWords>
                {isStringPresent(bankName) && <Text style={styles.account}>{bankName}</Text>}
                <Text style={styles.account}>{maskedAccountNumber}</Text>
              </View>
            </View>
          </TouchableWithoutFeedback>
        ))}
      </OvOuterScrollView>
    </>
  );
};
