import type { DeliveryInstructions } from '../../../app/transactions/delivery/deliveryRecords';

/** The ways of delivery, and what each goes to. */
export const METHODS = {
  SHARES_ZB_BROKERAGE_ACNT: 'zbBrokerageAccount',
  SHARES_BBS_TO_BROKER: 'brokerageReference',
  SHARES_MAIL_TO_PARTICIPANT: 'address',
  SHARES_SRN: 'srnReference',
  CASH_ACH: 'bankReference',
  CASH_EFT: 'bankReference',
  CASH_BACS: 'bankReference',
  CASH_EUR: 'bankReference',
  CASH_WIRE: 'bankReference',
  CASH_MAIL_TO_PARTICIPANT: 'address',
  CASH_ZB_BROKERAGE_ACNT: 'zbBrokerageAccount',
} as const;

export type DeliveryMethod = keyof typeof METHODS;

export const isDeliveryMethod = (code: string): code is DeliveryMethod => code in METHODS;

/** Money cannot be sent to a bank without the account there. */
export const lacksAccount = ({
  cashDeliveryMethod: code,
  bankReference,
}: DeliveryInstructions): boolean =>
  !!code && isDeliveryMethod(code) && METHODS[code] === 'bankReference' && !bankReference;
