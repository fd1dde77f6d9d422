/*
 * Puts an add button into the header that starts adding a bank account. It passes `offersSupport:
 * true`, whereas the button on the page without accounts passes false to the same action.
 */
import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import { HeaderRightButton } from '../../ui/navigation/HeaderRightButton';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { addBankAccount } from './addBankAccount';

export const BankAccountsHeaderAddButton = () => {
  const dispatch = useAppDispatch();

  return (
    <HeaderRightButton
      onPress={() => dispatch(addBankAccount({ offersSupport: true }))}
      testID={tID('addBankAccountButton')}
      text={strings.button_add}
      textStyle={{ color: Colors.navBarButton }}
    />
  );
};
