import type { FundName } from './funds';
import type { ReleaseMethod, Transaction } from './transactions';

/**
 * What a participant was given or bought, and did with it, as plain facts. Everything that the service
 * tells is worked out from them.
 */

export type Vest = {
  readonly date: string;
  readonly quantity: number;
  /** Units that dividends have added; they vest along. */
  readonly dividendUnits?: number;
  /** Only if the company reaches its goals. */
  readonly potential?: boolean;
};

export type DocumentFormat = 'HTML' | 'PDF' | 'DOCX' | 'XLSX';

/** What is read and signed for a grant, and how. */
export type Agreement = {
  readonly method: 'AGREE_TO_ALL' | 'AGREE_TO_EACH' | 'CANNOT_AGREE';
  readonly declining?: 'DECLINE' | 'DECLINE_WITH_REASON';
  readonly format: DocumentFormat;
  readonly otherDocuments: readonly { readonly name: string; readonly format: DocumentFormat }[];
};

export type Grant = {
  readonly employeeGrantPK: string;
  readonly name: string;
  readonly number: string;
  readonly date: string;
  readonly fund: FundName;
  /** Only options have a price. */
  readonly price?: number;
  /** Of a share on the grant's date. */
  readonly priceAtGrant?: number;
  readonly vests: readonly Vest[];
  readonly endsOn?: string;
  /** When its savings contract was ended. */
  readonly givenUpOn?: string;
  /** What is not usual about exercising it. */
  readonly exercise?: {
    /** The tax-advantaged grant that has to be exercised in full before this one. */
    readonly waitsFor?: string;
    /** That the company has approved in place of the original one, where the participant wishes. */
    readonly adjustedPrice?: number;
    readonly isSettledInCash?: boolean;
    readonly canBeforeVesting?: boolean;
  };
  /** The participant chooses how the next vest is released, for the grant or vest by vest. */
  readonly releaseElection?: 'GRANT' | 'TRANCHE';
  /** In which ways its vests may be released; usually in all. */
  readonly releaseMethods?: readonly ReleaseMethod[];
  /** Still to be accepted, in this way. */
  readonly acceptance?:
    | 'ONLINE'
    | 'ELECTRONIC_SIGNATURE'
    | 'ELECTRONIC_SPOUSAL_SIGNATURE'
    | 'PRINTED';
  readonly agreement?: Agreement;
  /** Not in the portfolio until it is accepted. */
  readonly isOffer?: boolean;
};

export type AwardType = {
  readonly awardTypePK: string;
  readonly name: string;
  /** What the grants are counted in, as in "250 options". */
  readonly unit: string;
  readonly grants: readonly Grant[];
  readonly dividendUnitName?: string;
  readonly isSaye?: boolean;
  readonly outOfBalance?: boolean;
  readonly footnote?: string;
};

/** Shares bought at one time with one kind of money. */
export type Lot = {
  readonly date: string;
  readonly quantity: number;
  readonly moneySource: string;
  readonly vestsOn?: string;
  readonly unrestrictedOn?: string;
  /** For each share; most plans buy at a discount. */
  readonly pricePaid?: number;
};

type EnrollmentStatus =
  | 'ELIGIBLE'
  | 'ENROLLED'
  | 'SUSPENDED'
  | 'UNENROLLED'
  | 'PENDING'
  | 'PENDING_DOCS';

type Offering = {
  readonly subscriptionId: number;
  readonly start: string;
  readonly end: string;
  readonly windowStart: string;
  readonly windowEnd: string;
};

export type Contribution = {
  readonly type: 'CURRENCY' | 'PERCENT';
  readonly value: number;
  readonly monthlyAmount: number;
  readonly since: string;
  /** Paused or replaced on that day. */
  readonly until?: string;
  readonly keepsAtMaximum?: boolean;
};

/** Where the participant stands in an offering, or in the plan as a whole when it has none. */
export type Enrollment = {
  readonly status: EnrollmentStatus;
  readonly offering?: Offering;
  readonly contribution?: Contribution;
  /** What was contributed before, oldest first. */
  readonly earlier?: readonly Contribution[];
  /** What was saved until then and not yet invested went back to the participant. */
  readonly refundedOn?: string;
  /** Asked for already, for the end of the offering. */
  readonly endsAs?: 'SUSPENDED' | 'UNENROLLED';
};

/** Not every company asks for a least contribution. */
type Limits = { readonly minimum?: number; readonly maximum: number };

/** What a plan asks and allows of who takes part in it. */
export type PlanTerms = {
  /** For each pay, or of a plan with contribution periods for the whole period. */
  readonly cash?: Limits;
  readonly percent?: Limits;
  /** In money, for a share of the pay. */
  readonly ceiling?: number;
  readonly hasFractions?: boolean;
  readonly mayNot?: 'INCREASE' | 'DECREASE';
  /** An enrolment holds for the next offering too. */
  readonly isEvergreen?: boolean;
  /** What is to be read before joining. */
  readonly reading?: readonly ('PAGE' | 'MESSAGES' | 'TERMS')[];
  readonly changesLeft?: number;
  readonly pausesLeft?: number;
  /** What becomes of the money saved, for who pauses or leaves. */
  readonly cashActions?: readonly ('PURCHASE' | 'REFUND')[];
  readonly asksInsiders?: boolean;
  /** Nothing can be changed until the next purchase is through. */
  readonly isBlocked?: boolean;
};

