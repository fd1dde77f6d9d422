import type { JsonMoney, JsonNumber } from '../../../core/values/money';
import type { OrderChangeRequest } from '../../order-change/orderChangeRequest';
import type { OrderSubType } from '../../orders/orderAttributes';

/** What a transaction brought; each amount only when there is one. */
export interface ProceedsSummary {
  readonly unvestedShareQuantity?: JsonNumber;
  readonly shareQuantity?: JsonNumber;
  readonly adrQuantity?: JsonNumber;
  readonly moneyValue?: JsonMoney;
}

/** The field that holds the key of an entry, by its kind. */
const KEY_FIELDS = {
  /** An exercise. */
  ISOT: 'isotGroupPK',
  /** A release. */
  BSOT: 'bsotPK',
  BSOT_ELECTION: 'bsotElectionPK',
  OFFERING_RELEASE: 'bsotPK',
  /** A sale or transfer out of a savings plan. */
  WITHDRAWAL: 'spfWithdrawalPK',
  WITHDRAWAL_REALTIME_TRANSACTION: 'realtimeTransactionPK',
} as const;

export type TxApiType = keyof typeof KEY_FIELDS;

/** A transaction in short: an entry of the history, and the head of each detail record. */
export interface TxListItem {
  readonly txApiType: TxApiType;
  readonly isotGroupPK?: string;
  readonly bsotPK?: string;
  readonly bsotElectionPK?: string;
  readonly spfWithdrawalPK?: string;
  readonly realtimeTransactionPK?: string;
  readonly txNoun?: string;
  readonly referenceNumber?: string;
  readonly transactionDate?: string;
  readonly createdInstant?: string;
  /** "OPEN", "PROCESSED", "OUTSIDE_BROKER" and others; `statusDescription` words it. */
  readonly status?: string;
  readonly statusDescription?: string;
  readonly statusComplete?: boolean;
  readonly statusCancelled?: boolean;
  readonly statusExpired?: boolean;
  /** Withdrawn, but not paid out yet. */
  readonly statusPendingDistribution?: boolean;
  /** Of a withdrawal a percentage, an amount of money or a number of shares or units. */
  readonly quantity?: JsonNumber;
  readonly awardNamePlural?: string;
  readonly awardTypeOrPlanNames?: string;
  readonly actionDescription?: string;
  readonly bsotMethod?: string;
  readonly isotMethodStyle?: string;
  /** What the participant still has to pay for an exercise. */
  readonly openHoldStyleAmountPending?: JsonMoney;
  readonly pendingTxOrderFilledSoFar?: JsonNumber;
  readonly pendingTxOrderMaximum?: JsonNumber;
  readonly pendingTxOrderSubType?: OrderSubType;
  readonly settlementDate?: string;
  readonly proceedsSummaries?: readonly ProceedsSummary[];
  readonly withdrawalType?: string;
  readonly withdrawalQuantityType?: 'PERCENT' | 'DOLLARS' | 'UNITS';
  readonly fundType?: string;
  readonly fundCurrency?: string;
  readonly shareWithdrawal?: boolean;
  readonly symbol?: string;
  readonly exchange?: string;
  readonly orderReferenceNumber?: string;
  /** What may be done to the order; "CANCEL" takes back the whole exercise. */
  readonly changeTypesAllowed?: readonly ('CANCEL' | 'CHANGE_ORDER' | 'CANCEL_ORDER')[];
  readonly orderChangeRequest?: OrderChangeRequest;
}

/** Nothing for a kind of entry that the app does not know. */
export const getUniqueIdentifierFor = (txListItem: TxListItem): string | undefined =>
  txListItem[KEY_FIELDS[txListItem.txApiType]];

/** Tells transactions apart; two kinds may number theirs alike. */
export const getTxKey = (txListItem: TxListItem): string =>
  `${txListItem.txApiType}_${getUniqueIdentifierFor(txListItem) ?? ''}`;

/** Dividends that grew with an award are released in cash. */
export const isAccruedCashRelease = ({ bsotMethod }: TxListItem): boolean =>
  bsotMethod === 'ACCRUED_CASH_DIVIDEND_RELEASE' ||
  bsotMethod === 'ACCRUED_CASH_DIVIDEND_PAYROLL_RELEASE';

export const didTransactionOriginateWithExternalBroker = ({ status }: TxListItem): boolean =>
  status === 'OUTSIDE_BROKER';

export const isCancelledOrExpired = ({ statusCancelled, statusExpired }: TxListItem): boolean =>
  !!statusCancelled || !!statusExpired;
