import { strings } from '../../core/i18n/strings';
import { Alert } from '../../ui/messages/Alert';
import { showErrorsAsAlert } from './showErrorsAsAlert';

/** Something entered that has to be mended, such as an amount above what there is. */
export interface PageError {
  readonly message: string;
  /** The field that the page tells it at; without one the alert does. */
  readonly field?: string;
}

/** What keeps the participant on a page: a plain text for a choice that has yet to be made. */
export type PageErrors = readonly (string | PageError)[];

/** Tells what a page lacks before it can be left, for the steps that a transaction can have. */
export type ValidateStep<KnownSteps extends (rawData: never) => readonly string[]> = (
  step: ReturnType<KnownSteps>[number],
  rawData: Parameters<KnownSteps>[0],
) => PageErrors;

export const errorsAtFields = (errors: PageErrors): readonly PageError[] =>
  errors.flatMap(error => (typeof error !== 'string' && error.field !== undefined ? error : []));

export const errorAtField = (errors: readonly PageError[], field: string): string | undefined =>
  errors.find(error => error.field === field)?.message;

/** Tells what the page does not tell itself. */
export const showPageErrors = (errors: PageErrors, onRead?: () => void): void => {
  const texts = errors.filter(error => typeof error === 'string');
  if (texts.length > 0) {
    showErrorsAsAlert(texts, onRead);
    return;
  }
  const messages = errors.flatMap(error =>
    typeof error !== 'string' && error.field === undefined ? error.message : [],
  );
  Alert.alert(
    strings.txWorkflow_genericErrorMessage_header,
    [...new Set(messages)].join('\n') || strings.txWorkflow_genericErrorMessage_body,
    [{ text: strings.button_ok, onPress: onRead }],
    { cancelable: true, onDismiss: onRead },
  );
};
