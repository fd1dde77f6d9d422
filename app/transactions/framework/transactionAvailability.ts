/** Whether something could be done at all, and whether the participant may do it now. */
export interface TransactionAvailability {
  readonly allowed: boolean;
  readonly possible: boolean;
}

export const isAvailable = (transaction: TransactionAvailability | undefined): boolean =>
  !!transaction?.allowed && transaction.possible;
