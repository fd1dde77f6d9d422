import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppAction } from '../../core/store/types';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { showTaxOutcome, submitTaxCertificationForm } from '../taxCertificationActions';
import { selectIsReCertifying } from '../taxCertificationSlice';

/** At sign-in nothing lies beneath that could tell: whoever sends the form again finds out. */
const stay = () => {};

/** Sends the form, completed by what was entered on this page, and shows what has come of it. */
export const useTaxSubmission = (navigation: NavigationHandle) => {
  const dispatch = useAppDispatch();
  const isReCertifying = useAppSelector(selectIsReCertifying);
  const { isSubmitting, submit } = useSubmission(navigation, isReCertifying ? undefined : stay);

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
