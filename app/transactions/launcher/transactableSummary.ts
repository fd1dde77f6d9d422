import type { JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { TransactionAvailability } from '../framework/transactionAvailability';
import type { SotOriginKey } from '../release/election/bsotElectionRecords';

/** A fund of a savings plan with something to withdraw. */
export interface WithdrawableFund {
  readonly simpleFundInfo: SimpleFundInfo;
  readonly withdrawableRestrictedOnly: JsonNumber;
  readonly withdrawableUnrestrictedOnly: JsonNumber;
  readonly withdrawableIncludingRestricted: JsonNumber;
}

export interface WithdrawableSummary {
  readonly sellSharesRealtime?: TransactionAvailability;
  readonly sellSharesBulk?: TransactionAvailability;
  readonly transferShares?: TransactionAvailability;
  readonly transferCash?: TransactionAvailability;
  readonly funds?: readonly WithdrawableFund[];
}

/** Options or rights that can be exercised together. */
export interface OpenExercise {
  readonly availability?: TransactionAvailability;
  readonly employeeGrantPKs?: readonly string[];
  /** Heads the exercise, and its button. */
  readonly label: string;
  readonly components?: readonly {
    readonly availableQuantity: JsonNumber;
    readonly awardNamePlural: string;
  }[];
}

/** A release for which the participant may choose what becomes of the shares. */
export interface OpenReleaseElection {
  readonly availability?: TransactionAvailability;
  readonly sotOrigins?: readonly {
    readonly sotOriginKey: SotOriginKey;
    readonly grantName?: string;
    readonly grantNumber?: string;
  }[];
  readonly electLabel: string;
  readonly method?: string;
  readonly methodLabel?: string;
  /** Who chose the method: "ELECTED", "PTP_DEFAULT", "BSOT_CONFIG_DEFAULT". */
  readonly methodSource?: string;
  readonly electionWindowEnd?: string;
  readonly totalQuantity: JsonNumber;
  readonly awardNamePlural: string;
  readonly eventDate: string;
}

/** One future vest. */
export interface ElectableTranche {
  readonly trancheId: string;
  readonly vestLocalDate: string;
  readonly quantity: JsonNumber;
  readonly electedReleaseMethodCode?: string;
  readonly electedReleaseMethodDescription?: string;
  readonly permittedReleaseMethods?: readonly string[];
  /** What becomes of a fraction of a share; usually it is paid. */
  readonly settlementElectionTypeCode?: 'FRACTIONALSHARES' | 'CASH';
}

/** How the shares of future vests are to be released. */
export interface TrancheLevelBsotElections {
  readonly electionsByTranche?: readonly {
    readonly employeeGrantPK: string;
    readonly grantLabel: string;
    readonly awardNamePlural?: string;
    readonly tranches?: readonly ElectableTranche[];
  }[];
  /** The names of the release methods, by their code. */
  readonly releaseMethodDictionary?: Readonly<Record<string, string>>;
  readonly disclaimer?: string;
  readonly secondDisclaimer?: string;
  readonly fractionalSettlementElectionEnabled?: boolean;
}

/** What the participant can do now. */
export interface TransactableSummary {
  readonly withdrawableSummary?: WithdrawableSummary;
  readonly isotCreates?: readonly OpenExercise[];
  readonly bsotElections?: readonly OpenReleaseElection[];
  readonly trancheLevelBsotElections?: TrancheLevelBsotElections;
}

const onlyGrantOf = ({ employeeGrantPKs = [] }: OpenExercise): string | undefined =>
  employeeGrantPKs.length === 1 ? employeeGrantPKs[0] : undefined;

/** The grants that are offered by themselves. */
export const getSingleGrantPKs = (summary: Maybe<TransactableSummary>): readonly string[] =>
  (summary?.isotCreates ?? []).flatMap(exercise => onlyGrantOf(exercise) ?? []);
