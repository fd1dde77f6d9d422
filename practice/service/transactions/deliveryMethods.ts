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

/** Nothing can be sent without its destination. Only currency control decides where money goes. */
export const lacksDestination = (delivery: DeliveryInstructions): boolean =>
  [delivery.shareDeliveryMethod, delivery.adrDeliveryMethod, delivery.cashDeliveryMethod].some(
    code =>
      code &&
      isDeliveryMethod(code) &&
      !delivery[METHODS[code]] &&
      !(METHODS[code] === 'bankReference' && delivery.currencyControlPK),
  );
