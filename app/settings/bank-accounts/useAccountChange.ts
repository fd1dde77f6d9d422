import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/store/hooks';
import { Alert } from '../../ui/messages/Alert';
import { useSubmission } from '../../ui/navigation/useSubmission';
import type { deleteBankAccount } from './bankAccountsActions';

/** Changes an account and leaves the page, or tells why it was not done. */
export const useAccountChange = (navigation: NavigationHandle, leave: () => void) => {
  const dispatch = useAppDispatch();
  const { isSubmitting, submit } = useSubmission(navigation);

  const change = (action: ReturnType<typeof deleteBankAccount>): void =>
    submit(
      () => dispatch(action),
      refusal => (refusal === undefined ? leave() : Alert.alert('', refusal)),
    );

  return { isSubmitting, change };
};
