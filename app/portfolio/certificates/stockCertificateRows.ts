/*
 * Turns certificate records into the texts and labelled rows that the screens show. The functions
 * are pure: they format what they are given, and the order of the returned array is the order on
 * the screen. Missing facts are treated in two ways: some rows are left out altogether, others
 * stay with an undefined value, which LabelledValue permits.
 */
import { withRemark } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount, formatJsonNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import type { LabelledValue } from '../components/LabelledValueRows';
import type { StockCertificateDetail, StockCertificateSummary } from './stockCertificateRecords';

/** "250 Shares (Common Shares)" */
export const certificateSharesText = ({
  issuedQuantity,
  stockDesignation,
}: StockCertificateSummary): string =>
  withRemark(
    formatString(strings.portfolio_stockCertificate_listShares, formatJsonNumber(issuedQuantity)),
    stockDesignation,
  );

/** With the reference of the share transaction that issued the certificate. */
export const issueReasonText = ({ summary, sotReferenceNumber }: StockCertificateDetail): string =>
  withRemark(summary.issueReasonDescription, sotReferenceNumber);

/**
 * Returns the same five rows for every certificate. Without a designation the last row is still
 * there, its value undefined, so the number of rows doesn't depend on the data.
 */
export const certificateRows = ({
  companyName,
  registrationName,
  summary,
}: StockCertificateDetail): readonly LabelledValue[] => [
  { label: strings.portfolio_stockCertificate_companyName, value: companyName },
  { label: strings.portfolio_stockCertificate_registrationName, value: registrationName },
  {
    label: strings.portfolio_stockCertificate_stockCertificateDate,
    value: formatJsonLocalDate(summary.stockCertificateDate),
  },
  {
    label: strings.portfolio_stockCertificate_issuedQuantity,
    value: formatJsonNumber(summary.issuedQuantity),
  },
  {
    label: strings.portfolio_stockCertificate_stockDesignation,
    value: summary.stockDesignation,
  },
];

/**
 * Gives an empty array for a certificate that isn't cancelled, so the result can be spread or
 * drawn without a check. The flag alone decides: a cancelled certificate gets both rows even if
 * its date or reason is missing.
 */
export const cancellationRows = ({
  cancelled,
  cancelDate,
  cancelReasonDescription,
}: StockCertificateSummary): readonly LabelledValue[] =>
  cancelled
    ? [
        {
          label: strings.portfolio_stockCertificate_cancelDate,
          value: formatJsonLocalDate(cancelDate),
        },
        {
          label: strings.portfolio_stockCertificate_cancelReason,
          value: cancelReasonDescription,
        },
      ]
    : [];

/** What follows the reason of the issue. */
export const issueRows = (detail: StockCertificateDetail): readonly LabelledValue[] => {
  // Both are tested for truthiness below, so an empty string leaves its rows out just as undefined
  // does.
  const { holdingPeriodStartDate, convertsToDesignationName } = detail;
  // Three rows are fixed: effective date, issue price and par value. A holding period start adds
  // one, a conversion two and voting rights one, so the list has from three to seven rows.
  // Spreading an empty array for an absent part leaves no gap and keeps the order. The common
  // equivalence depends on the conversion name, so a ratio without a name isn't shown. The voting
  // row depends on hasVotingRights and not on the number, so it appears even when votingShares is
  // undefined.
  return [
    {
      label: strings.portfolio_stockCertificate_effectiveDate,
      value: formatJsonLocalDate(detail.effectiveDate),
    },
    ...(holdingPeriodStartDate
      ? [
          {
            label: strings.portfolio_stockCertificate_holdingPeriodStartDate,
            value: formatJsonLocalDate(holdingPeriodStartDate),
          },
        ]
      : []),
    ...(convertsToDesignationName
      ? [
          {
            label: strings.portfolio_stockCertificate_convertsToStockDesignation,
            value: convertsToDesignationName,
          },
          {
            label: strings.portfolio_stockCertificate_commonEquivalence,
            value: formatJsonNumber(detail.summary.commonEquivalence),
          },
        ]
      : []),
    ...(detail.hasVotingRights
      ? [
          {
            label: strings.portfolio_stockCertificate_votingShares,
            value: formatJsonNumber(detail.votingShares),
          },
        ]
      : []),
    {
      label: strings.portfolio_stockCertificate_issuedPricePerShare,
      value: formatJsonMoneyAsPerShareAmount(detail.issuedPricePerShare),
    },
    {
      label: strings.portfolio_stockCertificate_parValue,
      value: formatJsonNumber(detail.parValue),
    },
  ];
};
