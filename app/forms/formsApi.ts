import { jwtGet, jwtPost, parseJson, throwOutcomeUnknown } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { Maybe } from '../core/values/valueTests';
import type { SentForm } from './formRecords';
import { PAYMENT_INSTRUCTIONS_WORKFLOW, type FormFlow } from './formsSlice';

/** Where each form begins. */
const FIRST_FORMS: Readonly<Record<FormFlow, string>> = {
  [PAYMENT_INSTRUCTIONS_WORKFLOW]: 'rest/participant/v2/payment-instructions/forms',
};

/** An answer that neither shows a page nor ends the form is a failure. */
const readForm = async (response: Response): Promise<SentForm> => {
  const { json } = await parseJson<Maybe<{ readonly data?: Maybe<SentForm> }>>(response);
  const form = json?.data;
  if (!form || !(form.formComplete || form.sections?.some(section => section?.sectionId))) {
    throw new Error('The answer holds no form');
  }
  return form;
};

export const initialGetForFlow = async (
  launchData: OvPtpLaunchData,
  flow: FormFlow,
): Promise<SentForm> => readForm(await jwtGet(launchData, FIRST_FORMS[flow]));

/** The service names the path in the form; it gets the form back whole. */
export const postForm = async (
  launchData: OvPtpLaunchData,
  path: string,
  form: SentForm,
): Promise<SentForm> =>
  // It was taken or refused: only the form would say which.
  readForm(await jwtPost(launchData, path, form)).catch(throwOutcomeUnknown);
