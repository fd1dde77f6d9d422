/*
 * Describes certificates as the screens receive them: a short summary for lists, and a detail that
 * contains the same summary plus the facts of the issue and any legends. Quantities and dates stay
 * unformatted here; stockCertificateRows turns them into text.
 */
import type { JsonMoney, JsonNumber } from '../../core/values/money';

export interface StockCertificateSummary {
  readonly stockCertificatePK: string;
  readonly certificateNumber: string;
  /**
   * Year, month and day, as in '2024-01-05', which is shown as "Jan 5, 2024".
   */
  readonly stockCertificateDate: string;
  readonly issuedQuantity: JsonNumber;
  readonly stockDesignation?: string;
  readonly cancelled: boolean;
  /**
   * Date and reason are shown just when cancelled is true; cancellationRows ignores them
   * otherwise.
   */
  readonly cancelDate?: string;
  readonly cancelReasonDescription?: string;
  readonly issueReasonDescription?: string;
  /** How many common shares one share converts to. */
  readonly commonEquivalence?: JsonNumber;
  readonly currentValue?: JsonMoney;
  readonly amountInvested?: JsonMoney;
}

export interface StockCertificateLegend {
  readonly displayName: string;
  readonly legendText: string;
}

export interface StockCertificateDetail {
  readonly summary: StockCertificateSummary;
  readonly valuationsVisible: boolean;
  readonly companyName: string;
  readonly registrationName: string;
  /** The share transaction that issued the certificate. */
  readonly sotReferenceNumber?: string;
  readonly isotGroupPK?: string;
  readonly bsotPK?: string;
  readonly effectiveDate: string;
  readonly holdingPeriodStartDate?: string;
  /**
   * Also decides whether the summary's commonEquivalence is shown.
   */
  readonly convertsToDesignationName?: string;
  readonly hasVotingRights: boolean;
  /**
   * Shown when hasVotingRights is true, whatever stands here.
   */
  readonly votingShares?: JsonNumber;
  readonly issuedPricePerShare: JsonMoney;
  readonly parValue: JsonNumber;
  readonly legends?: readonly StockCertificateLegend[];
}
