/*
 * Lists the participant's bank accounts from the store and leads on to the pages that change them.
 * The record is loaded when the screen mounts and again on refresh, and RecordPage hands its data
 * to a render function that picks the list or the page for no accounts. Pressing an account opens
 * its details with the whole account passed along, so that page needs no lookup of its own.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT,
  SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS,
} from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { isPopulatedArray } from '../../core/values/valueTests';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { RecordPage } from '../../ui/pages/RecordPage';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import type { PaymentInstructionsData } from './bankAccountRecords';
import { getBankAccounts } from './bankAccountsActions';
import { BankAccountsNoAccountsScreen } from './BankAccountsNoAccountsScreen';
import { selectBankAccounts } from './bankAccountsSlice';
import { flatPaymentMethodsList } from './paymentMethods';
import { SimplifiedBankAccountViewComponent } from './SimplifiedBankAccountViewComponent';

const styles = StyleSheet.create({
  information: { ...ovTypography('Small'), marginHorizontal: 16, marginTop: 16 },
  button: { margin: 16 },
});

/**
 * The button for the default counts payment methods over all accounts, not accounts. One account
 * with two methods shows it, and so do two accounts with one method each, but a single method
 * leaves nothing to choose.
 */
const BankAccountsViewScreen = ({ data }: { readonly data: PaymentInstructionsData }) => (
  <>
    <Text style={styles.information}>
      {formatString(strings.bankReference_setupDestinationAccounts, getAppName())}
    </Text>
    <View testID={tID('listOfBankAccounts')}>
      {data.paymentInstructions?.map(account => (
        <DrawingGuard key={account.paymentInstructionId} subject={account}>
          <SimplifiedBankAccountViewComponent
            account={account}
            onPress={() =>
              pushScreen(SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS, { smooshedBankAccount: account })
            }
          />
        </DrawingGuard>
      ))}
    </View>
    {flatPaymentMethodsList(data).length > 1 && (
      <PrimaryButton
        onPress={() => pushScreen(SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT, {})}
        outerStyle={styles.button}
        text={strings.bankReference_changeDefaultPaymentMethod}
      />
    )}
  </>
);

/** Where the participant's money is sent. */
export const BankAccountsScreenContainer = () => {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectBankAccounts);
  // Calls getBankAccounts without an argument, so a refresh loads afresh and nothing that
  // onRefresh may pass can end up as keepData.
  const load = () => void dispatch(getBankAccounts());

  // Runs on mount, as dispatch stays the same. It does not use load, which is a new function on
  // each render: as a dependency that would start another request after every change of the
  // record.
  useEffect(() => {
    void dispatch(getBankAccounts());
  }, [dispatch]);

  return (
    <RecordPage onRefresh={load} record={accounts}>
      {(data, refreshControl) => {
        // A record that has loaded may still hold no accounts. Both the background and the content
        // follow this one value, so they can't disagree.
        const hasAccounts = isPopulatedArray(data.paymentInstructions);
        return (
          <OvOuterScrollView
            backgroundColor={hasAccounts ? Colors.outsideBackground : Colors.contentBackground}
            refreshControl={refreshControl}
          >
            {hasAccounts ? (
              <BankAccountsViewScreen data={data} />
            ) : (
              <BankAccountsNoAccountsScreen />
            )}
          </OvOuterScrollView>
        );
      }}
    </RecordPage>
  );
};
