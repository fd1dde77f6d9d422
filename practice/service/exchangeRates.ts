/*
 * Turns money of one currency into another by way of the US dollar, using one fixed table of
 * rates. The table is parsed once, when the module loads: entries are split at the commas, the
 * first three letters become the key and what follows the space becomes a Big. A factor is the
 * target's rate divided by the source's, so CAD to JPY is 151 / 1.36, rounded to 111.029.
 */
import Big from 'big.js';
import { money } from './money';
import type { Money } from './money';

/** What one US dollar buys; rounded, as a practice world may. */
const PER_DOLLAR = new Map(
  `
  USD 1, CAD 1.36, GBP 0.79, EUR 0.92, JPY 151, AUD 1.52, KRW 1345, DZD 134.5, AOA 835,
  ARS 860, AMD 395, AWG 1.79, BSD 1, BHD 0.376, BDT 110, BBD 2, BOB 6.91, BWP 13.7,
  BRL 5.05, BND 1.35, BGN 1.8, BZD 2, KYD 0.83, CLP 970, CNY 7.23, COP 3880, CRC 505,
  HRK 6.93, CZK 23.4, DKK 6.87, DOP 59, XCD 2.7, EGP 47.5, ETB 56.8, FJD 2.26, XAF 603,
  GMD 67.8, GHS 13.2, GIP 0.79, GTQ 7.8, HNL 24.7, HKD 7.82, HUF 363, ISK 138, INR 83.3,
  IDR 15850, IQD 1310, ILS 3.68, JMD 154, JOD 0.709, KZT 447, KES 131, KWD 0.307,
  LSL 18.9, MOP 8.06, MWK 1734, MYR 4.73, MUR 46.2, MXN 16.6, MAD 10.1, MZN 63.9,
  MMK 2100, NAD 18.9, ANG 1.8, NZD 1.67, NGN 1300, NOK 10.8, OMR 0.385, PKR 278, PAB 1,
  PGK 3.78, PYG 7380, PEN 3.72, PHP 56.2, PLN 3.98, QAR 3.64, RON 4.6, RUB 92.5,
  SAR 3.75, RSD 108, SCR 13.5, SGD 1.35, ZAR 18.9, SDG 601, LKR 300, SZL 18.9, SEK 10.7,
  CHF 0.9, TWD 32, TZS 2555, THB 36.4, TTD 6.78, TND 3.12, TRY 32.3, UGX 3880, UAH 39.2,
  AED 3.67, UYU 37.6, UZS 12600, VEF 36.3, VND 24800, XOF 603, ZWL 322, ZMW 24.9
  `
    .trim()
    .split(/,\s*/)
    .map(entry => [entry.slice(0, 3), Big(entry.slice(4))]),
);

const perDollar = (currency: string): Big => {
  const rate = PER_DOLLAR.get(currency);
  // A Big is an object and so truthy whatever its value; only a currency that the table lacks gets
  // to the throw.
  if (!rate) {
    throw new Error(`No exchange rate for ${currency}`);
  }
  return rate;
};

/** Six digits, and every value is converted by exactly the factor that is shown. */
export const exchangeFactor = (from: string, to: string): Big =>
  from === to ? Big(1) : Big(perDollar(to).div(perDollar(from)).toPrecision(6));

/**
 * The factor is rounded before it is multiplied, so converting there and back need not give the
 * first amount again. 100 CAD make 11102.9 JPY before `money` gets them.
 */
export const convert = ({ amount, currency }: Money, to: string): Money =>
  money(amount.times(exchangeFactor(currency, to)), to);