export type PurchasePlan = {
  readonly savingsPlanId: number;
  readonly type: 'PTPM' | 'US_423' | 'NQ_OFRN' | 'UK_SIP';
  readonly level: 'OFFERING' | 'SAVINGS_PLAN';
  readonly name: string;
  /** In which ways shares are sold: when the participant says, or all together; usually the first. */
  readonly sales?: readonly ('REALTIME' | 'BULK')[];
  /** The participant may say which acquisitions go. */
  readonly picksAcquisitions?: boolean;
  /** To how many decimal places shares are counted; usually only whole ones are traded. */
  readonly decimalPlaces?: number;
  /** Kinds of money whose shares the plan does not let go. */
  readonly closedSources?: readonly string[];
  /** Usually 1 to 15 % of the pay. */
  readonly terms?: PlanTerms;
  /** Contributions that wait for the next purchase belong to the first fund. */
  readonly funds: readonly { readonly fund: FundName; readonly lots: readonly Lot[] }[];
  readonly enrollments: readonly Enrollment[];
};

export type Certificate = {
  readonly stockCertificatePK: string;
  readonly number: string;
  readonly date: string;
  readonly quantity: number;
  readonly fund: FundName;
  readonly designation: string;
  /** The designation into which the shares may be turned. */
  readonly convertsTo?: string;
  readonly pricePaid: number;
  readonly issueReason: string;
  readonly reference?: string;
  readonly isotGroupPK?: string;
  readonly cancelled?: { readonly date: string; readonly reason: string };
  readonly legends?: readonly { readonly displayName: string; readonly legendText: string }[];
};

/** An account at the Zalbrook firm, which one edition shows. */
export type RetailAccount = {
  readonly holdingsType: 'ZBPW' | 'ZBWC' | 'VENTREL';
  readonly accountNumber: string;
  readonly accountType: string;
  readonly accountState: 'OPENED' | 'PENDING' | 'FLAGGED';
  readonly category: string;
  readonly accountLabel: string;
  /** The shares that have come in; together they are what the account holds. */
  readonly deposits: readonly {
    readonly date: string;
    readonly fund: FundName;
    readonly quantity: number;
  }[];
};

/** A UK savings contract: a monthly saving for some years, and options at a fixed price. */
export type SavingsContract = {
  readonly contractPK: string;
  readonly employeeGrantPK: string;
  readonly contractApplicationPK?: string;
  readonly name: string;
  readonly number: string;
  readonly status:
    | 'MIGRATING'
    | 'ACTIVE'
    | 'CANCELLED'
    | 'FUNDED'
    | 'CLOSED'
    | 'CLOSED_SAVINGS_RETURNED';
  readonly start: string;
  readonly termInYears: number;
  readonly monthlyAmount: number;
  /** More than the monthly amount, when the company had to scale the applications back. */
  readonly appliedFor?: number;
  readonly optionPrice: number;
  readonly fund: FundName;
  readonly isSuspended?: boolean;
  /** The latest months that were due but not paid. */
  readonly missedMonths?: number;
  /** When it was cancelled or closed before its time. */
  readonly endedOn?: string;
  /** Rarer events, such as deposits into the account that feeds the contract. */
  readonly otherEvents?: readonly {
    readonly eventType: string;
    readonly date: string;
    readonly cash: number;
    readonly withdrawalFees?: number;
    readonly feederDepositDate?: string;
  }[];
};

/** An invitation to apply for a savings contract, within a window. */
export type ContractOffer = {
  readonly contractDefinitionPK: string;
  readonly contractInvitationPK: string;
  readonly name: string;
  readonly start: string;
  readonly windowStart: string;
  readonly windowEnd: string;
  readonly termsInYears: readonly number[];
  /** Applications for more each month are scaled back to it, once they have closed. */
  readonly scaledBackTo?: number;
  readonly fund: FundName;
  readonly applications: readonly {
    readonly contractApplicationPK: string;
    readonly termInYears: number;
    readonly monthlyAmount: number;
  }[];
};

export type Holdings = {
  readonly summaryType: 'QUANTITY_ONLY' | 'VALUE_ONLY' | 'QUANTITY_VALUE' | 'VALUE_QUANTITY';
  readonly awardTypes: readonly AwardType[];
  readonly plans: readonly PurchasePlan[];
  readonly certificates: readonly Certificate[];
  readonly savingsContracts: readonly SavingsContract[];
  readonly contractOffers: readonly ContractOffer[];
  readonly retailAccounts: readonly RetailAccount[];
  /** What the company asks of who takes something out of its plans. */
  readonly leaving?: {
    readonly isAfterEmployment?: boolean;
    readonly needsPreclearance?: boolean;
    readonly needsDirectionForm?: boolean;
    /** Money can only be wired, to where the country of the participant allows. */
    readonly isUnderCurrencyControl?: boolean;
  };
  /** All that was done with these holdings; their own facts stay as they were before. */
  readonly transactions: readonly Transaction[];
};

export const NOTHING: Holdings = {
  summaryType: 'VALUE_QUANTITY',
  awardTypes: [],
  plans: [],
  certificates: [],
  savingsContracts: [],
  contractOffers: [],
  retailAccounts: [],
  transactions: [],
};
