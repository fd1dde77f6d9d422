/*
 * Shows one account in full and lets the participant delete it. The account arrives with the
 * route, the detail component asks for confirmation, and the deletion then runs through
 * useAccountChange, which gets the callback that pops this screen.
 */
import { StyleSheet } from 'react-native';

import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS } from '../../core/navigation/routeNames';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import type { PaymentInstruction } from './bankAccountRecords';
import { deleteBankAccount } from './bankAccountsActions';
import { DetailedBankAccountViewComponent } from './DetailedBankAccountViewComponent';
import { useAccountChange } from './useAccountChange';

/**
 * Adds this route's props to the shared RouteProps, so the compiler checks what is passed for it.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS]: { readonly smooshedBankAccount: PaymentInstruction };
  }
}

/**
 * Lets short content fill the scroll view, without which the detail page could not push its
 * deletion button to the bottom.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });

export const BankAccountsViewDetailsScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS>) => {
  const { smooshedBankAccount } = getPassedNavigationProps(route);
  const { isSubmitting, change } = useAccountChange(navigation, () => popScreen(navigation));

  return (
    <OvOuterScrollView contentContainerStyle={styles.content}>
      <DetailedBankAccountViewComponent
        deletionInProgress={isSubmitting}
        onDeleteBankAccount={() =>
          change(deleteBankAccount(smooshedBankAccount.paymentInstructionId))
        }
        smooshedBankAccount={smooshedBankAccount}
      />
    </OvOuterScrollView>
  );
};
