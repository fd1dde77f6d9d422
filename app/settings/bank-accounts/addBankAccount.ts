/*
 * Starts the form for a new bank account if the loaded record allows it, and otherwise shows an
 * alert with the reason. The form workflow gets a callback that loads the accounts again, so that
 * the list can show the new one.
 */
import { strings } from '../../core/i18n/strings';
import type { AppThunk } from '../../core/store/types';
import { getFirstValidString } from '../../core/values/texts';
import { launchFormSchemaWorkflow } from '../../forms/formsActions';
import { PAYMENT_INSTRUCTIONS_WORKFLOW } from '../../forms/formsSlice';
import { openSupportPage } from '../../ui/html/openSupportPage';
import { Alert } from '../../ui/messages/Alert';
import { getBankAccounts } from './bankAccountsActions';
import { selectBankAccounts } from './bankAccountsSlice';

/** Opens the form, or says why not. Until the accounts are known nobody can say whether it may open. */
export const addBankAccount =
  ({ offersSupport }: { readonly offersSupport: boolean }): AppThunk =>
  (dispatch, getState) => {
    // Data that has not been loaded takes the same path as a refusal, with the general text as its
    // reason.
    const { data } = selectBankAccounts(getState());
    if (data?.addBankAccountsAllowed) {
      dispatch(
        launchFormSchemaWorkflow(
          PAYMENT_INSTRUCTIONS_WORKFLOW,
          strings.form_schema_payment_instructions_flow_title,
          () => void dispatch(getBankAccounts()),
        ),
      );
      return;
    }
    // The service's own warning comes first, and the general text covers a missing one.
    const reason = getFirstValidString(
      data?.warningForCannotAddBankAccount,
      strings.general_tryLaterOrContactServiceTeam,
    );
    // Put before the OK button, and only for callers that ask for it.
    const support = { text: strings.general_openSupportPage, onPress: openSupportPage };
    const buttons = [...(offersSupport ? [support] : []), { text: strings.button_ok }];
    Alert.alert('', reason, buttons, { cancelable: true });
  };
