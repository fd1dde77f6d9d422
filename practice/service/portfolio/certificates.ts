/*
 * Shapes a stock certificate into a summary, and into a detail record that contains the same
 * summary. Money starts out per share in the currency of the fund, is multiplied by the quantity
 * where a total is wanted, and is converted last.
 */
import Big from 'big.js';
import { convert } from '../exchangeRates';
import { fundCurrency, priceOf } from '../funds';
import type { Certificate } from '../holdings';
import { jsonMoney, money, times } from '../money';
import type { Money } from '../money';
import type { Account } from '../world';

/**
 * The price paid is a bare number and needs the currency of its fund before it can be converted.
 */
const perShare = ({ fund, pricePaid }: Certificate) => money(pricePaid, fundCurrency(fund));

export const certificateSummary = (certificate: Certificate, currency: string) => {
  const quantity = Big(certificate.quantity);
  // Serves the current value and the amount invested alike, so the two can be compared. 100 shares
  // at 12.5 make 1250 before conversion.
  const inAll = (price: Money) => jsonMoney(convert(times(price, quantity), currency));
  // A certificate is cancelled as soon as it has such an entry; without one, date and reason stay
  // undefined.
  return {
    stockCertificatePK: certificate.stockCertificatePK,
    certificateNumber: certificate.number,
    stockCertificateDate: certificate.date,
    issuedQuantity: quantity.toFixed(),
    stockDesignation: certificate.designation,
    cancelled: certificate.cancelled !== undefined,
    cancelDate: certificate.cancelled?.date,
    cancelReasonDescription: certificate.cancelled?.reason,
    issueReasonDescription: certificate.issueReason,
    commonEquivalence: '1',
    currentValue: inAll(priceOf(certificate.fund)),
    amountInvested: inAll(perShare(certificate)),
  };
};

/**
 * One date serves as both the effective date and the start of the holding period, and each share
 * carries one vote.
 */
export const certificateDetail = (
  certificate: Certificate,
  { identity }: Account,
  currency: string,
) => ({
  summary: certificateSummary(certificate, currency),
  valuationsVisible: true,
  companyName: identity.companyName,
  registrationName: identity.name,
  sotReferenceNumber: certificate.reference,
  isotGroupPK: certificate.isotGroupPK,
  effectiveDate: certificate.date,
  holdingPeriodStartDate: certificate.date,
  convertsToDesignationName: certificate.convertsTo,
  hasVotingRights: true,
  votingShares: Big(certificate.quantity).toFixed(),
  issuedPricePerShare: jsonMoney(convert(perShare(certificate), currency)),
  parValue: '0.01',
  legends: certificate.legends,
});
