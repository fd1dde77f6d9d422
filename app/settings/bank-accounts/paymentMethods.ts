import type { Maybe } from '../../core/values/valueTests';
import type { PaymentDeliveryMethod, PaymentInstructionsData } from './bankAccountRecords';

/** One way of payment to one of the accounts, among which the participant chooses the default. */
export interface PaymentMethodItem {
  readonly deliveryMethod: PaymentDeliveryMethod;
  readonly userBankReferenceId: string;
  readonly maskedAccountNumber: string;
  readonly bankName: string;
  readonly isDefault: boolean;
}

export const flatPaymentMethodsList = (
  data: Maybe<PaymentInstructionsData>,
): readonly PaymentMethodItem[] =>
  (data?.paymentInstructions ?? []).flatMap(({ bankAccount, enabledDeliveryMethods = [] }) =>
    enabledDeliveryMethods.map(deliveryMethod => ({
      deliveryMethod,
      userBankReferenceId: String(deliveryMethod.userBankReferenceId),
      maskedAccountNumber: bankAccount?.accountIdentifier?.maskedIdentifier ?? '',
      bankName: bankAccount?.bankDetails?.bankName ?? '',
      isDefault: deliveryMethod.isDefault ?? false,
    })),
  );

/** Of several, the last one counts. */
export const defaultBankAccountId = (data: Maybe<PaymentInstructionsData>): string =>
  flatPaymentMethodsList(data)
    .filter(({ isDefault }) => isDefault)
    .at(-1)?.userBankReferenceId ?? '';
