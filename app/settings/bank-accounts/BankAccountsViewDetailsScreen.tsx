import { StyleSheet } from 'react-native';

import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import type { PaymentInstruction } from './bankAccountRecords';
import { deleteBankAccount, getBankAccounts } from './bankAccountsActions';
import { DetailedBankAccountViewComponent } from './DetailedBankAccountViewComponent';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS]: { readonly smooshedBankAccount: PaymentInstruction };
  }
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

export const BankAccountsViewDetailsScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS>) => {
  const dispatch = useAppDispatch();
  const { smooshedBankAccount } = getPassedNavigationProps(route);
  const deletionInProgress = useAppSelector(state => state.bankAccounts.deleteRequest.isRefreshing);

  const remove = () =>
    void dispatch(
      deleteBankAccount(smooshedBankAccount.paymentInstructionId, () => {
        void dispatch(getBankAccounts());
        popScreen(navigation);
      }),
    );

  return (
    <OvOuterScrollView contentContainerStyle={styles.content}>
      <DetailedBankAccountViewComponent
        deletionInProgress={deletionInProgress}
        onDeleteBankAccount={remove}
        smooshedBankAccount={smooshedBankAccount}
      />
    </OvOuterScrollView>
  );
};
