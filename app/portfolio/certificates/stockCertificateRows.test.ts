/*
 * Checks the texts made from one certificate detail, from raw record to finished labels and
 * values. The certificate votes, converts and has a holding period, so each optional row of
 * issueRows appears, and comparing whole arrays fixes the order as well.
 */
import { usd } from '../testPortfolio';
import { certificateRows, certificateSharesText, issueRows } from './stockCertificateRows';
import type { StockCertificateDetail } from './stockCertificateRecords';

// 'Exercise' is in the record but in none of the expected lines, because the rows leave the issue
// reason to issueReasonText.
test('the figures of a certificate that votes and converts', () => {
  const detail: StockCertificateDetail = {
    summary: {
      stockCertificatePK: '1',
      certificateNumber: 'C-1',
      stockCertificateDate: '2024-01-05',
      issuedQuantity: '2500',
      stockDesignation: 'Series A',
      cancelled: false,
      issueReasonDescription: 'Exercise',
      commonEquivalence: '1.25',
    },
    valuationsVisible: true,
    companyName: 'Larkmoor',
    registrationName: 'Anna',
    effectiveDate: '2024-01-06',
    holdingPeriodStartDate: '2024-01-07',
    convertsToDesignationName: 'Common Shares',
    hasVotingRights: true,
    votingShares: '3125',
    issuedPricePerShare: usd('1.2045'),
    parValue: '0.0001',
  };
  expect(certificateSharesText(detail.summary)).toBe('2,500 Shares (Series A)');
  // Each row is flattened to one string, so a failure reads like the screen. The price must keep
  // its four decimals: rounded to cents, 1.2045 would read $1.20.
  expect(
    [...certificateRows(detail), ...issueRows(detail)].map(
      ({ label, value }) => `${label}: ${value}`,
    ),
  ).toEqual([
    'Company: Larkmoor',
    'Registration: Anna',
    'Stock Certificate Date: Jan 5, 2024',
    'Number of Shares: 2,500',
    'Class Designation: Series A',
    'Effective Date: Jan 6, 2024',
    'Holding Period Start Date: Jan 7, 2024',
    'Converts To Stock: Common Shares',
    'Common Equivalence: 1.25',
    'Voting Shares: 3,125',
    'Issue Price per Share: $1.2045',
    'Par Value: 0.0001',
  ]);
});
