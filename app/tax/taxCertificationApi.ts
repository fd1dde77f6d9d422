import { strings } from '../core/i18n/strings';
import {
  DO_NOT_CONVERT_RESPONSE,
  jwtGet,
  jwtPost,
  parseJson,
  readRecord,
  requireSuccess,
  withoutNulls,
} from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import {
  TAX_FORM_CODES,
  type TaxCertificationData,
  type TaxForm,
  type TaxValidationError,
} from './taxCertificationRecords';

const CERTIFICATES = 'rest/participant/v3/tax-certificates';

/** Fails where certification is not offered, too. */
export const getTaxCertification = async (
  launchData: OvPtpLaunchData,
): Promise<TaxCertificationData> => {
  const { json } = await parseJson<{ readonly data?: TaxCertificationData | null } | null>(
    await jwtGet(launchData, CERTIFICATES),
  );
  const data = json?.data;
  if (!data?.certificationForms) {
    throw new Error('The answer holds no tax forms');
  }
  // The addresses of the forms go back as they came.
  const certificationForms = data.certificationForms
    .filter(form => !!form)
    .map(form => ({ ...form, fields: form.fields?.filter(field => !!field) }));
  return { ...withoutNulls<TaxCertificationData>(data), certificationForms };
};

/** What the service refuses of the form. An answer that neither takes it nor says why not fails. */
const sendForm = async (
  launchData: OvPtpLaunchData,
  path: string,
  body: object,
): Promise<readonly TaxValidationError[]> => {
  const response = await jwtPost(launchData, path, body, DO_NOT_CONVERT_RESPONSE);
  if (response.status !== 422) {
    requireSuccess(response);
    return [];
  }
  const { errors = [] } = await readRecord<{
    readonly errors?: readonly Partial<TaxValidationError>[];
  }>(response);
  if (errors.length === 0) {
    throw new Error('The form is refused without a reason');
  }
  return errors.map(({ fieldId = '', message = strings.error_generic }) => ({ fieldId, message }));
};

const pathOf = (form: TaxForm) => `${CERTIFICATES}/${TAX_FORM_CODES[form].toLowerCase()}`;

export const postTaxCertification = (launchData: OvPtpLaunchData, form: TaxForm, body: object) =>
  sendForm(launchData, pathOf(form), body);

export const validateTaxCertification = (
  launchData: OvPtpLaunchData,
  form: TaxForm,
  body: object,
) => sendForm(launchData, `${pathOf(form)}/validate`, body);

export const requestMultifactorEmailToken = async (
  launchData: OvPtpLaunchData,
  email: string,
): Promise<true> => {
  await jwtPost(launchData, 'rest/participant/v2/multi-factor', {
    type: 'EMAIL',
    context: 'TAX_CERTIFICATION',
    email,
  });
  return true;
};
