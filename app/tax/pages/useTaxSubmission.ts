import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppAction } from '../../core/store/types';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { showTaxOutcome, submitTaxCertificationForm } from '../taxCertificationActions';

/** Sends the form, completed by what was entered on this page, and shows what has come of it. */
export const useTaxSubmission = (navigation: NavigationHandle) => {
  const dispatch = useAppDispatch();
  const { isSubmitting, submit } = useSubmission(navigation);

  const submitForm = (lastAnswer: AppAction): void =>
    submit(
      () => {
        dispatch(lastAnswer);
        return dispatch(submitTaxCertificationForm());
      },
      errors => dispatch(showTaxOutcome(errors)),
    );

  return { isSubmitting, submitForm };
};
