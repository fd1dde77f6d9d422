import { pathSegment } from '../../core/net/participantApi';
import { DO_NOT_CONVERT_RESPONSE, getRecord, jwtDelete, jwtPatch } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { Identifier, PaymentInstructionsData } from './bankAccountRecords';

const PAYMENT_INSTRUCTIONS = 'rest/participant/v2/payment-instructions';

export const getPaymentInstructions = async (
  launchData: OvPtpLaunchData,
): Promise<PaymentInstructionsData> => {
  const { data } = await getRecord<{ readonly data?: PaymentInstructionsData }>(
    launchData,
    PAYMENT_INSTRUCTIONS,
  );
  if (!data) {
    throw new Error('The answer holds no bank accounts');
  }
  return data;
};

/** Completes with a refusal, too: it can tell the participant why. */
export const deleteBankAccount = (
  launchData: OvPtpLaunchData,
  paymentInstructionId: Identifier,
): Promise<Response> =>
  jwtDelete(
    launchData,
    `${PAYMENT_INSTRUCTIONS}/${pathSegment(paymentInstructionId)}`,
    undefined,
    DO_NOT_CONVERT_RESPONSE,
  );

export const setBankAccountAsDefault = async (
  launchData: OvPtpLaunchData,
  userBankReferenceId: Identifier,
): Promise<void> => {
  const change = [{ op: 'replace', path: '/default', value: 'true' }];
  const path = `${PAYMENT_INSTRUCTIONS}/${pathSegment(userBankReferenceId)}`;
  await jwtPatch(launchData, path, change);
};
