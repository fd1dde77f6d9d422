/*
 * Renders the certificate page with variations of one certificate and checks which texts and
 * buttons appear. Each case is spread over the shared `detail`, so it names just the fields that
 * differ from a certificate that is held, has a value and a cost, and bears no legends.
 */
import { render, screen } from '@testing-library/react-native';

import { usd } from '../testPortfolio';
import { PortfolioStockCertificateDetailLoadedScreen } from './PortfolioStockCertificateDetailLoadedScreen';
import type { StockCertificateDetail, StockCertificateSummary } from './stockCertificateRecords';

const summary: StockCertificateSummary = {
  stockCertificatePK: '1',
  certificateNumber: 'C-1',
  stockCertificateDate: '2024-01-05',
  issuedQuantity: '250',
  cancelled: false,
  issueReasonDescription: 'Exercise',
  currentValue: usd('900'),
  amountInvested: usd('300'),
};
const detail: StockCertificateDetail = {
  summary,
  valuationsVisible: true,
  companyName: 'Larkmoor',
  registrationName: 'Anna',
  effectiveDate: '2024-01-05',
  hasVotingRights: false,
  issuedPricePerShare: usd('1.2'),
  parValue: '0.01',
};
const legend = { displayName: 'Transfer', legendText: 'Only with consent' };

/**
 * `shown` must be on the screen and `missing` must not; the name completes the test's title.
 */
type Case = [
  name: string,
  changes: Partial<StockCertificateDetail>,
  shown: readonly string[],
  missing: readonly string[],
];

// The spread is shallow, so a case that alters the summary has to spread `summary` itself as well.
// The cancelled one keeps its value of 900, which shows that the flag hides it and not a missing
// amount.
test.each<Case>([
  [
    'held',
    {},
    ['Current Value', '$900.00', 'Cost Basis', '$300.00', 'Exercise'],
    ['Cancel Date', 'Voting Shares', 'Common Equivalence', 'STOCK LEGEND', 'STOCK LEGENDS'],
  ],
  [
    'whose value may not be seen',
    { valuationsVisible: false },
    ['Cost Basis', '$300.00'],
    ['Current Value'],
  ],
  [
    'that is cancelled',
    { summary: { ...summary, cancelled: true, cancelReasonDescription: 'Sold' } },
    ['Cost Basis', 'Cancel Date', 'Cancel Reason', 'Sold'],
    ['Current Value'],
  ],
  [
    'that cost nothing',
    { summary: { ...summary, amountInvested: usd('0.00') } },
    ['Current Value'],
    ['Cost Basis'],
  ],
  ['with a legend', { legends: [legend] }, ['STOCK LEGEND', 'Transfer'], ['STOCK LEGENDS']],
  ['with legends', { legends: [legend, legend] }, ['STOCK LEGENDS'], ['STOCK LEGEND']],
  ['of a transaction', { sotReferenceNumber: 'EX-1' }, ['Exercise (EX-1)'], []],
])('a certificate %s', (_, changes, shown, missing) => {
  render(
    <PortfolioStockCertificateDetailLoadedScreen
      allowNavToSot
      stockCertificateDetail={{ ...detail, ...changes }}
    />,
  );
  shown.forEach(text => expect(screen.getByText(text)).toBeOnTheScreen());
  // A string is matched against the whole text, so `STOCK LEGEND` does not find `STOCK LEGENDS`
  // and the singular and plural cases can exclude each other.
  missing.forEach(text => expect(screen.queryByText(text)).toBeNull());
});

// A button needs both a transaction key and `allowNavToSot`; the last case has the key but not the
// permission.
test.each([
  [true, 'a share transaction', { bsotPK: '7' }, true],
  [false, 'no share transaction', {}, true],
  [false, 'the one that it was opened from', { bsotPK: '7' }, false],
])('leads on: %s, to %s', (leadsOn, _, changes, allowNavToSot) => {
  render(
    <PortfolioStockCertificateDetailLoadedScreen
      allowNavToSot={allowNavToSot}
      stockCertificateDetail={{ ...detail, ...changes }}
    />,
  );
  // `detail` has no legends, whose rows would lead on too, so the only possible button is the
  // issue reason.
  expect(screen.queryAllByRole('button')).toHaveLength(leadsOn ? 1 : 0);
});
