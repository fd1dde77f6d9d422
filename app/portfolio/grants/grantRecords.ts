import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';

/** A grant as its award type lists it. */
export interface GrantSummary {
  readonly employeeGrantPK: string;
  readonly grantName?: string;
  /** Shown when there is no name. */
  readonly grantNumber?: string;
  readonly grantDate: string;
  readonly expired: boolean;
  /** Of a cash fund an amount in the fund's currency. */
  readonly outstandingQuantity: JsonNumber;
  readonly fundPK: string;
}

export interface GrantActivityRow {
  readonly activityDate: string;
  readonly activityDescription?: string;
  readonly activityReferenceNumber?: string;
  readonly primaryQuantity?: JsonNumber;
  readonly secondaryQuantity?: JsonNumber;
  readonly cashAmount?: JsonMoney;
  readonly grants?: readonly Pick<GrantSummary, 'grantName' | 'grantNumber'>[];
}

/** The events of one grant, or of all grants of an award type. */
export interface GrantActivity {
  readonly futureRows?: readonly GrantActivityRow[];
  readonly pastRows?: readonly GrantActivityRow[];
  /** Each quantity is then labelled with the name of its entitlement. */
  readonly hasVisibleSecondaryEntitlement?: boolean;
  readonly primaryEntitlementName?: string;
  readonly secondaryEntitlementName?: string;
}

/** A labelled value; the first of these fields that is present is the one to show. */
export interface GrantDetailDatum {
  readonly labelText: string;
  readonly valueMoney?: JsonMoney;
  readonly valueMoneyIsPerUnitAmount?: boolean;
  readonly valueNumberFP?: JsonNumber;
  /** "12.5" is 12.5 %. */
  readonly valuePercentage?: JsonNumber;
  readonly valueInteger?: number;
  readonly valueText?: string;
  readonly valueLocalDate?: string;
}

export interface GrantDetail {
  readonly awardTypeName: string;
  readonly simpleFundInfo?: SimpleFundInfo;
  readonly summaryData?: readonly GrantDetailDatum[];
  readonly activity?: GrantActivity;
}
