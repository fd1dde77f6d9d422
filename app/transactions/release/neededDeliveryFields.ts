/*
 * Works out which delivery fields a release method calls for, by looking up what it delivers and
 * putting the ADR or share field in place of SHARES. Without an option the answer is empty.
 */
import type { Maybe } from '../../core/values/valueTests';
import type { NeededDeliveryMethodFields } from '../delivery/deliveryRecords';

const SHARES = 'SHARES';

/** What each way of releasing delivers; of any other nothing has to be asked. */
const DELIVERIES: Readonly<Record<string, readonly (typeof SHARES | 'CASH' | 'COMPANY_EXEC')[]>> = {
  NO_TXS_WH: [SHARES],
  SELL_FOR_TXS: [SHARES],
  PAY_FOR_TXS_SPRT: [SHARES],
  PAY_TXS_FEES_THROUGH_PAYROLL: [SHARES],
  WH_FOR_TXS_KEEP_BLNC_SELL_FOR_FEES: [SHARES],
  WH_FOR_TXS_KEEP_BLNC_PAY_FEES_SPRT: [SHARES],
  WH_FOR_TXS_SELL_FOR_FEES_REFUND_EXCESS_WITHHELD: [SHARES],
  HOLD_AND_PAY_TXS_FEES_THROUGH_ESPP: [SHARES],
  SAYE_SELL_FOR_TXS: [SHARES, 'CASH'],
  SELL_ALL: ['CASH'],
  WH_FOR_TXS_SELL_BLNC: ['CASH'],
  RETURN_OF_SAVINGS: ['CASH'],
  SAYE_SELL_ALL: ['CASH'],
  PAYROLL: ['COMPANY_EXEC'],
};

interface ReleaseMethod {
  readonly method: string;
  readonly askForDonateResidualToCharity?: Maybe<boolean>;
}

export const getNeededDeliveryMethodFieldsFromFields = (
  option: Maybe<ReleaseMethod>,
  deliverAsAdr: Maybe<boolean>,
): NeededDeliveryMethodFields => {
  if (!option) {
    return [];
  }
  // Object.hasOwn keeps inherited names out: constructor would otherwise yield a function, which
  // has no map.
  const delivered = Object.hasOwn(DELIVERIES, option.method) ? DELIVERIES[option.method] : [];
  const shareField = deliverAsAdr ? 'ADR' : 'SHARE';
  // The order is that of the table, with the donation last: SAYE_SELL_FOR_TXS with ADRs and the
  // donation asked for gives ADR, CASH, DONATE_RESIDUAL_TO_CHARITY.
  return [
    ...(delivered ?? []).map(asset => (asset === SHARES ? shareField : asset)),
    ...(option.askForDonateResidualToCharity ? (['DONATE_RESIDUAL_TO_CHARITY'] as const) : []),
  ];
};
